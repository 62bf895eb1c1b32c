import type { BattleStage } from '#client/core/behavior_tree/BattleStage';
import { Blackboard } from '#client/core/behavior_tree/Blackboard';
import { PosUtils, type Position } from '#client/core/utils/PosUtils';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/prefab/child';
import type { BattleAI } from '#client/module/battle/BattleAI';
import { BattleUtils } from '#client/module/battle/BattleUtils';
import { BattleHUD } from '#client/module/battle/scene/BattleHUD';
import { showStep } from '#client/module/battle/scene/showStep';
import { takeStep } from '#client/module/battle/scene/takeStep';
import { TurnClock } from '#client/module/battle/scene/TurnClock';
import { EffectManager } from '#client/module/battle/skill/EffectManager';
import { CameraController } from '#client/pieces/camera/CameraController';
import { BattleResTypes, type SBattleRes_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';
import { BATTLE_NORMAL_SCALE, BattleCampPosType, BattlePosConfigType, type ScenePosition } from '#client/rules/battle/BattleClientDef';
import { BattleData } from '#client/rules/battle/BattleData';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import { BattleResVo } from '#client/rules/battle/BattleResVo';
import type { BattleTeamData } from '#client/rules/battle/BattleTeamData';
import type { EffectLayerBtType } from '#client/rules/battle/EffectLayerBtType';
import type { Node } from '#engine/Node';

/** What the trees of skills know of the battle, and the way in which they let things happen on its stage. */
@RefClass
export class BattleBlackboard extends Blackboard implements BattleStage {
  @child(BattleHUD, 'hud') accessor hud!: BattleHUD;
  @child(CameraController, 'camera') accessor camera!: CameraController;
  battleData = new BattleData();
  entityDatas = new Dictionary<number, BattleEntityData>();
  _timeScale = 1;
  _AIListener: BattleAI | null = null;
  _effectManager: EffectManager | null = null;
  /** The attacking side is drawn on the right. */
  campsSwapped = false;
  #turns = new TurnClock();

  // --- fed by the driver

  override setData(status: BattleData, teams = new List<BattleTeamData>(), entities = new List<BattleEntityData>()): void {
    this.battleData = status;
    this.entityDatas = new Dictionary();
    for (const entity of entities) this.entityDatas.add(entity.entityId, entity);
    this.hud.updateData(status);
    this.hud.updateTeam(teams);
    this.hud.updateEntities(entities);
  }

  setEntityEnable(entityId: number, enabled: boolean): void {
    const entity = this.getEntityData(entityId);
    if (!entity) return;
    entity.enable = enabled;
    this.hud.refresh(entity);
  }

  set aiListener(listener: BattleAI | null) {
    this._AIListener = listener;
  }

  setBattleRound(round: number): void {
    if (round !== this.battleData.round) { for (const entity of this.#turns.endRound(this.entityDatas.getValues())) this.hud.refresh(entity); }
    this.battleData.round = round;
    this.hud.updateData(this.battleData);
  }

  /** A fighter begins to use a skill of his turn, or has used it. */
  beginTurn(entityId: number): void {
    this.#turns.actor = entityId;
  }

  endTurn(entityId: number): void {
    const entity = this.getEntityData(entityId);
    if (entity && this.#turns.endTurn(entity)) this.hud.refresh(entity);
  }

  setTimeScale(scale: number): void {
    this._timeScale = scale;
    this.hud.timeScale = scale;
  }

  /** All these steps have happened, and nobody needs to see them. */
  settle(steps: readonly SBattleRes_BattleDef_S2C[]): void {
    const fallen = new Set(this.entityDatas.getValues().filter(({ isDead }) => isDead));
    steps.forEach((step, index) => {
      const entity = this.getEntityData(step.entityId);
      if (entity) takeStep(entity, new BattleResVo(step, index));
    });
    for (const entity of this.entityDatas.getValues()) {
      if (entity.active && !entity.isDead && !this.hud.getModel(entity.entityId)) this.hud.callEntity(entity);
      this.hud.refresh(entity);
      if (entity.isDead && !fallen.has(entity)) this.hud.getModel(entity.entityId)?.die();
    }
  }

  clear(): void {
    this._AIListener = null;
    this.entityDatas = new Dictionary();
    this.#turns = new TurnClock();
    this.hud.clear();
    this.effectMgr?.clear();
  }

  // --- asked by the trees

  get effectMgr(): EffectManager | null {
    return (this._effectManager ??= this.getComponent(EffectManager));
  }

  set effectMgr(manager: EffectManager | null) {
    this._effectManager = manager;
  }

  getBattleRound(): number {
    return this.battleData.round;
  }

  getEntityData(entityId: number): BattleEntityData | null {
    return this.entityDatas.getValue(entityId) ?? null;
  }

  getEntityPos(entityId: number, out?: Position): Position {
    return this.#place(entityId, this.getEntityData(entityId)?.pos, out);
  }

  getEntityInitPos(entityId: number, out?: Position): Position {
    return this.#place(entityId, this.getEntityData(entityId)?.initPos, out);
  }

  getEnitiyScale(entityId: number): number {
    return this.getEntityData(entityId)?.scale ?? BATTLE_NORMAL_SCALE;
  }

  getEntityCampPosType(entityId: number): BattleCampPosType {
    const entity = this.getEntityData(entityId);
    if (entity) return entity.campPosType;
    const attacks = BattleUtils.GetCampByID(entityId) === 1;
    return attacks === this.campsSwapped ? BattleCampPosType.Right : BattleCampPosType.Left;
  }

  getTimeScale(): number {
    return this._timeScale;
  }

  getSceneBgPos(): ScenePosition | null {
    return this.hud.getSceneBgPos();
  }

  getLayer(layer: EffectLayerBtType): Node {
    return this.hud.getLayer(layer);
  }

  // --- done by the trees

  showRes(step: BattleResVo, part = 1, parts = 1): void {
    const isLast = part >= parts;
    if (isLast && step.isShown) return;
    const entity = this.getEntityData(step.entityId);
    if (entity) showStep(this.hud, entity, step, part, parts);
    if (entity && step.resType === BattleResTypes.BuffSet) this.#turns.noteBuff(entity);
    if (!isLast) return;
    step.isShown = true;
    for (const consequence of step.sequel) this.showRes(consequence);
    if (!step.isSham) this._AIListener?.finishRes(step.resId);
  }

  setEntityPos(entityId: number, x: number, y: number): void {
    const entity = this.getEntityData(entityId);
    if (!entity) return;
    entity.pos.x = x;
    entity.pos.y = y;
    this.hud.placeEntity(entity);
  }

  roomFor(entityId: number, x: number, y: number): number {
    return this.hud.roomFor(entityId, x, y);
  }

  pushEntity(entityId: number, back: number, up: number): void {
    this.hud.getModel(entityId)?.push(back, up);
  }

  setScenePos(position: ScenePosition): void {
    this.hud.setScenePos(position);
  }

  playSound(name: string): void {
    this.hud.playSound(name);
  }

  playAction(entityId: number, action: string, timeScale: number, isReset: boolean, mix: number): void {
    this.hud.playAction(entityId, action, timeScale, isReset, mix);
  }

  yellSkill(entityId: number, skillId: number, targets: readonly number[] = []): void {
    this.hud.yellSkill(entityId, skillId, targets);
  }

  startRecordHit(entityId: number, skillId: number): void {
    this.hud.startRecordHit(entityId, skillId);
  }

  finishRecordHit(): void {
    this.hud.finishRecordHit();
  }

  onEnitityBeiginAction(entityId: number): void {
    this.hud.onEnitityBeiginAction(entityId);
  }

  onEnitityEndAction(entityId: number): void {
    this.hud.onEnitityEndAction(entityId);
    this.effectMgr?.dismissBanners();
  }

  shakeCamera(seconds: number, distance: number, times: number, lastDistance: number): void {
    this.camera.shakeCamera(seconds, distance, times, lastDistance);
  }

  /** The camera stands still. */
  playCameraAnimation(): void {}
  focusEntites(_entityIds: readonly number[]): void {}

  #place(entityId: number, position: ScenePosition | undefined, out?: Position): Position {
    if (position) return PosUtils.Ins.impl(position, out);
    const layout = this.battleData.posConfigType ?? BattlePosConfigType.Normal;
    return BattleUtils.GetPosByID(entityId, layout, this.getEntityCampPosType(entityId), out);
  }
}
