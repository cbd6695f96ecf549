import { type ScreenLayer, screenLayer } from '@/core/overlays/screenLayer';
import { WheelPanel } from './WheelPanel';
import { type Column, type Entry, getColumns, getSelection, type WheelData } from './wheelData';

interface WheelOptions {
  /** What is asked for. */
  title?: string;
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
let initCount = 0;
let isShown = false;
let layer: ScreenLayer | undefined;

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

const getPanel = () => (
  <WheelPanel
    title={options.title}
    isShown={isShown}
    initCount={initCount}
    data={options.data}
    columns={columns}
    maxLength={options.maxLength}
    onTurn={turn}
    onConfirm={() => close(columns.length ? options.onConfirm : undefined)}
    onCancel={() => close(options.onCancel)}
    onClosed={() => {
      if (!isShown) layer?.destroy();
    }}
  />
);

const draw = () => layer?.update(getPanel());

/** The app's one panel of wheels, at the bottom of the screen that opened it. */
export const wheelOverlay = {
  /** Replaces all that was set up before. */
  init(next: WheelOptions) {
    options = next;
    columns = getColumns(next.data, next.selection);
    initCount += 1;
    draw();
  },

  show() {
    isShown = true;
    if (layer?.isInFront()) {
      draw();
      return;
    }
    layer?.destroy();
    layer = screenLayer.mount(getPanel());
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
