/*
 * Shows level, life, shield, anger and buffs above a fighter, and lets lost life trail behind the
 * life bar. setData turns the record into widths through #stretch and then has #follow adjust the
 * trailing bar. A record object other than the last one counts as a new fighter: pictures are
 * chosen anew and the trail jumps into place. clear forgets the record, so the next setData is
 * treated that way even for the same object.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BattleBuffList } from '#client/module/battle/scene/BattleBuffList';
import { BattleCampPosType } from '#client/rules/battle/BattleClientDef';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import type { BuffData } from '#client/rules/battle/BuffData';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

/** The lost life stays in sight for a moment. */
const LAG_DELAY = 0.25;
const LAG_SECONDS = 0.3;
const FADE_SECONDS = 0.3;
const BACK = 62;
const RIM = 340;

/** What floats above a fighter: level, life with shield, anger, buffs. */
@RefClass
export class BattleEntityUIInfo extends BaseComponent<BattleEntityData> {
  @child(GameLabel) accessor Label_level!: GameLabel;
  @child(BattleBuffList) accessor bufflst!: BattleBuffList;
  @child(GameSprite) accessor Sprite_type!: GameSprite;
  @child(Node) accessor node_top!: Node;
  @child(Node) accessor gp_life!: Node;
  @child(Node) accessor gp_level!: Node;
  @child(Node) accessor hpLine!: Node;
  @child(Node) accessor hpLine_2!: Node;
  @child(Node) accessor angerLine!: Node;
  @child(Node) accessor angerFull!: Node;
  @child(Node) accessor shieldNode!: Node;
  /**
   * The width of a full bar. While it is 0, #stretch hides life and shield.
   */
  hpWidth = 0;
  angerWidth = 0;
  /** Only who is hurt shows his life. */
  isCalm = false;
  /** False where everybody has the same: then it says nothing. */
  hasLevel = true;
  _isBackground = false;
  _timeScale = 1;
  _dieTween: Tween<Node> | null = null;
  #lag: Tween<Node> | null = null;

  override setData(entity: BattleEntityData): void {
    // Compares the object, not its contents: a changed record of the same fighter keeps its
    // pictures and its trailing bar.
    const isNew = this._data !== entity;
    this._data = entity;
    const { level, life, lifeMax, anger, angerMax, shield, campPosType } = entity;
    if (isNew) {
      const isFoe = campPosType === BattleCampPosType.Right;
      this.hpLine.getComponent(GameSprite)!.source = `resources/ui/kit/life_${isFoe ? 'red' : 'green'}`;
      this.Sprite_type.source = `battle/new_ui/level${isFoe ? '_red' : ''}`;
    }
    this.Label_level.string = String(level);
    const isShown = !this.isCalm || life < lifeMax;
    this.gp_life.active = isShown;
    this.gp_level.active = isShown && this.hasLevel;
    this.bufflst.node.active = !this.isCalm;
    // A shield lies behind the life, and both together never reach beyond the bar.
    const whole = Math.max(lifeMax, life + shield, 1);
    this.#stretch(this.hpLine, (this.hpWidth * life) / whole);
    this.#stretch(this.shieldNode, (this.hpWidth * shield) / whole);
    // Uses the computed width instead of hpLine.width, which #stretch may have raised to the bar's
    // height.
    this.shieldNode.x = this.hpLine.x + (this.hpWidth * life) / whole;
    // Without a maximum the charge is 0, and anger above the maximum counts as full.
    const charge = angerMax > 0 ? Math.min(anger / angerMax, 1) : 0;
    this.#stretch(this.angerLine, this.angerWidth * charge);
    this.angerFull.active = charge === 1;
    this.#follow(isNew);
  }

  /** Follows its fighter. The buffs stand behind his back, but never beyond the rim of the screen. */
  place(x: number, y: number, side: BattleCampPosType): void {
    this.node.setPosition(x, y);
    const behind = x + (side === BattleCampPosType.Right ? BACK : -BACK);
    // The list is a child of the node, so x is taken off again. On the right at x = 300 the place
    // behind is 362, held at 340, which gives 40 instead of 62.
    this.bufflst.node.x = Math.max(-RIM, Math.min(RIM, behind)) - x;
  }

  updateTipPos(y: number): void {
    this.node_top.y = y;
  }

  updateBuff(buffs: readonly BuffData[]): void {
    this.bufflst.updateList(buffs);
  }

  setTimeScale(scale: number): void {
    // Read when a tween is created; one that is already running keeps its speed.
    this._timeScale = scale;
  }

  play(): void {}
  pause(): void {}

  impl(): void {
    this.stopDieTween();
    this.node.opacity = 255;
    this.node.active = true;
  }

  /** Its fighter is beaten. */
  fade(): void {
    this._dieTween = tween(this.node).to(FADE_SECONDS / this._timeScale, { opacity: 0 }).start();
  }

  stopDieTween(): void {
    this._dieTween?.stop();
    this._dieTween = null;
  }

  clear(): void {
    this.stopDieTween();
    this.#lag?.stop();
    this.bufflst.updateList([]);
    this._data = undefined as never;
  }

  #follow(atOnce: boolean): void {
    const { width } = this.hpLine;
    // A hidden bar keeps its last width, so its activity has to be asked first.
    const shown = this.hpLine.active ? width : 0;
    // Healing or a new fighter has no loss to show: the trail jumps, and a running one is stopped.
    if (atOnce || shown >= this.hpLine_2.width) {
      this.#lag?.stop();
      this.#stretch(this.hpLine_2, shown);
      return;
    }
    // A further blow needs no new tween, since the running one reads its target anew at each step.
    // Starting over would renew the delay with each hit.
    if (this.#lag?.isRunning) return;
    this.#lag = tween(this.hpLine_2).delay(LAG_DELAY / this._timeScale).drive(LAG_SECONDS / this._timeScale, (part) => {
      const target = this.hpLine.active ? this.hpLine.width : 0;
      // Moves from the present width, not from the first one. At part 1 it lands exactly on the
      // target, even if that has changed on the way.
      this.#stretch(this.hpLine_2, this.hpLine_2.width + (target - this.hpLine_2.width) * part);
    }, easing.quadOut).start();
  }

  #stretch(bar: Node, width: number): void {
    bar.active = width > 0;
    // A visible bar is never narrower than it is high: with height 8, a width of 3 becomes 8.
    if (width > 0) bar.width = Math.max(width, bar.height);
  }
}
