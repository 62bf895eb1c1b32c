import type { Entity, RewardList } from '#client/config/RewardList';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { named } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { Json } from '#client/extension/stream/Json';
import { openView, type ViewName } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { CommonRankAndRewardPanelViewType as Kind, RankItemShowType, TAB_LOOKS, type RankTabLook } from '#client/module/ranking/RankEnumType';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { ServerArenaType_Common_Enum as Zone } from '#client/proxy/proto/CommonProto';
import { GuildWarRiseType_Guild_Enum as Rise, GuildWarType_Guild_Enum as WarZone } from '#client/proxy/proto/GuildProto';
import { RankingType_Ranking_Enum as Ranking, type Rank_Ranking_S2C } from '#client/proxy/proto/RankingProto';
import type { CodesOf } from '#client/rules/activityContents';
import type { StageConfig } from '#client/rules/stages';

/** What some places of a ranking get; the worst may be left open with 9999. */
export type RankRewardBand = { rank: number; rankUpper: number; rankLower: number; rewards: readonly Entity[]; fixText?: string };
/** A line of a page of achievements: what for, and what. */
export type ShownReward = { title: string; rewards: RewardList };

/** One tab of the rank window. */
export interface RankTab {
  viewType: Kind;
  rankType?: Ranking;
  /** The code of an activity, for its rankings. */
  rankSubType?: number;
  tabTxt?: string;
  /** What the ranking goes by. */
  rankTypeTxt?: string;
  titleStr?: string;
  showServerNum?: boolean;
  tabbarData?: RankTabLook;
  /** Seconds for which a list is taken for new. */
  cacheTime?: number;
  getDynamicCacheTime?(): number | undefined;
  decorateValueFunc?(value: number, showType: RankItemShowType): string;
  /** A second line, in rich text. */
  decorateRichTextFunc?(rank: Rank_Ranking_S2C): string;
  decorateRankTitleStr?(): string;
  /** The mark of who rises or falls; empty without one. */
  decorateRiseFunc?(rank: Rank_Ranking_S2C): string;
  showCheckFunc?(): void;
  getRewardList?(): readonly ShownReward[];
  titleBar?: { title_01: string; title_02: string };
  /** In place of the kind's page. */
  viewClass?: ViewName;
  bannerImg?: string;
  descText?: string;
  actCode?: number;
  /** Of a page with fixed rewards: the player's place, 0 without one, and what the places get. */
  getCustomInfo?(): { curSelfRank: number; rewardData: readonly { index: number; rewardInfo: RankRewardBand }[] };
  getTopRerward?(): readonly Entity[];
  topTipTxt?: string;
}

const { RANK, REWARD, SHOW_REWARD } = Kind;
const { signs, plates, usual } = TAB_LOOKS;
const look = (text: string, grounds: RankTabLook): RankTabLook => ({ text, ...grounds });

const isTop3 = (showType: RankItemShowType): boolean => showType === RankItemShowType.Top3;
const stage = (value: number, showType: RankItemShowType): string => (isTop3(showType) ? i18n`第${value}关` : i18n`${value}关`);
const canyonStage = (value: number, showType: RankItemShowType): string => (isTop3(showType) ? i18n`第${value}关` : i18n`${value}关卡`);
const plain = (value: number): string => String(value);

function power(value: number, showType: RankItemShowType): string {
  const text = NumberFormatUtils.formatNumStyle1(value);
  return isTop3(showType) ? i18n`战力：${text}` : text;
}

function guildLine({ guildBaseInfo }: Rank_Ranking_S2C): string {
  const fightCap = NumberFormatUtils.formatNumStyle1(guildBaseInfo?.fightCap ?? 0);
  return i18n`<outline width=2 color=#000000 ><color=#00FFe4>【${
    guildBaseInfo?.serverId ?? ''
  }服】</color>\n <color=#FFE32A>战力：${fightCap}</color></outline>`;
}

function warTitle(): string {
  const zone = named('GuildWarModule')?.zoneInfo.warType;
  if (zone === WarZone.Master) return i18n('星耀排行榜');
  return zone === WarZone.Peak ? i18n('巅峰排行榜') : i18n('排行榜');
}

const ARENA_TITLES: Record<Zone, string> = { [Zone.Normal]: '钻石排行榜', [Zone.Master]: '星耀排行榜', [Zone.Peak]: '巅峰排行榜' };
const arenaZone = (): Zone => named('ServerArenaModule')?.warType ?? Zone.Normal;
const arenaTitle = (): string => i18n(ARENA_TITLES[arenaZone()] ?? '排行榜');

