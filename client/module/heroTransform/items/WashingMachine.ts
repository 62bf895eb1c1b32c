import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import type { Hero } from '#client/module/hero/types/Hero';
import { HeroTransformBatteryComp } from '#client/module/heroTransform/items/HeroTransformBatteryComp';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { STEPS_OF_A_STAGE, transformStages } from '#client/rules/heroTransform';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

type Load = { hero: Hero | null; transformLevel: number; isRunning: boolean };
const STAGES = [1, 2, 3, 4, 5];
const BATTERIES = STEPS_OF_A_STAGE - 1;
const SECONDS_OF_A_TURN = 1.6;

/** The transform cabin: who sits in it, a programme for each stage, and the batteries of the current one. */
@RefClass
export class WashingMachine extends BaseComponent<Load> {
  @child(HeroDynamicModel) accessor heroDynamicModel!: HeroDynamicModel;
  @child(Node) accessor swirl!: Node;
  @child(Node) accessor bubbles!: Node;
  @child(GameSpine) accessor _spineChoose!: GameSpine;
  @child(GameSpine) accessor _spineLight1!: GameSpine;
  @child(GameSpine) accessor _spineLight2!: GameSpine;
  @child(GameSpine) accessor _spineTrans!: GameSpine;
  @child(GameSpine) accessor _spineBreak!: GameSpine;
  @child(GameSpine) accessor _spineBatteryDone!: GameSpine;
  _progressBar: commonProgressBar[] = [];
  _labelSection: GameLabel[] = [];
  _spineCan: GameSprite[] = [];
  _spineCanAnim: GameSpine[] = [];
  _batterys: HeroTransformBatteryComp[] = [];

  override setData(load: Load): void {
    super.setData(load);
    const { hero, transformLevel, isRunning } = load;
    const stages = transformStages(transformLevel);
    const charged = transformLevel % STEPS_OF_A_STAGE;
    this.heroDynamicModel.node.active = hero !== null;
    if (hero) this.heroDynamicModel.model = HeroDataLoader.of(hero).model;
    for (const [index, sign] of this._spineCan.entries()) {
      const isDone = index < stages;
      sign.source = `heroTransform/new_ui/part_${index + 1}${isDone ? '_done' : ''}`;
      this._labelSection[index]!.color = index === stages ? '#FFF08A' : '#FFFFFF';
      this._progressBar[index]!.init(isDone ? 1 : index === stages ? charged : 0, isDone ? 1 : STEPS_OF_A_STAGE);
    }
    for (const [index, battery] of this._batterys.entries()) battery.data = { isFull: index < charged || stages === STAGES.length };
    this.#turn(isRunning);
  }

  /** Somebody gets in. */
  enter(): void {
    this._spineChoose.play('ui_chongwugaizao_ruchong_1_01', false, true);
    stopTweens(this.heroDynamicModel.node);
    const { y } = this.heroDynamicModel.node;
    this.heroDynamicModel.node.y = y + 70;
    tween(this.heroDynamicModel.node).to(0.35, { y }, easing.bounceOut).start();
  }

  /** The last battery that is full now has just been filled. */
  charge(): void {
    const battery = this._batterys[(this._data.transformLevel % STEPS_OF_A_STAGE) - 1];
    if (!battery) return;
    battery.spark();
    this._spineBatteryDone.node.x = battery.node.x;
    this._spineBatteryDone.play('ui_sjcg', false, true);
    this._spineTrans.play('ui_wanjugaizao', false, true);
  }

  /** A stage is complete; `done` follows when it has been celebrated. */
  celebrate(done: () => void): void {
    this._spineCanAnim[transformStages(this._data.transformLevel) - 1]?.play('ui_sxcg', false, true);
    this._spineBreak.playThen('ui_jhcg', done);
  }

  /** Nothing of it goes on behind a closed screen. */
  stop(): void {
    this.#turn(false);
    const spines = [this._spineChoose, this._spineLight1, this._spineLight2, this._spineTrans, this._spineBreak, this._spineBatteryDone];
    for (const spine of [...spines, ...this._spineCanAnim]) spine.setCompleteListener(null);
  }

  protected override onLoad(): void {
    const part = <T extends abstract new () => any>(name: string, type: T) => (number: number): InstanceType<T> =>
      this.node.find(`${name}${number}`)!.getComponent(type)!;
    this._progressBar = STAGES.map(part('progress', commonProgressBar));
    this._labelSection = STAGES.map(part('section', GameLabel));
    this._spineCan = STAGES.map(part('can', GameSprite));
    this._spineCanAnim = STAGES.map(part('canAnim', GameSpine));
    this._batterys = Array.from({ length: BATTERIES }, (_, index) => part('battery', HeroTransformBatteryComp)(index + 1));
  }

  #turn(isRunning: boolean): void {
    const { swirl, node } = this;
    if (swirl.active === isRunning) return;
    this.swirl.active = this.bubbles.active = isRunning;
    this._spineLight1.node.active = this._spineLight2.node.active = isRunning;
    for (const moving of [swirl, node]) stopTweens(moving);
    swirl.angle = node.angle = 0;
    if (!isRunning) return;
    tween(swirl).to(SECONDS_OF_A_TURN, { angle: -360 }).call(() => (swirl.angle = 0)).repeat(Infinity).start();
    tween(node).to(0.07, { angle: 0.5 }).to(0.14, { angle: -0.5 }).to(0.07, { angle: 0 }).repeat(Infinity).start();
  }
}
