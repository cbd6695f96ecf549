import { appEvents, eventType } from '@/core/appEvents';
import { rootLayer } from '@/core/overlays/rootLayer';
import { WheelPanel } from './WheelPanel';
import { type Column, type Entry, getColumns, getSelection, type WheelData } from './wheelData';

export interface WheelOptions {
  data: WheelData;
  selection?: Entry[];
  /** Entries of more characters are drawn cut. */
  maxLength?: number;
  onConfirm: (selection: string[]) => void;
  onCancel?: (selection: string[]) => void;
  /** A wheel came to rest on another entry. */
  onSelect?: (selection: string[]) => void;
}

let options: WheelOptions = { data: [], onConfirm: () => {} };
let columns: Column[] = [];
let setUps = 0;
let isShown = false;
let layer: ReturnType<typeof rootLayer.mount> | undefined;

const turn = (next: Column[]) => {
  columns = next;
  draw();
  options.onSelect?.(getSelection(columns));
};

const close = (report?: (selection: string[]) => void) => {
  if (!isShown) return;
  wheelOverlay.hide();
  report?.(getSelection(columns));
};

const remove = () => {
  layer?.destroy();
  layer = undefined;
};

appEvents.on(eventType.CLEAR_STORE, () => {
  isShown = false;
  remove();
});

const getPanel = () => (
  <WheelPanel
    isShown={isShown}
    setUp={setUps}
    data={options.data}
    columns={columns}
    maxLength={options.maxLength}
    onTurn={turn}
    onConfirm={() => close(columns.length ? options.onConfirm : undefined)}
    onCancel={() => close(options.onCancel)}
    onClosed={() => {
      if (!isShown) remove();
    }}
  />
);

const draw = () => layer?.update(getPanel());

/**
 * The app's one panel of wheels at the bottom of the screen. The screen above it stays free to
 * touch, so whoever opened the panel hides it when leaving.
 */
export const wheelOverlay = {
  /** Replaces all that was set up before. */
  init(next: WheelOptions) {
    options = next;
    columns = getColumns(next.data, next.selection);
    setUps += 1;
    draw();
  },

  show() {
    isShown = true;
    if (layer) draw();
    else layer = rootLayer.mount(getPanel());
  },

  hide() {
    isShown = false;
    draw();
  },

  /** Turns the wheels. */
  select(selection: Entry[]) {
    columns = getColumns(options.data, selection);
    draw();
  },
};
