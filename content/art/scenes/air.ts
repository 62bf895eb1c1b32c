/*
 * Paints the sky of a scene as one SVG string, from the colours and light in an `Air`. `sky` lays
 * the parts over each other in a fixed order: gradient, stars, sun or moon, the light over the
 * horizon, and blurred clouds in front. `hazy` and `shining` wrap finished markup in a blur and in
 * a screen blend. The measures are exported so that what stands on the ground can use the same
 * horizon.
 */
import { box, disc, glow, group, oval, path, radiant, star } from '#content/art/draw/shapes';
import { between, scatter, times } from '#content/art/scenes/chance';

export const WIDTH = 720;
/** Taller than the design space: on tall screens more sky and more ground come into view. */
export const HEIGHT = 1600;
/**
 * The sky is painted 20 further down than this, so that no gap opens where the ground or a border
 * begins unevenly.
 */
export const HORIZON = 630;

/** Far things lose their edges. */
export function hazy(body: string, softness: number): string {
  // A dot becomes an underscore, so 0.8 gives `haze0_8`. Equal softness gives an equal id, but
  // also an equal filter, so a repeated id still leads to the same blur.
  const id = `haze${softness}`.replace('.', '_');
  const area = 'x="-5%" y="-5%" width="110%" height="110%"';
  return `<filter id="${id}" ${area}><feGaussianBlur stdDeviation="${softness}"/></filter><g filter="url(#${id})">${body}</g>`;
}

/** Light adds to what lies below it. */
export const shining = (body: string): string => `<g style="mix-blend-mode:screen">${body}</g>`;

export function cloud(x: number, y: number, scale: number): string {
  const puffs =
    oval(0, 0, 66, 18, '#fff') + disc(-22, -12, 22, '#fff') + disc(14, -20, 30, '#fff') + disc(42, -6, 16, '#fff');
  // The same puffs again, smaller and shifted up, over a half-transparent copy: the middle turns
  // dense while the rim stays thin.
  const shine = group(puffs, { x: 3, y: -5, scale: 0.86 });
  return group(`<g opacity="0.5">${puffs}</g>${shine}`, { x, y, scale, opacity: 0.75 });
}

export type Lamp = 'sun' | 'moon' | 'none';

export interface Air {
  /** From the top down to the horizon. */
  colors: readonly string[];
  lamp: Lamp;
  /** Of the light that stands over the horizon. */
  light: string;
  stars?: boolean;
  clouds?: number;
}

/**
 * `light` must be a bare colour, because opacities such as `/0.85` are appended to it. A `clouds`
 * value multiplies the 0.75 that `cloud` already sets, so the default comes to 0.45.
 */
export function sky({ colors, lamp, light, stars = false, clouds = 0.6 }: Air): string {
  return (
    box(0, 0, WIDTH, HORIZON + 20, 0, colors) +
    (stars ? times(70, twinkle) : '') +
    LAMPS[lamp](light) +
    shining(oval(WIDTH * 0.55, HORIZON - 90, 470, 330, radiant(`${light}/0.85`, `${light}/0.35/0.5`, `${light}/0`))) +
    hazy(group(CLOUDS, { opacity: clouds }), 0.8)
  );
}

const CLOUDS = cloud(120, 300, 1.1) + cloud(430, 190, 0.8) + cloud(640, 380, 0.95) + cloud(290, 90, 1.3) + cloud(330, 420, 0.6);

const LAMPS: Record<Lamp, (light: string) => string> = {
  none: () => '',
  sun: (light) => shining(glow(580, 300, 230, light, 0.9)) + disc(580, 300, 50, '#FFFBE0') + disc(580, 300, 44, '#FFF3B0'),
  // Takes no `light`: the moon keeps its own colours, and the air's light shows only in the glow
  // over the horizon.
  moon: () =>
    shining(glow(560, 290, 220, '#FFF0C8', 0.7)) +
    disc(560, 290, 54, ['#FFF8DC', '#F6DFA4']) +
    disc(542, 278, 9, '#E6CF94', 'opacity="0.7"') +
    disc(574, 308, 13, '#E6CF94', 'opacity="0.7"') +
    disc(582, 268, 6, '#E6CF94', 'opacity="0.7"'),
};

function twinkle(i: number): string {
  const [x, y] = [scatter(i + 3, 389) * WIDTH, scatter(i + 7, 571) * 560];
  return path(star(x, y, between(i, 11, 2, 8), 4, 0.28), '#fff', `opacity="${between(i, 5, 0.35, 0.95).toFixed(2)}"`);
}
