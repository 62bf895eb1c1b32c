import { thing } from '#content/art/draw/icons';
import { creature, on } from '#content/art/figures/creature';
import type { Figure } from '#content/art/figures/Figure';

const SIZE = 112;

/** A thing of the picture set that comes alive. */
export const thingFigure = (name: string): Figure =>
  creature({ face: { mood: 'calm', mouth: 'cat' } }, () => [on('trunk', 0, 0, thing(name, 0, 4 - SIZE / 2, SIZE))]);
