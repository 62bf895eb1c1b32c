import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';
import { SkillItemComponent } from '#client/component/ui/item/SkillItemComponent';
import { HeroStarComponent } from '#client/component/ui/item/HeroStarComponent';
import { UIUtils } from '#client/core/utils/UIUtils';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { child } from '#client/extension/component/child';
import { GameLabel } from '#client/extension/components/GameLabel';
import { GameSpine } from '#client/extension/components/GameSpine';
import { ListView } from '#client/extension/list/ListView';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { HeroUpgradeAttrItem, type BeforeAndAfter } from '#client/module/hero/items/HeroUpgradeAttrItem';
import { SheetPanel } from '#client/module/hero/views/SheetPanel';

const HOP = 40;
/** In seconds: so often he cheers. */
const GLAD = 2.2;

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
  private originModelScaleNodeY = 0;

  override init(): void {
    this.originModelScaleNodeY = this.modelScaleNode.y;
    this.attrs.setItemComponent(HeroUpgradeAttrItem);
  }

  /** Subclasses fill the sheet before they call this. */
  protected prepare(title: string): void {
    CommonEffectUtils.hold(this);
    this.biaoti_zi.string = title;
    this.biaoti_zi.node.active = false;
    this.measureSheet();
    this._prepareAnim();
  }

  override onOpenAnimationCompleted(): void {
    this._doAnim();
  }

  override onClose(): void {
    CommonEffectUtils.goOn(this);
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
      this.heroDynamicModel.cheer();
      this.needs.every(GLAD, () => this.heroDynamicModel.cheer());
    });
    heroBgEffect01.playThen('ui_shengxing_chuxian', () => {
      for (const { node } of [heroBgEffect, heroBgEffect02]) UIUtils.setNodeRenderAble(node, true);
      heroBgEffect02.play('ui_shengxing_xunhuan', true, true);
      this.onUnrolling();
      this.unrollSheet();
    });
  }

  get #entering(): Node[] {
    const effects = [this.heroBgEffect, this.heroBgEffect01, this.heroBgEffect02].map(({ node }) => node);
    return [this.modelScaleNode, this.maskNode, this.closeTips, ...effects];
  }
}
