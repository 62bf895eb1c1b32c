import type { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';

export enum EntranceTipColor {
  YellowTip1 = 0xfff837,
  YellowTip2 = 0x41ff45,
  Gray = 0x797979,
  Blue = 0x3ff6cd,
  Green = YellowTip2,
  White = 0xffffff,
}

/** What a mode tells of itself at this moment. */
export interface EntranceOpenInfo {
  isOpen: boolean;
  /** Closed today, but drawn like an open one. */
  isForceOpen?: boolean;
  tip1?: string;
  tip1Color?: EntranceTipColor;
  tip2?: string;
  tip2Color?: EntranceTipColor;
  /** A countdown: its caption, and its length in seconds. */
  nextStageDtPR?: string;
  nextStageDt?: number;
  /** That of a mode with open and closed days. */
  tipsPreStr?: string;
  tips2Dt?: number;
  forceShowTips2?: boolean;
}

/** An entry of the list of modes. */
export interface EntranceConfigInterface {
  playName: string;
  moduleId: MODULE_Common_Enum;
  bg: string;
  noticeType: number;
  unlockTip: string;
  battleType: EBattleType_Battle_Enum | readonly EBattleType_Battle_Enum[];
  /** The lower ones come first. */
  priority: number;
  getOpenInfo(): EntranceOpenInfo;
  clickFun(): void;
  /** The channel doesn't offer the mode. */
  isBlock(): boolean;
  /** Without its screen a mode isn't listed. */
  isThere(): boolean;
}
