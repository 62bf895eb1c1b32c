/*
 * Turns the results meant for a node into timed blows. doActionOnce picks the results and sets the
 * countdowns; each frame then uses up the delay, moves what flies, and fires a trigger when its
 * time has run out. A trigger shows hit effects and passes the results on to the blackboard.
 * Subclasses change the timing through flyTime and draw through onUpdateHitDataHandler.
 */
import { parserOf } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import { PosUtils, type Position } from '#client/core/utils/PosUtils';
import { BehaviorTreeUtils } from '#client/module/battle/skill/BehaviorTreeUtils';
import { EffectActionBtNodeParser } from '#client/module/battle/skill/nodes/EffectActionBtNodeParser';
import { BaseBulletBtNodeVo, CHEST } from '#client/module/battle/skill/records';
import { BattleResTypes } from '#client/proxy/proto/BattleDefProto';
import { EEffectStatus_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MISS } from '#client/rules/battle/BattleAIReportHelper';
import type { BattleResVo } from '#client/rules/battle/BattleResVo';

/**
 * The enum gives the place of a bit; status can hold several such bits at once.
 */
const CRIT = 1 << EEffectStatus_Battle_Enum.Crit;

/** The blows of a skill, each at its time. */
@parserOf(BaseBulletBtNodeVo)
export class BaseBulletBtNodeParser<Vo extends BaseBulletBtNodeVo = BaseBulletBtNodeVo> extends EffectActionBtNodeParser<Vo> {
  /**
   * Seconds left before anything happens, then seconds until the node may end, triggers still to
   * come, and seconds until the next one.
   */
  _delayTime = 0;
  _hitTime = 0;
  _tiggerCount = 0;
  _tiggerTime = 0;
  /** The results that this node shows. */
  protected readonly hits: BattleResVo[] = [];
  #triggered = 0;
  #frame = 0;

  protected override doActionOnce(): void {
    const { OneByOne, Triggers, TriggerInterval, Delay, Duration } = this._data;
    // Adds to the list without emptying it first; onDestory has done that after the previous use.
    for (const step of this._skillVoList) if (this.isMeant(step)) this.hits.push(step);
    this.#triggered = 0;
    this._delayTime = Delay;
    this._tiggerCount = !this.hits.length ? 0 : OneByOne ? this.hits.length : Triggers;
    this._tiggerTime = this.flyTime;
    // Three triggers 0.1 apart with a Duration of 0.1 and no flight give 0 + 2 * 0.1 + 0.1 = 0.3.
    // With no hits both count and time are 0, and the node ends in the first frame after its
    // delay.
    this._hitTime = this.hits.length ? this.flyTime + (this._tiggerCount - 1) * TriggerInterval + Duration : 0;
  }

  /** What strikes from where the actor stands needs no time to arrive. */
  protected get flyTime(): number {
    return 0;
  }

  protected override onUpdate(seconds: number): void {
    this.onUpdateHit(seconds);
  }

  onUpdateHit(seconds: number): void {
    if (!this._data.IsTriggerAffect) return this.end();
    // The frame that uses up the delay does nothing else, and what it overshoots is not carried
    // over.
    if (this._delayTime > 0) {
      this._delayTime -= seconds;
      return;
    }
    this._hitTime -= seconds;
    this.onUpdateHitDataHandler(seconds);
    if (this._tiggerCount > 0) {
      // The pushes come before the countdown and the trigger: they compare the time left with this
      // frame's length, and #struck must still point at the target about to be hit.
      this.#frame = seconds;
      this.playHitBack();
      this.playHitFly();
      this._tiggerTime -= seconds;
      if (this._tiggerTime >= 0) return;
      this.triggerAffectHandler();
      this._tiggerCount--;
      // Starts afresh instead of adding to the remainder, so a frame fires one trigger at most,
      // however short the interval.
      this._tiggerTime = this._data.TriggerInterval;
    } else if (this._hitTime < 0) this.end();
  }

  /** Moves what flies. */
  protected onUpdateHitDataHandler(_seconds: number): void {}

  protected playHitBack(): void {
    const { HitBack } = this._data;
    if (HitBack && this.#triggersNow) this.#push(HitBack, 0);
  }

  protected playHitFly(): void {
    const { HitFly } = this._data;
    if (HitFly && this.#triggersNow) this.#push(0, HitFly);
  }

  protected triggerAffectHandler(): void {
    const { OneByOne, Triggers } = this._data;
    // Taken before the counter goes up, because one by one the counter is the index of the result
    // to hit.
    const struck = this.#struck();
    this.#triggered++;
    this.playSound();
    for (const step of struck) {
      if (step.status & CRIT) this.#underline(step.entityId, 'strike_crit', 'Battle_Crit');
      // A miss shows no hit effect, but the blackboard is still told of it below.
      if (!(step.status & MISS)) this.triggerSingleHitEffect(step);
      this.blackboard?.showRes(step, OneByOne ? 1 : this.#triggered, OneByOne ? 1 : Triggers);
      const fallen = step.sequel.find(({ resType }) => resType === BattleResTypes.Beaten);
      if (fallen) this.#underline(fallen.entityId, 'strike_fall', 'Battle_Die');
    }
  }

  /** Shows the hit effect of one result; tells whether there was anything to show. */
  triggerSingleHitEffect(step: BattleResVo | null, position?: Position): boolean {
    // Results without a target or an effect show nothing, nor do those whose effect is not the one
    // in AffectId.
    const board = this.blackboard;
    if (!board || !step || !(step.entityId > 0) || !step.effectId) return false;
    if (!BehaviorTreeUtils.isEffectIDEnabled(board, step, this._data.AffectId)) return false;
    const { EffectOffset, Rotate } = this._data;
    const direction = BehaviorTreeUtils.directionOf(board, step.entityId);
    const scale = board.getEnitiyScale(step.entityId);
    const place = position ? PosUtils.Ins.impl(position) : board.getEntityPos(step.entityId);
    place.x += EffectOffset.x * scale * direction;
    place.y += EffectOffset.y * scale;
    // addHitEffect must use the place at once: it goes back to the pool on the next line.
    this.addHitEffect(place, direction, Rotate, step.cmdVo?.hitEffect);
    PosUtils.Ins.recover(place);
    return true;
  }

  protected override onDestory(): void {
    this.hits.length = 0;
  }

  /** What is the same for every skill. */
  #underline(entityId: number, effect: string, sound: string): void {
    if (!this.blackboard) return;
    const place = this.placeOn(entityId, CHEST);
    this.addHitEffect(place, BehaviorTreeUtils.directionOf(this.blackboard, entityId), 0, effect);
    PosUtils.Ins.recover(place);
    this.blackboard.playSound(sound);
  }

  /** The push begins with the blow. */
  get #triggersNow(): boolean {
    // True in the very frame whose countdown falls below zero: 0.04 left in a frame of 0.05 means
    // now, 0.05 left means the next.
    return this._tiggerTime < this.#frame;
  }

  /** Whom the next trigger hits. */
  #struck(): readonly BattleResVo[] {
    // One by one, after two triggers, slice(2, 3) holds just the third result; otherwise every
    // trigger hits all of them.
    return this._data.OneByOne ? this.hits.slice(this.#triggered, this.#triggered + 1) : this.hits;
  }

  #push(back: number, up: number): void {
    for (const { entityId, status } of this.#struck()) if (!(status & MISS)) this.blackboard?.pushEntity(entityId, back, up);
  }
}
