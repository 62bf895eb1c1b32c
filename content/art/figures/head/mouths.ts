/*
 * Keeps ready-made mouths as SVG text, built once when the module loads, and hands one out by
 * name. They share head coordinates, centred near x 0 and starting around y 20, so muzzles can
 * shift and scale them as they are. Open mouths are layered: the dark cavity first, then tongue
 * and teeth, and the inked line last to cover their edges. In `cat` the line starts at 20 because
 * the small nose, painted over it, ends at 21.
 */
import { own } from '#content/art/draw/own';
import { box, disc, oval, path } from '#content/art/draw/shapes';
import { inked } from '#content/art/figures/pieces';

/** Mouths below the eyes of a head; all but the first five belong to those who live elsewhere. */
const MOUTHS: Record<string, string> = {
  cat: inked('M0 20V23M-10 24Q-5 30 0 23Q5 30 10 24', 2.6),
  grin:
    path('M-11 23Q0 28 12 22Q11 37 1 37Q-9 37 -11 23Z', '#7A1B35') +
    oval(1, 34, 6, 4, '#FF7F8E') +
    path('M-8 25L-5 30L-3 26Z', '#fff') +
    path('M9 24.5L7 30L4 26Z', '#fff') +
    inked('M-11 23Q0 28 12 22', 2.4),
  shout:
    path('M-14 23Q0 19 14 23Q16 42 0 43Q-16 42 -14 23Z', '#7A1B35') +
    oval(0, 38, 8, 5, '#FF7F8E') +
    path('M-11 22.5L-7 31L-3 22Z', '#fff') +
    path('M11 22.5L7 31L3 22Z', '#fff') +
    inked('M-14 23Q0 19 14 23Q16 42 0 43Q-16 42 -14 23Z', 2),
  ow: oval(0, 30, 6, 7, '#7A1B35') + oval(0, 33, 4, 3, '#FF7F8E'),
  flat: inked('M-7 28Q0 24 7 28', 2.6),
  smile: inked('M-11 23Q0 35 12 22', 2.8),
  smirk: inked('M-9 28Q4 31 12 21M12 21L15 24', 2.8),
  teeth:
    box(-14, 22, 28, 13, 5, '#fff', `stroke="#3B2030" stroke-width="2.4"`) +
    inked('M-7 22V35M0 22V35M7 22V35M-14 28.5H14', 1.6),
  wide:
    path('M-24 16Q0 30 24 14Q22 42 0 42Q-22 42 -24 16Z', '#7A1B35') +
    path('M-23 18Q0 31 23 16L21 24Q0 36 -20 25Z', '#fff') +
    oval(2, 38, 9, 4, '#FF7F8E') +
    inked('M-24 16Q0 30 24 14Q22 42 0 42Q-22 42 -24 16Z', 2.4),
  wave: inked('M-13 29Q-9 22 -5 28T4 28T13 27', 3),
  fangs:
    inked('M-12 24Q0 30 12 23', 2.6) +
    path('M-9 26L-6 34L-3 27.5Z', '#fff', 'stroke="#3B2030" stroke-width="1"') +
    path('M9 25L7 33L3 27.5Z', '#fff', 'stroke="#3B2030" stroke-width="1"'),
  tongue:
    path('M-11 23Q0 27 12 22Q11 33 1 33Q-9 33 -11 23Z', '#7A1B35') +
    path('M-4 28Q4 25 9 29L9 41Q3 47 -3 41Z', '#FF7F8E', 'stroke="#3B2030" stroke-width="1.8"') +
    inked('M-11 23Q0 27 12 22', 2.6),
  laugh:
    path('M-13 22Q0 26 14 21Q13 38 1 38Q-11 38 -13 22Z', '#7A1B35') +
    path('M-11 23.5Q0 27 12 22.5L10 28Q0 31 -9 28.5Z', '#fff') +
    oval(2, 35, 6, 3.4, '#FF7F8E') +
    inked('M-13 22Q0 26 14 21Q13 38 1 38Q-11 38 -13 22Z', 2.2),
  yell:
    path('M-14 23Q0 18 14 23Q16 42 0 43Q-16 42 -14 23Z', '#7A1B35') +
    path('M-11 23Q0 19 11 23L9 28Q0 30 -9 28Z', '#fff') +
    oval(0, 38, 8, 4.5, '#FF7F8E') +
    inked('M-14 23Q0 18 14 23Q16 42 0 43Q-16 42 -14 23Z', 2.2),
  puff: disc(0, 27, 5, '#7A1B35') + inked('M-6 20Q0 17 6 20', 2),
};

/**
 * The name is a plain string, so a misspelt one raises no type error: where the lookup finds
 * nothing, the result is an empty string and the face has no mouth.
 */
export const mouthOf = (name: string) => own(MOUTHS, name) ?? '';
