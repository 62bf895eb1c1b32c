import type { RewardTriple } from '#client/config/RewardList';
import { missing } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import type { Run } from '#host/module/activity/ActivityKind';

/** What a player does with an event now, as the client would ask for it. `told`: what the client knows of it. */
export type Wishes = (run: Run, told: unknown) => object[];

export const has = (player: Player, [type, code, num]: RewardTriple, times = 1): boolean => missing(player, [[type, code, num * times]]).length === 0;

/** Ten at a time, as long as it's enough for that. */
export const inTens = (player: Player, cost: RewardTriple): object[] => [10, 1].filter((times) => has(player, cost, times)).map((times) => ({ times }));