function riseMark({ additionInfo }: Rank_Ranking_S2C): string {
  const marks: Partial<Record<Rise, string>> = { [Rise.Demotion]: 'common/common_img_taotai', [Rise.Rise]: 'common/common_img_wancheng' };
  const mark = additionInfo ? marks[Number(additionInfo) as Rise] : undefined;
  return mark ? ResPathUtils.getCommonTexturePath(mark) : '';
}

/** Shows who has contributed what to his guild's place. */
export const members = (code: number, titleValue: string) => (): void => {
  const show = ({ info }: { info: string }): void =>
    void openView('ActView23GuildRankView', UILayerType.View, { code, info: Json.parse(info), titleName: i18n('玩家名'), titleValue: i18n(titleValue) });
  named('ActivityProxy')?.GetCommonDetailInfoRequest({ code }, [show]);
};

const stageRewards = (code: CodesOf<StageConfig>): RankTab => ({
  viewType: SHOW_REWARD,
  titleStr: '奖励详情',
  titleBar: { title_01: '关卡', title_02: '奖励' },
  getRewardList: () => named('ActivityModule')?.getShowRewardList(code) ?? [],
});

const activity23 = (rankSubType: number, player: [text: string, title: string]): RankTab[] => [
  {
    viewType: RANK,
    rankType: Ranking.RankingTypeActivity23Player,
    rankSubType,
    rankTypeTxt: player[0],
    titleStr: player[1],
    tabbarData: look(player[1], plates),
    showServerNum: false,
  },
  {
    viewType: RANK,
    rankType: Ranking.RankingTypeActivity23Guild,
    rankSubType,
    rankTypeTxt: '荣耀',
    titleStr: '荣耀榜',
    tabbarData: look('荣耀榜', plates),
    showServerNum: false,
    showCheckFunc: members(rankSubType, '荣耀值'),
  },
];

const warRanks = (guilds: Partial<RankTab>): RankTab[] => [
  {
    viewType: RANK,
    viewClass: 'GuildWarRankView',
    rankType: Ranking.RankingTypeGuildWarScore,
    tabTxt: '联盟排行',
    rankTypeTxt: '积分',
    ...guilds,
    decorateRichTextFunc: guildLine,
    decorateRankTitleStr: warTitle,
    decorateRiseFunc: riseMark,
  },
  {
    viewType: RANK,
    rankType: Ranking.RankingTypeGuildWarPlayer,
    tabTxt: '个人排行',
    rankTypeTxt: '破敌数',
    decorateValueFunc: plain,
    decorateRankTitleStr: warTitle,
  },
];

const warRewards = (guilds: Ranking, players: Ranking): RankTab[] => [
  { viewType: REWARD, rankType: guilds, tabTxt: '联盟奖励', titleStr: '联盟结算' },
  { viewType: REWARD, rankType: players, tabTxt: '个人奖励', titleStr: '个人结算' },
];

const reward = (rankType: Ranking, titleStr: string, tabbarData: RankTabLook): RankTab => ({ viewType: REWARD, rankType, titleStr, tabbarData });

const limitTime = (rankType: Ranking, rankTypeTxt: string, titleStr: string, tab: string, banner: string, descText: string): RankTab => ({
  viewType: REWARD,
  rankType,
  rankSubType: Activity.LimitTimeRanking,
  rankTypeTxt,
  titleStr,
  tabbarData: look(tab, usual),
  cacheTime: 2,
  bannerImg: `ext_ui/activity/title/${banner}`,
  descText,
  actCode: Activity.LimitTimeRanking,
});

