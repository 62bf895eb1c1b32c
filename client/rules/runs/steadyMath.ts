// Browsers differ in the last digits of `Math.sin` and the like, and a game that goes by them would end otherwise on the
// host. Sums, products and roots are the same everywhere.

const TURN = 2 * Math.PI;

/** Exact to ten digits. */
export function sin(angle: number): number {
  let x = angle - TURN * Math.round(angle / TURN);
  if (x > Math.PI / 2) x = Math.PI - x;
  else if (x < -Math.PI / 2) x = -Math.PI - x;
  let sum = 1;
  for (let member = 14; member > 0; member -= 2) sum = 1 - ((x * x) / (member * (member + 1))) * sum;
  return x * sum;
}

export const cos = (angle: number): number => sin(angle + Math.PI / 2);

export function atan2(y: number, x: number): number {
  if (x === 0 && y === 0) return 0;
  const [across, along] = [Math.abs(y), Math.abs(x)];
  const acute = across <= along ? atan(across / along) : Math.PI / 2 - atan(along / across);
  const angle = x < 0 ? Math.PI - acute : acute;
  return y < 0 ? -angle : angle;
}

/** From 0 to 1. */
function atan(slope: number): number {
  // Around 0 the series needs few members.
  if (slope > 0.4143) return Math.PI / 4 + series((slope - 1) / (slope + 1));
  return series(slope);
}

function series(slope: number): number {
  const square = slope * slope;
  let sum = 0;
  for (let member = 21; member > 0; member -= 2) sum = 1 / member - square * sum;
  return slope * sum;
}
