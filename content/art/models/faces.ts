import { line, oval, svg } from '#content/art/draw/shapes';

/** Things without a face get one: where it sits (in the 32 by 32 of the picture), how big, and whether they need feet. */
const FACELESS: Record<string, [x: number, y: number, size: number, feet?: true]> = {
  mushroom: [16, 23.5, 0.8, true],
  cactus: [16, 13, 0.8, true],
  fire: [16, 21, 1],
  volcano: [16, 24, 1, true],
  onion: [16, 19, 1.1, true],
  eggplant: [17, 17, 1, true],
  rock: [15, 18, 1.1, true],
  tornado: [15, 10, 1],
  'cloud-with-lightning': [14, 12, 1.1],
  'alarm-clock': [16, 22, 0.8, true],
  worm: [22, 6, 0.5],
};

/** Eyes, brows and mouth for a picture of the given size around x and y. */
export function face(name: string, x: number, y: number, size: number): string {
  const spot = FACELESS[name];
  if (!spot) return '';
  const [faceX, faceY, grown, feet] = spot;
  const k = size / 32;
  const eye = (side: number) =>
    oval(side * 3, 0, 2.2, 2.7, '#fff') +
    oval(side * 3 + 0.6, 0.4, 1.2, 1.6, '#2B1B3A') +
    line(svg`M${side * 5} -4.4L${side * 1.6} -3`, '#2B1B3A', 0.9);
  const shoe = (side: number) => oval(side * 5 + 1, 0, 3.2, 1.7, '#5A3216');
  const shoes = feet ? svg`<g transform="translate(${x} ${y + 14.6 * k}) scale(${k})">${shoe(-1)}${shoe(1)}</g>` : '';
  const features = eye(-1) + eye(1) + line('M-2 4.3Q0.4 6 2.8 4.3', '#2B1B3A', 0.9);
  return (
    shoes + svg`<g transform="translate(${x + (faceX - 16) * k} ${y + (faceY - 16) * k}) scale(${k * grown})">${features}</g>`
  );
}