/** What the rank window shows under each name: one tab after the other. */
export const RankConfig = {
  GuajiRankView: [
    {
      viewType: RANK,
      rankType: Ranking.RankingTypeHangUpSection,
      tabTxt: '关卡',
      rankTypeTxt: '关卡',
      tabbarData: look('关卡', signs),
      showServerNum: false,
      decorateValueFunc: stage,
    },
    {
      viewType: RANK,
      rankType: Ranking.RankingTypeFightCap,
      tabTxt: '战力',
      rankTypeTxt: '战力',
      tabbarData: look('战力', signs),
      showServerNum: false,
      decorateValueFunc: power,
    },
    {
      viewType: RANK,
      rankType: Ranking.RankingTypeGuild,
      tabTxt: '联盟',
      rankTypeTxt: '战力',
      tabbarData: look('联盟', signs),
      showServerNum: false,
      decorateValueFunc: power,
    },
  ],
  ChampionRank: [{ viewType: RANK, rankType: Ranking.RankingTypeChampion, rankTypeTxt: '层数', showServerNum: false }],
  RankingTypeActivity23: activity23(23, ['里程', '里程榜']),
  RankingTypeActivity1023: activity23(1023, ['烤鸡', '烤鸡榜']),
  SeasonArenaReward: [
    reward(Ranking.RankingTypeSeasonArenaDaily, '每日结算', look('每日结算', usual)),
    reward(Ranking.RankingTypeSeasonArenaWeek, '每周结算', look('每周结算', usual)),
  ],
  SeasonArenaRank: [{ viewType: RANK, rankType: Ranking.RankingTypeSeasonArenaDaily, rankTypeTxt: '积分', showServerNum: false }],
  TrialBossRank: [{ viewType: RANK, rankType: Ranking.RankingTypeTrialBossHurt, rankTypeTxt: '伤害:', showServerNum: false }],
  TrialBossReward: [{
    viewType: SHOW_REWARD,
    titleStr: '奖励详情',
    titleBar: { title_01: '伤害', title_02: '奖励' },
    getRewardList: () => named('TrialBossModule')?.getShowRewardList() ?? [],
  }],
  FrightChallengeRewards: [stageRewards(Activity.LanternExtremeBattle)],
  FrightChallengeRewards9027: [stageRewards(9027)],
  CanyonRank: [{
    viewType: RANK,
    rankType: Ranking.RankingTypeCanyon,
    rankTypeTxt: '关卡',
    showServerNum: false,
    cacheTime: 0,
    decorateValueFunc: canyonStage,
  }],
  GuildWarRank: warRanks({ showServerNum: true }),
  GuildWarRankReward: warRewards(Ranking.RankingTypeGuildWarScore, Ranking.RankingTypeGuildWarPlayer),
  GuildWarRankPeak: warRanks({}),
  GuildWarRankPeakReward: warRewards(Ranking.RankingTypeGuildWarScorePeak, Ranking.RankingTypeGuildWarPlayerPeak),
  ServerBossRank: [
    {
      viewType: RANK,
      rankType: Ranking.RankingTypePlayerServerBossHurt,
      tabTxt: '个人伤害',
      rankTypeTxt: '伤害',
      tabbarData: look('个人伤害', usual),
    },
    {
      viewType: RANK,
      rankType: Ranking.RankingTypeGuildServerBossHurt,
      tabTxt: '联盟伤害 ',
      rankTypeTxt: '伤害',
      tabbarData: look('联盟伤害', usual),
    },
  ],
  ServerBossReward: [
    { ...reward(Ranking.RankingTypePlayerServerBossHurt, '个人结算奖励', look('个人奖励', usual)), tabTxt: '个人奖励' },
    { ...reward(Ranking.RankingTypeGuildServerBossHurt, '联盟结算奖励', look('联盟奖励', usual)), tabTxt: '联盟奖励' },
  ],
  ServerArenaRank: [{
    viewType: RANK,
    rankType: Ranking.RankingTypeServerArena,
    rankTypeTxt: '积分',
    decorateRankTitleStr: arenaTitle,
    getDynamicCacheTime: () => (arenaZone() === Zone.Peak ? 0 : undefined),
  }],
  ServerArenaRewardNormal: [reward(Ranking.RankingTypeServerArena, '赛季结算', look('赛季结算', plates))],
  ServerArenaRewardPeak: [reward(Ranking.RankingTypeServerArenaPeak, '赛季结算', look('赛季结算', plates))],
  QualifyingRank: [{
    viewType: RANK,
    rankType: Ranking.RankingTypeServerQualifying,
    tabTxt: '个人排行',
    rankTypeTxt: '积分',
    viewClass: 'QaulifyingRankView',
  }],
  SnowManRank: [
    {
      viewType: RANK,
      rankType: Ranking.RankingTypeNewZoneBeachRank,
      tabTxt: '积分排行',
      rankTypeTxt: '积分',
      showServerNum: false,
      showCheckFunc: members(Activity.BeachDiaoBao, '积分'),
    },
    { viewType: REWARD, rankType: Ranking.RankingTypeNewZoneBeachRank, tabTxt: '积分奖励', titleStr: '积分奖励' },
  ],
  LimitTimeRanking: [
    limitTime(Ranking.RankingTypeRecruit7Day, '次数', '招募冲榜', '招募', 'banner_img_zmcb', '招募达到%s次数可参与冲榜'),
    limitTime(Ranking.RankingTypeColour7Day, '积分', '宝箱冲榜', '宝箱', 'banner_img_bxcb', '宝箱积分达到%s可参与冲榜'),
  ],
} satisfies Record<string, RankTab[]>;
