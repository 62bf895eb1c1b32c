import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import type { FloorData } from '#client/module/champion/items/ChampionFloorItemComp';

export interface DoubleRow {
  /** How far the next tower stands away. */
  xOffset: number;
  /** Only the second copy takes the new storey. */
  onleFloor2: boolean;
  floorData: FloorData;
  alterOptiId: number;
}

/** A storey twice: of this tower and, while the player leaps across, of the next one. */
export abstract class ChampionDoubleItem extends BaseComponent<DoubleRow> {
  protected abstract readonly copies: readonly [BaseComponent<FloorData>, BaseComponent<FloorData>];

  override setData(row: DoubleRow | null): void {
    if (!row) return;
    super.setData(row);
    const [first, second] = this.copies;
    second.node.x = first.node.x + row.xOffset;
    if (!row.onleFloor2) first.data = row.floorData;
    // Nobody sees it but during the leap.
    if (second.node.opacity > 0) second.data = row.floorData;
    const button = this.getComponent(GameButton);
    if (button) button.enabled = false;
  }

  setFloor2Visible(visible: boolean): void {
    const [, second] = this.copies;
    second.node.opacity = visible ? 255 : 0;
    second.node.active = visible;
  }
}
