import * as Linking from 'expo-linking';
import { watchIncomingLinks } from './incomingLinks';

const mockListeners = new Set<(event: { url: string }) => void>();
let mockWaiting: string | null = null;

jest.mock('expo-linking', () => ({
  addEventListener: (_: string, listener: (event: { url: string }) => void) => {
    mockListeners.add(listener);
    return { remove: () => mockListeners.delete(listener) };
  },
  getLinkingURL: () => mockWaiting,
  clearInitialURL: () => {
    mockWaiting = null;
  },
}));

/** Android keeps a link until it is cleared, and tells every listener. */
const receive = (url: string) => {
  mockWaiting = url;
  for (const listener of mockListeners) listener({ url });
};

test('every link opens once, also one that opens a new window for the running scripts', () => {
  const opened: string[] = [];
  let isReady = true;
  const start = () =>
    watchIncomingLinks(
      (link) => opened.push(link),
      () => isReady,
    );
  receive('kl://dl/first');
  start();
  receive('kl://dl/second');

  isReady = false;
  receive('kl://dl/third');
  expect(opened).toEqual(['kl://dl/first', 'kl://dl/second']);
  isReady = true;
  start();
  receive('kl://dl/fourth');
  expect(opened.slice(2)).toEqual(['kl://dl/third', 'kl://dl/fourth']);
  expect(Linking.getLinkingURL()).toBeNull();
});
