import { RedDot } from '#parts/Pieces';
import type { PrefabNode } from '#prefab/vocabulary';

/** A button that waits for the player. */
export const dotted = (button: PrefabNode): PrefabNode => ({
  ...button,
  children: [...button.children!, <RedDot x={button.width! / 2 - 8} y={button.height! / 2 - 8} />],
});
