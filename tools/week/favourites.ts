import { EQUIPMENT, SUMMONER } from '#content/tables/curves';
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
