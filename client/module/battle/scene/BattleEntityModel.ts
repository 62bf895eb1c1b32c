/*
 * Drives one fighter: state machine actions, the run home after a skill, the hit flash, dying,
 * appearing and recovery for another use. The bar hangs in a layer of its own, so this class
 * creates it, moves it along in place and destroys it itself. Positions travel through the record:
 * the run home writes pos and calls place, while lead stops that run before placing the fighter
 * elsewhere. Call initWithUILayer before setData, which without a bar does nothing beyond the base
 * class.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { SPINE_LOAD_COMPLETE } from '#client/extension/display/GameSpine';
import { Fsm } from '#client/extension/fsm/Fsm';
import { FsmType } from '#client/extension/fsm/FsmType';
import { BattleBaseModel } from '#client/module/battle/scene/BattleBaseModel';
import { BattleBuffEffectList } from '#client/module/battle/scene/BattleBuffEffectList';
import { BattleEntityUIInfo } from '#client/module/battle/scene/BattleEntityUIInfo';
import { leaveStage } from '#client/module/battle/scene/exits';
import { BattleUpdateFlowFlag as Flag } from '#client/rules/battle/BattleClientDef';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';
import { instantiate } from '#prefab/instantiate';
import type { PrefabNode } from '#prefab/vocabulary';

/** Units a second on the way home. */
const HOME_SPEED = 1500;
/**
 * Seconds, not units: the least time a run home takes before the time scale divides it.
 */
const SHORTEST_WAY = 0.12;
const HOP = 26;
const FLASH_SECONDS = 0.16;
const FLASH_COLOR = 0xff8f80;
const WHITE = 0xffffff;
const APPEAR_SECONDS = 0.3;
/** Between the head and the life bar. */
const ABOVE_HEAD = 14;

/** A hero or an enemy with its life bar. */
@RefClass
export class BattleEntityModel extends BattleBaseModel {
  infoPrefab: PrefabNode | null = null;
  _UIInfo: BattleEntityUIInfo | null = null;
  _expression: Tween<Node> | null = null;
  _colorTween: Tween<object> | null = null;
  _dieTween: Tween<Node> | null = null;
  #fsm: Fsm | null = null;
  #states: BattleBuffEffectList | null = null;
  /**
   * Outlives beginAction on purpose, so a run home can finish under the next action.
   */
  #home: Tween<object> | null = null;
  /**
   * True from endAction until the next beginAction. The run home reads it on arrival to learn
   * whether an action is still to be closed.
   */
  #isDone = true;

  override get timeScale(): number {
    return super.timeScale;
  }

