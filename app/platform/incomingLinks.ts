import * as Linking from 'expo-linking';

let listening: { remove(): void } | undefined;

/**
 * Hands over every link that the system gives the app, each once. The one that started the app, or
 * came while nobody listened or it was not ready, is the first. A later call takes the place of an
 * earlier one.
 */
export const watchIncomingLinks = (onLink: (link: string) => void, isReady: () => boolean) => {
  const handOver = (link: string | null) => {
    if (!isReady()) return;
    // Or scripts that start anew would find it again.
    Linking.clearInitialURL();
    if (link) onLink(link);
  };
  listening?.remove();
  listening = Linking.addEventListener('url', ({ url }) => handOver(url));
  handOver(Linking.getLinkingURL());
};
