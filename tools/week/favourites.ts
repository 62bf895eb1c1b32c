import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { levelCosts, maxLevel } from '#client/rules/heroGrowth';
import { idleIncome } from '#client/rules/idleIncome';
import { EQUIPMENT, HERO, SUMMONER } from '#content/tables/curves';
import type { Entry } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { updatePower } from '#host/game/power';
import { formationHeroes } from '#host/module/hero/heroes';
import { setPieces, piecesOf } from '#host/module/heroEquip/Equip';
import { chooseBuff, chosenBuffs } from '#host/module/heroTransform/cabin';
import { magicalsOf } from '#host/module/magical/magicals';
import { summonerOf } from '#host/module/summoner/Summoner';

/** What somebody lacks who never plays a mode: nothing else pays it. */
const WITHOUT: Record<string, (player: Player) => void> = {
  ruins: (player) =>
    formationHeroes(player).forEach(({ uuid }) =>
      setPieces(player, uuid, piecesOf(player, uuid).map(({ level }) => ({ level: Math.min(level, EQUIPMENT.levelsOfSection), sectionLevel: 0 })))
    ),
  canyon: (player) => formationHeroes(player).forEach((hero) => (hero.awakeLevel = 0)),
  tower: (player) => magicalsOf(player).all.forEach((magical) => (magical.heroUuid = '')),
  bosses(player) {
    const summoner = summonerOf(player);
    Object.assign(summoner, { sectionLevel: 0, level: Math.min(summoner.level, SUMMONER.levelsOfSection) });
  },
  laundry: (player) => formationHeroes(player).forEach((hero) => {
    hero.transformLevel = 0;
    chosenBuffs(player, hero.uuid).forEach((_, index) => chooseBuff(player, hero.uuid, index + 1, 0));
  }),
};

/** How much weaker his team would be without each of them, in hundredths of its fight power. */
export function favourites(player: Player): [mode: string, share: number][] {
  if (!player.state.fightCap) return [];
  return Object.entries(WITHOUT).map(([mode, forget]) => [mode, 100 * (1 - powerAfter(player, forget) / player.state.fightCap)]);
}

const NIGHT = 10 * 3600;

/** How much stronger the gold of a night makes the team, in hundredths. The leap at the end of a section counts for each of its levels; who is in his last one doesn't. */
export function worthOfNight(player: Player): number {
  const team = formationHeroes(player).filter(({ code, sectionLevel }) => maxLevel(code, sectionLevel + 1) > 0);
  if (!team.length) return 0;
  const gold = (entries: readonly Entry[]): number =>
    entries.reduce((sum, [type, code, num]) => (type === Entity.EEntityTypeMoney && code === Currency.EPropertyTypeGold ? sum + num : sum), 0);
  const levels = gold(idleIncome(player.state.riskLayer, NIGHT)) / gold(team.flatMap(({ level }) => levelCosts(level, level + 1)));
  const { levelsOfSection } = HERO;
  const later = powerAfter(player,
    () => team.forEach((hero) => Object.assign(hero, { level: hero.level + levelsOfSection, sectionLevel: hero.sectionLevel + 1 })));
  return 100 * ((later / player.state.fightCap) ** (levels / levelsOfSection) - 1);
}

/** Nothing of it stays. */
function powerAfter(player: Player, step: (player: Player) => void): number {
  let power = 0;
  const undone = new Error('only tried');
  try {
    player.game.change(() => {
      step(player);
      updatePower(player);
      power = player.state.fightCap;
      throw undone;
    });
  } catch (error) {
    if (error !== undone) throw error;
  }
  return power;
}
