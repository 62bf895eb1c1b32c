import { LoginStageType } from '#client/core/agent/LoginStageType';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';

/** The styles of the common button. */
export enum BTN_COLOR {
  NONE,
  GREEN,
  YELLOW,
  GRAY,
  PURPLE,
  BLUE,
  SMALL_BROWN,
  SMALL_YELLOW,
  SMALL_GREY,
  SMALL_GREEN,
  SMALL_RED,
  SMALL_ORANGE,
  SMALL_BLUE,
  RED,
  ORANGE,
}

/** Where the red point sits on an icon button. */
export const BTN_ICON_NOTICE_POS = { x: 20, y: 20 };

/** The two styles of an item icon: ordinary and large frame. */
export enum BaseItemType {
  Normal,
  Plus,
}

/** The entries of the bottom menu, each with the main-screen state it leads to. */
export const BottomMenuEnum = {
  Risk: MODULE_Common_Enum.Risk,
  Hero: MODULE_Common_Enum.Hero,
  Equip: MODULE_Common_Enum.Equip,
  CrystalTower: MODULE_Common_Enum.CrystalTower,
  Bag: MODULE_Common_Enum.Bag,
  Campaign: MODULE_Common_Enum.Campaign,
} as const;

/** What the loading bar of the login screen says. */
export const LoadingProcessTips: Partial<Record<LoginStageType, string>> = {
  [LoginStageType.InitGame]: '正在初始化游戏',
  [LoginStageType.DoLogin]: '正在登录账号',
  [LoginStageType.DoRegister]: '正在注册账号',
  [LoginStageType.StartLogin]: '正在获取服务器列表',
  [LoginStageType.LoadingSdkFaild]: '登录失败，请重试',
  [LoginStageType.CollectLoginServer]: '正在连接服务器',
  [LoginStageType.CollectLoginServerFaild]: '连接服务器失败',
  [LoginStageType.LoadConfig]: '正在加载配置',
  [LoginStageType.GetGameData]: '正在获取角色数据',
  [LoginStageType.PreLoadGameRes]: '正在加载游戏资源',
};

/** Weekdays, Monday first, Sunday as 7. */
export const DAY_2_CHN_DAY = ['', '一', '二', '三', '四', '五', '六', '日'];
export const DAY_NAMES = ['', '周一', '周二', '周三', '周四', '周五', '周六', '周日'];
