import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';

/** What the player chooses for fishing by itself. */
export enum FishingHostSwitchType {
  Rarity,
  Kind,
}

export enum FishingEventType {
  /** A cast goes on; see `FishingStatusType`. */
  FishingStatueUpdate,
  /** Bait, ground, experience: anything of the state. */
  FishingInfoUpdate,
  FishingPowerUpdate,
  FishingHostUpdate,
  FishingLevelUpdate,
  FishListUpdate,
  FishEquipUpdate,
  /** An entry of the hand book is activated; carries the fish's code. */
  HandBookActive,
  /** The player has looked at a fish in the hand book. */
  HandBookLook,
}

export enum FishingStatusType {
  Normal,
  Start,
  Result,
}

export type FishColor = {
  color: string;
  colorIcon: string;
  rateffectAction: string;
  rateImageSource: string;
  refreshAttrEffect: string;
};

const row = (color: string, frame: string, quality: string, ground: string, washed: string): FishColor => ({
  color,
  colorIcon: ResPathUtils.getCommonTexturePath(`item_frame/common_img_wpkuang${frame}`),
  rateffectAction: quality && `ui_pinzhi_${quality}`,
  rateImageSource: ground && `heroDerma/new_ui/auto/pifu_img_chdi${ground}`,
  refreshAttrEffect: `ui_xilianchenggong${washed}`,
});

export const FISH_COLOR_CONFIG: { readonly [color: number]: FishColor | undefined } = {
  [Color.EColorTypeWhite]: row('#ffffff', '07', '', '', ''),
  [Color.EColorTypeGreen]: row('#76de79', '01', 'lv', '5', '_qing'),
  [Color.EColorTypeBlue]: row('#79ceff', '02', 'lan', '6', '_lan'),
  [Color.EColorTypePurple]: row('#F686ED', '03', 'zi', '4', '_zi'),
  [Color.EColorTypeOrange]: row('#ffa55d', '04', 'cheng', '3', '_huang'),
  [Color.EColorTypeRed]: row('#ff6e6e', '05', 'hong', '1', '_hong'),
  [Color.EColorTypeLegend]: row('#ffe455', '06', 'huang', '2', '_huang'),
};
