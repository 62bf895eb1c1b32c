import { eachRun } from '#client/extension/basecore/Single';
import { BTN_ID } from '#client/module/main/MainBtnRow';

/** The groups are called like their nodes. */
export type ButtonGroup = 'TOP' | 'RIGHT' | 'RIGHT2' | 'LEFT_FIX' | 'LEFT_TOP' | 'LEFT' | 'LEFT_BOTTOM' | 'CENTER_BOTTOM' | 'RIGHT_BOTTOM';

/** Which buttons stand together, and in which order. Activities may add their own. */
export const HANDUP_BTN_GROUP_CONFIG = eachRun((): Readonly<Record<ButtonGroup, number[]>> => ({
  TOP: [],
  RIGHT: [
    // The first one stands outside of the folded list.
    BTN_ID.FETCH_ALL,
    BTN_ID.Activity345,
    BTN_ID.Activity2,
    BTN_ID.Activity12,
    BTN_ID.FIX_ACTIVITY,
    BTN_ID.CYCLE_ACTIVITY,
    BTN_ID.Activity334,
    BTN_ID.FIRST_RECHARGE,
    BTN_ID.Activity5,
    BTN_ID.Activity32,
  ],
  RIGHT2: [
    BTN_ID.ActivityMidAutumn,
    BTN_ID.ActivityLantern,
    BTN_ID.Holiday,
    BTN_ID.Activity341,
    BTN_ID.Holiday2,
    BTN_ID.Holiday3,
    BTN_ID.Holiday4,
    BTN_ID.Activity407,
    BTN_ID.Activity1407,
  ],
  LEFT_FIX: [BTN_ID.MinGame, BTN_ID.QianChou],
  LEFT_TOP: [],
  LEFT: [
    BTN_ID.FRIEND,
    BTN_ID.RANK,
    BTN_ID.MAIL,
    BTN_ID.TASK,
    BTN_ID.CommunityWelfare,
    BTN_ID.HOMELAND,
  ],
  LEFT_BOTTOM: [BTN_ID.Shop, BTN_ID.Gacha, BTN_ID.FISH, BTN_ID.Guild],
  CENTER_BOTTOM: [],
  RIGHT_BOTTOM: [],
}));
