import type { Dictionary } from '#client/extension/basecore/Dictionary';
import type { FishVo } from '#client/module/fishing/records';

/** Fish by their type and place. */
export type ShownFish = Dictionary<number, Dictionary<number, FishVo>>;

export interface FishTankMainViewVo {
  heroUuid: string;
  teamId?: number;
  /** The tank of somebody else's hero, who can only be looked at. */
  showFishInfos?: { level?: number; fishInfo: ShownFish };
}

export interface FishTankFishItemVo {
  /** From 1. */
  pos: number;
  fishType: number;
  /** No tank will ever have this place. */
  isNull: boolean;
  /** The level from which the place exists. */
  unlockLevel?: number;
  breederAttrValue: number;
  heroUuid: string;
  teamId?: number;
  justShowFish?: boolean;
  showFishTankLevel?: number;
  showFish?: FishVo;
}

export interface FishTankAttrItemVo {
  attrName: string;
  attrValue: string;
}

export interface FishTankChangeFishViewVo {
  heroUuid: string;
  fishType: number;
  pos: number;
}

export interface FishTankChooseFishItemVo {
  fish: FishVo;
  isCurrent: boolean;
  press(): void;
}

export interface FishTankFishSwimCmpVo {
  heroUuid: string;
  showFish?: ShownFish;
  fishScale?: number;
}

/** `index` decides over stripe and colour. */
export interface FishTankUpInfoItemVo {
  index: number;
  str1: string;
  str2: string;
  str3: string;
}

export interface FishTankUpgradeResultViewVo {
  level: number;
}
