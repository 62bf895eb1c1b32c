import { RefClass } from '#client/extension/basecore/RefDecorator';
import { SeasonArenaChallengeItem } from '#client/module/arena/items/SeasonArenaChallengeItem';

/** Somebody of either world who can be challenged. */
@RefClass
export class ServerArenaSubViewChallengeItem extends SeasonArenaChallengeItem {}
