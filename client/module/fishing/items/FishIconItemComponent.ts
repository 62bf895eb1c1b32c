import { FishLO } from '#client/config/lo/FishLO';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ListView } from '#client/extension/list/ListView';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child, optionalChild } from '#client/extension/prefab/child';
import { FISH_COLOR_CONFIG } from '#client/module/fishing/FishingEnum';
import { FishAttrItemComponent } from '#client/module/fishing/items/FishAttrItemComponent';
import { sizeText, type FishVo } from '#client/module/fishing/records';
import { FishTankModule } from '#client/module/fishTank/FishTankModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import type { AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { Node } from '#engine/Node';

export const fishAttrRows = ({ attr }: FishVo): AttrRow[] => attr.getKeys().map((type) => ({ type, value: attr.getValue(type), valuePrefix: '+' }));

/** The card of a fish: who it is, how big, and in whose tank it swims. */
@RefClass
export class FishIconItemComponent extends BaseComponent<FishVo | null> {
  @optionalChild(GameSprite) accessor image_color: GameSprite | null = null;
  /** In place of a card: the bag in which he came from the fair. */
  @optionalChild(GameSprite) accessor img_bag: GameSprite | null = null;
  @child(GameSprite) accessor image_icon!: GameSprite;
  @optionalChild(GameLabel) accessor label_name: GameLabel | null = null;
  @optionalChild(GameLabel) accessor label_size: GameLabel | null = null;
  @optionalChild(GameLabel) accessor label_desc: GameLabel | null = null;
  @optionalChild(GameLabel) accessor lb_type_name: GameLabel | null = null;
  @optionalChild(Node) accessor fish_wear_img: Node | null = null;
  @optionalChild(GameLabel) accessor lb_hero_name: GameLabel | null = null;
  @optionalChild(ListView, 'node_attr_group') accessor attributes: ListView<AttrRow> | null = null;

  override setData(fish: FishVo | null): void {
    super.setData(fish);
    if (!fish) return;
    const row = FishLO.get(fish.code);
    const look = FISH_COLOR_CONFIG[row?.color ?? 0];
    if (this.image_color) this.image_color.source = look?.colorIcon ?? '';
    if (this.img_bag) this.img_bag.source = `fish_tank/new_ui/bag_${row?.color ?? 1}`;
    this.image_icon.source = row ? ResPathUtils.getShuzhiPath(row.icon) : '';
    write(this.label_name, row?.name ?? '');
    if (this.label_name && look) this.label_name.color = look.color;
    write(this.label_size, sizeText(fish.size));
    write(this.label_desc, row?.desc1 ?? '');
    write(this.lb_type_name, row?.typeName ?? '');
    const hero = HeroModule.Ins.getHero(FishTankModule.Ins.ownerOf(fish.uuid));
    if (this.fish_wear_img) this.fish_wear_img.active = hero !== null;
    write(this.lb_hero_name, hero ? HeroDataLoader.of(hero).name : '');
    this.attributes?.setItemComponent(FishAttrItemComponent);
    if (this.attributes) this.attributes.dataProvider = fishAttrRows(fish);
  }
}

function write(label: GameLabel | null, text: string): void {
  if (label) label.string = text;
}
