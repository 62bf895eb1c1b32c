import { own } from '#content/art/draw/own';
import type { Picture } from '#content/art/draw/Picture';
import { thing } from '#content/art/draw/icons';
import { box, disc, glow, group, oval } from '#content/art/draw/shapes';
import { ceiling, ground, HEIGHT, hills, HORIZON, stars, WIDTH } from '#content/art/pictures/landscape';
import { PLACES, type Place, type Prop } from '#content/art/pictures/places';

function lights(kind: Place['light'], rock: string): string {
  if (!kind) return '';
  if (kind === 'dark') return ceiling(rock);
  if (kind === 'sun') return glow(590, 300, 190, '#FFF6C8', 0.9) + disc(590, 300, 54, '#FFF3B0');
  const moon =
    glow(560, 300, 170, '#FFF4D0', 0.5) +
    disc(560, 300, 52, '#FFF0C2') +
    disc(542, 288, 9, '#EBD9A4') +
    disc(574, 318, 13, '#EBD9A4');
  return stars() + (kind === 'moon' ? moon : '');
}

export function cloud(x: number, y: number, scale: number): string {
  const puffs =
    oval(0, 0, 66, 18, '#fff') + disc(-22, -12, 22, '#fff') + disc(14, -20, 30, '#fff') + disc(42, -6, 16, '#fff');
  const shine = group(puffs, { x: 3, y: -5, scale: 0.86 });
  return group(`<g opacity="0.5">${puffs}</g>${shine}`, { x, y, scale, opacity: 0.75 });
}

const CLOUDS = cloud(120, 250, 1) + cloud(420, 180, 0.7) + cloud(620, 400, 0.8) + cloud(300, 90, 1.2);

/** Some gardens of the picture set are too bright for any meadow. */
const NEON_GREEN = /#00(?:d26a|f397)/g;

function standing([name, x, size, up = 0]: Prop): string {
  const foot = HORIZON + 12 - up;
  const flies = up > 26;
  return (
    (flies ? '' : oval(x, foot - 2, size * 0.44, size * 0.07, '#20301E', 'opacity="0.2"')) +
    thing(name, x, foot - size / 2, size).replaceAll(NEON_GREEN, '#63B647')
  );
}

function paint({ sky, hills: colors, shape = 'round', ground: fill, props, light, strewn }: Place): string {
  const air = typeof sky === 'string' ? sky : sky[1];
  return (
    box(0, 0, WIDTH, HORIZON + 10, 0, sky) +
    lights(light, colors[1]) +
    (!light || light === 'sun' ? CLOUDS : '') +
    hills(shape, colors, air) +
    ground(fill, strewn?.kind, strewn?.color ?? '', shape === 'flat') +
    props.map(standing).join('')
  );
}

export const sceneNames = Object.keys(PLACES);

/** A place as the background of a whole screen. */
export function scene(name: string): Picture {
  return { width: WIDTH, height: HEIGHT, density: 1, body: paint(own(PLACES, name) ?? PLACES.meadow!) };
}
