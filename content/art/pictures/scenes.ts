import { own } from '#content/art/draw/own';
import type { Picture } from '#content/art/draw/Picture';
import { thing } from '#content/art/draw/icons';
import { box, disc, glow, group, oval, path, star } from '#content/art/draw/shapes';
import { PLACES, type Place } from '#content/art/pictures/places';

/** Taller than the design space: on tall screens more sky and more ground come into view. */
const WIDTH = 720;
const HEIGHT = 1600;
const HORIZON = 630;

/** A number from 0 to 1 that looks random and is always the same for the same arguments. */
function scatter(i: number, salt: number): number {
  const mixed = Math.imul(Math.imul(i * 7919 + salt, 0x45d9f3b) ^ 0x2c1b3c6d, 0x297a2d39);
  return ((mixed ^ (mixed >>> 15)) >>> 0) / 2 ** 32;
}

const HILLS = {
  round: [
    'M0 600Q70 470 190 540Q290 430 400 540Q510 430 620 520Q680 560 720 600V700H0Z',
    'M0 640Q90 560 240 600Q400 520 540 590Q640 560 720 610V720H0Z',
  ],
  sharp: [
    'M0 590L90 470L150 530L260 420L370 560L470 450L560 540L650 460L720 560V700H0Z',
    'M0 640L110 560L220 610L360 540L500 610L620 550L720 610V720H0Z',
  ],
  flat: ['M0 540H720V700H0Z', 'M0 596H720V720H0Z'],
};

const MARKS = {
  tuft: 'M0 0Q-8 -16 -14 -18Q-4 -16 0 -6Q1 -20 4 -26Q6 -12 6 -6Q12 -16 20 -16Q12 -10 10 0Z',
  stone: 'M-14 0A14 6 0 1 1 14 0A14 6 0 1 1 -14 0Z',
  plank: 'M-60 0H60V5H-60Z',
  wave: 'M-44 0Q-22 -14 0 0Q22 14 44 0Q22 6 0 -6Q-22 -18 -44 0Z',
  tile: 'M-40 0L0 -12L40 0L0 12Z',
};

function lights(kind: Place['light']): string {
  if (!kind || kind === 'dark') return '';
  if (kind === 'sun') return glow(590, 300, 190, '#FFF6C8', 0.9) + disc(590, 300, 54, '#FFF3B0');
  const sparks = Array.from({ length: 46 }, (_, i) =>
    path(
      star(scatter(i + 3, 389) * WIDTH, scatter(i + 7, 571) * 560, 3 + (i % 4) * 1.6, 4, 0.3),
      '#fff',
      `opacity="${0.4 + (i % 5) * 0.12}"`,
    ),
  );
  const moon =
    glow(560, 300, 170, '#FFF4D0', 0.5) +
    disc(560, 300, 52, '#FFF0C2') +
    disc(542, 288, 9, '#EBD9A4') +
    disc(574, 318, 13, '#EBD9A4');
  return sparks.join('') + (kind === 'moon' ? moon : '');
}

function strew({ color, kind }: NonNullable<Place['strewn']>): string {
  return Array.from({ length: 34 }, (_, i) => {
    const depth = scatter(i + 5, 211);
    return group(path(MARKS[kind], color), {
      x: scatter(i + 1, 613) * WIDTH,
      y: HORIZON + 50 + depth * 880,
      scale: 0.6 + depth * 0.7,
    });
  }).join('');
}

function paint({ sky, hills, shape = 'round', ground, props, light, strewn }: Place): string {
  const [far, near] = HILLS[shape];
  const things = props.map(([name, x, size, up = 0]) => thing(name, x, HORIZON - 8 - up - size / 2, size));
  const clouds = light && light !== 'sun' ? '' : cloud(110, 250, 1) + cloud(400, 170, 0.7) + cloud(600, 420, 0.8);
  return (
    box(0, 0, WIDTH, HORIZON + 10, 0, sky) +
    lights(light) +
    clouds +
    path(far!, hills[0]) +
    path(near!, hills[1]) +
    things.join('') +
    box(0, HORIZON, WIDTH, HEIGHT - HORIZON, 0, ground) +
    (strewn ? strew(strewn) : '')
  );
}

function cloud(x: number, y: number, scale: number): string {
  const puffs = oval(0, 0, 60, 18, '#fff') + disc(-18, -12, 22, '#fff') + disc(16, -18, 28, '#fff');
  return group(puffs, { x, y, scale, opacity: 0.55 });
}

export const sceneNames = Object.keys(PLACES);

/** A place as the background of a whole screen. */
export function scene(name: string): Picture {
  return { width: WIDTH, height: HEIGHT, density: 1, body: paint(own(PLACES, name) ?? PLACES.meadow!) };
}
