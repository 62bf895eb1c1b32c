/*
 * Describes one exchange: the request carries account, device and server details, and the reply an
 * error value, a new-role flag and perhaps a role. `role` is optional, so test for it before
 * reading its `playerId` or name.
 */
import { bool, int32, int64, Message, optional, string, uint32 } from '#client/extension/stream/Message';

export class Role_Login_S2C extends Message({
  playerId: uint32,
  name: string,
  /** Seconds since the epoch. */
  createDt: uint32,
}) {}

export class Login_Login_C2S extends Message({
  username: string,
  osCode: int32,
  platform: string,
  clientPasswd: string,
  token: string,
  codeVersion: string,
  deviceId: string,
  /** The server number that players know. */
  serverId: uint32,
  unitServerId: uint32,
  userAgent: string,
  subPlatform: string,
  recommendId: uint32,
  recommendPlatform: string,
  ext: string,
}) {}

export class LoginR_Login_S2C extends Message({
  err: int64,
  newRole: bool,
  role: optional(() => Role_Login_S2C),
}) {}
