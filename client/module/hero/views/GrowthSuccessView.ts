import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import type { BeforeAndAfter } from '#client/module/hero/items/HeroUpgradeAttrItem';
import { TurningAttrItem } from '#client/module/hero/items/TurningAttrItem';
import type { Hero } from '#client/module/hero/types/Hero';
import { SheetPanel } from '#client/module/hero/views/SheetPanel';
import { HeroStarComponent } from '#client/pieces/item/HeroStarComponent';
import { SkillItemComponent } from '#client/pieces/item/SkillItemComponent';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

const HOP = 40;
/** In seconds: so often he cheers. */
const GLAD = 2.2;
/** His friends follow him one after the other. */
const LATER = 0.14;
/** The first value turns over when the sheet is open, each further one after so many seconds. */
const [UNROLLED, NEXT] = [0.35, 0.1];

/** Celebrates a step of growth: light, the hop of who took it, and below him a sheet that unrolls with what has changed. */
export abstract class GrowthSuccessView extends SheetPanel {
  override skinName = 'hero/prefabs/heroUpSectionSuccessView';
  @child(ListView) accessor attrs!: ListView<BeforeAndAfter>;
  @child(Node) accessor skills!: Node;
  @child(SkillItemComponent) accessor skillItem!: SkillItemComponent;
  @child(HeroStarComponent) accessor heroStarBig!: HeroStarComponent;
  @child(HeroDynamicModel) accessor heroDynamicModel!: HeroDynamicModel;
  @child(GameLabel) accessor biaoti_zi!: GameLabel;
  @child(GameSpine) accessor heroBgEffect!: GameSpine;
  @child(GameSpine) accessor heroBgEffect01!: GameSpine;
  @child(GameSpine) accessor heroBgEffect02!: GameSpine;
  @child(Node) accessor modelScaleNode!: Node;
  @child(GameSpine) accessor friend_1!: GameSpine;
  @child(GameSpine) accessor friend_2!: GameSpine;
  private originModelScaleNodeY = 0;

  override init(): void {
    this.originModelScaleNodeY = this.modelScaleNode.y;
    this.attrs.setItemComponent(TurningAttrItem);
  }

  /** Subclasses fill the sheet before they call this. */
  protected prepare(title: string, hero: Hero | null = null): void {
    CommonEffectUtils.holdWhile(this.needs);
    if (hero) this.heroDynamicModel.model = HeroDataLoader.of(hero).model;
    const friends = HeroModule.Ins.heroList.filter(({ pos, uuid }) => pos > 0 && uuid !== hero?.uuid);
    this.#friends.forEach((spine, i) => (spine.source = friends[i] ? HeroDataLoader.of(friends[i]).model : ''));
    this.biaoti_zi.string = title;
    this.biaoti_zi.node.active = false;
    this.measureSheet();
    this._prepareAnim();
  }

  override onOpenAnimationCompleted(): void {
    this._doAnim();
  }

  override onClose(): void {
    for (const node of [this.modelScaleNode, this.maskNode]) stopTweens(node);
    this.heroBgEffect01.setCompleteListener(null);
  }

  /** The sheet begins to unroll. */
  protected onUnrolling(): void {}

  private _prepareAnim(): void {
    for (const node of this.#entering) UIUtils.setNodeRenderAble(node, false);
  }

  private _doAnim(): void {
    const { heroBgEffect, heroBgEffect01, heroBgEffect02, modelScaleNode, originModelScaleNodeY: y } = this;
    AudioMgr.Ins.playSound(AudioConfig.UI_HeroUpSection);
    this.biaoti_zi.node.active = true;
    UIUtils.setNodeRenderAble(heroBgEffect01.node, true);
    this.needs.later(0.3, () => {
      UIUtils.setNodeRenderAble(modelScaleNode, true);
      stopTweens(modelScaleNode);
      modelScaleNode.y = y;
      tween(modelScaleNode).to(0.15, { y: y + HOP }).to(0.15, { y }).start();
      this.#cheer();
      this.needs.every(GLAD, () => this.#cheer());
    });
    heroBgEffect01.playThen('ui_shengxing_chuxian', () => {
      for (const { node } of [heroBgEffect, heroBgEffect02]) UIUtils.setNodeRenderAble(node, true);
      heroBgEffect02.play('ui_shengxing_xunhuan', true, true);
      this.onUnrolling();
      this.unrollSheet();
      this.attrs.node.getComponentsInChildren(TurningAttrItem).forEach((row, i) => row.turnOver(UNROLLED + i * NEXT));
    });
  }

  #cheer(): void {
    this.heroDynamicModel.cheer();
    this.#friends.forEach((friend, i) => this.needs.later(LATER * (i + 1), () => friend.play('cheer', false, true)));
  }

  get #friends(): GameSpine[] {
    return [this.friend_1, this.friend_2];
  }

  get #entering(): Node[] {
    const effects = [this.heroBgEffect, this.heroBgEffect01, this.heroBgEffect02].map(({ node }) => node);
    return [this.modelScaleNode, this.maskNode, this.closeTips, ...effects];
  }
}
