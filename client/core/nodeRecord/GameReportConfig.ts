/*
 * Builds the table that decides who receives each step and whether it may repeat. Four groups of
 * descriptions pass through `rows`, which finds the enum value of each name and adds the rule of
 * its group. `HomeReport` then drops rows marked `OnlySdk`, `reportToSdk` drops those marked
 * `OnlyHome`, and both ignore a step that has no row.
 */
import { ReportLimit, ReportType } from '#client/core/utils/enum/ReportTypeEnum';

export interface ReportRow {
  reportLimit: ReportLimit;
  /** The platform passes it on to its analytics channel, each once an account unless `isRepeat`. */
  isFirebase?: boolean;
  /**
   * Read only together with `isFirebase`. When it is false, the first report notes the step in the
   * account's list and later ones stop there.
   */
  isRepeat?: boolean;
  /** For people who read the figures. */
  desc: string;
}

/**
 * The names of the enum rather than its values, so that the compiler refuses a misspelt step in
 * the groups and sets below.
 */
type Step = keyof typeof ReportType;
/**
 * Partial because each group covers some of the steps. A step left out of all groups still
 * compiles, but has no row and is dropped by both reporters.
 */
type Descriptions = Partial<Record<Step, string>>;

/**
 * Steps from launch to the early campaign. They carry no `isFirebase`, so the once-an-account
 * check in `reportToSdk` does not apply to them.
 */
const FUNNEL: Descriptions = {
  InitGame: '初始化游戏',
  LoadLoginView: '加载登录界面',
  LoadLoginViewDone: '加载登录界面完成',
  LoadPreConfig: '加载预配置',
  LoadPreConfigDone: '加载预配置完成',
  ParsePreConfigDone: '解析预配置完成',
  RequirePhpLogin: '请求php登录',
  PhpLoginFail: 'php登录失败',
  PhpLoginSucc: 'php登录成功',
  RequireConnectLoginServer: '请求连接登录服',
  ConnectLoginServerSucc: '连接登录服成功',
  RequireConnectGameServer: '请求连接游戏服',
  ConnectGameServerSucc: '连接游戏服成功',
  RequireLogin: '请求登录',
  LoginFail: '登录失败',
  LoginSucc: '登录成功',
  LoadResourceBundle: '加载资源包',
  LoadResourceBundleSucc: '加载资源包成功',
  LoadConfig: '加载配置',
  LoadConfigDone: '加载配置完成',
  LoadConfigZipDone: '解压配置完成',
  LoadConfigParserInid: '配置解析器初始化',
  ParseConfigStart: '开始解析配置',
  ParseConfigReadTabelError: '配置解析 - 读取表错误',
  ParseConfigTsNotMatch: '配置解析 - TS和内容不同步',
  ParseConfigComplete: '配置解析 - 读取完毕',
  ParseConfigDone: '解析配置完成',
  StartGameLogic: '开始游戏逻辑',
  Challenge1_1: '首次挑战关卡',
  ClickAttackFirst: '首次点击伤害',
  Challenge1_1Succ: '挑战1-1胜利',
  Challenge1_2Succ: '挑战1-2胜利',
  Challenge1_3Succ: '挑战1-3胜利',
  RoleUpLevelFirst: '首次升级',
  Challenge1_4Succ: '挑战1-4胜利',
  Challenge2_1Succ: '挑战2-1胜利',
  Challenge2_2Succ: '挑战2-2胜利',
  RoleUpLevelSecond: '第二次升级',
  Challenge2_3Succ: '挑战2-3胜利',
  Challenge3_1Succ: '挑战3-1胜利',
  Challenge3_2Succ: '挑战3-2胜利',
  FirstOpenGreenCrystal: '首次打开绿色水晶',
  Challenge4Succ: '挑战第4关胜利',
  FirstOpenBlueCrystal: '首次打开蓝色水晶',
  FirstEnterGashaponView: '首次进入招募界面',
  FirstGashaponSucc: '首次招募成功',
  ChallengeSucc: '挑战第10关胜利',
};
/**
 * This set only picks from `FUNNEL`; a name without a description there has no effect. `LoginSucc`
 * goes to both receivers, `LoginFail` only to the game's own record.
 */
const FUNNEL_FOR_BOTH = new Set<Step>([
  'InitGame', 'LoadLoginViewDone', 'RequirePhpLogin', 'PhpLoginSucc', 'RequireConnectLoginServer', 'ConnectGameServerSucc',
  'LoginSucc', 'StartGameLogic',
]);

const ADS: Descriptions = {
  RequestAds: '请求广告',
  RequestAdsSuccess: '请求广告成功',
  RequestAdsFail: '请求广告失败',
  LoadAds: '加载广告',
  LoadAdsSuccess: '加载广告成功',
  LoadAdsFail: '加载广告失败',
  PlayAds: '播放广告',
  PlayAdsFinish: '广告播放完毕',
};

/**
 * These go to the platform only and without the Firebase flag, so a role that gains three levels
 * can be reported three times.
 */
