/*
 * Two pairs of request and reply with equal fields: one asks what a list of entities would yield,
 * the other gives them up for it. Both replies bring an error code and a reward.
 */
import { list, Message, uint32 } from '#client/extension/stream/Message';
import { Entity_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** What would be left of these things. */
export class DecomposePreview_Decompose_C2S extends Message({ entities: list(() => Entity_GameDef_S2C) }) {}
export class DecomposePreviewR_Decompose_S2C extends Message({ err: uint32, clientReward: () => SClientReward_GameDef_S2C }) {}
export class Decompose_Decompose_C2S extends Message({ entities: list(() => Entity_GameDef_S2C) }) {}
export class DecomposeR_Decompose_S2C extends Message({ err: uint32, clientReward: () => SClientReward_GameDef_S2C }) {}
