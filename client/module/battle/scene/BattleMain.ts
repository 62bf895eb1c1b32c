/*
 * Runs one battle at a time, from setting up its records to its end. `procressBattle` has to come
 * first and fills the shared lists; `enterScene` then brings the fighters in and emits Ready,
 * which leads to `onWillPlay`. From there a scene with an AI lets the simulation feed the player,
 * while one without plays the recorded rounds, the next one whenever `update` finds the player
 * idle. Both ways end with `decided`: `update` waits until the last trees are through, then
 * `#finish` emits End. `#stop` resets flags and counters for the next battle.
 */
import { BehaviorTree } from '#client/core/behavior_tree/BehaviorTree';
import { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BattleAI } from '#client/module/battle/BattleAI';
import { BattleModule } from '#client/module/battle/BattleModule';
import { BattleModuleConfig } from '#client/module/battle/BattleModuleConfig';
import { BattleUserCmdMgr } from '#client/module/battle/BattleUserCmdMgr';
import { BattleUtils } from '#client/module/battle/BattleUtils';
import { BattleBlackboard } from '#client/module/battle/scene/BattleBlackboard';
import { BattleControls } from '#client/module/battle/scene/BattleControls';
import { BattleScreenAgency } from '#client/module/battle/scene/BattleScreenAgency';
import { BattleStateEvents } from '#client/module/battle/scene/BattleStateEvents';
import { enterStage } from '#client/module/battle/scene/entrances';
import { entityRecords, teamRecords } from '#client/module/battle/scene/sceneRecords';
import { SkillPlayer } from '#client/module/battle/scene/SkillPlayer';
import type { BattleBuilderContext } from '#client/module/battle/skill/BattleBuilderContext';
import { BattleBaseWidget } from '#client/module/battle/widgets/BattleBaseWidget';
import { EBattleResult_Battle_Enum, EBattleSide_Battle_Enum, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { AI_TORCH_ENTITY_ID, BattleEnterSceneType, BattleEntityType } from '#client/rules/battle/BattleClientDef';
import { BattleData } from '#client/rules/battle/BattleData';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import { BattleResVo } from '#client/rules/battle/BattleResVo';
import type { BattleTeamData } from '#client/rules/battle/BattleTeamData';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { writeOutcome } from '#client/rules/battle/fight';

/**
 * A result that isn't listed here has no winner, and `#finish` then celebrates nobody.
 */
const WINNERS: Partial<Record<number, EBattleSide_Battle_Enum>> = {
  [EBattleResult_Battle_Enum.EBattleResultWin]: EBattleSide_Battle_Enum.EBattleSideAttack,
  [EBattleResult_Battle_Enum.EBattleResultLose]: EBattleSide_Battle_Enum.EBattleSideDefence,
};

/** Drives the scene of a battle: from its record, by the simulation or round by round, to its end. */
@RefClass
export class BattleMain extends BattleScreenAgency {
  readonly battleStatus = new BattleData();
  /**
   * The blackboard is given this very list and `entities`, so both are refilled in place and never
   * replaced.
   */
  readonly teams = new List<BattleTeamData>();
  readonly entities = new List<BattleEntityData>();
  _battleUUID = '';
  _isEnable = false;
  /**
   * True from `onWillPlay` until `#stop`, so also after the battle is over; `update` and `skip` do
   * nothing for the stage before it is set.
   */
  _inBattle = false;
  _willEnd = false;
  _checkValid = false;
  /** The player's choice; a turret makes it faster still. */
  _speed = 1;
  #controls: BattleControls | null = null;
  /**
   * Set by `procressBattle`; the methods that read it with `!` rely on that call.
   */
  #battle: BattleVo | null = null;
  /**
   * Not reset by `#stop`: `procressBattle` needs to know whether the last battle was left paused.
   */
  #paused = false;
  /** Also while everybody still comes in. */
  #isSkipped = false;
  /** Of the record: the round that comes next, and the steps before it. */
  #nextRound = 0;
  #steps = 0;
  /**
   * Does nothing until the first entrance, so `#stop` can call it unchecked. It isn't put back
   * afterwards, so a later `#stop` may call the function of an entrance that is long over.
   */
  #stopEntrance = (): void => {};

  get _context(): BattleBuilderContext {
    return this.player.context;
  }

  get battleUUID(): string {
    return this._battleUUID;
  }

  get timeScale(): number {
    // A chosen speed of 2 with a turret scale of 1.5 gives 3.
    return this._speed * this.turretScale;
  }

  get isBackground(): boolean {
    return this.blackboard.hud.isBackground;
  }

  set isBackground(hidden: boolean) {
    this.blackboard.hud.isBackground = hidden;
  }

  isBattleEnd(): boolean {
    return this._inBattle;
  }

  setBattleUUID(uuid: string): void {
    this._battleUUID = uuid;
  }

  /** Sets the scene: everybody has a record, and those who are there already a model. */
  procressBattle(battle: BattleVo): void {
    const { battleType, posConfigType, maxRound, uuid, bgPath } = battle;
    const config = BattleModule.Ins.getConfig(battleType) ?? new BattleModuleConfig();
    // Comes before the new data is set, so that no tree, entrance or waiting result of the last
    // battle runs on into this one.
    this.#stop();
    if (battleType === EBattleType_Battle_Enum.EBattleTypeHangUpSystem) this.blackboard.hud.hangupEntity();
    else this.blackboard.clear();
    this.#battle = battle;
    this.setBattleUUID(uuid);
    this.battleStatus.reset();
    // An empty `bgPath` counts as none and gives way to the one of the battle type's
    // configuration.
    this.battleStatus.set(Object.assign(new BattleData(), { battleType, posConfigType, maxRound, uuid, bgPath: bgPath || config.bgPath }));
    // Infinity as the count removes whatever is there, so the new records replace the old ones in
    // the same list. The teams come first because the entity records are built from them.
    this.teams.splice(0, Infinity, ...teamRecords(battle, config));
    this.entities.splice(0, Infinity, ...entityRecords(battle, this.teams));
    for (const { entityId, entityType, dermaCode, enable } of this.entities) {
      this._context.setHeroDermaCode(entityId, dermaCode);
      if (entityType === BattleEntityType.TORCH) this.battleAI?.autoAttack(enable);
    }
    this.log('重新设置数据');
    this.checkBossHp(battle);
    this.blackboard.campsSwapped = BattleUtils.isBattleCampPosChanged(battle);
    this.blackboard.setData(this.battleStatus, this.teams, this.entities);
    this.blackboard.effectMgr?.prepare(this.entities.flatMap(({ skillLst }) => [...skillLst]));
    // `pause` is a toggle: called while paused, it turns the tree and the AI on again, so a new
    // battle never starts frozen.
    if (this.#paused) this.pause();
    // The speed itself stays as it was; the call hands it again to the tree, the blackboard and
    // the AI.
    this.setTimeScale(this._speed);
    this.#controls?.begin(battle);
  }

  /** Everybody takes his place; then the battle begins. */
  enterScene(_battle: BattleVo, how = BattleEnterSceneType.Normal): void {
    // The callback starts the battle by way of Ready. The function that comes back is kept so that
    // `#stop` can break off an entrance.
    this.#stopEntrance = enterStage(this.blackboard, this.entities, how, () => this.node.emit(BattleStateEvents.Ready));
  }

  playOnAI(battle: BattleVo): void {
    const ai = this.battleAI!;
    // A seed of 0 is passed on as null.
    ai.seed = battle.seed || null;
    for (const entity of this.entities) {
      ai.addEntity(entity);
      // The turret's code sets the pace and the firing interval before the first action is played.
      if (entity.entityId === AI_TORCH_ENTITY_ID) this.updateTorchInfo(entity.code, entity.entityId, entity.emoji);
    }
    this._checkValid = true;
    ai.init(this, battle.aiMode, battle.uuid, battle.maxRound);
    this.blackboard.aiListener = ai;
    ai.play();
  }

  setTimeScale(speed: number): void {
    this._speed = speed;
    this.applyTimeScale();
  }

  get paused(): boolean {
    return this.#paused;
  }

  /** Stops the battle, or lets it go on. */
  pause(): void {
    this.log('点击暂停按钮');
    this.#paused = !this.#paused;
    this.behaviorTree.enabled = this.blackboard.hud.isMoving = !this.#paused;
    if (this.battleAI) this.battleAI.enabled = !this.#paused;
  }

  get isSkipped(): boolean {
    return this.#isSkipped;
  }

  /** The player has seen enough: all that is left happens at once. */
  skip(): void {
    // With an AI there are no recorded rounds to jump through, and once the battle is decided
    // nothing is left to skip.
    if (this.battleAI || this.decided) return;
    this.#isSkipped = true;
    // Too early to settle anything: the flag alone is kept, and `onWillPlay` calls `skip` again
    // when everybody is in place.
    if (!this._inBattle) return;
    const { rounds } = this.#battle!;
    this.player.clear();
    // Takes the steps of all rounds, also of those already seen, not just the ones from
    // `#nextRound` on.
    this.blackboard.settle(rounds.flatMap(({ steps }) => steps.map((step) => step)));
    this.blackboard.setBattleRound(rounds.length);
    // The player was cleared above, so the next `update` finds it idle and goes straight to
    // `#finish`.
    this.decided = true;
  }

  /** Somebody falls whom nobody has struck. Tells whether he was there. */
  fell(entityId = 0): boolean {
    const entity = this.entities.find((each) => each.entityId === entityId);
    if (entity) this.blackboard.hud.fellEntity(entity);
    return entity !== undefined;
  }

  protected override onLoad(): void {
    this.behaviorTree = this.getComponent(BehaviorTree)!;
    this.blackboard = this.getComponent(BattleBlackboard)!;
    this.battleAI = this.getComponent(BattleAI);
    for (const widget of this.node.getComponentsInChildren(BattleBaseWidget)) this.blackboard.hud.addBattleWidget(widget);
    // Needs the tree and the blackboard fetched above. `_context` can't be read before this line
    // has run.
    this.player = new SkillPlayer(this.behaviorTree, this.blackboard);
    this.node.on(BattleStateEvents.Ready, this.onRenderReady, this);
    this.node.on(BattleStateEvents.End, this.onWillFinish, this);
    // Takes the first controls found; with an empty list the default makes it null, and the speed
    // stays 1.
    [this.#controls = null] = this.node.getComponentsInChildren(BattleControls);
    if (this.#controls) {
      this.#controls.main = this;
      this._speed = this.#controls.savedSpeed;
    }
    this._isEnable = true;
  }

  protected onRenderReady(): void {
    this.onWillPlay();
  }

  protected onWillPlay(): void {
    // Must be set before `skip` is called below, which would otherwise return without settling the
    // battle.
    this._inBattle = true;
    for (const widget of this.blackboard.hud._widgetList) widget.onEnter();
    this.node.emit(BattleStateEvents.Start);
    if (this.battleAI) this.playOnAI(this.#battle!);
    else if (this.#isSkipped) this.skip();
  }

  protected onWillFinish(): void {
    // Keeps `update` from calling `#finish` again in each later frame.
    this._willEnd = true;
  }

  protected override update(): void {
    // Stands before the checks below, so commands are also taken while fighters come in or trees
    // still run.
    if (this.battleAI) this.processUserCmds(BattleUserCmdMgr.Ins.take());
    if (!this._inBattle) return;
    // Neither the next round nor the end may begin while something is still to be seen.
    if (this.player.isBusy) return;
    if (!this.decided && !this.battleAI) this.#playNextRound();
    else if (this.decided && !this._willEnd) this.#finish();
  }

  protected override onDestroy(): void {
    this.#stop();
    this.blackboard.clear();
    this.setBattleUUID('');
    this._isEnable = false;
  }

  /** Who fights under a bar of his own gives it a name. */
  private checkBossHp({ uuid }: BattleVo): void {
    const hpInfo = BattleModule.Ins.getCustomParamsByBattleUUID(uuid)?.bossHpInfo;
    this.battleStatus.boosName = hpInfo?.name ?? '';
    this.battleStatus.bossIcon = hpInfo?.icon ?? '';
  }

  protected override applyTimeScale(): void {
    const scale = this.timeScale;
    this.behaviorTree.timeScale = scale;
    this.blackboard.setTimeScale(scale);
    this.battleAI?.setTimeScale(scale);
  }

  #playNextRound(): void {
    // The counter moves on even past the last round. With three rounds the fourth call reads index
    // 3, finds nothing and decides the battle; a later `update` finishes it.
    const round = this.#battle!.rounds[this.#nextRound++];
    if (!round) return this.battleEnd();
    this.blackboard.setBattleRound(round.round);
    // The step number runs on through the whole battle: if the first round has 4 steps, they get 0
    // to 3 and the second round starts at 4.
    this.player.play(round.steps.map((step) => new BattleResVo(step, this.#steps++)));
  }

  #finish(): void {
    // Has to happen before the next line reads the battle's result.
    if (this.battleAI) writeOutcome(this.battleAI.world!, this.#battle!);
    const winner = WINNERS[this.#battle!.result];
    if (winner) this.blackboard.hud.celebrate(winner);
    for (const widget of this.blackboard.hud._widgetList) widget.onBattleEnd();
    this.node.emit(BattleStateEvents.End);
  }

  #stop(): void {
    // Comes first, so that the entrance is broken off before the state it leads to is reset.
    this.#stopEntrance();
    this.battleAI?.stop();
    this.player.clear();
    this.results = [];
    this.#nextRound = this.#steps = 0;
    this.decided =
      this._inBattle =
      this._willEnd =
      this.#isSkipped =
        false;
  }
}
