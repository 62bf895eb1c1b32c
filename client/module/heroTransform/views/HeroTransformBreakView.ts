import { HeroTransformLO } from '#client/config/lo/HeroTransformLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { AttrGain } from '#client/module/heroTransform/items/HeroTransformViewAttrItem';
import type { BuffOffer } from '#client/module/heroTransform/items/TransformBuffItem';
import { TransformHeroProxy } from '#client/module/heroTransform/TransformHeroProxy';
import { HeroTransformUtil } from '#client/module/heroTransform/utils/HeroTransformUtil';
import { gainsOf } from '#client/module/heroTransform/utils/transformOffer';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { buffsOfStage, STEPS_OF_A_STAGE } from '#client/rules/heroTransform';
import type { Node } from '#engine/Node';

/** `stage`: the one that is behind him, from 1 on. */
export type StageDone = { uuid: string; stage: number };

/** A stage is complete: what it has brought, and three skills of which the hero keeps one. */
@RefClass
export class HeroTransformBreakView extends BasePanel {
  override skinName = 'heroTransform/prefabs/heroTransformBreakView';
  @child(GameLabel) accessor lbStage!: GameLabel;
  @child(ListView) accessor listAttr!: ListView<AttrGain>;
  @child(ListView) accessor listBuff!: ListView<BuffOffer>;
  @child(CommonButtonComponent) accessor btnSure!: CommonButtonComponent;
  #done: StageDone = { uuid: '', stage: 0 };
  #chosen = 0;

  override addEvents(): void {
    this.needs.tap(this.btnSure, this.#choose);
    this.needs.tapItem(this.listBuff, this.#look);
  }

  override updateView(done: StageDone): void {
    this.#done = done;
    this.#chosen = 0;
    const level = done.stage * STEPS_OF_A_STAGE;
    this.lbStage.string = i18n`${i18n(HeroTransformUtil.sectionNames[done.stage - 1]!)}完成`;
    this.listAttr.dataProvider = gainsOf(HeroTransformLO.get(level)!, HeroTransformLO.get(level - 1));
    this.#showBuffs();
  }

  #showBuffs(): void {
    this.listBuff.dataProvider = buffsOfStage(this.#done.stage).map((skill) => ({ skill, isChosen: skill === this.#chosen }));
  }

  #look(_node: Node, index: number): void {
    this.#chosen = buffsOfStage(this.#done.stage)[index]!;
    this.#showBuffs();
  }

  #choose(): void {
    if (!this.#chosen) return PopMgr.Ins.show(i18n('先挑一件本领吧'));
    const { uuid, stage: section } = this.#done;
    TransformHeroProxy.Ins.ChooseTransformBuffRequest({ uuid, section, buff: this.#chosen }, [() => this.close()]);
  }
}
