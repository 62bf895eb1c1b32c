/*
 * Spends on the summoner in a fixed order: first a level, then a section, then the next node of
 * destiny. Each branch checks that its feature is open, that the step is possible and that he can
 * pay, and only then asks. A branch that fails at any point falls through to the next, and the
 * first accepted request ends the call.
 */
import { SummonerDestinyLO } from '#client/config/lo/SummonerDestinyLO';
import { SummonerUpGradeLO } from '#client/config/lo/SummonerUpGradeLO';
import { SummonerUpSectionLO } from '#client/config/lo/SummonerUpSectionLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { ActivateDestiny_Summoner_C2S, SummonerUpGrade_Summoner_C2S, SummonerUpSection_Summoner_C2S } from '#client/proxy/proto/SummonerProto';
import { isSummonerSectionDue, summonerMaxLevel } from '#client/rules/summoner';
import { entriesOf } from '#host/game/booking';
import { isUnlocked } from '#host/game/unlocks';
import { summonerOf } from '#host/module/summoner/Summoner';
import type { Habit } from '#tools/week/Habit';

export const raiseSummoner: Habit = {
  name: 'summoner',
  act(guest) {
    const { player } = guest;
    const summoner = summonerOf(player);
    const { level, sectionLevel } = summoner;
    // Nodes are taken one after another: at destiny 4 the next is 5, and null means there is none
    // left.
    const node = SummonerDestinyLO.get(summoner.destiny + 1);
    const isOpen = (module: Module) => isUnlocked(player, module);
    // The row of the present level holds the price of leaving it. The check against the section's
    // highest level comes before that row is read.
    return (isOpen(Module.SummonerUpGrade) && level < summonerMaxLevel(sectionLevel)
      && guest.affords(entriesOf(SummonerUpGradeLO.get(level)!.costs)) && guest.ask(new SummonerUpGrade_Summoner_C2S()))
      || (isOpen(Module.SummonerUpSection) && isSummonerSectionDue(summoner)
        && guest.affords(entriesOf(SummonerUpSectionLO.get(sectionLevel)!.costs)) && guest.ask(new SummonerUpSection_Summoner_C2S()))
      || (isOpen(Module.SummonerDestiny) && node !== null
        && guest.affords(entriesOf(node.costs)) && guest.ask(new ActivateDestiny_Summoner_C2S({ id: node.id })));
  },
};
