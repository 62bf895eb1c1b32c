import { list, Message, string } from '#client/extension/stream/Message';
import { CANYON_STATE } from '#client/proxy/proto/CanyonProto';

/** Who stands where; '' leaves a place free. */
export class ChangePlaces_CanyonHero_C2S extends Message({ places: list(string) }) {}
export class ChangePlacesR_CanyonHero_S2C extends Message(CANYON_STATE) {}
/** One goes home, and the other gets his level and his equipment for this journey. */
export class Inherit_CanyonHero_C2S extends Message({ origin: string, target: string }) {}
export class InheritR_CanyonHero_S2C extends Message(CANYON_STATE) {}
/** He goes home, for this journey. */
export class PutDown_CanyonHero_C2S extends Message({ uuid: string }) {}
export class PutDownR_CanyonHero_S2C extends Message(CANYON_STATE) {}
