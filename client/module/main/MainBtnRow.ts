import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';

export enum BUTTON_TYPE {
  ICON_WITH_TIME,
  ICON,
  LEFT_BOTTOM,
  ICON_NONE_BOTTOM,
}

/** The buttons around the home screen's battle. */
export enum BTN_ID {
  CYCLE_ACTIVITY = 1,
  FIX_ACTIVITY,
  FIRST_RECHARGE,
  MAIL,
  FRIEND,
  TASK,
  HOMELAND,
  RANK,
  Shop,
  Gacha,
  Guild,
  FISH,
  Activity2,
  Activity345,
  Activity334,
  Activity32,
  Activity12,
  Activity5,
  ActivityMidAutumn,
  ActivityLantern,
  Holiday,
  Holiday2,
  Holiday3,
  Holiday4,
  QianChou,
  Activity341,
  Activity407,
  Activity1407,
  CommunityWelfare,
  LiveSteam,
  MinGame,
  FETCH_ALL,
  /** An activity adds buttons of its own: their gift codes are added to this. */
  Activity16 = 1_000_000,
}

/** A button. Its functions are asked anew whenever the buttons are laid out. */
export interface MainBtnRow {
  name: string;
  icon: string;
  /** 1 without it. */
  iconScale?: number;
  buttonType: BUTTON_TYPE;
  /** Without a caption where this and `labelFunc` are missing. */
  label?: string;
  /** 0 for a button that never has a red point. */
  noticeType?: number;
  unlockModule?: MODULE_Common_Enum;
  isShowWhenModuleLock?: boolean;
  effect?: string;
  effectOffset?: { x: number; y: number };
  isOpenFunc(): boolean;
  clickFunc(): void;
  /** Seconds that are left; nothing is shown from 0 down. */
  timerFunc?(): number | undefined;
  /** In place of `icon`. */
  iconFunc?(): string;
  /** In place of `label`, translated already. */
  labelFunc?(): string;
  /** Whenever the button is laid out. */
  showPLTView?(): void;
}
