type Place = readonly [x: number, y: number];

/** Of the prizes, clockwise from the upper left. */
export const LuckyTableItemPos: { readonly [cell: number]: Place } = {
  1: [-292, 406],
  2: [-105, 406],
  3: [80, 406],
  4: [265, 406],
  5: [265, 209],
  6: [265, 9],
  7: [265, -186],
  8: [80, -186],
  9: [-109, -186],
  10: [-292, -189],
  11: [-292, 10],
  12: [-292, 209],
};

const [TOP, LOW] = [244, -75];
const STEP = (TOP - LOW) / 3;

/** Where the runner stands before each of them. */
export const LuckyTableItemPos_runWay: { readonly [cell: number]: Place } = {
  1: [-150, TOP],
  2: [-50, TOP],
  3: [50, TOP],
  4: [150, TOP],
  5: [150, TOP - STEP],
  6: [150, TOP - 2 * STEP],
  7: [150, LOW],
  8: [50, LOW],
  9: [-50, LOW],
  10: [-150, LOW],
  11: [-150, TOP - 2 * STEP],
  12: [-150, TOP - STEP],
};

/** The arrows between the prizes; they turn clockwise. */
export const luckyTable_arrow: { readonly [arrow: number]: readonly [x: number, y: number, rotation: number] } = {
  1: [-280, 272, 0],
  2: [-183, 370, 90],
  3: [-2, 370, 90],
  4: [179, 370, 90],
  5: [278, 272, 180],
  6: [278, 76, 180],
  7: [278, -120, 180],
  8: [179, -222, -90],
  9: [-2, -222, -90],
  10: [-183, -222, -90],
  11: [-280, -120, 0],
  12: [-280, 73, 0],
};
