/*
 * One toy in a list to choose from, with name, level, wearer mark and selection mark. setData
 * draws the row from a ToyChoice; a tap then either reports the choice to the list's callback or
 * opens the detail view, which gets the same callback to call later. The row keeps no selection of
 * its own: what it shows is what the list hands in.
 */
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { COLOR_2_FONT_COLOR } from '#client/core/constant/quality';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import type { HeroArtifact_GameDef_S2C as Toy } from '#client/proxy/proto/GameDefProto';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

export type ToyChoice = {
  toyInfo: Toy;
  /** The quality that colours its name. */
  color: number;
  /** Shows whether somebody wears it. */
  isShowOnPosImg?: boolean;
  /** 1 when somebody does. */
  haveHero?: number;
  selected?: boolean;
  /** A tap chooses it; else it shows the details. */
  canSelect?: boolean;
  /**
   * Gets toy, index and fakeUuid back just as they were handed in, so that the list can tell which
   * row was meant.
   */
  cb?: (toy: Toy, index: number, fakeUuid: string) => void;
  index: number;
  /** The key of this copy. */
  fakeUuid: string;
};

/** A toy in a list to choose from. */
@RefClass
export class ToyTransformSelectViewItem extends BaseComponent<ToyChoice | null> {
  @child(BaseItem) accessor item!: BaseItem;
  @child(GameLabel) accessor itemName!: GameLabel;
  @child(Node) accessor onPosImg!: Node;
  @child(Node) accessor levelFrame!: Node;
  @child(GameLabel) accessor levelLabel!: GameLabel;
  @child(Node) accessor selectImg!: Node;

  override setData(choice: ToyChoice | null): void {
    // Null returns before anything is stored or drawn, so the row keeps its last toy.
    if (!choice) return;
    super.setData(choice);
    const { toyInfo: { code, uuid, level }, color, isShowOnPosImg = false, haveHero, selected = false } = choice;
    this.item.isShowNameLabel = this.item.isShowNumLabel = false;
    this.item.data = { type: Entity.EEntityTypeHeroArtifact, code, uuid };
    // The frame's own level is hidden because this row draws the level itself, in levelFrame.
    if (this.item.level) this.item.level.node.active = false;
    this.itemName.string = HeroArtifactLO.get(code)?.name ?? '';
    this.itemName.color = COLOR_2_FONT_COLOR[color]!;
    // haveHero counts only in lists that ask for the mark; elsewhere a worn toy looks like any
    // other.
    const isWorn = isShowOnPosImg && haveHero === 1;
    this.onPosImg.active = isWorn;
    this.levelFrame.active = level > 0;
    this.levelLabel.string = `+${level}`;
    this.selectImg.active = selected;
    // A worn toy is darkened where wearers are shown, a selected one where they are not. With
    // isShowOnPosImg set, a toy that is selected but not worn stays bright.
    UIUtils.setBlack(this.item.node, isWorn || (!isShowOnPosImg && selected), 0.5);
  }

  protected override onLoad(): void {
    // Registered once for the life of the row; the handler reads the data at the time of the tap,
    // so later calls of setData need no new listener.
    onTap(this.node, () => this._onClick());
  }

  private _onClick(): void {
    if (!this._data) return;
    const { toyInfo, canSelect, cb, index, fakeUuid } = this._data;
    if (canSelect) return cb?.(toyInfo, index, fakeUuid);
    // Details need the toy's config row, which is read without a check; setData by contrast copes
    // with a missing one.
    const { sectionLevel: starLevel, color, name } = HeroArtifactLO.get(toyInfo.code)!;
    openView('ToyDetailView', UILayerType.View, {
      baseItemData: { type: Entity.EEntityTypeHeroArtifact, code: toyInfo.code, uuid: toyInfo.uuid },
      heroUUid: toyInfo.heroUuid,
      toyInfo,
      starLevel,
      color,
      name,
      isShowSelfBtn: true,
      cb: () => cb?.(toyInfo, index, fakeUuid),
    });
  }
}
