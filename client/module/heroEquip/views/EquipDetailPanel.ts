import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { HeroEquipModule } from '#client/module/heroEquip/HeroEquipModule';
import { SuitComponent } from '#client/module/heroEquip/items/SuitComponent';
import { equipName } from '#client/module/heroEquip/utils/equipName';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import type { Equip_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { equipLevelRow, equipMaxLevel } from '#client/rules/heroEquip';

/** The label sewn into a piece: what it gives, and what its suit gives. */
@RefClass
export class EquipDetailPanel extends BasePanel {
  override skinName = 'heroEquip/prefabs/equipDetailPanel';
  @child(BaseItem) accessor item!: BaseItem;
  @child(GameLabel) accessor equipName!: GameLabel;
  @child(GameLabel) accessor equipLevel!: GameLabel;
  @child(ListView) accessor attrList!: ListView<AttrRow>;
  @child(SuitComponent) accessor suit!: SuitComponent;

  override init(): void {
    this.attrList.setItemComponent(HeroAttrItemComponent);
  }

  override updateView({ equip }: { equip: Equip_GameDef_S2C }): void {
    const { code, level, sectionLevel, heroUuid } = equip;
    const pieces = HeroEquipModule.Ins.getHeroEquips(heroUuid);
    this.item.data = { type: Kind.EEntityTypeEquip, code, originData: equip };
    this.item.level!.node.active = false;
    this.equipName.string = equipName(equip, pieces);
    this.equipLevel.string = i18n`等级${Math.max(level, 1)}/${equipMaxLevel(code, sectionLevel)}`;
    this.attrList.dataProvider = equipLevelRow(code, level)!.attr.map(([type, value]) => ({ type, value, valuePrefix: '+' }));
    this.suit.data = pieces;
  }
}