const ROLE: Descriptions = { CreateRole: '', RoleUpLevel: '', RoleRename: '', SelectServer: '' };

/**
 * Many of these names are put together at run time, such as `level_20` from section 21 or
 * `character_3` from a star level. Renaming one here and in the enum silently ends its report,
 * because `reportIfKnown` skips a name that it cannot find.
 */
const MILESTONES: Descriptions = {
  First_Recharge: '首充', First_Purchase: '首充',
  '1d_retained': '1日留存', '2d_retained': '2日留存', '3d_retained': '3日留存', '4d_retained': '4日留存',
  '5d_retained': '5日留存', '6d_retained': '6日留存', '7d_retained': '7日留存', '14d_retained': '14日留存',
  Vip1: 'VIP1', Vip2: 'VIP2', Vip3: 'VIP3', Vip4: 'VIP4', Vip5: 'VIP5', Vip6: 'VIP6', Vip7: 'VIP7', Vip8: 'VIP8', Vip9: 'VIP9',
  level_any: '通过任意关卡',
  level_20: '通过第20关', level_25: '通过第25关', level_50: '通过第50关', level_100: '通过第100关',
  level_150: '通过第150关', level_200: '通过第200关', level_300: '通过第300关',
  level_400: '通过第400关', level_500: '通过第500关', level_1000: '通过第1000关',
  RechargeSuccess: '发货成功', Join_Gangs: '加入联盟', Create_Gangs: '创建联盟', finish_guide: '完成新手引导',
  click_store: '打开商城', add_friends: '添加好友', accept_friends: '通过好友申请',
  tower_10: '冠军之塔10层', tower_50: '冠军之塔50层', tower_100: '冠军之塔100层', tower_200: '冠军之塔200层',
  tower_300: '冠军之塔300层', tower_500: '冠军之塔500层', tower_800: '冠军之塔800层', tower_1000: '冠军之塔1000层',
  box_green: '打开绿色水晶', box_blue: '打开蓝色水晶', box_purple: '打开紫色水晶',
  box_orange: '打开橙色水晶', box_red: '打开红色水晶',
  first_draw: '首次狗将招募', draw_character: '狗将招募 - 记录狗将招募次数',
  first_character_purple: '首个紫色狗将', first_character_orange: '首个橙色狗将', first_character_red: '首个红色狗将',
  character_1: '狗将1星', character_2: '狗将2星', character_3: '狗将3星', character_4: '狗将4星', character_5: '狗将5星',
  character_6: '狗将6星', character_7: '狗将7星', character_8: '狗将8星', character_9: '狗将9星', character_10: '狗将10星',
  character_11: '狗将11星', character_12: '狗将12星', character_13: '狗将13星', character_14: '狗将14星', character_15: '狗将15星',
  character_16: '狗将16星', character_17: '狗将17星', character_18: '狗将18星',
  draw_toy_normal: '普通玩具制作', draw_toy_premium: '高级玩具制作',
  unlock_divine_artifact: '解锁神器', first_divine_artifact: '首个神器',
  Combat_effectiveness_100000: '战力达到10万', Combat_effectiveness_500000: '战力达到50万',
  Combat_effectiveness_1000000: '战力达到100万', Combat_effectiveness_3000000: '战力达到300万',
  Combat_effectiveness_5000000: '战力达到500万', Combat_effectiveness_10000000: '战力达到1000万',
  game_time_10minutes: '在线10分钟', game_time_30minutes: '在线30分钟',
  game_time_120minutes: '在线120分钟', game_time_240minutes: '在线240分钟',
};
/**
 * Milestones that count each time. The rest of `MILESTONES` pass once an account: `level_any` goes
 * out with every section, `level_50` a single time.
 */
const REPEATED = new Set<Step>([
  'level_any', 'RechargeSuccess', 'click_store', 'add_friends', 'accept_friends', 'box_green', 'box_blue', 'box_purple',
  'box_orange', 'box_red', 'draw_character', 'draw_toy_normal', 'draw_toy_premium',
]);

/** How each step is reported. */
export const GameReportConfig = new Map<ReportType, ReportRow>([
  ...rows(FUNNEL, (step) => ({ reportLimit: FUNNEL_FOR_BOTH.has(step) ? ReportLimit.Both : ReportLimit.OnlyHome })),
  ...rows(ADS, () => ({ reportLimit: ReportLimit.OnlyHome })),
  ...rows(ROLE, () => ({ reportLimit: ReportLimit.OnlySdk })),
  ...rows(MILESTONES, (step) => ({ reportLimit: ReportLimit.OnlySdk, isFirebase: true, isRepeat: REPEATED.has(step) })),
]);

/**
 * Hoisted, so the map above can call it, but the groups and sets must stand before that map
 * because their constants are read while it is built.
 */
function rows(descriptions: Descriptions, rule: (step: Step) => Omit<ReportRow, 'desc'>): [ReportType, ReportRow][] {
  return Object.entries(descriptions).map(([name, desc]) => [ReportType[name as Step], { ...rule(name as Step), desc }]);
}
