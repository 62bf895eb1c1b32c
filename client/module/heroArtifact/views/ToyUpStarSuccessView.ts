import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import type { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import { SheetPanel } from '#client/module/hero/views/SheetPanel';
import type { StarProperty } from '#client/module/heroArtifact/items/ToyUpStarPropertyComp';
import { skillChange } from '#client/module/heroArtifact/starRows';
import { HeroStarComponent } from '#client/pieces/item/HeroStarComponent';
import { SkillItemComponent } from '#client/pieces/item/SkillItemComponent';
import type { ToyRecord } from '#client/rules/heroArtifact';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

const [BELOW, ABOVE] = [-30, 70];

/** A toy has a star more. `toyInfo` is the toy as it was. */
@RefClass
export class ToyUpStarSuccessView extends SheetPanel {
  override skinName = 'toyMain/prefabs/view/toyUpStarSuccessView';
  @child(Node) accessor modelGroup!: Node;
  @child(GameSprite) accessor toyIcon!: GameSprite;
  @child(GameLabel) accessor toyName!: GameLabel;
  @child(GameLabel) accessor title!: GameLabel;
  @child(GameSpine) accessor titleEffect!: GameSpine;
  @child(GameSpine) accessor titleLoop!: GameSpine;
  @child(HeroStarComponent) accessor starBefore!: HeroStarComponent;
  @child(HeroStarComponent) accessor starAfter!: HeroStarComponent;
  @child(ListView) accessor listProperty!: ListView<StarProperty>;
  @child(Node) accessor skillView!: Node;
  @child(SkillItemComponent) accessor skillBefore!: SkillItemComponent;
  @child(SkillItemComponent) accessor skillAfter!: SkillItemComponent;
  private readonly _propertyHeigt = 40;
  #iconY = 0;

  override init(): void {
    this.#iconY = this.toyIcon.node.y;
  }

  override initRunData({ toyInfo, mainList }: { toyInfo: ToyRecord; mainList: List<StarProperty> }): void {
    const toy = HeroArtifactLO.get(toyInfo.code)!;
    const next = HeroArtifactLO.get(toy.nextCode);
    this.updateBaseInfo(toy);
    if (!next) return;
    this.starBefore.data = toy.sectionLevel;
    this.starAfter.data = next.sectionLevel;
    this.listProperty.dataProvider = mainList;
    this.listProperty.node.height = this._propertyHeigt * mainList.length + 40;
    const change = skillChange(toy, next);
    this.skillView.active = change !== null;
    if (!change) return;
    this.skillBefore.data = { code: change.before, showSkillType: false };
    this.skillAfter.data = { code: change.after, showSkillType: false };
  }

  override updateView(): void {
    CommonEffectUtils.holdWhile(this.needs);
    this.measureSheet();
    for (const node of this.#entering) UIUtils.setNodeRenderAble(node, false);
  }

  updateBaseInfo({ name, iconBig }: HeroArtifactLO): void {
    this.toyName.string = name;
    this.toyIcon.source = ResPathUtils.getShuzhiPath(iconBig);
  }

  override onOpenAnimationCompleted(): void {
    const icon = this.toyIcon.node;
    AudioMgr.Ins.playSound(AudioConfig.UI_HeroUpSection);
    UIUtils.setNodeRenderAble(this.titleEffect.node, true);
    this.titleEffect.play('ui_shengxing_chuxian', false, true);
    this.needs.later(0.3, () => {
      for (const node of [this.modelGroup, this.title.node]) UIUtils.setNodeRenderAble(node, true);
      this.unrollSheet();
    });
    this.needs.later(0.35, () => {
      for (const node of [this.titleLoop.node, icon]) UIUtils.setNodeRenderAble(node, true);
      this.titleLoop.play('ui_shengxing_xunhuan', true, true);
      icon.y = this.#iconY + BELOW;
      tween(icon).to(0.2, { y: this.#iconY + ABOVE }).to(0.2, { y: this.#iconY }, easing.backInOut).start();
    });
  }

  override onClose(): void {
    for (const node of [this.maskNode, this.toyIcon.node]) stopTweens(node);
  }

  get #entering(): Node[] {
    return [this.modelGroup, this.maskNode, this.titleEffect.node, this.titleLoop.node, this.closeTips, this.title.node, this.toyIcon.node];
  }
}
