import type { RuneLO } from '#client/config/lo/RuneLO';
import type { RuneSuitLO } from '#client/config/lo/RuneSuitLO';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { HERO_RUNE_LEVEL } from '#client/core/constant/hero';
import { COLOR_2_FONT_COLOR } from '#client/core/constant/quality';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { Json } from '#client/extension/stream/Json';
import { runeAttributeRows } from '#client/module/rune/items/RuneShowItemComp';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { Node } from '#engine/Node';

export type HandBookRow = { itemType: 0; skillData: RuneSuitLO } | { itemType: 1; runeData: RuneLO };

/** Source texts, by the type of the runes. */
const TYPE_NAMES = ['', '红', '绿', '蓝'];

/** A suit with its skill, or a rune with its attributes. */
@RefClass
export class RuneHandBookItemComp extends BaseComponent<HandBookRow> {
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor runeLevel!: GameLabel;
  @child(GameSprite) accessor runeIcon!: GameSprite;
  @child(ListView) accessor attrList!: ListView<AttrRow>;
  @child(Node) accessor runePartNode!: Node;
  @child(GameLabel) accessor lb_suit!: GameLabel;
  @child(GameSprite) accessor skillIcon!: GameSprite;

  override setData(row: HandBookRow): void {
    super.setData(row);
    const isRune = row.itemType === 1;
    this.runePartNode.active = isRune;
    this.lb_suit.node.active = this.skillIcon.node.active = !isRune;
    if (isRune) this.udpateRune(row.runeData);
    else this.updateSkill(row.skillData);
  }

  updateSkill({ skill, suit, level }: RuneSuitLO): void {
    const { name = '', desc = '', iconName = '' } = SkillBaseLO.get(Json.parse<number[]>(skill)?.[0] ?? 0) ?? {};
    const runes = (Json.parse<[number, number][]>(suit) ?? []).map(([type, count]) => i18n`${i18n(TYPE_NAMES[type]!)}${HERO_RUNE_LEVEL[level]!}×${count}`);
    this.lb_name.string = name;
    this.lb_name.color = '#FFE27A';
    this.lb_suit.string = `${runes.join(' ')}\n${desc}`;
    this.skillIcon.source = ResPathUtils.getShuzhiPath(iconName);
  }

  udpateRune({ name, color, icon, level, code }: RuneLO): void {
    this.lb_name.string = name;
    this.lb_name.color = COLOR_2_FONT_COLOR[color]!;
    this.runeIcon.source = ResPathUtils.getShuzhiPath(icon);
    this.runeLevel.string = HERO_RUNE_LEVEL[level]!;
    this.attrList.dataProvider = runeAttributeRows(code);
  }

  protected override onLoad(): void {
    this.attrList.setItemComponent(HeroAttrItemComponent);
  }
}
