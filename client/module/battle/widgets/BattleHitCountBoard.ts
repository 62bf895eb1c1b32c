import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { child } from '#client/extension/prefab/child';
import { countLine } from '#client/module/battle/scene/bannerLine';
import { BattleBaseWidget } from '#client/module/battle/widgets/BattleBaseWidget';
import type { BattleData } from '#client/rules/battle/BattleData';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

const POP = [1.3, 0.8, 1.1, 1];
const SECONDS_OF_POP = 0.06;

/** Counts the blows of one fighter's skill. */
@RefClass
export class BattleHitCountBoard extends BattleBaseWidget {
  @child(GameLabel) accessor hit_label!: GameLabel;
  @child(Node) accessor hit_node!: Node;
  /** Whose hits with which skill are counted; 0 for nobody's. */
  _entityID = 0;
  _skillID = 0;
  _hitNum = 0;
  #pop: Tween<Node> | null = null;

  override onBattleDataChanged({ posConfigType }: BattleData): void {
    this.node.y = countLine(posConfigType);
  }

  override onEnter(): void {
    this.setRecordHit(0, 0);
  }

  override clear(): void {
    this.setRecordHit(0, 0);
  }

  /** Another skill of the same fighter goes on with his count. */
  setRecordHit(entityId: number, skillId = 0): void {
    if (entityId === 0 || entityId !== this._entityID) {
      this._hitNum = 0;
      this.node.opacity = 0;
      this.#pop?.stop();
      this.hit_node.scale = 1;
    }
    this._entityID = entityId;
    this._skillID = skillId;
  }

  override onDamaged(sourceId: number, _entityId: number, _effectId: number, skillId: number, value: number): void {
    if (this._entityID <= 0 || sourceId !== this._entityID || skillId !== this._skillID || value >= 0) return;
    this._hitNum++;
    this.node.opacity = 255;
    this.hit_label.string = String(this._hitNum);
    this.#pop?.stop();
    const pop = tween(this.hit_node);
    for (const scale of POP) pop.to(SECONDS_OF_POP, { scale }, easing.backOut);
    this.#pop = pop.start();
  }
}
