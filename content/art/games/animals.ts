import { solid } from '#content/art/draw/finish';
import { box, group, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen, type Face } from '#content/art/figures/Face';
import { head } from '#content/art/figures/head/head';
import { HEADS } from '#content/art/figures/head/heads';
import { visage } from '#content/art/figures/still';

/** Those who sit on cards and pieces: their heads, and the ground on which each is told from all others at a glance. */
export const ANIMALS = {
  fox: '#FFD2A0', panda: '#CDECC0', frog: '#FFF0A8', cat: '#DCD0FF', rabbit: '#FFD0DC', pig: '#BFE6FF', koala: '#FFE0CC', tiger: '#C8F0E4',
  lion: '#F2D0F2', polar: '#FFC8C0', wolf: '#FFF3C8', chick: '#C4D8FF',
} as const;
export type AnimalName = keyof typeof ANIMALS;

/** These have no head apart from their figure. */
const FIGURES: Partial<Record<AnimalName, string>> = { frog: 'hero_39', chick: 'hero_54' };

export function animalHead(name: AnimalName, face: Face = { mood: 'calm', mouth: 'cat' }): string {
  const figure = FIGURES[name];
  return frozen(figure ? visage(figureOf(figure), face) : head(HEADS[name as keyof typeof HEADS], face));
}

/** A card of the last tram, its middle at 0, 0: somebody who wants to go home. */
export const faceCard = (name: AnimalName, face?: Face): string =>
  box(-50, -42, 100, 104, 20, '#7A3A4E') + solid(box(-50, -52, 100, 100, 20, '#FFFBF0'), box(-41, -43, 82, 82, 13, ANIMALS[name]), { border: 3 }) +
  within('M-41 -48H41V39H-41Z', group(animalHead(name, face), { y: 4, scale: 0.68 }));
