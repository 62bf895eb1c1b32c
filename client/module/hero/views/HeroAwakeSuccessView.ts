import { HeroLO } from '#client/config/lo/HeroLO';
import { SKILL_CODE } from '#client/core/constant/hero';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { HeroSkillAwakeComp } from '#client/module/hero/items/HeroSkillAwakeComp';
import { changesOf, HeroUpgradeAttrItem, type BeforeAndAfter } from '#client/module/hero/items/HeroUpgradeAttrItem';
import { awakeRow } from '#client/module/hero/utils/awakening';
import type { GrownHero } from '#client/module/hero/views/HeroUpSectionSuccessView';
import { SheetPanel } from '#client/module/hero/views/SheetPanel';
import { SkillItemComponent } from '#client/pieces/item/SkillItemComponent';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';
import { Widget } from '#engine/Widget';

type SkillColumn = (typeof SKILL_CODE)[1 | 2 | 3 | 4];

/** A skill has awakened. */
@RefClass
export class HeroAwakeSuccessView extends SheetPanel {
  override skinName = 'hero/prefabs/heroAwakeSuccessView';
  @child(HeroDynamicModel) accessor heroDynamicModel!: HeroDynamicModel;
  @child(ListView) accessor attrs!: ListView<BeforeAndAfter>;
  @child(SkillItemComponent) accessor skillItem!: SkillItemComponent;
  @child(HeroSkillAwakeComp) accessor heroSkillAwakeItem!: HeroSkillAwakeComp;
  @child(Node) accessor modelGroup!: Node;
  @child(Node) accessor skills!: Node;
  @child(GameLabel) accessor title_lb!: GameLabel;
  @child(GameSpine) accessor titleEffect_01!: GameSpine;
  @child(GameSpine) accessor titleEffect_02!: GameSpine;
  private _modelOriginY = 0;

  override init(): void {
    this._modelOriginY = this.heroDynamicModel.node.y;
    this.attrs.setItemComponent(HeroUpgradeAttrItem);
  }

  override updateView({ oldHero, newHero }: GrownHero): void {
    const { subType } = HeroLO.get(newHero.code)!;
    const step = newHero.awakeLevel;
    const column = SKILL_CODE[step] as SkillColumn;
    const row = awakeRow(subType, step);
    this.title_lb.string = i18n('觉醒新技能');
    this.skillItem.data = { code: HeroLO.get(oldHero.code)![column], unlock: true };
    this.heroSkillAwakeItem.data = {
      code: row?.[column],
      unlock: true,
      showSkillType: false,
      heroCurAwakedLevel: step,
      skillAwakeLevel: step,
    };
    this.attrs.dataProvider = changesOf((row?.attr ?? []).map(([type]) => type), oldHero, newHero);
    this.heroDynamicModel.model = HeroDataLoader.of(newHero).model;
    this.measureSheet();
    this._prepareAnim();
  }

  override onOpenAnimationCompleted(): void {
    this._doAnim();
  }

  override onClose(): void {
    for (const node of [this.maskNode, this.heroDynamicModel.node]) stopTweens(node);
  }

  private _prepareAnim(): void {
    CommonEffectUtils.holdWhile(this.needs);
    const effects = [this.titleEffect_01.node, this.titleEffect_02.node];
    const sheet = [this.modelGroup, this.maskNode, this.skills, this.closeTips, this.title_lb.node, this.heroDynamicModel.node];
    for (const node of [...effects, ...sheet]) UIUtils.setNodeRenderAble(node, false);
  }

  private _doAnim(): void {
    AudioMgr.Ins.playSound(AudioConfig.UI_HeroUpSection);
    UIUtils.setNodeRenderAble(this.titleEffect_01.node, true);
    this.titleEffect_01.getComponent(Widget)?.align();
    this.titleEffect_01.play('ui_shengxing_chuxian', false, true);
    this.needs.later(0.3, this.#unroll);
    this.needs.later(0.35, this.#enter);
  }

  #unroll(): void {
    for (const node of [this.modelGroup, this.skills, this.title_lb.node]) UIUtils.setNodeRenderAble(node, true);
    this.unrollSheet();
  }

  #enter(): void {
    const { node } = this.heroDynamicModel;
    const y = this._modelOriginY;
    for (const each of [this.titleEffect_02.node, node]) UIUtils.setNodeRenderAble(each, true);
    this.titleEffect_02.play('ui_shengxing_xunhuan', true, true);
    stopTweens(node);
    node.y = y - 30;
    tween(node).to(0.2, { y: y + 70 }).to(0.2, { y }, easing.backInOut).start();
  }
}
