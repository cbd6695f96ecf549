/** Where the places of a family tree stand, and the lines between them. */

interface TreeShape {
  /** Left edge of the first place. */
  start: number;
  /** From one place to the next in a row. */
  pitch: number;
  rowHeight: number;
  hasGrandparents: boolean;
  /** Always true with grandparents. */
  hasParents: boolean;
  /** Places for brothers and sisters, and for children. */
  siblings: number;
  children: number;
}

export interface Place {
  position: string;
  /** Among several at one position. */
  index: number;
  /** The circle's left and upper edge. */
  x: number;
  y: number;
}

export const CIRCLE = 40;
/** Between a row's upper edge and its circles. */
const GAP = 20;

const grandparents = [
  ...['cpPGrandpa', 'cpPGrandma', 'cpMGrandpa', 'cpMGrandma'],
  ...['pGrandpa', 'pGrandma', 'mGrandpa', 'mGrandma'],
];
const parents = ['cpFather', 'cpMother', 'father', 'mother'];

export const drawTree = (shape: TreeShape) => {
  const { start, pitch, rowHeight, hasGrandparents, hasParents } = shape;
  const shift = hasGrandparents ? 2 * pitch : 0;
  const places: Place[] = [];
  let top = 0;
  const addRow = (x: number, positions: string[]) => {
    places.push(
      ...positions.map((position, column) => ({
        position,
        index: positions.slice(0, column).filter((one) => one === position).length,
        x: x + column * pitch,
        y: top + GAP,
      })),
    );
    top += rowHeight;
  };
  if (hasGrandparents) addRow(start, grandparents);
  if (hasParents) addRow(start + shift, parents);
  addRow(start + shift + pitch, ['couple', 'me', ...Array(shape.siblings).fill('siblings')]);
  addRow(start + shift + 1.5 * pitch, Array(shape.children).fill('children'));

  const find = (position: string, index = 0) =>
    places.find((place) => place.position === position && place.index === index);
  const middleOf = ({ x }: Place) => x + CIRCLE / 2;
  const lines: string[] = [];

  /** From between two partners down to their child. */
  const descend = (partner: string, other: string, child: string) => {
    const [left, right, below] = [find(partner), find(other), find(child)];
    if (!left || !right || !below) return;
    const middle = (middleOf(left) + middleOf(right)) / 2;
    const height = left.y + CIRCLE / 2;
    lines.push(
      `M${left.x + CIRCLE} ${height}H${right.x}M${middle} ${height}V${below.y - GAP}H${middleOf(below)}V${below.y}`,
    );
  };
  descend('cpPGrandpa', 'cpPGrandma', 'cpFather');
  descend('cpMGrandpa', 'cpMGrandma', 'cpMother');
  descend('pGrandpa', 'pGrandma', 'father');
  descend('mGrandpa', 'mGrandma', 'mother');
  descend('cpFather', 'cpMother', 'couple');
  descend('father', 'mother', 'me');
  descend('couple', 'me', 'children');

  /** From a member along the row to a brother or sister. */
  const follow = (first: Place | undefined, other: Place) => {
    if (!first) return;
    lines.push(`M${middleOf(first)} ${first.y}V${first.y - GAP}H${middleOf(other)}V${other.y}`);
  };
  for (const place of places) {
    if (place.position === 'siblings') follow(find('me'), place);
    if (place.position === 'children' && place.index) follow(find('children'), place);
  }

  const width = Math.max(...places.map(({ x }) => x)) + CIRCLE + start;
  return { places, lines: lines.join(''), width, height: top, shift };
};
