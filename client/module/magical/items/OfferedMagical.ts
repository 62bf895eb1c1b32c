import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { COLOR_2_FONT_COLOR } from '#client/core/constant/quality';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ListView } from '#client/extension/list/ListView';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { MagicalDetailPanelRandomAttrItem, type EntryRow } from '#client/module/magical/items/MagicalDetailPanelRandomAttrItem';
import type { Magical } from '#client/module/magical/types/Magical';
import { revealedEntries } from '#client/module/magical/utils/entryRows';
import { magicalEntity } from '#client/module/magical/utils/magicalEntity';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { Node } from '#engine/Node';

const SHOWN = 2;

/** The row of a magical in a list to choose from: icon, name, gift, its first attributes or a line of text, and a button. */
export abstract class OfferedMagical<Data extends { magical: Magical }> extends BaseComponent<Data> {
  @child(BaseItem) accessor baseItemNode!: BaseItem;
  @child(GameLabel) accessor itemName!: GameLabel;
  @child(Node) accessor gift!: Node;
  @child(GameSprite) accessor giftIcon!: GameSprite;
  @child(GameLabel) accessor giftName!: GameLabel;
  @child(ListView) accessor attrList!: ListView<EntryRow>;
  @child(CommonButtonComponent) accessor selectBtn!: CommonButtonComponent;
  @child(GameLabel) accessor descTxt!: GameLabel;

  protected override onLoad(): void {
    this.attrList.setItemComponent(MagicalDetailPanelRandomAttrItem);
    this.selectBtn.onTap(this.choose, this);
  }

  protected abstract choose(): void;

  /** `text` takes the place of the attributes. */
  protected show({ magical }: Data, text: string): void {
    const loader = EntityDataLoader.Ins.getDataLoader(magicalEntity(magical))!;
    this.baseItemNode.data = magicalEntity(magical);
    this.itemName.string = loader.name;
    this.itemName.color = COLOR_2_FONT_COLOR[loader.color]!;
    const entries = revealedEntries(magical);
    const gift = SkillBaseLO.get(entries.find(({ skillId }) => skillId)?.skillId ?? 0);
    this.gift.active = gift !== null;
    if (gift) {
      this.giftIcon.source = ResPathUtils.getShuzhiPath(gift.iconName);
      this.giftName.string = gift.name;
    }
    const attributes = entries.filter(({ skillId }) => !skillId).slice(0, SHOWN);
    this.attrList.dataProvider = text ? [] : attributes;
    this.descTxt.string = text || (attributes.length ? '' : loader.desc);
  }
}
