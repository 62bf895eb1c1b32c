import { HeroLO } from '#client/config/lo/HeroLO';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { BehaviorTree } from '#client/core/behavior_tree/BehaviorTree';
import { SkillBTDataLoader } from '#client/core/behavior_tree/SkillBTDataLoader';
import { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BattleModuleConfig } from '#client/module/battle/BattleModuleConfig';
import { BattleUtils } from '#client/module/battle/BattleUtils';
import { fighterRecord } from '#client/module/battle/debug/fighterRecord';
import { stepOf } from '#client/module/battle/debug/stepOf';
import { BattleBlackboard } from '#client/module/battle/scene/BattleBlackboard';
import { SkillPlayer } from '#client/module/battle/scene/SkillPlayer';
import { BattleCampPosType, BattlePosConfigType } from '#client/rules/battle/BattleClientDef';
import { BattleData } from '#client/rules/battle/BattleData';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import { BattleResVo } from '#client/rules/battle/BattleResVo';
import { heroSkillSlots } from '#client/rules/heroSkill';
import { SLID, Slider } from '#engine/Slider';
import { InputEvent, TextInput } from '#engine/TextInput';
import { Toggle } from '#engine/Toggle';

const HERO = 1105;
const FIRST_ENEMY = 2101;
const MOST_ENEMIES = 9;
const ENEMY_CODE = 41000989;
const DAMAGE = 1234;
const USUAL_HERO = '41000105';
/** The slider reaches from a standstill to this. */
const FASTEST = 2;

/** The skills of a hero against a row of enemies, for those who write them: one after the other, or the one whose id is given. */
@RefClass
export class BattleDebug extends BaseComponent {
  @child(TextInput) accessor playerCode!: TextInput;
  @child(TextInput) accessor enemyNum!: TextInput;
  @child(TextInput) accessor skillID!: TextInput;
  @child(TextInput) accessor effectID!: TextInput;
  @child(GameLabel) accessor rateText!: GameLabel;
  @child(Slider) accessor rateSlider!: Slider;
  /** Ticked: it goes on and on. */
  @child(Toggle) accessor replace!: Toggle;
  @child(GameLabel) accessor log_label!: GameLabel;
  @child(GameLabel) accessor log_label_2!: GameLabel;
  skillConfigPath = 'resources/skills/data';
  readonly entities = new List<BattleEntityData>();
  #player!: SkillPlayer;
  #turn = 0;
  #resId = 0;

  get render(): BattleBlackboard {
    return this.getComponent(BattleBlackboard)!;
  }

  get behaviorTree(): BehaviorTree {
    return this.getComponent(BehaviorTree)!;
  }

  onLoadDataFinish(): void {
    this.onRateUpdate();
    this.procressBattle();
  }

  onPlayerUpdate(): void {
    this.procressBattle();
  }

  onEnemyUpdate(): void {
    this.procressBattle();
  }

  procressBattle(): void {
    this.#player.clear();
    this.#turn = 0;
    const hero = this.createCamp1();
    const enemies = Array.from({ length: Math.min(Number(this.enemyNum.string) || 1, MOST_ENEMIES) },
      (_, index) => this.#fighter(ENEMY_CODE, FIRST_ENEMY + index));
    this.entities.splice(0, Infinity, ...[hero, ...enemies].filter((entity) => entity !== null));
    this.render.clear();
    const { bgPath } = new BattleModuleConfig();
    this.render.setData(Object.assign(new BattleData(), { bgPath }), new List(), this.entities);
  }

  createCamp1(): BattleEntityData | null {
    const text = this.playerCode.string;
    this.log_label.string = '';
    if (!Number(text)) this.log_label.string = `单位id有误:${text},请写入数字`;
    else if (!HeroLO.get(Number(text))) this.log_label.string = `单位id有误:${text},请检查配置`;
    return this.log_label.string ? null : this.#fighter(Number(text), HERO);
  }

  protected override onLoad(): void {
    this.#player = new SkillPlayer(this.behaviorTree, this.render);
    this.playerCode.node.on(InputEvent.Ended, this.onPlayerUpdate, this);
    this.enemyNum.node.on(InputEvent.Ended, this.onEnemyUpdate, this);
    this.rateSlider.node.on(SLID, this.onRateUpdate, this);
    this.playerCode.string ||= USUAL_HERO;
    if (SkillBTDataLoader.Ins.isLoaded) this.onLoadDataFinish();
  }

  protected override update(): void {
    const [hero, ...enemies] = this.entities;
    if (hero?.entityId !== HERO || this.#player.isBusy || (this.#turn > 0 && !this.replace.isChecked)) return;
    const skills = heroSkillSlots({ code: hero.code }).map(({ skill }) => skill);
    const skillId = Number(this.skillID.string) || skills[this.#turn % skills.length]!;
    this.#turn++;
    this.log_label_2.string = `${skillId} ${SkillBaseLO.get(skillId)?.name ?? ''}`;
    this.#player.play(enemies.map(({ entityId }) =>
      new BattleResVo(
        stepOf(entityId, HERO, { skillId, effectId: Number(this.effectID.string) || skillId, value: DAMAGE, life: 100 }),
        this.#resId++,
      )
    ));
  }

  protected override onDestroy(): void {
    this.#player.clear();
    this.render.clear();
  }

  private onRateUpdate(): void {
    const rate = this.rateSlider.value * FASTEST;
    this.rateText.string = `×${rate.toFixed(1)}`;
    this.behaviorTree.timeScale = rate;
    this.render.setTimeScale(rate);
  }

  #fighter(code: number, entityId: number): BattleEntityData | null {
    const side = entityId === HERO ? BattleCampPosType.Left : BattleCampPosType.Right;
    const layout = entityId === HERO ? BattlePosConfigType.Normal : BattlePosConfigType.Canyon;
    const { x, y } = BattleUtils.GetPosByID(entityId, layout, side);
    return fighterRecord(code, { entityId, playerId: 100, x, y });
  }
}
