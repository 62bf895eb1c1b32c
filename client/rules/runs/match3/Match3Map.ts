export type Match3Map = {
  /** Places count in half cards, so that one can lie between two others. `isHidden`: its face shows once it is free. */
  readonly cards: readonly { readonly x: number; readonly y: number; readonly layer: number; readonly kind: number; readonly isHidden: boolean }[];
  /** Who goes only together, by the numbers of the cards. */
  readonly pairs: readonly (readonly [number, number])[];
  /** The tray is full with so many. */
  readonly seats: number;
};

/** As the table keeps it: seats, then the cards, then the pairs. */
export const writeMap = ({ cards, pairs, seats }: Match3Map): string =>
  [seats, cards.map(({ x, y, layer, kind, isHidden }) => [x, y, layer, kind, Number(isHidden)].join(',')).join(';'),
    pairs.map((pair) => pair.join(',')).join(';')].join('|');

export function readMap(text: string): Match3Map {
  const [seats, cards, pairs] = text.split('|');
  const numbers = (rows = ''): number[][] => (rows ? rows.split(';').map((row) => row.split(',').map(Number)) : []);
  return {
    seats: Number(seats),
    cards: numbers(cards).map(([x, y, layer, kind, hidden]) => ({ x: x!, y: y!, layer: layer!, kind: kind!, isHidden: hidden === 1 })),
    pairs: numbers(pairs) as [number, number][],
  };
}
