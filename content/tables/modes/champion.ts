import { ChampionLO } from '#client/config/lo/ChampionLO';
import { at, INCOME, TENANTS_POWER } from '#content/tables/curves';
import { idling } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { creepColumns, habitatAt, lineup } from '#content/tables/modes/lineup';
import { diamonds, item, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

const [hours, inDiamonds] = INCOME.tower;
/** Keys allow a tower a day: its floors and its box share what the day pays. */
const [OF_A_FLOOR, OF_THE_BOX] = [0.07, 0.3];
const FLOORS = 400;
const FLOORS_OF_A_BOSS = 10;
/** From here on the tenants throw with broken magicals. */
export const FIRST_CHIPS = 20;

/**
 * The first tower is steep: on his first evening somebody is thrown out, raises his pets and comes back. Keys allow ten floors
 * a day, for two weeks as fast as the campaign goes, and then as slowly: nobody has keys left for long. The roof is for those
 * who have seen everything else.
 */
const SLOPES: [floors: number, levels: number][] = [[FLOORS_OF_A_BOSS, 3], [110, 1.3], [180, 0.35], [100, 1]];
function levelOf(floor: number): number {
  let [level, left] = [16, floor];
  for (const [floors, levels] of SLOPES) {
    level += levels * Math.min(left, floors);
    left = Math.max(left - floors, 0);
  }
  return Math.floor(level);
}

/** Each tower has its own people and its boss; each of the other floors is let to somebody else. */
function tenants(floor: number, level: number) {
  const isBoss = floor % FLOORS_OF_A_BOSS === 0;
  const team = lineup(habitatAt(Math.floor((floor - 1) / FLOORS_OF_A_BOSS)), level, isBoss);
  return isBoss ? team : [...lineup(habitatAt(floor - 1), level, false).slice(0, 1), ...team.slice(1)];
}

export const tower = rowsOf(ChampionLO, steps(FLOORS).map((id) => {
  const isBoss = id % FLOORS_OF_A_BOSS === 0;
  const level = levelOf(id);
  const reward = [...idling(level, hours * OF_A_FLOOR), ...(id >= FIRST_CHIPS ? [item(ITEM.magicalChip, 12)] : [])];
  const box = [diamonds(inDiamonds), item(ITEM.seniorToyToken, 1), ...idling(level, hours * OF_THE_BOX)];
  return {
    id,
    towerName: '荣耀之塔',
    background: 'bg_arena',
    name: `第${id}层`,
    fightCapacity: at(TENANTS_POWER, level),
    passReward: JSON.stringify(reward),
    achievementReward: isBoss ? JSON.stringify(box) : '',
    ...creepColumns(tenants(id, level)),
    positionType: '1',
  };
}));
