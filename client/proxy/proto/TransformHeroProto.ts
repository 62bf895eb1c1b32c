import { list, Message, string, uint32 } from '#client/extension/stream/Message';
import { Hero_GameDef_S2C, SClientCost_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { Task_Task_S2C } from '#client/proxy/proto/TaskProto';

export class TransformInfo_TransformHero_S2C extends Message({
  /** The hero's. */
  uuid: string,
  transformLevel: uint32,
  /** When the running break-through ends; 0 while none runs. */
  endDt: uint32,
  /** The skill chosen after each stage, 0 where none is chosen yet. */
  buffs: list(uint32),
  /** How often an advertisement may shorten the time today. */
  adTimes: uint32,
}) {}

/** Everybody who has taken a step, and the tasks that earn batteries. */
export class GetTransformHeroInfo_TransformHero_C2S extends Message({}) {}
export class GetTransformHeroInfoR_TransformHero_S2C extends Message({
  err: uint32,
  infos: list(() => TransformInfo_TransformHero_S2C),
  tasks: list(() => Task_Task_S2C),
}) {}

/** The next step after this level. */
export class TransformHero_TransformHero_C2S extends Message({ uuid: string, transformLevel: uint32 }) {}
export class TransformHeroR_TransformHero_S2C extends Message({
  err: uint32,
  transformInfo: () => TransformInfo_TransformHero_S2C,
  hero: () => Hero_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}

/** `section`: the stage, from 1 on. */
export class ChooseTransformBuff_TransformHero_C2S extends Message({ uuid: string, section: uint32, buff: uint32 }) {}
export class ChooseTransformBuffR_TransformHero_S2C extends Message({ err: uint32, transformInfo: () => TransformInfo_TransformHero_S2C }) {}

/** A hero who is done leaves the cabin. */
export class FinishTransformHero_TransformHero_C2S extends Message({ uuid: string }) {}
export class FinishTransformHeroR_TransformHero_S2C extends Message({ err: uint32, hero: () => Hero_GameDef_S2C }) {}

export class ResetTransformHeroBuff_TransformHero_C2S extends Message({ uuid: string, section: uint32 }) {}
export class ResetTransformHeroBuffR_TransformHero_S2C extends Message({
  err: uint32,
  transformInfo: () => TransformInfo_TransformHero_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}

/** A break-through is done, or ends sooner. */
export class TransformHeroP_TransformHero_S2C extends Message({
  transformInfo: () => TransformInfo_TransformHero_S2C,
  hero: () => Hero_GameDef_S2C,
}) {}

/** Who is in the cabin; nobody, without `transformInfo`. */
export class GetTransformingHeroInfo_TransformHero_C2S extends Message({}) {}
export class GetTransformingHeroInfoR_TransformHero_S2C extends Message({ err: uint32, transformInfo: () => TransformInfo_TransformHero_S2C }) {}

export class ReduceTransformingTimeByAD_TransformHero_C2S extends Message({}) {}
export class ReduceTransformingTimeByADR_TransformHero_S2C extends Message({ err: uint32 }) {}
