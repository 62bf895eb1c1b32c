import type { Picture } from '#content/art/draw/Picture';
import { emblem, thing } from '#content/art/draw/icons';
import { solid } from '#content/art/draw/finish';
import { plate } from '#content/art/draw/plate';
import { disc, group, line, path, ring, star, type Fill } from '#content/art/draw/shapes';
import { BUTTONS, OUTLINE, type ButtonColor } from '#content/art/ui/palette';
import { redDot, tile } from '#content/art/ui/kit';

/** Several recipes whose names share a beginning. */
export function under(prefix: string, pictures: Record<string, Picture>): Record<string, Picture> {
  return Object.fromEntries(Object.entries(pictures).map(([name, picture]) => [prefix + name, picture]));
}

/** A thing of the picture set with outline and light of the house. `border` is the width of the outline. */
export const outlined = (
  name: string,
  size: number,
  place: { x?: number; y?: number; turn?: number } = {},
  border = 2.6,
): string => group(solid(thing(name, 0, 0, size), '', { border: (border * 32) / size }), place);

/** A thing without ground. */
export function alone(name: string, size = 80): Picture {
  return { width: size, height: size, body: outlined(name, size * 0.95, { x: size / 2, y: size / 2 }, Math.max(1.4, size / 42)) };
}

/** Lays markup over a picture. */
export function over(ground: Picture, body: string): Picture {
  return { ...ground, body: ground.body + body };
}

/** A button of the home screen. */
export function onTile(name: string, size = 50): Picture {
  // Nobody stretches it with a thing on it.
  const { width, height, body } = tile();
  return over({ width, height, body }, outlined(name, size, { x: 36, y: 35 }, 1.5));
}

/** A white sign on a round-cornered coloured plate. */
export function badge(sign: string, color: ButtonColor, size = 64): Picture {
  const { fill, line: outline } = BUTTONS[color];
  const shape = { width: size, height: size, radius: size * 0.3, border: size / 20 };
  const ground = plate({ ...shape, fill, line: outline, shine: { opacity: 0.5, depth: size / 24 } });
  return {
    width: size,
    height: size,
    body:
      ground +
      emblem(sign, size / 2, size / 2, size * 0.68, outline, 'opacity="0.35" transform="translate(0 18)"') +
      emblem(sign, size / 2, size / 2, size * 0.68),
  };
}

/** A white sign on a round coloured ground. */
export function coin(sign: string, color: ButtonColor, size = 48): Picture {
  const { fill, line: outline } = BUTTONS[color];
  const centre = size / 2;
  const ground =
    disc(centre, centre, centre, '#fff') +
    disc(centre, centre, centre * 0.9, outline) +
    disc(centre, centre, centre * 0.8, fill);
  return { width: size, height: size, body: ground + emblem(sign, centre, centre, size * 0.56) };
}

export function starPicture(fill: Fill, outline: string, size = 44, opacity = 1): Picture {
  const centre = size / 2;
  const rounded = `stroke="${typeof fill === 'string' ? fill : (fill as readonly string[])[0]}" stroke-width="${size / 9}" stroke-linejoin="round"`;
  const shape = path(star(centre, centre * 1.07, centre * 0.72, 5, 0.54), fill, rounded);
  const body = solid(shape, disc(centre * 0.76, centre * 0.72, size / 13, '#fff', 'opacity="0.9"'), {
    ink: outline,
    border: size / 18,
  });
  return { width: size, height: size, body: `<g opacity="${opacity}">${body}</g>` };
}

export function tick(size = 48): Picture {
  const k = size / 48;
  const mark = `M${10 * k} ${25 * k}L${20 * k} ${35 * k}L${39 * k} ${13 * k}`;
  return {
    width: size,
    height: size,
    body: line(mark, '#fff', 14 * k) + line(mark, '#2F7D24', 11 * k) + line(mark, '#5CCB3F', 7 * k),
  };
}

export function padlock(size = 48): Picture {
  return { width: size, height: size, body: outlined('locked', size * 0.94, { x: size / 2, y: size / 2 }, 1.5) };
}

/** A round stamp with a sign, slightly turned, as on papers that are done with. */
export function stamp(sign: string, color: string, size = 110): Picture {
  const centre = size / 2;
  const rings = ring(centre, centre, centre - 5, color, 5) + ring(centre, centre, centre - 13, color, 2);
  const body = rings + emblem(sign, centre, centre, size * 0.56, color);
  return { width: size, height: size, body: `<g transform="rotate(-14 ${centre} ${centre})" opacity="0.92">${body}</g>` };
}

/** A medal with a ribbon; the place is shown by its metal. */
export function medal(metal: Fill, outline: string, place: number, size = 72): Picture {
  const ribbon =
    path(
      'M20 40L14 70L27 63L36 71V44Z',
      ['#F2574A', '#C3302A'],
      `stroke="${OUTLINE}" stroke-width="2.5" stroke-linejoin="round"`,
    ) +
    path(
      'M52 40L58 70L45 63L36 71V44Z',
      ['#F2574A', '#C3302A'],
      `stroke="${OUTLINE}" stroke-width="2.5" stroke-linejoin="round"`,
    );
  const strokes = [
    'M31 22L37 18V41',
    'M28 24Q29 17 36.500 17.500Q44 18 43.500 25Q43 30 29 41H44',
    'M28 20Q34 15 40 18Q46 24 36 28Q47 30 43 38Q36 44 27.500 39',
  ][place - 1]!;
  const body =
    ribbon +
    disc(36, 29, 26, outline) +
    disc(36, 29, 22.5, metal) +
    disc(36, 29, 17, '#fff', 'opacity="0.28"') +
    line(strokes, outline, 7) +
    line(strokes, '#fff', 3.5);
  return { width: size, height: size, body: `<g transform="scale(${size / 72})">${body}</g>` };
}

/** The red dot with an exclamation mark. */
export function redDotWithMark(): Picture {
  const dot = redDot();
  return {
    width: 34,
    height: 34,
    body: `<g transform="scale(${34 / dot.width})">${dot.body}</g>` + line('M17 10V18', '#fff', 4) + disc(17, 24, 2.2, '#fff'),
  };
}

/** The same picture pale, for what is not chosen or not reached yet. */
export function pale(picture: Picture, opacity = 0.55): Picture {
  return { ...picture, body: `<g opacity="${opacity}">${picture.body}</g>` };
}
