import type { TaskSubType_Task_Enum } from '#client/proxy/proto/TaskProto';
import type { Player } from '#host/game/Player';

export type Deeds = { [kind in TaskSubType_Task_Enum]?: number };

/** How often, or how far, since the player began. Tasks and achievements count from it. */
export const deedsOf = (player: Player): Deeds => player.part('Deeds', () => ({}));

/** Every feature reports here what the player has just done: `did(player, Deed.HighGashaponTimes, 10)`. */
export function did(player: Player, deed: TaskSubType_Task_Enum, times = 1): void {
  achieved(player, deed, (deedsOf(player)[deed] ?? 0) + times);
}

/** The same for what is reached, not repeated: `achieved(player, Deed.HeroMaxUpGrade, hero.level)`. The best counts, for good. */
export function achieved(player: Player, deed: TaskSubType_Task_Enum, value: number): void {
  const deeds = deedsOf(player);
  const before = deeds[deed] ?? 0;
  if (value <= before) return;
  deeds[deed] = value;
  for (const hear of player.game.hooks('deed')) hear(player, deed, before);
}
