import { ACTIVITY_ENTRANCE, ACTIVITY_ENTRANCE_MODULE } from '#client/core/constant/activity';
import { PerformType } from '#client/core/constant/platform';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { findClass, named } from '#client/extension/basecore/RefDecorator';
import { eachRun } from '#client/extension/basecore/Single';
import { shell } from '#client/extension/shell/shell';
import { openView, type ViewName } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import * as rules from '#client/module/main/activityRules';
import { errands, runErrands } from '#client/module/main/errands';
import { holidayEntrance } from '#client/module/main/holidayEntrance';
import { BTN_ID, BUTTON_TYPE, type MainBtnRow } from '#client/module/main/MainBtnRow';
import { NoticeType } from '#client/module/notice/NoticeType';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { ShopType_Shop_Enum } from '#client/proxy/proto/ShopProto';

type Way = Pick<MainBtnRow, 'isOpenFunc' | 'clickFunc'>;

const { ICON_WITH_TIME, ICON, LEFT_BOTTOM } = BUTTON_TYPE;
const icon = (name: string): string => `hangup/new_ui/common_icon_${name}`;
const oldIcon = (name: string): string => `hangup/ui/${name}`;
const isOpen = (module: Module): boolean => !SDKMgr.Ins.isModuleBlock(module) && UnlockMgr.Ins.checkPass(module).allow;
/** Switches are numbers or texts; both know a 0. */
const isSwitchedOn = (key: PerformType): boolean => !['', '0', 'undefined'].includes(String(SDKMgr.Ins.getPerformConfig(key, '')));

/** Leads to a screen. The button isn't there before the screen is. */
function screen(view: ViewName, isShown: Module | (() => boolean) = () => true, data?: object): Way {
  const isDue = typeof isShown === 'function' ? isShown : () => isOpen(isShown);
  return {
    isOpenFunc: () => findClass(view) !== null && isDue(),
    clickFunc: () => void openView(view, UILayerType.View, data),
  };
}

function activity(code: Activity, isShown = () => rules.isActivityOpen(code)): Way {
  return { isOpenFunc: isShown, clickFunc: () => rules.activityModule()?.openViewByCode(code) };
}

const hasActivities = (entrance: ACTIVITY_ENTRANCE): boolean => {
  const module = ACTIVITY_ENTRANCE_MODULE[entrance];
  if (module !== undefined && !UnlockMgr.Ins.checkPass(module).allow) return false;
  return (rules.activityModule()?.getActivityImgByEntrance(entrance).length ?? 0) > 0;
};

function entrance(group: ACTIVITY_ENTRANCE): Way & Pick<MainBtnRow, 'noticeType'> {
  return {
    noticeType: NoticeType.ACTIVITY_ERANCE[group],
    isOpenFunc: () => hasActivities(group),
    clickFunc: () => void openView('ActEntranceView', UILayerType.View, { entrance: group }),
  };
}

const guildView = (): 'GuildMainView' | 'GuildApplicationView' => (named('GuildModule')?.isJoinGuild() ? 'GuildMainView' : 'GuildApplicationView');

