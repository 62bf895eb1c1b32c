/*
 * Looks through the open slots of the heroes in the formation and puts on the first rune that
 * beats what is worn there. Only when no slot can be improved does it combine spare runes, so
 * nothing is melted down that a slot could still use. Each call sends one request at most and
 * works on the stock as it is then.
 */
import { RuneLO } from '#client/config/lo/RuneLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { CombineRune_Rune_C2S, PutOnRune_Rune_C2S } from '#client/proxy/proto/RuneProto';
import { isRuneSlotOpen, LAST_RUNE_LEVEL, RUNE_SLOTS, RUNES_FOR_THE_NEXT, runeTypeOfSlot } from '#client/rules/rune';
import { isUnlocked } from '#host/game/unlocks';
import { formationHeroes } from '#host/module/hero/heroes';
import { runesOf } from '#host/module/rune/Rune';
import type { Habit } from '#tools/week/Habit';

/** Puts the best of the bag where something weaker is, or nothing, and makes finer ones of what is left. */
export const wearRunes: Habit = {
  name: 'runes',
  act(guest) {
    const { player, section } = guest;
    if (!isUnlocked(player, Module.Rune)) return false;
    const { stock, worn } = runesOf(player);
    const levelOf = (code: number) => RuneLO.get(code)?.level ?? 0;
    // Answers code 0 when the bag holds no rune of that type.
    const bestOf = (type: number) =>
      Object.keys(stock).map(Number).filter((code) => RuneLO.get(code)!.type === type)
        .sort((a, b) => levelOf(b) - levelOf(a))[0] ?? 0;
    for (const { uuid: heroUuid } of formationHeroes(player)) {
      for (let pos = 1; pos <= RUNE_SLOTS; pos++) {
        const code = bestOf(runeTypeOfSlot(pos));
        // Slots count from 1, the worn list from 0. Only a higher level counts as better: with
        // equal ones allowed, two runes could change places without end.
        const isBetter = levelOf(code) > levelOf(worn[heroUuid]?.[pos - 1] ?? 0);
        if (isBetter && isRuneSlotOpen(pos, section)) return guest.ask(new PutOnRune_Rune_C2S({ heroUuid, pos, code }));
      }
    }
    const [spare] = Object.entries(stock).find(([code, num]) => num >= RUNES_FOR_THE_NEXT && levelOf(Number(code)) < LAST_RUNE_LEVEL) ?? [];
    return spare !== undefined && guest.ask(new CombineRune_Rune_C2S({ code: Number(spare) }));
  },
};
