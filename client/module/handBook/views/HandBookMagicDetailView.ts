/*
 * Shows the page of a magical from configuration: its item, name and quality, the attributes at
 * its best, its inborn skill and the sum of what its stars give. `updateView` sets the plain
 * fields, leaves the attributes to `#showAttributes` and tells the `WayHint` whether the player
 * owns the magical. `#code` carries the current magical over to the tap that opens the page of
 * possible attributes.
 */
import { MagicalLO } from '#client/config/lo/MagicalLO';
import { MagicalPoolLO } from '#client/config/lo/MagicalPoolLO';
import { MagicalUpgradeLO } from '#client/config/lo/MagicalUpgradeLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { COLOR_2_FONT_COLOR, COLOR_CONFIG } from '#client/core/constant/quality';
import type { EntityDetail } from '#client/core/entity/BaseEntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { WayHint } from '#client/module/handBook/WayHint';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { MagicalUtil } from '#client/module/magical/MagicalUtil';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { entryRow, GIFT, MAGICAL_STARS, STAR_COLOR } from '#client/rules/magical';
import { Node } from '#engine/Node';

/**
 * The prefix marks the values as additions, as in +120.
 */
const asRows = (pairs: readonly AttrPair[]): AttrRow[] => pairs.map(([type, value]) => ({ type, value, valuePrefix: '+' }));

/** A magical as it is for everybody: what it gives at its best, and what chance may add. */
@RefClass
export class HandBookMagicalDetailView extends BasePanel {
  override skinName = 'handBook/prefabs/handBookMagicDetailView';
  @child(BaseItem) accessor magicalItem!: BaseItem;
  @child(GameLabel) accessor magicalName!: GameLabel;
  @child(GameLabel) accessor magicalQuality!: GameLabel;
  @child(GameLabel) accessor magicalDesc!: GameLabel;
  @child(ListView) accessor basicAttrList!: ListView<AttrRow>;
  @child(Node) accessor gp_random!: Node;
  @child(GameLabel) accessor attrName_random!: GameLabel;
  @child(GameButton) accessor freeBtn!: GameButton;
  @child(Node) accessor gp_star!: Node;
  @child(ListView) accessor upStarAttrList!: ListView<AttrRow>;
  @child(GameLabel) accessor lb_where!: GameLabel;
  @child(CommonButtonComponent) accessor btn_way!: CommonButtonComponent;
  /**
   * Set by `updateView` and read only when `freeBtn` is tapped, so the tap follows the magical
   * shown last.
   */
  #code = 0;
  #way!: WayHint;

  override init(): void {
    this.basicAttrList.setItemComponent(HeroAttrItemComponent);
    this.upStarAttrList.setItemComponent(HeroAttrItemComponent);
    this.#way = new WayHint(this.lb_where, this.btn_way);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_way, () => this.#way.go(() => this.close()));
    this.needs.tap(this.freeBtn, () => openView('HandBookMagicAttrDetailView', UILayerType.View, { code: this.#code }));
  }

  override updateView({ entity }: EntityDetail): void {
    const magical = MagicalLO.get(entity.code);
    // With an unknown code the page closes in the next frame, and `#code` keeps its former value.
    if (!magical) return void this.needs.nextFrame(() => this.close());
    const { code, color, name, desc } = magical;
    this.#code = code;
    // The item and the hint share this one reference, so they can't point to different magicals.
    const reference = { type: Kind.EEntityTypeMagical, code };
    this.magicalItem.data = reference;
    this.magicalName.string = name;
    this.magicalQuality.string = i18n(COLOR_CONFIG[color]!.qualityName);
    this.magicalQuality.color = COLOR_2_FONT_COLOR[color]!;
    this.magicalDesc.string = desc;
    this.#showAttributes(magical);
    this.#way.show(reference, MagicalModule.Ins.checkHasMagicByCode(code));
  }

  /** Material has neither entries nor stars. */
  #showAttributes({ color, gift, pool }: MagicalLO): void {
    // The last row of this colour counts as the best, which relies on the table being ordered by
    // rising level. Without a gift there is no such row, and the list stays empty.
    const best = gift ? MagicalUpgradeLO.store.getValues().findLast((row) => row.color === color) : null;
    this.basicAttrList.dataProvider = asRows(best?.attr ?? []);
    // Without a pool nothing is drawn, so the count is 0.
    const drawn = MagicalPoolLO.get(pool)?.drawn ?? 0;
    // The inborn skill is read from the gift's row at level 0. If a row is missing, the lookup
    // goes on with 0, and the text below copes with a skill that isn't found.
    const skill = SkillBaseLO.get(entryRow(gift, 0)?.skill ?? 0);
    // The group is hidden for a magical without a gift, so the sentence written next isn't seen
    // there.
    this.gp_random.active = gift > 0;
    this.attrName_random.string = i18n`天生会「${skill?.name ?? ''}」，另有${drawn}条随机词条`;
    // Positions count from 1 while the array counts from 0, hence `index + 1`. The gift's places
    // come on top of the drawn ones: with 3 drawn there are `GIFT + 3` positions, each looked up
    // at `MAGICAL_STARS`. One without attributes counts as an empty list.
    const positions = Array.from({ length: GIFT + drawn }, (_, index) => MagicalUtil.getMagicalUpStarAttr(index + 1, MAGICAL_STARS) ?? []);
    // Two conditions must hold: it has a gift, and its colour is at least `STAR_COLOR`.
    this.gp_star.active = gift > 0 && color >= STAR_COLOR;
    // The positions are added up one after another, starting from an empty list, so the page shows
    // totals and not the share of each position.
    this.upStarAttrList.dataProvider = asRows(positions.reduce<AttrPair[]>((sums, pairs) => GeneralConfig.AttrAddAttr(sums, pairs), []));
  }
}
