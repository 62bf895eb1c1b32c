import { list, Message, string } from '#client/extension/stream/Message';
import { MAZE_STATE } from '#client/proxy/proto/AbyssMazeProto';

/** Who stands where; '' leaves a place free. */
export class ChangePlaces_AbyssMazeHero_C2S extends Message({ places: list(string) }) {}
export class ChangePlacesR_AbyssMazeHero_S2C extends Message(MAZE_STATE) {}
/** Wakes somebody who has fallen: for a potion, or for diamonds where there is none. */
export class Rise_AbyssMazeHero_C2S extends Message({ uuid: string }) {}
export class RiseR_AbyssMazeHero_S2C extends Message(MAZE_STATE) {}
