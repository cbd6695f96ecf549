/** A link stands behind the "#" of the page's address, where it is taken away: each opens once. */
export const watchIncomingLinks = (onLink: (link: string) => void) => {
  const handOver = () => {
    const link = location.hash.slice(1);
    if (!link) return;
    history.replaceState(history.state, '', location.pathname + location.search);
    onLink(link);
  };
  addEventListener('hashchange', handOver);
  handOver();
};
