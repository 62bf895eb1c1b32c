import type { RewardTriple } from '#client/config/RewardList';
import type { ActivityCode, ContentOf } from '#client/rules/activityContents';
import type { StateOf, TownStateOf } from '#client/rules/activityStates';
import { missing } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import type { Run } from '#host/module/activity/ActivityKind';

/** What a player asks of an activity now, as the client would. `told`: what the client knows of it. */
export type WishOf<Code extends number> = (run: Run<object, ContentOf<Code>>, told: StateOf<Code> & TownStateOf<Code>) => object[];
export type Wishes = { readonly [Code in ActivityCode]?: WishOf<Code> };
/** Of any activity. */
export const wishesOf = (wishes: Wishes, run: Run, told: object): object[] => (wishes[run.code as ActivityCode] as WishOf<any> | undefined)?.(run, told) ?? [];

export const has = (player: Player, [type, code, num]: RewardTriple, times = 1): boolean => missing(player, [[type, code, num * times]]).length === 0;

/** Ten at a time, as long as it's enough for that. */
export const inTens = (player: Player, cost: RewardTriple): object[] => [10, 1].filter((times) => has(player, cost, times)).map((times) => ({ times }));
