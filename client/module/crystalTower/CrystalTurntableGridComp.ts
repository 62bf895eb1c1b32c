import type { CrystalTowerLO } from '#client/config/lo/CrystalTowerLO';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BagModule } from '#client/module/bag/BagModule';
import { CrystalTowerEventType } from '#client/module/crystalTower/CrystalTowerEventType';
import { crystalItem, CrystalTowerModule } from '#client/module/crystalTower/CrystalTowerModule';
import { GRIDS, rayCasting } from '#client/module/crystalTower/grids';
import { mark } from '#client/module/notice/mark';
import { CHOIR } from '#client/rules/crystalTower';
import { Node, type Point } from '#engine/Node';
import { TouchType, type Touch } from '#engine/Touches';
import { tween, type Tween } from '#engine/tween';

export type CrystalGrid = { index: number; quality: number; isSelected: boolean; pos_poly: readonly Point[]; rewardInfo: CrystalTowerLO };

const ATLAS = 'crystal_tower/new_ui/ui_atlas/';
export const BOX = 'crystal_tower/spine/ui_baoxiang_dongxiao/ui_baoxiang_dongxiao';
/** A chosen stand comes up by so much. */
const LIFT = 16;
const DOT = { x: 34, y: 30 };

/** A stand with its crystal. It is no rectangle: only what lies in its polygon answers to a finger. */
@RefClass
export class CrystalTurntableGridComp extends BaseComponent<CrystalGrid> {
  /** Seconds that it takes to come up. */
  time = 0.5;
  @child(GameSprite) accessor grid_bg!: GameSprite;
  @child(Node) accessor gp_reward!: Node;
  @child(GameSprite) accessor grid_reward!: GameSprite;
  @child(GameLabel) accessor grid_reward_num!: GameLabel;
  @child(GameSpine) accessor grid_spine_sg!: GameSpine;
  #isSelected = false;
  #rest: number | null = null;
  #lift: Tween<Node> | null = null;
  #swallows = false;

  override setData(data: CrystalGrid): void {
    super.setData(data);
    const { index, quality, rewardInfo } = data;
    this.grid_bg.source = `${ATLAS}baoxiang_btn_zp${quality}`;
    this.#showSinger();
    this.gp_reward.setPosition(GRIDS[index]!.reward.x, GRIDS[index]!.reward.y);
    this.boxNum = BagModule.Ins.getItemNumByID(crystalItem(rewardInfo));
    this.grid_spine_sg.setLoadCompletedHandle(() => {
      this.grid_spine_sg.setSkin(`baoxiang_${quality}`);
      this.grid_spine_sg.play('ui_baoxiang_sg', true);
    });
    this.grid_spine_sg.source = BOX;
  }

  get isSelect(): boolean {
    return this.#isSelected;
  }

  set isSelect(isSelected: boolean) {
    if (isSelected === this.#isSelected) return;
    this.#isSelected = this._data.isSelected = isSelected;
    this.#showSinger();
    this.#lift?.stop();
    this.#lift = tween(this.node).to(this.time, { y: this.#rest! + (isSelected ? LIFT : 0) }).start();
  }

  /** Enough of them to sing together call. */
  set boxNum(num: number) {
    this.grid_reward_num.string = `x${NumberFormatUtils.formatBrief(num)}`;
    mark(this.gp_reward, num >= CHOIR, DOT);
  }

  rayCasting(point: Point, polygon: readonly Point[]): boolean {
    return rayCasting(point, polygon);
  }

  /** Whether the touch that comes right now stops here, or reaches the stands below. */
  setTouchSwallow(flag: boolean): void {
    this.#swallows = flag;
  }

  protected override onEnable(): void {
    this.#rest ??= this.node.y;
    this.needs.on(this.node, TouchType.Start, this.#touched);
  }

  /** Who is chosen sings in the box, and his place stays free. */
  #showSinger(): void {
    this.grid_reward.source = this.#isSelected ? 'crystal_tower/new_ui/gone' : `${ATLAS}baoxiang_icon_bx${this._data.quality}`;
    this.grid_spine_sg.node.active = !this.#isSelected;
  }

  #touched(touch: Touch): void {
    this.setTouchSwallow(this.rayCasting(this.node.toLocal(touch), this._data.pos_poly));
    if (!this.#swallows) return;
    touch.keep();
    CrystalTowerModule.Ins.dispatchEvent(CrystalTowerEventType.ClickGrid, { index: this._data.index });
  }
}
