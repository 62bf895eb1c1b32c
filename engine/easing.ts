/** From the part of the time that has passed to the part of the way that is done. */
export type Easing = (t: number) => number;

const BACK = 1.70158;
const BACK_IN_OUT = BACK * 1.525;

function bounceOut(t: number): number {
  const [n, d] = [7.5625, 2.75];
  if (t < 1 / d) return n * t * t;
  if (t < 2 / d) return n * (t - 1.5 / d) ** 2 + 0.75;
  if (t < 2.5 / d) return n * (t - 2.25 / d) ** 2 + 0.9375;
  return n * (t - 2.625 / d) ** 2 + 0.984375;
}

export const easing = {
  linear: (t) => t,
  quadIn: (t) => t * t,
  quadOut: (t) => t * (2 - t),
  cubicIn: (t) => t ** 3,
  cubicOut: (t) => 1 - (1 - t) ** 3,
  sineOut: (t) => Math.sin((t * Math.PI) / 2),
  sineInOut: (t) => (1 - Math.cos(Math.PI * t)) / 2,
  circIn: (t) => 1 - Math.sqrt(1 - t * t),
  circOut: (t) => Math.sqrt(1 - (t - 1) ** 2),
  backOut: (t) => 1 + (t - 1) ** 2 * ((BACK + 1) * (t - 1) + BACK),
  backInOut: (t) => {
    const s = t * 2;
    if (s < 1) return (s * s * ((BACK_IN_OUT + 1) * s - BACK_IN_OUT)) / 2;
    return ((s - 2) ** 2 * ((BACK_IN_OUT + 1) * (s - 2) + BACK_IN_OUT) + 2) / 2;
  },
  bounceOut,
} satisfies Record<string, Easing>;
