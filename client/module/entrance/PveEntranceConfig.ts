import { CanyonLO } from '#client/config/lo/CanyonLO';
import { ChampionLO } from '#client/config/lo/ChampionLO';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { serverTime } from '#client/core/manager/TimerManager';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { findClass, named } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { openView, type ViewName } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { EntranceTipColor as Color, type EntranceConfigInterface, type EntranceOpenInfo } from '#client/module/entrance/EntranceConfigInterface';
import {
  daysText,
  openingPeriods,
  periodOfToday,
  SUNDAY,
  today,
  untilEndOf,
  untilLastMidnight,
  untilMidnight,
  untilNextOf,
} from '#client/module/entrance/openingPeriods';
import { NoticeType } from '#client/module/notice/NoticeType';
import { EBattleType_Battle_Enum as Battle } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { RankingSubType_Ranking_Enum, RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';

const BOSS_RANKS_HOLD = 60;

type Entry = Omit<EntranceConfigInterface, 'unlockTip' | 'getOpenInfo' | 'isBlock'> & {
  /** Shown below the name of a locked mode whose condition has no words. */
  noReason?: string;
  describe(info: EntranceOpenInfo): Partial<EntranceOpenInfo>;
  neverBlocked?: boolean;
};

/** A locked mode says what opens it, and nothing else. */
function entry({ describe, noReason = '', neverBlocked = false, ...rest }: Entry): EntranceConfigInterface {
  return {
    ...rest,
    unlockTip: '',
    isBlock: () => !neverBlocked && SDKMgr.Ins.isModuleBlock(rest.moduleId),
    getOpenInfo() {
      const { allow: isOpen, ext } = UnlockMgr.Ins.checkPass(rest.moduleId, false);
      if (!isOpen) return { isOpen, tip1: ext.tips || noReason, tip1Color: Color.White };
      const info: EntranceOpenInfo = { isOpen, tip1: ext.tips, tip1Color: Color.YellowTip1 };
      return { ...info, ...describe(info) };
    },
  };
}

/** The mode takes the place of the list. */
function instead(view: ViewName, data?: object): Pick<Entry, 'clickFun' | 'isThere'> {
  return {
    isThere: () => findClass(view) !== null,
    clickFun: () => {
      UIMgr.Ins.close('CommonEntranceView');
      openView(view, UILayerType.FullScreen, data);
    },
  };
}

/** Asks for the ranks where none are known: the list is drawn anew when they come. */
function rankLine(type: Ranking, subType?: number, cacheSeconds?: number): Partial<EntranceOpenInfo> {
  const ranks = named('RankModule');
  const known = ranks?.getLocalRankList(type);
  if (!known) ranks?.getRankList(type, subType, cacheSeconds);
  if (ranks && !known) return {};
  const rank = known?.selfRank?.rank ?? 0;
  return rank > 0 ? { tip2: i18n`排名：${rank}`, tip2Color: Color.Green } : { tip2: i18n('未上榜'), tip2Color: Color.White };
}

function describeSeason(): Partial<EntranceOpenInfo> {
  const info = named('SeasonArenaModule')?._info;
  if (info && !info.isOpen)
    return { nextStageDtPR: i18n('距离开启还剩：'), nextStageDt: info.endDt - serverTime(), ...rankLine(Ranking.RankingTypeSeasonArenaDaily) };
  const [season] = openingPeriods(Module.SeasonArena);
  const left = season ? untilEndOf(season) : 0;
  return { ...(left && { nextStageDtPR: i18n('赛季结束：'), nextStageDt: left }), ...rankLine(Ranking.RankingTypeSeasonArenaDaily) };
}

function describeCanyon(): Partial<EntranceOpenInfo> {
  const days = { tip2: i18n('周一~周六开启'), tip2Color: Color.Green };
  if (today() === SUNDAY) {
    const countdown = { nextStageDtPR: i18n('距离开启还剩：'), nextStageDt: untilMidnight() };
    return { isOpen: false, isForceOpen: true, tip1Color: Color.White, ...countdown, ...days };
  }
  const stage = Math.min(named('CanyonModule')?.stageInfo?.stageId ?? 1, CanyonLO.store.length);
  return { tip1: i18n`当前第${stage}关`, ...days };
}

function describeMaze(): Partial<EntranceOpenInfo> {
  const periods = openingPeriods(Module.AbyssMaze);
  const period = periodOfToday(periods);
  const days = { tip1: periods.length ? i18n`${daysText(periods)}开启` : i18n('暂未开启'), tip2Color: Color.Green };
  return period
    ? { ...days, tipsPreStr: i18n('距离本期结束:'), tips2Dt: untilLastMidnight(period) }
    : { ...days, isOpen: false, forceShowTips2: true, tipsPreStr: i18n('距离下期开启:'), tips2Dt: untilNextOf(periods) };
}

export function enterMaze(): void {
  if (!periodOfToday(openingPeriods(Module.AbyssMaze))) return PopMgr.Ins.show(i18n('暂未开启'));
  const run = named('MineClearanceModule')?.getModuleData();
  if (run) openView(run.status ? 'MineClearanceView' : 'MinePreView', UILayerType.FullScreen);
}

/** The modes for which a player leaves the campaign for a while. */
export const PveEntranceConfig: { ENTRANCE_CONFIG: { [module: number]: EntranceConfigInterface } } = {
  ENTRANCE_CONFIG: {
    [Module.Champion]: entry({
      playName: '荣耀之塔',
      moduleId: Module.Champion,
      bg: 'entrance/new_ui/wfrk_img_shilian',
      noticeType: NoticeType.Champion,
      battleType: Battle.EBattleTypeChampion,
      priority: 1,
      ...instead('ChampionView'),
      describe(info) {
        const tower = named('ChampionModule')?.championInfo;
        const floor = tower && (ChampionLO.get(tower.id - 1)?.name ?? i18n('第0层'));
        return { tip1: floor ? i18n`当前已通关：${floor}` : info.tip1, ...rankLine(Ranking.RankingTypeChampion) };
      },
    }),
    [Module.SeasonArena]: entry({
      playName: '竞技赛',
      moduleId: Module.SeasonArena,
      bg: 'entrance/new_ui/wfrk_img_jingjichang',
      noticeType: NoticeType.ArenaMain,
      battleType: [Battle.EBattleTypeSeasonArena, Battle.EBattleTypeServerArena],
      priority: 1,
      isThere: () => findClass('SeasonArenaMainView') !== null,
      clickFun: () => void openView('SeasonArenaMainView', UILayerType.FullScreen),
      describe: describeSeason,
    }),
    [Module.TrialBoss]: entry({
      playName: '怪兽入侵',
      moduleId: Module.TrialBoss,
      bg: 'entrance/new_ui/wfrk_img_huangyeboss',
      noticeType: NoticeType.trailBoss,
      battleType: [Battle.EBattleTypeTrialBoss, Battle.EBattleTypeServerBoss],
      priority: 1,
      ...instead('TrialBossMainView', { module: Module.TrialBoss }),
      describe: () => ({
        nextStageDtPR: i18n('今日倒计时：'),
        nextStageDt: untilMidnight(),
        ...rankLine(Ranking.RankingTypeTrialBossHurt, RankingSubType_Ranking_Enum.Zero, BOSS_RANKS_HOLD),
      }),
    }),
    [Module.DailyFortress]: entry({
      playName: '远古遗迹',
      moduleId: Module.DailyFortress,
      bg: 'entrance/new_ui/wfrk_img_mengjingtiaozhan',
      noticeType: NoticeType.DailyFortress,
      battleType: Battle.EBattleTypeDailyFortress,
      priority: 2,
      noReason: '---',
      neverBlocked: true,
      ...instead('DailyFortressMainView'),
      describe: () => ({
        nextStageDtPR: i18n('重置倒计时:'),
        nextStageDt: untilMidnight(),
        tip2: i18n`可挑战次数:${named('DailyFortressModule')?.cTimes ?? 0}`,
        tip2Color: Color.Green,
      }),
    }),
    [Module.Canyon]: entry({
      playName: '狗神保卫战',
      moduleId: Module.Canyon,
      bg: 'entrance/new_ui/wfrk_img_xiagushouweizhan',
      noticeType: NoticeType.Canyon,
      battleType: Battle.EBattleTypeCanyon,
      priority: 2,
      noReason: '---',
      isThere: () => JumpMgr.Ins.leadsTo(Module.Canyon),
      clickFun: () => JumpMgr.Ins.jumpTo(Module.Canyon),
      describe: describeCanyon,
    }),
    [Module.AbyssMaze]: entry({
      playName: '深渊迷宫',
      moduleId: Module.AbyssMaze,
      bg: 'entrance/ui/wf_img_fuben7',
      noticeType: NoticeType.AbyssMaze,
      battleType: Battle.EBattleTypeAbyssMaze,
      priority: 3,
      noReason: '---',
      isThere: () => findClass('MineClearanceView') !== null,
      clickFun: enterMaze,
      describe: describeMaze,
    }),
  },
};

/** The lists of entrances by name, each with the title of its screen. */
export const EntranceToConfig = { Pve: { titleStr: '副 本', config: PveEntranceConfig.ENTRANCE_CONFIG } };

/** What has a screen and isn't hidden by the channel. */
export function offeredModes(): EntranceConfigInterface[] {
  return Object.values(PveEntranceConfig.ENTRANCE_CONFIG)
    .filter((mode) => mode.isThere() && !mode.isBlock())
    .sort((a, b) => a.priority - b.priority || a.moduleId - b.moduleId);
}