/** The buttons around the home screen's battle: what they show, when they are there, where they lead. Activities may add their own. */
const BTN_CONFIG = eachRun((): { [id: number]: MainBtnRow } => ({
  [BTN_ID.CYCLE_ACTIVITY]: {
    name: 'CYCLE_ACTIVITY',
    buttonType: ICON_WITH_TIME,
    icon: icon('xshd'),
    label: '限时活动',
    ...entrance(ACTIVITY_ENTRANCE.CYCLE),
    noticeType: NoticeType.Limit_Activities,
  },
  [BTN_ID.FIX_ACTIVITY]: {
    name: 'FIX_ACTIVITY',
    buttonType: ICON_WITH_TIME,
    icon: icon('jchd'),
    label: '精彩福利',
    ...entrance(ACTIVITY_ENTRANCE.FIX),
  },
  [BTN_ID.FETCH_ALL]: {
    name: 'FetchAll',
    buttonType: ICON_WITH_TIME,
    icon: icon('yjlq'),
    label: '一键领取',
    // For a single thing the way to its page is as short, and newcomers learn the ways.
    isOpenFunc: () => UnlockMgr.Ins.checkPass(Module.Guild).allow && errands().length > 1,
    clickFunc: runErrands,
  },
  [BTN_ID.FIRST_RECHARGE]: {
    name: 'FIRST_RECHARGE',
    buttonType: ICON_WITH_TIME,
    icon: icon('sccz'),
    effect: '',
    noticeType: NoticeType.makeActivityType(Activity.FirstRecharge),
    isOpenFunc: rules.hasFirstRechargeLeft,
    clickFunc: () => rules.activityModule()?.openViewByCode(Activity.FirstRecharge, { activityCode: Activity.FirstRecharge }),
  },
  [BTN_ID.MAIL]: {
    name: 'MAIL',
    buttonType: LEFT_BOTTOM,
    icon: icon('youjian'),
    label: '邮件',
    noticeType: NoticeType.MailMain,
    unlockModule: Module.Mail,
    ...screen('MailMainPanel'),
  },
  [BTN_ID.FRIEND]: {
    name: 'FRIEND',
    buttonType: LEFT_BOTTOM,
    icon: icon('haoyou'),
    label: '好友',
    noticeType: NoticeType.Friend,
    isShowWhenModuleLock: true,
    ...screen('FriendView', Module.Friend),
  },
  [BTN_ID.TASK]: {
    name: 'TASK',
    buttonType: ICON,
    icon: icon('renwu'),
    label: '任务',
    noticeType: NoticeType.Task_Main,
    isShowWhenModuleLock: true,
    ...screen('TaskView', Module.Task),
  },
  [BTN_ID.HOMELAND]: {
    name: 'HOMELAND',
    buttonType: ICON,
    icon: icon('jiayuan'),
    label: '家园',
    noticeType: NoticeType.FriendHomeLand,
    isShowWhenModuleLock: true,
    ...screen('FriendHomelandMainView', Module.FriendHome),
    clickFunc: openHomeland,
  },
  [BTN_ID.RANK]: {
    name: 'RANK',
    buttonType: LEFT_BOTTOM,
    icon: icon('phb'),
    label: '排行榜',
    unlockModule: Module.Ranking,
    ...screen('CommonRankAndRewardPanel', undefined, { configName: 'GuajiRankView' }),
  },
  [BTN_ID.Shop]: {
    name: 'Shop',
    buttonType: LEFT_BOTTOM,
    icon: icon('heishi'),
    label: '黑市',
    noticeType: NoticeType.SHOP_ShopTypeRefresh,
    isOpenFunc: () => named('ShopMgr') !== null && isOpen(Module.ShopMystical),
    clickFunc: () => named('ShopMgr')?.openByType({ shopType: ShopType_Shop_Enum.ShopTypeRefresh }),
  },
  [BTN_ID.Gacha]: {
    name: 'Gacha',
    buttonType: LEFT_BOTTOM,
    icon: icon('zhaomu'),
    label: '宠物店',
    noticeType: NoticeType.GashaponAndTormaker,
    isOpenFunc: () => JumpMgr.Ins.leadsTo(Module.HeroGaCha) && isOpen(Module.HeroGaCha),
    clickFunc: () => JumpMgr.Ins.jumpTo(Module.HeroGaCha),
  },
  [BTN_ID.Guild]: {
    name: 'Guild',
    buttonType: LEFT_BOTTOM,
    icon: icon('lianmeng'),
    label: '联盟',
    noticeType: NoticeType.GuildMain,
    isOpenFunc: () => findClass(guildView()) !== null && isOpen(Module.Guild),
    clickFunc: () => {
      if (!UIMgr.Ins.isOpen(guildView())) openView(guildView());
    },
  },
  [BTN_ID.FISH]: {
    name: 'Fish',
    buttonType: LEFT_BOTTOM,
    icon: icon('diaoyu'),
    label: '钓鱼',
    noticeType: NoticeType.Fishing_Entrance,
    ...screen('FishingMainView', Module.Fishing),
  },
  [BTN_ID.Activity2]: {
    name: 'Activity2',
    buttonType: ICON_WITH_TIME,
    icon: icon('scth'),
    label: '首充特惠',
    ...activity(Activity.CareerGift, rules.isCareerGiftDue),
  },
  [BTN_ID.Activity345]: {
    name: 'Activity345',
    buttonType: ICON_WITH_TIME,
    icon: icon('sccz'),
    label: '首次充值',
    noticeType: NoticeType.makeActivityType(Activity.Newfirstrecharge),
    ...activity(Activity.Newfirstrecharge, rules.hasNewFirstRechargeLeft),
  },
  [BTN_ID.Activity334]: {
    name: 'Activity334',
    buttonType: ICON_WITH_TIME,
    icon: icon('xsth'),
    label: '限时乐惠',
    ...activity(Activity.PassGift, () => rules.passGiftTime() > 0),
    timerFunc: rules.passGiftTime,
  },
  [BTN_ID.Activity32]: {
    name: 'Activity32',
    buttonType: ICON_WITH_TIME,
    icon: icon('xylb'),
    label: '幸运礼包',
    ...activity(Activity.NoRechargeGift),
    timerFunc: rules.luckyGiftTime,
  },
  [BTN_ID.Activity12]: {
    name: 'Activity12',
    buttonType: ICON_WITH_TIME,
    icon: icon('7rqd'),
    label: '七日签到',
    noticeType: NoticeType.makeActivityType(Activity.SevenLoginDay),
    ...activity(Activity.SevenLoginDay, rules.hasLoginRewardLeft),
  },
  [BTN_ID.Activity5]: {
    name: 'Activity5',
    buttonType: ICON_WITH_TIME,
    icon: icon('tgzl'),
    label: '通关战令',
    noticeType: NoticeType.Act5_Entrance,
    ...activity(Activity.HangUpSystemWarOrder),
    timerFunc: () => rules.timeLeftOf(Activity.HangUpSystemWarOrder),
  },
  [BTN_ID.ActivityMidAutumn]: {
    name: 'ActivityMidAutumn',
    buttonType: ICON_WITH_TIME,
    icon: oldIcon('common_icon_zqjj'),
    label: '中秋佳节',
    noticeType: NoticeType.ACT_MIDAUTUMN_ENTRANCE,
    ...screen('ActMidAutumnEntrance', () => rules.areActivitiesUnlocked() && rules.isActivityOpen(Activity.CutDownTrees)),
    timerFunc: () => rules.timeLeftOf(Activity.CutDownTrees),
  },
  [BTN_ID.ActivityLantern]: {
    name: 'ActivityLantern',
    buttonType: ICON_WITH_TIME,
    icon: ResPathUtils.getActivityEntranceIconPath('common_icon_qlxr'),
    label: '清凉夏日',
    noticeType: NoticeType.ACT_LANTERN_ENTRANCE,
    ...screen('ActLanternEntrance', () => rules.areActivitiesUnlocked() && rules.isActivityOpen(Activity.LanternPray)),
    timerFunc: () => rules.timeLeftOf(Activity.LanternPray),
  },
  [BTN_ID.Holiday]: {
    name: 'Holiday',
    buttonType: ICON_WITH_TIME,
    icon: '',
    ...entrance(ACTIVITY_ENTRANCE.COMMON),
    ...holidayEntrance(ACTIVITY_ENTRANCE.COMMON, 'HolidayEntrance', ResPathUtils.getActivityEntranceIconPath),
  },
  [BTN_ID.Holiday2]: {
    name: 'Holiday2',
    buttonType: ICON_WITH_TIME,
    icon: '',
    ...entrance(ACTIVITY_ENTRANCE.COMMON2),
    ...holidayEntrance(ACTIVITY_ENTRANCE.COMMON2, 'HolidayEntrance2'),
  },
  [BTN_ID.Holiday3]: {
    name: 'Holiday3',
    buttonType: ICON_WITH_TIME,
    icon: '',
    ...entrance(ACTIVITY_ENTRANCE.COMMON3),
    ...holidayEntrance(ACTIVITY_ENTRANCE.COMMON3, 'HolidayEntrance3'),
  },
  [BTN_ID.Holiday4]: {
    name: 'Holiday4',
    buttonType: ICON_WITH_TIME,
    icon: '',
    ...entrance(ACTIVITY_ENTRANCE.COMMON4),
    ...holidayEntrance(ACTIVITY_ENTRANCE.COMMON4, 'HolidayEntrance4'),
  },
  [BTN_ID.QianChou]: {
    name: 'QianChou',
    buttonType: ICON_WITH_TIME,
    icon: icon('qckh1'),
    iconScale: 0.85,
    label: '千抽狂欢',
    ...entrance(ACTIVITY_ENTRANCE.QIANCHOU),
  },
  [BTN_ID.Activity341]: {
    name: 'Activity341',
    buttonType: ICON_WITH_TIME,
    icon: oldIcon('common_icon_mrth'),
    label: '每日特惠',
    ...activity(Activity.SmallGift, rules.hasSmallGiftLeft),
    timerFunc: () => rules.timeLeftOf(Activity.SmallGift),
  },
  [BTN_ID.Activity407]: {
    name: 'Activity407',
    buttonType: ICON_WITH_TIME,
    icon: icon('qtkh'),
    label: '七天狂欢',
    noticeType: NoticeType.ACT_407_ENTRANCE,
    ...activity(Activity.SevenDayCarnival, () => rules.areActivitiesUnlocked() && rules.isActivityOpen(Activity.SevenDayCarnival)),
    timerFunc: () => rules.timeLeftOf(Activity.SevenDayCarnival),
  },
  [BTN_ID.Activity1407]: {
    name: 'Activity1407',
    buttonType: ICON_WITH_TIME,
    icon: icon('bymb'),
    label: '半月目标',
    noticeType: NoticeType.ACT_1407_ENTRANCE,
    ...activity(Activity.SevenDayCarnival2, () => rules.areActivitiesUnlocked() && rules.isActivityOpen(Activity.SevenDayCarnival2)),
    timerFunc: () => rules.timeLeftOf(Activity.SevenDayCarnival2),
  },
  [BTN_ID.CommunityWelfare]: {
    name: 'CommunityWelfare',
    buttonType: ICON,
    icon: icon('cjfd'),
    iconScale: 0.8,
    label: '社区福利',
    noticeType: NoticeType.COMMUNITY_WELFARE_ENTRANCE,
    unlockModule: Module.Mail,
    ...screen('CommunityWelfareEntrance', () => isSwitchedOn(PerformType.CommunityWelfareEntrance)),
  },
  [BTN_ID.LiveSteam]: {
    name: 'LiveSteam',
    buttonType: ICON_WITH_TIME,
    icon: oldIcon('sq_icon_zhibo'),
    label: '直播福利',
    noticeType: NoticeType.LIVE_STEAM_ENTRANCE,
    ...screen('GameLiveSteamEntrance', () => isSwitchedOn(PerformType.LiveSteam)),
  },
  [BTN_ID.MinGame]: {
    name: 'MinGame',
    buttonType: ICON_WITH_TIME,
    icon: oldIcon('common_icon_xkzt'),
    label: '小游戏',
    ...screen('MinGameFull', () => isSwitchedOn(PerformType.MinGame) && !shell.urlKV.blockGuideGame && UnlockMgr.Ins.checkPass(Module.Nihility).allow),
    clickFunc: () => void openView('MinGameFull', UILayerType.ExtGame),
  },
}));

/** What is locked says so. */
function openHomeland(): void {
  if (!UnlockMgr.Ins.checkPass(Module.FriendHome, true).allow) return;
  openView('FriendHomelandMainView', UILayerType.View, { playerId: PlayerModule.Ins.playerInfo!.playerId, openWay: 0 });
}

export class MainBtnConfig {
  static readonly BTN_PREFAB_BY_TYPE: Readonly<Record<BUTTON_TYPE, string>> = {
    [BUTTON_TYPE.ICON_WITH_TIME]: 'hangup/prefabs/view/mainButton2',
    [BUTTON_TYPE.ICON]: 'hangup/prefabs/view/mainButton',
    [BUTTON_TYPE.LEFT_BOTTOM]: 'hangup/prefabs/view/mainButton',
    [BUTTON_TYPE.ICON_NONE_BOTTOM]: 'hangup/prefabs/view/mainButton',
  };

  static get BTN_CONFIG() {
    return BTN_CONFIG();
  }
}
