/*
 * Loads the banner's prefab, fills it with the model of the hero and the name and icon of the
 * skill, and lets it slide in, wait and slide out. The node stays hidden until the prefab has
 * come; only then does updateResState read skillId, model and duration and start the movement,
 * whose end calls done. The running movement is kept in #tween, so that leave and recover can
 * break it off.
 */
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { DirectionType } from '#client/core/behavior_tree/enums';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine, MODEL_QUALITY } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ROLE_ACTION } from '#client/extension/display/RoleSpine';
import { prefabs } from '#client/extension/ui/prefabs';
import { BattlePathUtils } from '#client/module/battle/BattlePathUtils';
import { SkillEffect, SkillEffectState } from '#client/module/battle/skill/SkillEffect';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';
import { instantiate } from '#prefab/instantiate';

const PREFAB = 'yell_skill';
/** From where it slides in. */
export const WAY = 80;
const FADE_IN = 0.3;
const FADE_OUT = 0.2;

/** The banner that tells who uses which skill. */
export class YellSkillEffect extends SkillEffect {
  skillId = 0;
  private _model = '';
  private _heroBust = '';
  private _duration = 0;
  #tween: Tween<Node> | null = null;
  #stopLoad: (() => void) | null = null;

  /** Of the hero who uses the skill. */
  get model(): string {
    return this._model;
  }

  set model(model: string) {
    this._model = model;
  }

  get heroBust(): string {
    return this._heroBust;
  }

  set heroBust(picture: string) {
    this._heroBust = picture;
  }

  /** Seconds of the battle's time. */
  get duration(): number {
    return this._duration;
  }

  set duration(seconds: number) {
    this._duration = seconds;
  }

  play(): void {
    // Goes past its own override, which looks up parts of the prefab and would fail while they are
    // not there yet.
    super.updateResState(SkillEffectState.Loading);
    this.#stopLoad = prefabs.load(BattlePathUtils.getSkillEffectPath(PREFAB), (_error, prefab) => {
      this.#stopLoad = null;
      // Without a prefab the banner ends at once instead of staying hidden among those shown.
      if (!prefab) return this.done();
      this.node.addChild(instantiate(prefab));
      this.updateResState(SkillEffectState.Ready);
    });
  }

  override updateResState(state: SkillEffectState): void {
    super.updateResState(state);
    const { node } = this;
    const role = node.find('gp_shell')!.find('role')!.getComponent(GameSpine)!;
    role.qualityLevel = MODEL_QUALITY.HIGH;
    role.source = ResPathUtils.getModelPath(`${this.model}/${this.model}`);
    role.play(ROLE_ACTION.DJ, true);
    const skill = SkillBaseLO.get(this.skillId);
    node.find('skill_name')!.getComponent(GameLabel)!.string = skill?.name || '占位技能名';
    node.find('skill_icon')!.getComponent(GameSprite)!.source = skill ? ResPathUtils.getShuzhiPath(skill.iconName) : '';
    this.clearTween();
    node.opacity = 0;
    // At timeScale 2 a duration of 1.5 takes 0.15 to slide in, 0.5 to wait and 0.1 to slide out,
    // 0.75 seconds in all. A duration below 0.5 would make the wait negative.
    const pace = 1 / this.timeScale;
    const way = WAY * this.direction;
    this.#tween = tween(node)
      .together(
        tween(node).by(FADE_IN * pace, { x: way }, easing.cubicOut),
        tween(node).to(FADE_IN * pace, { opacity: 255 }, easing.cubicOut),
      )
      .delay((this.duration - FADE_IN - FADE_OUT) * pace)
      .together(
        tween(node).by(FADE_OUT * pace, { x: way }, easing.cubicIn),
        tween(node).to(FADE_OUT * pace, { opacity: 0 }, easing.cubicIn),
      )
      .call(() => this.done())
      .start();
    // Runs the setter again for its effect on the parts: name and icon did not exist when the
    // direction was set, so turn reaches them only now.
    this.direction = this.direction;
  }

  leave(): void {
    this.clearTween();
    this.#tween = tween(this.node).to(FADE_OUT / 2 / this.timeScale, { opacity: 0 }).call(() => this.done()).start();
  }

  clearTween(): void {
    this.#tween?.stop();
    this.#tween = null;
  }

  /** Words and signs stay readable on a banner that comes from the right. */
  protected override turn(direction: DirectionType): void {
    super.turn(direction);
    for (const name of ['skill_name', 'skill_icon']) {
      // Before the prefab is in place there is nothing to find, yet impl already calls turn. Later
      // -1 on the node times -1 on the part gives 1.
      const part = this.node.find(name);
      if (part) part.scaleX = direction;
    }
  }

  /**
   * A load still under way is called off, or its banner would land in an effect already given
   * back. The children go because play instantiates the prefab anew each time.
   */
  override recover(): void {
    this.#stopLoad?.();
    this.#stopLoad = null;
    this.clearTween();
    this.node.destroyAllChildren();
    super.recover();
  }
}
