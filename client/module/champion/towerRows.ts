import { ChampionLO } from '#client/config/lo/ChampionLO';
import { ChampionModule } from '#client/module/champion/ChampionModule';
import type { DoubleRow } from '#client/module/champion/items/ChampionDoubleItem';
import type { FloorData } from '#client/module/champion/items/ChampionFloorItemComp';

/** The next tower stands as far away as the sky repeats. */
export const CYCLE = 960;

/** The tower in which the player is, from its roof to the ground. With `onlyNext` the one that he leaves stays as it is. */
export function towerRows(onlyNext: boolean): DoubleRow[] {
  const { tower: { start, end }, championInfo } = ChampionModule.Ins;
  const tower = { curTowerMaxFloor: end, curTowerPassedFloor: championInfo!.id - 1, curTowerMinFloor: start };
  const row = (floor: Pick<FloorData, 'cfg' | 'isTop' | 'isBottom'>, alterOptiId: number): DoubleRow => ({
    xOffset: CYCLE,
    onleFloor2: onlyNext,
    floorData: { ...floor, ...tower },
    alterOptiId,
  });
  const rows = [row({ cfg: ChampionLO.get(end)!, isTop: true }, end - start + 2)];
  for (let id = end; id >= start; id--) rows.push(row({ cfg: ChampionLO.get(id)! }, id - start + 1));
  rows.push(row({ cfg: null, isBottom: true }, 0));
  return rows;
}
