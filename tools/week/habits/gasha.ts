/*
 * Makes a single draw on the first machine that is below its daily limit and either free or
 * affordable, and moves on to the next machine if the request answers false.
 */
import { GashaponEntryLO } from '#client/config/lo/GashaponEntryLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { MakeGashapon_Gashapon_C2S } from '#client/proxy/proto/GashaponProto';
import { entriesOf } from '#host/game/booking';
import { isUnlocked } from '#host/game/unlocks';
import { machineOf } from '#host/module/gasha/Gashapon';
import type { Habit } from '#tools/week/Habit';

export const drawHeroes: Habit = {
  name: 'draws',
  act(guest) {
    const { player } = guest;
    if (!isUnlocked(player, Module.HeroGaCha)) return false;
    return GashaponEntryLO.store.getValues().some(({ id: entry, costs, dayLimit }) => {
      const { total, freeDt, today } = machineOf(player, entry);
      if (today >= dayLimit) return false;
      // A free draw skips the check of the costs; freeDt equal to now already counts as free.
      const isFree = freeDt <= player.game.clock.now;
      return (isFree || guest.affords(entriesOf(costs))) && guest.ask(new MakeGashapon_Gashapon_C2S({ entry, times: 1, total }));
    });
  },
};
