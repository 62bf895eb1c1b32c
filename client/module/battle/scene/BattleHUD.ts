/*
 * Passes what happens in a battle on to the fighters' models, the numbers, the dimming and the
 * widgets. Whole lists come in through updateEntities, which removes who no longer stands and
 * shows the rest; single events find their model by entity id and pass over a missing one. The
 * pace set here reaches models, widgets, numbers and dimming alike. In the background models still
 * move and die, but numbers, sounds, dimming and the widgets' blows are left out. onLoad has to
 * run before skills and actions, since these use the dimming without a check.
 */
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { BattleCast } from '#client/module/battle/scene/BattleCast';
import { BattleEntityModel } from '#client/module/battle/scene/BattleEntityModel';
import { BattleMessages } from '#client/module/battle/scene/BattleMessages';
import { BattleStateEvents } from '#client/module/battle/scene/BattleStateEvents';
import { besideFaces } from '#client/module/battle/scene/besideFaces';
import { cheerAll } from '#client/module/battle/scene/cheerAll';
import { Dimming } from '#client/module/battle/scene/Dimming';
import { EffectLayerBtType } from '#client/rules/battle/EffectLayerBtType';
import '#client/module/battle/scene/BattleTouchInput';
import '#client/module/battle/widgets/BattleRewardAnimationWidget';
import '#client/module/battle/widgets/BattleSumHPLine';
import '#client/module/battle/widgets/BattleTeamBoard';
import '#client/module/battle/widgets/BattleWidget1';
import type { BattleBaseWidget, BlowLook } from '#client/module/battle/widgets/BattleBaseWidget';
import { BattleHitCountBoard } from '#client/module/battle/widgets/BattleHitCountBoard';
import { EBattleSide_Battle_Enum, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { AI_TORCH_ENTITY_ID, BattleEntityType, BattleUpdateFlowFlag, type ScenePosition } from '#client/rules/battle/BattleClientDef';
import type { BattleData } from '#client/rules/battle/BattleData';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import type { BattleTeamData } from '#client/rules/battle/BattleTeamData';
import type { BuffData } from '#client/rules/battle/BuffData';
import { Node } from '#engine/Node';

const { Bottom, Objs, Top, Msg } = EffectLayerBtType;
/** A hit holds both fighters still for so many seconds: two frames. */
const STILL = 2 / 30;
/** Whoever the player strikes is thrown back, even in the middle of his own blow. */
const [STRIKE_PUSH, STRIKE_LIFT] = [22, 8];
/** Of a fighter among others, and how far from the middle he still is in sight. */
const [HALF_WIDTH, RIM] = [40, 320];

/** The stage of a battle: its layers, a model for each fighter, and the widgets around them. */
@RefClass
export class BattleHUD extends BattleCast {
  static readonly BLACK_BG_ALPHA = 178;

  @child(Node) accessor bgLayer!: Node;
  @child(Node) accessor battle_bg!: Node;
  @child(Node) accessor objsLayerBottom!: Node;
  @child(Node) accessor effectLayer!: Node;
  @child(Node) accessor msgLayer!: Node;
  @child(Node) accessor blackBg!: Node;
  _hitCountBoard: BattleHitCountBoard | null = null;
  readonly _widgetList = new List<BattleBaseWidget>();
  #messages: BattleMessages | null = null;
  #dimming: Dimming | null = null;

  /** Nobody looks: the battle goes on without numbers and sounds. */
  get isBackground(): boolean {
    return this._isBackground;
  }

  set isBackground(hidden: boolean) {
    this._isBackground = hidden;
    for (const model of this._entityObjs.getValues()) model.isBackground = hidden;
  }

  get timeScale(): number {
    return this.pace;
  }

  set timeScale(scale: number) {
    // Kept here too, because widgets added later, the numbers and the dimming take their pace from
    // it.
    this.pace = scale;
    for (const model of this._entityObjs.getValues()) model.timeScale = scale;
    for (const widget of this._widgetList) widget.timeScale = scale;
  }

  /** False while the battle rests. */
  set isMoving(moving: boolean) {
    // Stops only the figures' own animation; the pace stays as it is, so resuming needs no old
    // value.
    for (const { model } of this._entityObjs.getValues()) if (model) model.paused = !moving;
  }

  // --- records

  updateData(data: BattleData): void {
    this.battle_bg.getComponent(GameSprite)!.source = data.bgPath;
    this.isCalm = data.battleType === EBattleType_Battle_Enum.EBattleTypeHangUpSystem;
    for (const widget of this._widgetList) widget.onBattleDataChanged(data);
  }

  updateTeam(teams: List<BattleTeamData>): void {
    for (const widget of this._widgetList) widget.onTeamsChanged(teams);
  }

  updateEntities(entities: List<BattleEntityData>): void {
    // Only who is active and alive keeps a model. Everybody else, including ids missing from the
    // new list, is taken off the stage below.
    const standing = new Set(entities.filter(({ active, isDead }) => active && !isDead).map(({ entityId }) => entityId));
    for (const entityId of this._entityObjs.getKeys()) {
      if (!standing.has(entityId)) this.deleteEntity(this._entityObjs.remove(entityId) ?? null);
    }
    // Levels are worth showing once the heroes of one side differ among themselves. Sides with 10,
    // 10 and 12, 12 give false; 10, 11 on either side gives true. Dead and inactive heroes count
    // as well. It is settled before the fighters are shown.
    this.hasLevels = [1, -1].some((side) => {
      const heroes = entities.filter(({ entityType, direction }) => entityType === BattleEntityType.HERO && direction === side);
      return new Set(heroes.map(({ level }) => level)).size > 1;
    });
    for (const entity of entities) if (standing.has(entity.entityId)) this.showEntity(entity);
    this.#entitiesChanged(entities);
  }

  /** Draws what has changed of a fighter. */
  refresh(entity: BattleEntityData): void {
    // Replaces the flags instead of adding to them, so a refresh draws the bar and the buffs but
    // leaves visibility untouched.
    entity.updateFlag = BattleUpdateFlowFlag.UI_INFO | BattleUpdateFlowFlag.BUFF;
    this.getModel(entity.entityId)?.setData(entity);
    for (const widget of this._widgetList) widget.onEntitiesDataChanged();
  }

  /** Somebody appears in the middle of the battle, or stands up again. */
  callEntity(entity: BattleEntityData): void {
    // A copy, because moving a fighter writes into pos. With a shared object initPos would wander
    // along, and the run home would lose its goal.
    entity.pos = { ...entity.initPos };
    this.showEntity(entity).appear();
    for (const widget of this._widgetList) widget.onEntitiesDataChanged();
  }

  /** A fighter is beaten. */
  fellEntity(entity: BattleEntityData): void {
    this.getModel(entity.entityId)?.die();
    // The model dies in the background too, so the stage is right when somebody looks again; only
    // the widgets are not told.
    if (!this._isBackground) { for (const widget of this._widgetList) widget.onEntityDie(entity); }
  }

  // --- fighters

  placeEntity(entity: BattleEntityData): void {
    this.getModel(entity.entityId)?.lead(entity);
  }

  /** Where a fighter hides nobody's face who wants to stand there. */
  roomFor(entityId: number, x: number, y: number): number {
    const model = this.getModel(entityId);
    // The fighter himself is left out, or he would have to make room for his own face.
    const others = this._entityObjs.getValues().filter((other) => other !== model);
    // His outline at the wanted spot: 80 units wide and as high as his model, or without height if
    // he has none. RIM bounds the search.
    return besideFaces(others, { x, halfWidth: HALF_WIDTH, bottom: y, top: y + (model?.height ?? 0) }, RIM);
  }

  playAction(entityId: number, action: string, timeScale: number, isReset: boolean, mix: number): void {
    this.getModel(entityId)?.playAction(action, timeScale, isReset, mix);
  }

  onEnitityBeiginAction(entityId: number): void {
    this.getModel(entityId)?.beginAction();
  }

  onEnitityEndAction(entityId: number): void {
    this.getModel(entityId)?.endAction();
    // Done even if the fighter has no model any more, so the stage does not stay dark after him.
    this.#dimming!.lift(this.pace);
  }

  /** The battle is over. */
  celebrate(camp: EBattleSide_Battle_Enum): void {
    if (this._isBackground) return;
    cheerAll(this._entityObjs.getValues(), camp);
    this.node.bubble(BattleStateEvents.Won, camp);
  }

  // --- the rest of the stage

  getSceneBgPos(): ScenePosition | null {
    const { x, y } = this.battle_bg;
    return { x, y, z: 0 };
  }

  setScenePos({ x, y }: ScenePosition): void {
    this.node.setPosition(x, y);
  }

  getLayer(layer: EffectLayerBtType): Node {
    // The keys are the enum's values, so a new layer type needs an entry here or it yields
    // undefined.
    return { [Bottom]: this.objsLayerBottom, [Objs]: this.objsLayer, [Top]: this.effectLayer, [Msg]: this.msgLayer }[layer];
  }

  playSound(name: string): void {
    if (!this._isBackground) AudioMgr.Ins.playSound(name);
  }

  /** The banner comes with the tree of the skill. */
  yellSkill(entityId: number, _skillId: number, targets: readonly number[] = []): void {
    // The caster goes in together with his targets, so the dimming knows all who take part in the
    // skill.
    if (!this._isBackground) this.#dimming!.fall([entityId, ...targets], this.pace);
  }

  addDamage(
    sourceId: number,
    entityId: number,
    effectId: number,
    skillId: number,
    value: number,
    look: BlowLook,
    isLast: boolean,
  ): void {
    // Nothing below runs unseen, so widgets such as the hit counter miss blows dealt in the
    // background.
    if (this._isBackground) return;
    const model = this.getModel(entityId);
    // Negative values are damage, others cures. Only damage by the player's own attacker throws
    // back and goes to showStrike; his other values are shown like anybody's.
    if (sourceId === AI_TORCH_ENTITY_ID && value < 0) {
      model?.push(STRIKE_PUSH, STRIKE_LIFT);
      if (model) this.#messages?.showStrike(model, value, look);
    } else if (model) this.#messages?.showNumber(model, value, look, this.#dimming!.isDark);
    // Misses and cures hold nobody. The class check also drops a missing model, for instance when
    // the source has already left the stage.
    if (value < 0 && !look.miss) { for (const each of [model, this.getModel(sourceId)]) if (each instanceof BattleEntityModel) each.hold(STILL); }
    for (const widget of this._widgetList) widget.onDamaged(sourceId, entityId, effectId, skillId, value, look, isLast);
  }

  showBuffName(entity: BattleEntityData, buff: BuffData): void {
    const model = this.getModel(entity.entityId);
    if (model && !this._isBackground) this.#messages?.showBuff(model, buff);
  }

  startRecordHit(entityId: number, skillId: number): void {
    this._hitCountBoard?.setRecordHit(entityId, skillId);
  }

  finishRecordHit(): void {
    // Entity 0 ends the counting.
    this._hitCountBoard?.setRecordHit(0);
  }

  // --- widgets

  addBattleWidget(widget: BattleBaseWidget): void {
    // A widget added in the middle of a battle would otherwise run at its own pace until the next
    // change.
    widget.timeScale = this.pace;
    this._widgetList.add(widget);
    if (widget instanceof BattleHitCountBoard) this._hitCountBoard = widget;
  }

  removeBattleWidget(widget: BattleBaseWidget): void {
    this._widgetList.remove(widget);
  }

  /** Nobody stays on the stage. */
  clear(): void {
    this.cleanHangupEntity();
    // The models are given back one by one before the map forgets them; afterwards nobody could
    // reach them.
    for (const model of this._entityObjs.getValues()) this.deleteEntity(model);
    this._entityObjs.clear();
    this.#messages?.clear();
    // The optional calls let clear run on a stage that was never loaded, as onDestroy may ask for
    // it. The widgets are emptied but stay registered.
    this.#dimming?.clear();
    for (const widget of this._widgetList) widget.clear();
  }

  protected override onLoad(): void {
    // Pace and models are passed as functions, so both helpers see the present state and not that
    // of loading.
    this.#messages = new BattleMessages(this.msgLayer, () => this.pace, () => this._entityObjs.getValues());
    this.#dimming = new Dimming(this.blackBg, BattleHUD.BLACK_BG_ALPHA, () => this._entityObjs.getValues());
    this.objsLayer.view.sortableChildren = true;
  }

  protected override onDestroy(): void {
    this.clear();
    // Only after clear, which still walks this list to empty the widgets.
    this._widgetList.splice(0);
  }

  protected override update(seconds: number): void {
    // Numbers live in battle time: at pace 1.5 a tenth of a second counts as 0.15 s.
    this.#messages?.advance(seconds * this.pace);
  }

  #entitiesChanged(entities: List<BattleEntityData>): void {
    for (const widget of this._widgetList) {
      // The list is set before the call, so a widget can read the new entities in its handler.
      widget.entities = entities;
      widget.onEntitiesDataChanged();
    }
  }
}