  override set timeScale(scale: number) {
    super.timeScale = scale;
    this._UIInfo?.setTimeScale(scale);
    if (this.#states) this.#states.timeScale = scale;
  }

  override initWithUILayer(layer: Node): void {
    if (!this._UIInfo) {
      const node = instantiate(this.infoPrefab!);
      layer.addChild(node);
      this._UIInfo = node.getComponent(BattleEntityUIInfo)!;
    } else layer.addChild(this._UIInfo.node);
    this._UIInfo.impl();
  }

  getUIInfo(): BattleEntityUIInfo | null {
    return this._UIInfo;
  }

  override setData(entity: BattleEntityData): void {
    // Read before the base class gets the record, so nothing it does to updateFlag can change what
    // is drawn below.
    const { updateFlag } = entity;
    super.setData(entity);
    const info = this._UIInfo;
    if (!info) return;
    if (updateFlag & Flag.UI_INFO) info.setData(entity);
    if (updateFlag & Flag.BUFF) {
      info.updateBuff(entity.buffs);
      this.#states?.updateList(entity.buffs);
    }
    if (updateFlag & Flag.VISIBLE) info.node.active = entity.visible;
  }

  override place(entity: BattleEntityData): void {
    super.place(entity);
    this._UIInfo?.place(this.node.x, this.node.y, entity.campPosType);
  }

  /** Actions that the state machine knows go through it, others play as they are. */
  override playAction(action: string, timeScale: number, isReset: boolean, mix: number): void {
    const known = this.#fsm?.states.some(({ parameter }) => parameter === action);
    if (!known) return super.playAction(action, timeScale, isReset, mix);
    this.#fsm!.trigger(action);
    // Must follow the trigger, because #enterState sets the pace back to 1. If the machine has not
    // ended up in the wanted state, the pace is left alone.
    if (this.#fsm!.current?.parameter === action) this.pace = timeScale;
  }

  override playComplete(): void {
    this.#fsm?.complete();
  }

  override lead(entity: BattleEntityData): void {
    this.#home?.stop();
    // A run cut short may have left the fighter in the middle of his hop, and the height would
    // otherwise stay.
    entity.pos.z = 0;
    super.lead(entity);
  }

  /** Who is still on his way home gets there meanwhile, unless his skill leads him elsewhere. */
  override beginAction(): void {
    this.#isDone = false;
    super.beginAction();
  }

  /** Runs home while the next one begins. */
  override endAction(): void {
    const { pos, initPos } = this._data;
    const [x, y] = [pos.x, pos.y];
    this.#home?.stop();
    this.#isDone = true;
    const way = Math.hypot(initPos.x - x, initPos.y - y);
    if (way < 1) return super.endAction();
    // 300 units take 300 / 1500 = 0.2 s; 150 units would take 0.1 s and are raised to 0.12 s. At
    // double time scale both are halved.
    this.#home = tween(this as object).drive(Math.max(way / HOME_SPEED, SHORTEST_WAY) / this.timeScale, (part) => {
      pos.x = x + (initPos.x - x) * part;
      pos.y = y + (initPos.y - y) * part;
      // A parabola: 0 at both ends and 26 * 4 * 0.5 * 0.5 = 26 half way, so he lands exactly at
      // height 0.
      pos.z = HOP * 4 * part * (1 - part);
      // If a new action has begun meanwhile, the base class must not end it here; the fighter is
      // only placed.
      if (part >= 1 && this.#isDone) super.endAction();
      else this.place(this._data);
    }).start();
  }

  override flinch(missed = false): void {
    super.flinch(missed);
    if (missed || this.isBackground || this._data.isDead) return;
    this.#fsm?.trigger('shouji');
    // Stops the timer of an earlier hit, which would otherwise turn the new flash white too soon.
    this.stopHitColorTween();
    const { view } = this.model!.node;
    view.tint = FLASH_COLOR;
    this._colorTween = tween(this as object).delay(FLASH_SECONDS / this.timeScale).call(() => {
      view.tint = WHITE;
    }).start();
  }

  override die(): void {
    this.stopHitColorTween();
    this.#home?.stop();
    this.#fsm?.trigger('siwang');
    this._UIInfo?.fade();
    this.#states?.updateList([]);
    // One tween in two fields: isExpressionCompleted waits for it through _expression, and
    // stopDieTween can stop it alone.
    this._dieTween = this._expression = leaveStage(this).start();
  }

  override appear(): void {
    this.stopDieTween();
    this._expression?.stop();
    // Leaving the stage may have been stopped half way, so opacity, angle and scale are restored
    // before the fade-in starts from 0.
    this.#upright();
    this._UIInfo?.impl();
    this.#fsm?.trigger('daiji');
    this.node.opacity = 0;
    tween(this.node).to(APPEAR_SECONDS / this.timeScale, { opacity: 255 }, easing.quadOut).start();
  }

  override isExpressionCompleted(): boolean {
    return !this._expression?.isRunning;
  }

  stopHitColorTween(): void {
    this._colorTween?.stop();
    this._colorTween = null;
    if (this.model) this.model.node.view.tint = WHITE;
  }

  stopDieTween(): void {
    this._dieTween?.stop();
    this._dieTween = null;
  }

  override recover(): void {
    this.stopHitColorTween();
    this.stopDieTween();
    this._expression?.stop();
    this._expression = null;
    this.#home?.stop();
    // The tweens are stopped first, so that none of them goes on moving or tinting a fighter
    // already put back.
    super.recover();
    this.#upright();
    this.#fsm?.trigger('daiji');
    this.#states?.updateList([]);
    this._UIInfo?.clear();
    // Only taken off its layer, not destroyed: initWithUILayer uses the same bar again.
    this._UIInfo?.node.removeFromParent();
  }

  protected override onLoad(): void {
    super.onLoad();
    this.#fsm = this.getComponent(Fsm);
    this.#states = this.getComponent(BattleBuffEffectList);
    this.#fsm?.addListener(FsmType.InState, this.#enterState, this);
    this.model?.node.on(SPINE_LOAD_COMPLETE, this.#setHeight, this);
  }

  protected override onDestroy(): void {
    // The bar is no child of this node and would outlive it. The check covers a bar that has
    // already gone with its layer.
    if (this._UIInfo?.isValid) this._UIInfo.node.destroy();
  }

  #enterState(_type: FsmType, [{ parameter, loop = false }, { mix = 0 }]: any[]): void {
    this.pace = 1;
    this.model?.play(parameter, loop, true, mix);
  }

  #upright(): void {
    this.node.opacity = 255;
    this.node.angle = 0;
    this.node.scale = 1;
  }

  #setHeight(): void {
    const { height } = this;
    this._UIInfo?.updateTipPos(height + ABOVE_HEAD);
    if (this.#states) this.#states.height = height;
  }
}
