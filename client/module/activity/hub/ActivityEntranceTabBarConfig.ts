import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { NoticeType } from '#client/module/notice/NoticeType';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

/** Activities that share a page, which has a tab for each. */
export interface HubTabs {
  nameArr: readonly string[];
  fontFixedColor: readonly string[];
  icons: readonly string[];
  notice?: readonly number[];
  /** What each tab shows. */
  codeIndex: readonly number[];
  /** Where the tab bar's right edge stands. */
  position: { x: number; y: number };
}

const WEEKLY_GIFTS = 8006;
const MONTHLY_GIFTS = 9006;
const MARKET = { nameArr: ['琳琅集市', '节日使者'], fontFixedColor: ['#fff5b0', '#ffd8a5'], position: { x: 355, y: 440 } };
const MARKET_NOTICES = [NoticeType.ACT_122_REDPOINT, NoticeType.ACT_1122_REDPOINT];
const TAB = ResPathUtils.getCommonTexturePath('tab/common_btn_yeqian2');

/** By the activity that the hub lists. */
export const ActivityEntranceTabBarConfig: { readonly [code: number]: HubTabs } = {
  [Activity.TimeLimitGift]: {
    nameArr: ['日礼包', '周礼包', '月礼包'],
    fontFixedColor: ['#fff5b0', '#ffd8a5', '#ffb4eb'],
    icons: [TAB, TAB, TAB],
    codeIndex: [Activity.TimeLimitGift, WEEKLY_GIFTS, MONTHLY_GIFTS],
    position: { x: 347.5, y: 241 },
  },
  [Activity.ExchangeShop]: { ...MARKET, icons: [TAB, TAB], notice: MARKET_NOTICES, codeIndex: [Activity.ExchangeShop, Activity.Act1122] },
  [Activity.Act4122]: {
    ...MARKET,
    icons: ['activity/ui/entrance/common_btn_anniu1', 'activity/ui/entrance/common_btn_anniu2'],
    notice: MARKET_NOTICES,
    codeIndex: [Activity.Act4122, Activity.Act1522],
  },
};

/** Around the picture of each tab. */
export const TAB_SPINE = { path: 'resources/spine/newui/ui_xiangouyouhui/ui_xiangouyouhui', action: 'ui_xiangouyouhui', isLoop: true };
export const TAB_NOTICE = { x: 58, y: 25, scale: 0.8 };
