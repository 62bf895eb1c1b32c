import { HangUpTurretLO } from '#client/config/lo/HangUpTurretLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { UseTurret_HangUpSystem_C2S } from '#client/proxy/proto/HangUpSystemProto';
import { entriesOf, missing } from '#host/game/booking';
import { isUnlocked } from '#host/game/unlocks';
import { campaignOf } from '#host/module/hangup/progress';
import type { Habit } from '#tools/week/Habit';

/** Cooks for the turret whenever it stands still. */
export const feedTurret: Habit = {
  name: 'dishes',
  act(guest) {
    const { player } = guest;
    const { turret } = campaignOf(player);
    if (!isUnlocked(player, Module.HangUpSystemTurret) || turret.endDt > player.game.clock.now) return false;
    const dish = HangUpTurretLO.store.getValues().findLast(({ cost }) => missing(player, entriesOf(cost)).length === 0);
    return dish !== undefined && guest.ask(new UseTurret_HangUpSystem_C2S({ code: dish.code }));
  },
};
