/*
 * Lays out the floors of the tower, one row each, with everything derived from the floor's number:
 * level, power, creeps and rewards. Ten floors share a habitat, and the last of them is the
 * boss's; `id - 1` keeps floor 10 with floors 1 to 9.
 */
import { ChampionLO } from '#client/config/lo/ChampionLO';
import { at, POWER } from '#content/tables/curves';
import { ITEM } from '#content/tables/items/codes';
import { creepColumns, habitatAt, lineup } from '#content/tables/modes/lineup';
import { diamonds, gold, item, steps } from '#content/tables/values';
import { rowsOf } from '#tools/content/rows';

const FLOORS = 200;
const FLOORS_OF_A_BOSS = 10;

/** The tower runs a little ahead of the campaign. */
const levelOf = (floor: number): number => 10 + Math.floor(floor * 1.5);

export const tower = rowsOf(ChampionLO, steps(FLOORS).map((id) => {
  const isBoss = id % FLOORS_OF_A_BOSS === 0;
  const level = levelOf(id);
  // The equipment items grow by one every 25 floors: one on floor 24, two on floor 25, nine on
  // floor 200.
  const reward = [gold(at({ start: 3000, stretch: 10, power: 1.5 }, id)), item(ITEM.equipSection, 1 + Math.floor(id / 25))];
  // Worked out for every floor but written only into the rows of bosses. Floor 10 holds 20 hero
  // sections, floor 200 holds 210.
  const box = [diamonds(50), item(ITEM.seniorToyToken, 2), item(ITEM.heroSection, 10 + id)];
  return {
    id,
    towerName: '荣耀之塔',
    background: 'bg_arena',
    name: `第${id}层`,
    fightCapacity: at(POWER, level),
    passReward: JSON.stringify(reward),
    achievementReward: isBoss ? JSON.stringify(box) : '',
    ...creepColumns(lineup(habitatAt(Math.floor((id - 1) / FLOORS_OF_A_BOSS)), level, isBoss)),
    positionType: '1',
  };
}));
