/** The row of stars below an icon. */
export interface StarInfo {
  starLevel: number;
  gap: number;
  /** The first stars look like this instead, and play this. */
  customStarImg: string[];
  customStarEffect: { path: string; action: string }[];
}

/** How an item icon shows one entity. Places are those of an icon of 180 × 180; -1 hides a level. */
export class BaseItemRenderData {
  icon = '';
  iconPos = { x: 0, y: 0 };
  iconScale = 1.1;
  frame = '';
  leftType = '';
  level = -1;
  levelColor = '#ffffff';
  rightType = '';
  starScale = 0.8;
  anchorX = 0.5;
  starPos = { x: -70, y: -70, z: 0 };
  /** A picture over the thing. */
  iconFrame = '';
  name = '';
  nameColor = '#ffffff';
  levelPos = { x: 90, y: 76, z: 0 };
  runeLevel = -1;
  specialLevel = -1;
  num?: number;
  starInfo?: StarInfo;
}
