import { isSameSubject } from '../requests/latest';
import { stateStore } from '../state/store';
import { CLOSING_TIME, getOverlays, subscribeOverlays } from './overlays';
import { screenInFront } from './screenLayer';
import { getWindows, ROOT_WINDOW, subscribeWindows } from './windows';

/** What a window concerns: the screen in front and the kit on it, the account, or the app itself. */
type Concern = 'screen' | 'account' | 'app';

interface Turn {
  name: string;
  screen?: string;
  of: Concern;
  subject: unknown[];
  open: () => void;
}

let waiting: Turn[] = [];
let shown: { turn: Turn; overlay?: number } | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

const getSubject = (of: Concern) => {
  const { token, currentBarcode } = stateStore.getState().user;
  return { screen: [token, currentBarcode], account: [token], app: [] }[of];
};

const isSame = (one: Turn, other: Turn) => one.name === other.name && one.screen === other.screen;

const isCovered = () =>
  getWindows().at(-1) !== ROOT_WINDOW ||
  getOverlays().some(({ content }) => {
    const screen = 'screen' in content && content.screen;
    return !screen || screen === screenInFront();
  });

const openNext = () => {
  waiting = waiting.filter(({ of, subject }) => isSameSubject(subject, getSubject(of)));
  const next =
    waiting.find(({ of }) => of === 'app') ??
    waiting.find(({ of, screen }) => of === 'account' || screen === screenInFront());
  if (!next || isCovered()) return;
  waiting = waiting.filter((turn) => turn !== next);
  const before = getOverlays();
  next.open();
  const opened = getOverlays().find((overlay) => !before.includes(overlay));
  shown = { turn: next, overlay: opened?.id };
  callNext();
};

/** Whatever may have uncovered a screen calls it. */
export const callNext = () => {
  clearTimeout(timer);
  // The button that has closed a window may lead to another screen.
  if (waiting.length > 0) timer = setTimeout(openNext, CLOSING_TIME);
};

subscribeOverlays(callNext);
subscribeWindows(callNext);

/** The screen has gone, and with it what it still had to say. */
export const endTurnsOf = (screen: string) => {
  waiting = waiting.filter((turn) => turn.screen !== screen);
};

/**
 * For what opens by itself. Call it when you ask whether something is due, and what it returns with
 * the way to open it: that waits until the screen that is in front now shows and nothing stands
 * above it. It comes once, however often it is asked for, and not for another kit. What concerns
 * the account comes on any screen and for any kit, what concerns the app itself before all others.
 */
export const takeTurn = (name: string, of: Concern = 'screen') => {
  const screen = of === 'screen' ? screenInFront() : undefined;
  const subject = getSubject(of);
  return (open: () => void) => {
    const turn = { name, screen, of, subject, open };
    const isOpen = getOverlays().some(({ id }) => id === shown?.overlay);
    if (isOpen && shown && isSame(shown.turn, turn)) return;
    waiting = [...waiting.filter((other) => !isSame(other, turn)), turn];
    callNext();
  };
};

/** Something is being sent, or asked. */
export const isAnswerDue = () =>
  getOverlays().some(({ kind }) => kind === 'alert' || kind === 'loading');

/**
 * For where a link or a notification leads. The end of a login, or the answer to its question, leads home
 * and would close what opens before. Tells whether it waits for that.
 */
export const waitForAnswer = (name: string, open: () => void) => {
  const isHeldUp = isAnswerDue();
  if (isHeldUp) takeTurn(name, 'app')(open);
  return isHeldUp;
};
