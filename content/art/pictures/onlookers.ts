import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { group, line, oval, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen, type Face } from '#content/art/figures/Face';
import type { Figure } from '#content/art/figures/Figure';
import type { Dressed } from '#content/art/figures/fighter';
import { still } from '#content/art/figures/still';

const GLAD: Face = { mood: 'happy', mouth: 'grin' };
const IN_HANDS = ['weapon', 'second', 'armF', 'armB', 'clawF', 'clawB'];

/** Of what somebody's paws are made; whoever isn't dressed as a fighter has pale ones. */
export function furOf(figure: Figure): string {
  const { look } = figure as Partial<Dressed>;
  return look?.fur ?? (typeof look?.head === 'object' ? look.head.fur : '#FFF8EA');
}

/** Somebody who looks over the rim of a panel, both paws on it. The rim lies 12 above the picture's foot. */
export function onlooker(name: string): Picture {
  const figure = figureOf(name);
  const empty: Figure = { ...figure, limbs: (face) => figure.limbs(face).filter(({ bone }) => !IN_HANDS.includes(bone)) };
  const [width, height, rim] = [190, 170, 158];
  const fur = furOf(figure);
  const paws = [62, 128].map((x) => solid(oval(x, rim - 2, 13, 11.5, fur), line(`M${x - 4.500} ${rim - 3}v7M${x + 4.500} ${rim - 3}v7`, '#3B2236', 2, 'opacity="0.5"'), { border: 2.6 })).join('');
  const body = within(`M-20 -60H${width + 20}V${rim}H-20Z`, group(frozen(still(empty, GLAD)), { x: 95, y: rim + 50 }));
  return { width, height, density: 2, body: body + paws };
}

/** Who looks over the panels of the themes. */
export const ONLOOKERS = Object.fromEntries(
  ['hero_50', 'hero_43', 'hero_28', 'hero_16', 'hero_13', 'hero_54', 'hero_52'].map((name) => [`resources/ui/onlookers/${name}`, onlooker(name)]),
);
