import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import type { TabRecord } from '#client/extension/list/TabRecord';
import type { ViewName } from '#client/extension/ui/openView';

const common = ResPathUtils.getCommonTexturePath;

/** What a tab of the rank window shows. */
export enum CommonRankAndRewardPanelViewType {
  /** Who stands where. */
  RANK,
  /** What each place of a ranking gets. */
  REWARD,
  /** Two columns: what for, and what. */
  SHOW_REWARD,
  /** What everybody gets, and below it what each place gets. */
  TOP_REWARD,
}
const { RANK, REWARD, SHOW_REWARD, TOP_REWARD } = CommonRankAndRewardPanelViewType;

/** For whom a value is written. */
export enum RankItemShowType {
  Top3,
  Self,
  Oteher,
}

export type RankTabLook = Pick<TabRecord, 'text' | 'background' | 'backgroundSelected' | 'foreground'>;

/** The grounds of tabs. */
export const TAB_LOOKS = {
  signs: {
    background: common('tab/common_bth_cwanniu_04'),
    backgroundSelected: common('tab/common_bth_cwanniu_03'),
    foreground: common('tab/common_bth_jiantou_01'),
  },
  plates: { background: common('common/common_img_weixuan'), backgroundSelected: common('common/common_img_xuanzhong') },
  usual: {
    background: common('tab/common_bth_cwanniu_02'),
    backgroundSelected: common('tab/common_bth_cwanniu_01'),
    foreground: common('tab/common_bth_jiantou'),
  },
};

/** What a tab looks like that has no look of its own. */
export const ViewTypeToTabbar: Record<CommonRankAndRewardPanelViewType, RankTabLook> = {
  [RANK]: { text: '排行', ...TAB_LOOKS.usual },
  [REWARD]: { text: '奖励', ...TAB_LOOKS.usual },
  [SHOW_REWARD]: { text: '成就', ...TAB_LOOKS.usual },
  [TOP_REWARD]: { text: '奖励', ...TAB_LOOKS.usual },
};

/** The page of each kind. */
export const viewTypeToView: Record<CommonRankAndRewardPanelViewType, ViewName> = {
  [RANK]: 'CommonRankSubView',
  [REWARD]: 'CommonRankRewardSubView',
  [SHOW_REWARD]: 'CommonRankShowRewardView',
  [TOP_REWARD]: 'CommonRankRewardAndTopRewardView',
};
