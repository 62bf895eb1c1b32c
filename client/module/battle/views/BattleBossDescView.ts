/*
 * Presents a boss by hero code: texts and model are filled in, frame animations start, and the
 * parts slide into place. The tween that reveals the model leads to the boss's blow, and the blow
 * sets the timer that closes the view. With the default times that is 0.85 + 0.3 seconds until the
 * blow and 3 more until the end. Tweens and spine listeners outlive the methods that start them,
 * so removeEvents has to stop and clear them.
 */
import { COLOR_2_FONT_COLOR } from '#client/core/constant/quality';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine, MODEL_QUALITY } from '#client/extension/display/GameSpine';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { BattleUtils } from '#client/module/battle/BattleUtils';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

export type BattleBossDescViewVo = { code: number };

/** Introduces a boss, and closes itself. */
@RefClass
export class BattleBossDescView extends BaseView {
  override skinName = 'battle/prefabs/view/battle_boss_desc_view';
  override ignoreWidgetTopAdjust = true;
  override ignoreWidgetBottomAdjust = true;
  /** Milliseconds from the boss's blow to the end. */
  aotuCloseTime = 3000;
  /** Seconds of each slide, and before the slides. */
  mvoeDuration = 0.3;
  effectDuration = 0.85;
  @child(Node) accessor desc_gp!: Node;
  @child(Node) accessor bg_img!: Node;
  @child(Node) accessor bottom_img!: Node;
  @child(Node) accessor name_gp!: Node;
  @child(RoleSpine) accessor model!: RoleSpine;
  @child(GameSpine) accessor img_boss_1!: GameSpine;
  @child(GameSpine) accessor img_boss_2!: GameSpine;
  @child(GameSpine) accessor effect_1!: GameSpine;
  @child(GameSpine) accessor effect_2!: GameSpine;
  @child(GameLabel) accessor lb_boss_name!: GameLabel;
  @child(GameLabel) accessor lb_boss_desc!: GameLabel;
  @child(GameLabel) accessor lb_boss_xxx!: GameLabel;
  /**
   * Kept so that removeEvents can stop whatever is still running, including the shake that is
   * added later.
   */
  #tweens: Tween<Node>[] = [];

  override updateView({ code }: BattleBossDescViewVo): void {
    this.#showBoss(code);
    this.#playFrames();
    this.#slideIn();
  }

  override removeEvents(): void {
    // The first two were started through thenRepeat, and the model gets its listener in the blow.
    for (const spine of [this.effect_1, this.img_boss_1, this.model]) spine.setCompleteListener(null);
    for (const each of this.#tweens) each.stop();
    this.#tweens = [];
  }

  #showBoss(code: number): void {
    const look = BattleUtils.getAvatarCfg(code, EBattleType_Battle_Enum.EBattleTypeHangUpSystem);
    const boss = new HeroDataLoader();
    boss.init({ type: EEntityType_Common_Enum.EEntityTypeHero, code });
    // The source is emptied before the quality changes and set again after it, so the new model
    // comes with its own quality and not with that of the one before.
    this.model.source = '';
    this.model.qualityLevel = look?.isMulTex === 1 ? MODEL_QUALITY.HIGH : MODEL_QUALITY.NORMAL;
    this.model.source = boss.model;
    this.model.playAction(ROLE_ACTION.DJ, true);
    this.lb_boss_desc.string = boss.desc;
    this.lb_boss_name.string = boss.name;
    this.lb_boss_name.color = COLOR_2_FONT_COLOR[boss.color]!;
  }

  #playFrames(): void {
    this.effect_2.play('ui_yujing_chuxian', false, true);
    // The second spine has its own appearance already running; it changes to its repeating
    // animation when the first one's appearance ends.
    thenRepeat(this.effect_1, 'ui_yujing_chuxian', 'ui_yujing_xunhuan', this.effect_2);
    this.img_boss_2.play('ui_Bosslaixi_chuxian', false, true);
    thenRepeat(this.img_boss_1, 'ui_Bosslaixi_2_02', '', this.img_boss_2, 'ui_Bosslaixi_xunhuan');
  }

  #slideIn(): void {
    const { effectDuration: wait, mvoeDuration: seconds } = this;
    const { bottom_img, desc_gp, bg_img, name_gp } = this;
    const slide = (node: Node, from: { x?: number; y?: number }, to: { x?: number; y?: number }): Tween<Node> => {
      // The starting place is taken at once and not after the delay, so the node waits outside its
      // final place.
      Object.assign(node, from);
      return tween(node).delay(wait).to(seconds, to, easing.backOut);
    };
    const appear = (node: Node): Tween<Node> => {
      // Hidden at once and shown in a single step after the delay, without a fade.
      node.opacity = 0;
      return tween(node).delay(wait).call(() => (node.opacity = 255));
    };
    // The name doesn't wait for the slides: it fades in from 0.3 to 0.6 seconds, before they begin
    // at 0.85.
    name_gp.opacity = 0;
    // Nothing runs until the loop below, when the field already holds the list. The shake of
    // desc_gp is pushed into that same list once its slide is over.
    this.#tweens = [
      slide(bottom_img, { x: -544 }, { x: -125 }),
      appear(this.lb_boss_xxx.node),
      slide(desc_gp, { y: -800 }, { y: -340 }).call(() => void this.#tweens.push(UIUtils.shake(desc_gp, 1, 20, 5, 2).start())),
      appear(this.model.node).delay(seconds).call(() => this.#strike()),
      slide(bg_img, { x: 720 }, { x: 0 }),
      tween(name_gp).delay(seconds).to(seconds, { opacity: 255 }),
    ];
    for (const each of this.#tweens) each.start();
  }

  #strike(): void {
    // Set before the blow is played. It removes itself first, otherwise the repeating action that
    // follows would call it again with each round.
    this.model.setCompleteListener(() => {
      this.model.setCompleteListener(null);
      this.model.playAction(ROLE_ACTION.DJ, true);
    });
    this.model.playOnceAction(ROLE_ACTION.GJ);
    // The timer takes seconds, so 3000 becomes 3. It runs from the start of the blow, not from its
    // end.
    this.needs.later(this.aotuCloseTime / 1000, () => this.close());
  }
}

/** After the first's appearance both go on as long as the view is there. */
function thenRepeat(first: GameSpine, appears: string, repeats: string, second: GameSpine, secondRepeats = repeats): void {
  // With an empty repeats the first spine gets no further animation, while the second still plays
  // secondRepeats, which equals repeats unless given.
  first.playThen(appears, () => {
    if (repeats) first.play(repeats, true);
    second.play(secondRepeats, true);
  });
}
