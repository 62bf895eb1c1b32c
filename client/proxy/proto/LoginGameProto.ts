import { bool, int64, list, Message, optional, string, uint32 } from '#client/extension/stream/Message';
import { PlayerInfo_PlayerInfo_S2C, PlayerVip_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';

/** What the player knows already, so that no device shows it to him again. */
export class GuideInfo_LoginGame_S2C extends Message({
  finishFlows: list(uint32),
  openScenes: list(uint32),
  stories: list(uint32),
  /** Features that have been announced to him, by their rows of `ModuleOpenLO`. */
  features: list(uint32),
}) {}

export class LoginPlayerInfo_LoginGame_S2C extends Message({
  info: () => PlayerInfo_PlayerInfo_S2C,
  playerVip: optional(() => PlayerVip_PlayerInfo_S2C),
  playerMoney: () => PlayerMoney_LoginGame_S2C,
}) {}

export class PlayerMoney_LoginGame_S2C extends Message({
  /** The amount at position i is that of currency i + 1. */
  money: list(int64),
}) {}

export class LoginGame_LoginGame_C2S extends Message({
  playerId: uint32,
  /** The session that an earlier connection had, and the number of the last frame that arrived in it. */
  session: string,
  received: uint32,
}) {}

export class LoginGameR_LoginGame_S2C extends Message({
  err: int64,
  configVersion: string,
  /** The player has chosen his name. */
  isCreated: bool,
  /** In seconds, like all times. */
  serverTime: uint32,
  openTime: uint32,
  /** Another than the one asked for where the server no longer knew that one. */
  session: string,
  received: uint32,
}) {}

export class Ping_LoginGame_C2S extends Message({ inGame: bool }) {}
export class PingR_LoginGame_S2C extends Message({ err: int64, serverTime: uint32 }) {}

/** One of them: a guide flow, an opening scene, a story, or a feature that has been announced. */
export class FinishGuide_LoginGame_C2S extends Message({ flowId: uint32, sceneId: uint32, storyId: uint32, featureId: uint32 }) {}
export class FinishGuideR_LoginGame_S2C extends Message({ err: int64 }) {}

export class GetCommonInfo_LoginGame_C2S extends Message({}, 14) {}
/** What the game starts with. */
export class GetCommonInfoR_LoginGame_S2C extends Message({
  err: int64,
  playerInfo: () => LoginPlayerInfo_LoginGame_S2C,
  guideInfo: () => GuideInfo_LoginGame_S2C,
}) {}
