import { RuneLO } from '#client/config/lo/RuneLO';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import type { Hero } from '#client/module/hero/types/Hero';
import { RuneModule } from '#client/module/rune/RuneModule';
import { fightPower, worthOf } from '#client/rules/fightPower';
import { heroAttributes, withPairs } from '#client/rules/hero';
import { isRuneSlotOpen, RUNE_SLOTS, runeAttributes, runeTypeOfSlot } from '#client/rules/rune';

/** Nobody walks to a pet for less than this share of its power. An empty slot is worth it for the suits alone. */
const WORTH_A_WALK = 0.001;

const levelOf = (code: number): number => RuneLO.get(code)?.level ?? 0;

/** What a hero would gain in power by another rune in a slot that holds `worn`, or 0. Suits are left out: only a lower level costs one. */
export function runeGain(hero: Hero): (worn: number, code: number) => number {
  const all = Object.fromEntries(hero.attr.getKeys().map((type) => [type, hero.attr.getValue(type)!]));
  const bonuses = withPairs(all, Object.entries(heroAttributes(hero)).map(([type, value]) => [Number(type), -value]));
  const [power, worth] = [fightPower(all), worthOf(bonuses, [])];
  const parts = (code: number): [power: number, worth: number] => {
    const attributes = withPairs({}, runeAttributes(code));
    return [fightPower(attributes), worthOf(attributes, [])];
  };
  return (worn, code) => {
    const [[lessPower, lessWorth], [morePower, moreWorth]] = [parts(worn), parts(code)];
    const change = (power + morePower - lessPower) * (worth + moreWorth - lessWorth) - power * worth;
    return (hero.fightCap * change) / (power * worth);
  };
}

type Place = { slot: number; code: number; gain: number };

/** The places in which a hero is better off with free runes; each of these is meant for one place only. */
function placesOf(hero: Hero): Place[] {
  const section = HangUpModule.Ins.challengeInfo?.sectionId ?? 0;
  const gain = runeGain(hero);
  const worn = RuneModule.Ins.getHeroRunes(hero.uuid)?.runeInfo ?? [];
  const free = new Map([...RuneModule.Ins.runeList].filter(({ heroUuid }) => !heroUuid).map(({ code, num }) => [code, num]));
  const slots = Array.from({ length: RUNE_SLOTS }, (_, index) => index + 1).filter((slot) => isRuneSlotOpen(slot, section));
  const better = slots.flatMap((slot) => {
    const held = worn[slot - 1]?.code ?? 0;
    const codes = [...free.keys()].filter((code) => RuneLO.get(code)?.type === runeTypeOfSlot(slot) && levelOf(code) > levelOf(held));
    const least = held ? WORTH_A_WALK * hero.fightCap : 0;
    return codes.map((code): Place => ({ slot, code, gain: gain(held, code) })).filter((place) => place.gain > least);
  });
  const places: Place[] = [];
  for (const place of better.sort((one, other) => other.gain - one.gain)) {
    const left = free.get(place.code)!;
    if (!left || places.some(({ slot }) => slot === place.slot)) continue;
    free.set(place.code, left - 1);
    places.push(place);
  }
  return places;
}

const sumOf = (places: readonly Place[]): number => places.reduce((sum, { gain }) => sum + gain, 0);

/** Who of the home team gains most by the free runes, and in which slots. The others have their turn when he has got them. */
export function runeAdvice(): { heroUuid: string; slots: number[] } {
  const team = HeroModule.Ins.uuidListOnPos.flatMap((uuid) => HeroModule.Ins.getHero(uuid) ?? []);
  const advice = team.map((hero) => ({ heroUuid: hero.uuid, places: placesOf(hero) }));
  const [best] = advice.sort((one, other) => sumOf(other.places) - sumOf(one.places));
  return { heroUuid: best?.heroUuid ?? '', slots: best?.places.map(({ slot }) => slot) ?? [] };
}
