import { FishingAttrDescLO } from '#client/config/lo/FishingAttrDescLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { helpButton } from '#client/module/common/help/helpButton';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { attrText } from '#client/pieces/item/HeroAttrItemComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

/** Something that a fisher is good at. */
@RefClass
export class FisherSkillItem extends ListItemRenderComponent<FishingAttrDescLO> {
  lb_skill(): ChildState {
    return { string: this.data.name };
  }

  lb_about(): ChildState {
    return { string: this.data.desc };
  }

  lb_value(): ChildState {
    return { string: attrText(this.data.type, FishingModule.Ins.attributes[this.data.type] ?? 0, '+') };
  }
}

/** Everything that gear, practice and the hand book have taught the player. */
@RefClass
export class FishingAttrDetailView extends BasePanel {
  override skinName = 'fishing/prefabs/fishingAttrDetailView';
  @child(ListView) accessor list_skill!: ListView<FishingAttrDescLO>;
  @child(GameButton) accessor btn_help!: GameButton;

  override init(): void {
    this.list_skill.setItemComponent(FisherSkillItem);
  }

  override addEvents(): void {
    helpButton(this.needs, this.btn_help, Module.FishingAttr);
  }

  override updateView(): void {
    this.list_skill.dataProvider = FishingAttrDescLO.store.getValues();
  }
}
