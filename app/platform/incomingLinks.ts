import * as Linking from 'expo-linking';

/**
 * Hands over every link that the system gives the app, each once. The one that started the app, or
 * came while nobody listened, is the first.
 */
export const watchIncomingLinks = (onLink: (link: string) => void) => {
  const handOver = (link: string | null) => {
    // Or scripts that start anew would find it again.
    Linking.clearInitialURL();
    if (link) onLink(link);
  };
  Linking.addEventListener('url', ({ url }) => handOver(url));
  handOver(Linking.getLinkingURL());
};
