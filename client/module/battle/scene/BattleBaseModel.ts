import { DirectionType } from '#client/core/behavior_tree/enums';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSpine, MODEL_QUALITY } from '#client/extension/display/GameSpine';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { optionalChild } from '#client/extension/prefab/child';
import { modelPath } from '#client/module/battle/scene/modelPath';
import { BattleUpdateFlowFlag as Flag } from '#client/rules/battle/BattleClientDef';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

const IDLE = 'daiji';
const IDLE_MIX = 0.15;
/** Whoever acts stands before everybody else. */
const IN_FRONT = 2000;
const PUSH_SECONDS = 0.07;
const RETURN_SECONDS = 0.2;
/** How far somebody leans out of a blow that misses. */
const DODGE = 34;
const [DUSK, WHITE] = [0x6f6cc4, 0xffffff];

/** A combatant on the stage. Heroes can do more; tap attackers and summoners are content with this. */
@RefClass
export class BattleBaseModel extends BaseComponent<BattleEntityData> {
  @optionalChild(GameSpine) accessor model: GameSpine | null = null;
  isBackground = false;
  protected acts = false;
  protected _direction = DirectionType.Front;
  #timeScale = 1;
  #pace = 1;
  #push: Tween<Node> | null = null;
  #hold: Tween<object> | null = null;

  get direction(): DirectionType {
    return this._direction;
  }

  set direction(direction: DirectionType) {
    if (direction === this._direction) return;
    this._direction = direction;
    this.resize();
  }

  get timeScale(): number {
    return this.#timeScale;
  }

  set timeScale(scale: number) {
    this.#timeScale = scale;
    this.pace = this.#pace;
  }

  /** How fast the present action plays, on top of the battle's own speed. */
  protected set pace(pace: number) {
    this.#pace = pace;
    if (this.model) this.model.timeScale = this.#timeScale * pace;
  }

  /** From its feet to the top of its head, as it stands there. */
  get height(): number {
    return (this.model?.model?.height ?? 0) * (this._data?.scale ?? 1) * (this._data?.modelScale ?? 1);
  }

  /** Both stand still for a moment when a blow lands. */
  hold(seconds: number): void {
    if (!this.model || this.#hold?.isRunning) return;
    this.model.timeScale = 0;
    this.#hold = tween(this as object).delay(seconds / this.#timeScale).call(() => {
      this.pace = this.#pace;
    }).start();
  }

  /** Sinks into the night with everything that a skill doesn't concern. */
  set isInDusk(isDark: boolean) {
    if (this.model) this.model.node.view.tint = isDark ? DUSK : WHITE;
  }

  /** Where it may put what floats above it. */
  initWithUILayer(_layer: Node): void {}

  getData(): BattleEntityData | null {
    return this._data ?? null;
  }

  override setData(entity: BattleEntityData): void {
    this._data = entity;
    const { updateFlag } = entity;
    entity.updateFlag = 0 as Flag;
    if (updateFlag & Flag.MODLE) this.#showModel(entity);
    if (updateFlag & Flag.POSITION) this.place(entity);
    if (updateFlag & Flag.VISIBLE) this.node.active = entity.visible;
  }

  place({ pos: { x, y, z } }: BattleEntityData): void {
    this.node.setPosition(x, y + z);
    // Who stands nearer covers those behind.
    this.node.view.zIndex = (this.acts ? IN_FRONT : 0) - y;
  }

  /** A skill leads it elsewhere. */
  lead(entity: BattleEntityData): void {
    this.place(entity);
  }

  playAction(action: string, timeScale: number, isReset: boolean, mix: number): void {
    this.model?.play(action, action === IDLE, isReset, mix);
    this.pace = timeScale;
  }

  /** An action has ended. */
  playComplete(): void {
    this.pace = 1;
    this.model?.play(this.model.defaultAnimation, true, false, IDLE_MIX);
  }

  beginAction(): void {
    this.acts = true;
    this.place(this._data);
  }

  endAction(): void {
    this.acts = false;
    this.place(this._data);
  }

  /** Pushes the figure away from its front and up; it comes back by itself. */
  push(back: number, up: number): void {
    if (!this.model || this.#push?.isRunning) return;
    const [away, home] = [{ x: -back * this._direction, y: up }, { x: 0, y: 0 }];
    this.#push = tween(this.model.node)
      .to(PUSH_SECONDS / this.#timeScale, away, easing.quadOut)
      .to(RETURN_SECONDS / this.#timeScale, home, easing.quadIn)
      .start();
  }

  flinch(missed = false): void {
    if (missed) this.push(DODGE, 0);
  }

  appear(): void {}
  die(): void {}

  isExpressionCompleted(): boolean {
    return true;
  }

  /** Leaves nothing behind for its next use. */
  recover(): void {
    this.#push?.stop();
    this.#hold?.stop();
    this.isInDusk = false;
    this.acts = false;
    this.model?.node.setPosition(0, 0);
    this.model?.reset();
  }

  protected override onLoad(): void {
    this.model?.setCompleteListener((track) => {
      if (!track?.loop) this.playComplete();
    });
  }

  protected resize(): void {
    if (!this.model || !this._data) return;
    const scale = this._data.scale * this._data.modelScale;
    this.model.node.scaleX = scale * this._direction;
    this.model.node.scaleY = scale;
  }

  #showModel({ model, isModelMulTex, direction }: BattleEntityData): void {
    if (!this.model) return;
    this.model.qualityLevel = isModelMulTex ? MODEL_QUALITY.HIGH : MODEL_QUALITY.NORMAL;
    this.model.source = model && modelPath(model);
    this.pace = 1;
    this._direction = direction;
    this.resize();
  }
}
