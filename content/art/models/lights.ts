import { disc, oval, path, radiant, star } from '#content/art/draw/shapes';
import type { Part } from '#content/art/models/Part';

export const SHADOW: Part = { area: [-50, -12, 100, 24], body: oval(0, 0, 48, 11, '#203015', 'opacity="0.28"') };

/** The arc of light of a blow; its joint is the shoulder that the weapon swings around. */
export const SWING: Part = {
  body:
    path('M-8 -72A76 76 0 0 1 24 68A84 84 0 0 0 -8 -72Z', '#FFD76A', 'opacity="0.85"') +
    path('M4 -66A70 70 0 0 1 32 56A92 92 0 0 0 4 -66Z', '#FFFFFF'),
};

/** Flashes up where someone is hit. */
export const IMPACT: Part = {
  body:
    disc(0, 0, 50, radiant('#FFF3A8/0.8', '#FFC93C/0')) +
    path(star(0, 0, 48, 9, 0.56), '#FFC93C') +
    path(star(0, 0, 36, 9, 0.5), '#FFFFFF'),
};
