import { TaskSubType_Task_Enum } from '#client/proxy/proto/TaskProto';

/** Lists of rewards sort by these values: what can be taken comes first, what was taken last. */
export enum REWARD_STATUS {
  AVAILABLE = 1,
  CANBUY,
  GO_RECHARGE,
  UNAVAILABLE,
  UNAVAILABLE_BUY,
  NEXT_REWARD,
  FADE_AVAILABLE,
  RECEIVED,
  HASBUY,
}

export enum TaskStatus {
  UNDONE,
  DONE,
  RECEIVE,
}

/** Tasks whose progress is a rank: they show 0/1 or 1/1. */
export const RANKING_TASK = [
  TaskSubType_Task_Enum.ArenaChallengeRank,
  TaskSubType_Task_Enum.TeamArenaChallengeRank,
  TaskSubType_Task_Enum.HangUpSectionRank,
];

/** The medals of the first three ranks. */
export const rankMapToImg: Record<number, string> = {
  1: 'rank/new_ui/rank/jingjichang_icon_paiming01',
  2: 'rank/new_ui/rank/jingjichang_icon_paiming02',
  3: 'rank/new_ui/rank/jingjichang_icon_paiming03',
};

/** Why a row of a shop is locked, by its kind of lock. */
export const SHOP_NOT_ALLOW_TIPS = [
  '无锁',
  '人物等级不足',
  'VIP等级不足',
  '竞技场排名不足',
  '联盟等级不足',
  '未通关指定关卡',
  '未通关指定关卡',
  '探险时长不足',
  '未通关该道馆',
  '未达到该段位',
  '未满足通关层数',
  '累计挑战次数不足',
  '累计扭蛋次数不足',
];
