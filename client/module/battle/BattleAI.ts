import { SummonerEmojiLO } from '#client/config/lo/SummonerEmojiLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { RandomUtils } from '#client/extension/utils/RandomUtils';
import { EBattleSide_Battle_Enum, type EAttrType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattleAgency } from '#client/rules/battle/BattleAgency';
import { BattleAIDoingSkillInfo } from '#client/rules/battle/BattleAIDoingSkillInfo';
import { BattleAIMainLoop } from '#client/rules/battle/BattleAIMainLoop';
import { BattleAIUtils } from '#client/rules/battle/BattleAIUtils';
import { BattleAIWorldData } from '#client/rules/battle/BattleAIWorldData';
import { BattleEntityType, type BattleAIMode, type ScenePosition } from '#client/rules/battle/BattleClientDef';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import { addFighter, setMode } from '#client/rules/battle/fight';
import { SHOTS_OF_TURRET_SKILL, TAP_INTERVAL, TAP_ROUND } from '#client/rules/battle/quickHand';
import { seeded } from '#client/rules/random';

/** Seconds after which the battle goes on although the screen hasn't played a result. */
const TIMEOUT = new BattleAIDoingSkillInfo().timeout;
/** So long after a quick skill the next attacker begins beside it. */
const QUICK = 0.45;
const MAX_SEED = 0xffffffff;

/** Runs the simulation of a battle on the screen, at the screen's pace. */
@RefClass
export class BattleAI extends BaseComponent {
  world: BattleAIWorldData | null = null;
  /** Where the next battle's random draws start; null leaves it to chance. */
  seed: number | null = null;
  _isInited = false;
  _runing = false;
  _timeScale = 1;
  /** Since the last tap, and between two shots of a turret; without one, between two taps. */
  _torchDt = 0;
  _torchInterval = 0.1;
  _emoji = 0;
  _bulletEffect = '';
  _hitEffect = '';
  _checkValid = true;
  _battleValid = true;
  _checkTime = 0;
  _validTime = 20;
  _validStr = '';
  /** Where the heroes stand, for the shots of a turret. */
  #places = new Map<number, ScenePosition>();
  /** Fighters arrive before `init` does. */
  #gathering = false;
  #shootsAlone = false;
  #shots = 0;
  /** Since the turret's last shot: its shots and the player's taps don't hold each other up. */
  #shotDt = 0;

  /** False when the fighters' initial attributes were changed behind the simulation's back. */
  get battleValid(): boolean {
    return this._battleValid;
  }

