import type { HeroArtifactSectionLO } from '#client/config/lo/HeroArtifactSectionLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { ToyStepRow } from '#client/module/toyTransform/items/ToyTransformViewAttrItem';
import { breakRows } from '#client/module/toyTransform/utils/stepRows';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import type { ToyRecord } from '#client/rules/heroArtifact';

/** The toy after its break-through, with the rows, stage names and level caps before and after it. */
export type ToyBreakThrough = {
  toyInfo: ToyRecord;
  configSection: HeroArtifactSectionLO;
  configUpSection: HeroArtifactSectionLO;
  preLabel: string;
  nextLabel: string;
  curLevel: number;
  nextLevel: number;
  closeCb: () => void;
};

/** What a break-through has brought. */
@RefClass
export class ToyTransformBreakView extends BasePanel {
  override skinName = 'toyTransform/prefabs/toyTransformBreakView';
  @child(BaseItem) accessor toyItem!: BaseItem;
  @child(GameLabel) accessor lbBefore!: GameLabel;
  @child(GameLabel) accessor lbAfter!: GameLabel;
  @child(ListView) accessor listAttr!: ListView<ToyStepRow>;
  @child(GameButton) accessor btnSure!: GameButton;
  #closed = (): void => {};

  override addEvents(): void {
    this.needs.tap(this.btnSure, this.close);
  }

  override updateView({ toyInfo, configSection, configUpSection, preLabel, nextLabel, closeCb }: ToyBreakThrough): void {
    this.#closed = closeCb;
    this.toyItem.data = { type: Entity.EEntityTypeHeroArtifact, code: toyInfo.code, uuid: toyInfo.uuid };
    this.lbBefore.string = preLabel;
    this.lbAfter.string = nextLabel;
    this.listAttr.dataProvider = breakRows(configSection, configUpSection);
  }

  override onClose(): void {
    this.#closed();
  }
}
