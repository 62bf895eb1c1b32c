import { list, Message, string, uint32 } from '#client/extension/stream/Message';

// The requests, too, are called _S2C here: the server knows them by these names.

export class SubscribeInfo_SubscribeMsg_S2C extends Message({}) {}
/** The `SubscribeMsgLO` codes of what the player wants to be told. */
export class SubscribeInfoR_SubscribeMsg_S2C extends Message({ err: uint32, subscribeList: list(uint32) }) {}
export class Subscribe_SubscribeMsg_S2C extends Message({ code: uint32, subscribeToken: string }) {}
export class SubscribeR_SubscribeMsg_S2C extends Message({ err: uint32 }) {}
export class Desubscribe_SubscribeMsg_S2C extends Message({ code: uint32 }) {}
export class DesubscribeR_SubscribeMsg_S2C extends Message({ err: uint32 }) {}
