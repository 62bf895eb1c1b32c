import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { AttributeGain } from '#client/module/heroEquip/items/AttributeGain';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import type { Equip_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

export type EquipOnRail = { euqipInfo: Equip_GameDef_S2C; selected: boolean; onClickItem: (uuid: string) => void };

/** A piece on the rail. A tap chooses it. */
@RefClass
export class HeroEquipSubViewItem extends BaseComponent<EquipOnRail> {
  @child(BaseItem) accessor item!: BaseItem;
  @child(GameLabel) accessor specialLevel!: GameLabel;
  @child(Node) accessor selectedEffect!: Node;
  @child(AttributeGain) accessor gain!: AttributeGain;

  override setData(piece: EquipOnRail): void {
    super.setData(piece);
    const { euqipInfo, selected } = piece;
    const { code, uuid, level } = euqipInfo;
    this.item.data = { type: Kind.EEntityTypeEquip, code, uuid, originData: euqipInfo };
    this.item.level!.node.active = false;
    this.specialLevel.string = level ? String(level) : '';
    this.selectedEffect.active = selected;
    this.gain.data = euqipInfo;
  }

  protected override onLoad(): void {
    onTap(this.node, () => this.data.onClickItem(this.data.euqipInfo.uuid));
  }
}
