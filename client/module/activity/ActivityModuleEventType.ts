import { Json } from '#client/extension/stream/Json';
import type { Activity_Activity_S2C, DoCommonOperationR_Activity_S2C } from '#client/proxy/proto/ActivityProto';
import type { ContentOf } from '#client/rules/activityContents';
import type { ArrivedOf } from '#client/rules/activityStates';
import type { DayOfMoney } from '#client/rules/events/money';

/** What `ActivityModule` raises. Screens tell the hub through it what they need. */
export enum ActivityModuleEventType {
  INFO_UPDATE,
  INFOS_UPDATE,
  DATA_UPDATE,
  /** A claim or an operation has been answered. */
  ON_OPE_CB,
  SHOW_TRIGGER_GIFT,
  CHANGE_ENTR_BG_COLOR,
  UPDATE_ENTR_VIEW,
  BLOCkVIEW,
  LANTERNPRAY_DATA_UPDATE,
  BLOCkVIEW_LIST,
  CHANGECOST,
}

export enum ActEntranceBgColor {
  DeepBrown,
  LightBrown,
  Purple,
  Red,
}

/** What is asked of an activity; `jsonArgs` is JSON. */
export type ActivityRequest = { code: number; jsonArgs?: string };
export type ActivityReply = DoCommonOperationR_Activity_S2C;

/** What the host says chance has decided; null where it hasn't. */
export const drawnIn = <T>({ drawn }: ActivityReply): T | null => Json.parse<T>(drawn ?? '');

/** An activity that runs. `config` is its parsed `content`. */
export type ActivityInfo<Code extends number = number> = Omit<Activity_Activity_S2C, 'isDelay'> & { config: ContentOf<Code> };
/** How the player stands with it. `offer`: a gift that is to open by itself; `earned`: the money of an event. */
export type ActivityData<Code extends number = number> = { offer?: number; earned?: DayOfMoney } & ArrivedOf<Code>;

export type ActivityEvents = {
  [ActivityModuleEventType.INFO_UPDATE]: [];
  [ActivityModuleEventType.INFOS_UPDATE]: [];
  [ActivityModuleEventType.DATA_UPDATE]: [code: number];
  [ActivityModuleEventType.ON_OPE_CB]: [asked: [ActivityRequest], reply: ActivityReply];
  [ActivityModuleEventType.SHOW_TRIGGER_GIFT]: [];
  [ActivityModuleEventType.CHANGE_ENTR_BG_COLOR]: [ActEntranceBgColor];
  [ActivityModuleEventType.UPDATE_ENTR_VIEW]: [];
  [ActivityModuleEventType.BLOCkVIEW]: [isBlocked: boolean];
  [ActivityModuleEventType.LANTERNPRAY_DATA_UPDATE]: [];
  [ActivityModuleEventType.BLOCkVIEW_LIST]: [isBlocked: boolean];
  [ActivityModuleEventType.CHANGECOST]: [code: number];
};
