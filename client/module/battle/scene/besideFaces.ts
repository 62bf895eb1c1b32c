import type { BattleBaseModel } from '#client/module/battle/scene/BattleBaseModel';

/** Half the size of a face, and how far up the figure it lies. */
const FACE = { width: 30, height: 20, at: 0.54 };

/** What is about to lie over the stage, in its units. */
export interface Space {
  x: number;
  halfWidth: number;
  bottom: number;
  top: number;
}

/** The nearest place to the left or right where it hides nobody's face, up to `rim` from the middle. */
export function besideFaces(models: readonly BattleBaseModel[], { x, halfWidth, bottom, top }: Space, rim: number): number {
  const reach = halfWidth + FACE.width;
  const faces = models.flatMap((model) => {
    const home = model.getData()?.initPos;
    const y = home && home.y + model.height * FACE.at;
    return home && y! > bottom - FACE.height && y! < top + FACE.height ? [home.x] : [];
  });
  const isFree = (place: number): boolean => faces.every((face) => Math.abs(face - place) >= reach);
  const places = [x, ...faces.flatMap((face) => [face - reach, face + reach])].filter((place) => Math.abs(place) <= rim && isFree(place));
  return places.sort((one, other) => Math.abs(one - x) - Math.abs(other - x))[0] ?? x;
}
