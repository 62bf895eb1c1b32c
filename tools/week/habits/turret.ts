/*
 * Feeds the turret one dish once its time has run out, and does nothing while it is still running.
 * Among the dishes he can pay for in full, the one whose first ingredient he has most of wins.
 */
import { HangUpTurretLO } from '#client/config/lo/HangUpTurretLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { UseTurret_HangUpSystem_C2S } from '#client/proxy/proto/HangUpSystemProto';
import { entriesOf, itemsOf, missing } from '#host/game/booking';
import { isUnlocked } from '#host/game/unlocks';
import { campaignOf } from '#host/module/hangup/progress';
import type { Habit } from '#tools/week/Habit';

/** Cooks for the turret whenever it stands still, what he has most of. */
export const feedTurret: Habit = {
  name: 'dishes',
  act(guest) {
    const { player } = guest;
    const { turret } = campaignOf(player);
    if (!isUnlocked(player, Module.HangUpSystemTurret) || turret.endDt > player.game.clock.now) return false;
    const left = ({ cost }: HangUpTurretLO): number => itemsOf(player)[entriesOf(cost)[0]?.[1] ?? 0] ?? 0;
    // Filtering first also makes a new array, so the sort leaves the table's own order alone. With
    // nothing affordable, dish is undefined.
    const [dish] = HangUpTurretLO.store.getValues().filter(({ cost }) => missing(player, entriesOf(cost)).length === 0).sort((a, b) => left(b) - left(a));
    return dish !== undefined && guest.ask(new UseTurret_HangUpSystem_C2S({ code: dish.code }));
  },
};