  addEntity(entity: BattleEntityData): void {
    const { entityType, entityId, initPos, skillLst } = entity;
    if (!this.#gathering) this.#begin();
    addFighter(this.world!, entity, entityType, skillLst);
    if (entityType === BattleEntityType.HERO) this.#places.set(entityId, initPos);
  }

  init(agency: BattleAgency, mode: BattleAIMode, uuid: string, maxRound: number): void {
    if (!this.#gathering) this.#begin();
    const world = this.world!;
    world.agency = agency;
    world.uuid = uuid;
    if (maxRound > 0) world.maxRound = maxRound;
    setMode(world, mode);
    this._validStr = this.#attributesText();
    this.#gathering = false;
  }

  play(): void {
    this._runing = true;
  }

  stop(): void {
    this._runing = false;
  }

  /** A tap. Too quick ones are dropped, however slowly a turret shoots, and after the end they are only seen. */
  attack(pos: ScenePosition): void {
    if (this._torchDt <= Math.min(this._torchInterval, TAP_INTERVAL)) return;
    this._torchDt = 0;
    this.#strike(pos);
  }

  autoAttack(alone: boolean): void {
    this.#shootsAlone = alone;
  }

  setTorchInterval(seconds: number): void {
    this._torchInterval = seconds;
  }

  setEmoji(code: number): void {
    if (code === this._emoji) return;
    const pack = SummonerEmojiLO.get(code);
    this._emoji = code;
    this._bulletEffect = pack?.Bullet_effect ?? '';
    this._hitEffect = pack?.Strike_effect ?? '';
  }

  resetEntityInitAttr(entityId: number, type: EAttrType_Battle_Enum, value: number): void {
    if (!this.world) return;
    BattleAIMainLoop.setInitAttr(this.world, entityId, type, value);
    this._validStr = this.#attributesText();
  }

  setTimeScale(scale: number): void {
    this._timeScale = scale;
  }

  getTimeScale(): number {
    return this._timeScale;
  }

  onSetMulDamageInfo(entityId: number, multiple: number): void {
    if (this.world) this.world.mulDamageConfig[entityId] = multiple;
  }

  /** The screen has played a result. When all results of an action were played, the next fighter acts. */
  finishRes(resId: number): void {
    const waiting = this.world?.waitSkills;
    if (!waiting) return;
    for (let i = waiting.length - 1; i >= 0; i--) {
      const doing = waiting.getValueByIndex(i);
      // The screen plays one after the other: while it does, nobody is late.
      if (!doing.quick) doing.timeout = TIMEOUT;
      if (doing.removeRes(resId) >= 0 && !doing.resIDs.length) this.#release(i);
    }
  }

  protected override start(): void {
    this._isInited = true;
  }

  protected override update(seconds: number): void {
    const { world } = this;
    const elapsed = seconds * this._timeScale;
    this._torchDt += elapsed;
    if (!world || !this._runing || world.isEnd) return;
    this.#shotDt += elapsed;
    world.time += elapsed;
    this.#checkFighters(seconds);
    if (this.#shootsAlone && this.#shotDt >= this._torchInterval) this.#shoot(world);
    BattleAIMainLoop.procressPreCmd(world);
    if (this.#mustWait(world, elapsed)) return;
    BattleAIMainLoop.advance(world);
    world.isSleep = world.waitSkills.length > 0;
    if (world.isSleep) world.agency?.waitClient();
  }

  #strike(pos: ScenePosition): void {
    const { world } = this;
    if (!world) return;
    const tap = { pos: { ...pos }, bulletEffect: this._bulletEffect, hitEffect: this._hitEffect };
    if (world.isEnd || !this._runing) BattleAIUtils.torchFakeAttack(world, tap);
    else world.cmd.push(tap);
  }

  #begin(): void {
    const random = seeded(this.seed ?? RandomUtils.getRandomInt(0, MAX_SEED));
    if (this.world) this.world.clear(random);
    else this.world = new BattleAIWorldData(random);
    this.#gathering = true;
    this.#places.clear();
    this.#shots = this.#shotDt = 0;
    this._battleValid = true;
    this._checkTime = 0;
  }

  /** Whether the screen is still busy with the last action. */
  #mustWait(world: BattleAIWorldData, elapsed: number): boolean {
    if (world.onlyTaps) return world.doList.length > 0 && world.time < world.round * TAP_ROUND;
    for (let i = world.waitSkills.length - 1; i >= 0; i--) {
      const doing = world.waitSkills.getValueByIndex(i);
      doing.timeout -= elapsed;
      if (doing.timeout > (doing.quick ? TIMEOUT - QUICK : 0)) continue;
      if (!doing.quick) this.logWarning(`nobody has seen what ${world.waitSkills.getKeyByIndex(i)} did`);
      this.#release(i);
    }
    return world.isSleep;
  }

  #release(position: number): void {
    const world = this.world!;
    world.skillDone.push(world.waitSkills.getKeyByIndex(position));
    world.waitSkills.removeAt(position);
    if (world.waitSkills.length) return;
    world.isSleep = false;
    world.skillDone = [];
  }

  /** The turret aims at the first enemy that stands. */
  #shoot(world: BattleAIWorldData): void {
    const enemy = world.heroes.find((hero) => hero.alive && hero.camp === EBattleSide_Battle_Enum.EBattleSideDefence);
    if (!enemy) return;
    this.#shotDt -= this._torchInterval;
    this.#strike(this.#places.get(enemy.entityId)!);
    if (++this.#shots % SHOTS_OF_TURRET_SKILL) return;
    world.cmd.push({ bulletEffect: this._bulletEffect, hitEffect: this._hitEffect });
  }

  #checkFighters(seconds: number): void {
    this._checkTime += seconds;
    if (!this._checkValid || this._checkTime < this._validTime) return;
    this._checkTime = 0;
    if (this._validStr !== this.#attributesText()) this._battleValid = false;
  }

  #attributesText(): string {
    return this.world!.entites.getValues().map(({ entityId, attributes }) => `${entityId}:${attributes.initial}`).join(';');
  }
}
