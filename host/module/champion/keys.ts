import { ConstLO } from '#client/config/ConstLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { TOWER_KEY } from '#client/rules/champion';
import { grant, itemsOf } from '#host/game/booking';
import type { Player } from '#host/game/Player';

export const keys = (num: number): RewardTriple => [EEntityType_Common_Enum.EEntityTypeItem, TOWER_KEY, num];

const rule = (): { most: number; seconds: number } => {
  const [most, seconds] = ConstLO.json<[number, number]>('ChampionKeys')!;
  return { most, seconds };
};
/** `since`: from when on the next key counts; before the first visit nobody has had any. */
const ring = (player: Player) => player.part('ChampionKeys', () => ({ since: 0 }));
const owned = (player: Player): number => itemsOf(player)[TOWER_KEY] ?? 0;

/** Brings the keys that have come back since somebody last looked. */
export function recoverKeys(player: Player) {
  const state = ring(player);
  const { now } = player.game.clock;
  const room = Math.max(0, rule().most - owned(player));
  const back = state.since ? Math.min(room, Math.floor(Math.max(0, now - state.since) / rule().seconds)) : room;
  state.since = back === room ? now : state.since + back * rule().seconds;
  return back ? grant(player, [keys(back)]) : undefined;
}

/** When the next one comes back; 0 while all are there. */
export const nextKeyAt = (player: Player): number => (owned(player) < rule().most ? ring(player).since + rule().seconds : 0);
