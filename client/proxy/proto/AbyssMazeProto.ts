import { bool, list, Message, optional, string, uint32 } from '#client/extension/stream/Message';
import { Hero_Canyon_S2C } from '#client/proxy/proto/CanyonProto';
import { KeyValue_GameDef_S2C, SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

export enum AbyssMazeGameStatus_AbyssMaze_Enum {
  /** Nobody has set out. */
  Zero = 0,
  Gaming = 1,
  /** The last gate is open. */
  End = 2,
}

export class Stone_AbyssMaze_S2C extends Message({
  at: uint32,
  /** Of `AbyssMazeEventLO`; 0 while nobody knows. */
  event: uint32,
  isTurned: bool,
  /** A guard who is beaten, a chest that is empty. */
  isDone: bool,
  /** Something shines below it. */
  shines: bool,
}) {}
export class MazeInfo_AbyssMaze_S2C extends Message({
  status: uint32,
  floor: uint32,
  /** Where the player stands. */
  at: uint32,
  keys: uint32,
  /** By `MazeEvent`. */
  tools: list(() => KeyValue_GameDef_S2C),
  stones: list(() => Stone_AbyssMaze_S2C),
  heros: list(() => Hero_Canyon_S2C),
  /** Who fights, place by place; empty places are ''. */
  places: list(string),
  /** Of the campaign, to which the guards keep. */
  section: uint32,
  /** How many have been woken for diamonds. */
  risen: uint32,
}) {}

export const MAZE_STATE = {
  err: uint32,
  info: () => MazeInfo_AbyssMaze_S2C,
  clientReward: optional(() => SClientReward_GameDef_S2C),
  clientCost: optional(() => SClientCost_GameDef_S2C),
};
export class Prospect_AbyssMaze_S2C extends Message({ uuid: string, life: uint32 }) {}

export class GetAbyssMazeInfo_AbyssMaze_C2S extends Message({}) {}
export class GetAbyssMazeInfoR_AbyssMaze_S2C extends Message(MAZE_STATE) {}
export class SetOut_AbyssMaze_C2S extends Message({ uuids: list(string) }) {}
export class SetOutR_AbyssMaze_S2C extends Message(MAZE_STATE) {}
export class TurnStone_AbyssMaze_C2S extends Message({ at: uint32 }) {}
export class TurnStoneR_AbyssMaze_S2C extends Message(MAZE_STATE) {}
/** What a guard would cost as the team stands now. */
export class Scout_AbyssMaze_C2S extends Message({ at: uint32 }) {}
export class ScoutR_AbyssMaze_S2C extends Message({ err: uint32, isWon: bool, prospects: list(() => Prospect_AbyssMaze_S2C) }) {}
export class Strike_AbyssMaze_C2S extends Message({ at: uint32 }) {}
export class StrikeR_AbyssMaze_S2C extends Message(MAZE_STATE) {}
export class UseTool_AbyssMaze_C2S extends Message({ tool: uint32, at: uint32 }) {}
export class UseToolR_AbyssMaze_S2C extends Message(MAZE_STATE) {}
export class OpenGate_AbyssMaze_C2S extends Message({}) {}
export class OpenGateR_AbyssMaze_S2C extends Message(MAZE_STATE) {}
