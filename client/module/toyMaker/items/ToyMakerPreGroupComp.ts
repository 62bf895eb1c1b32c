/*
 * Draws one colour group of the toy preview: a rich-text headline with the odds, and the list of
 * toys that belong to it. The row index chosen by the caller decides the headline, whose
 * percentages come from the TOY_CHANCES rule table and not from the text itself. The layout is
 * measured last, once both headline and list are set.
 */
import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameRichText } from '#client/extension/display/GameRichText';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { TOY_CHANCES, ToyMakerType } from '#client/rules/toyMaker';
import { Layout } from '#engine/Layout';

/** `index`: the row of `HeroArtifactExplainLO`. */
export type ToyGroup = { index: number; list: EntityReference[] };

/**
 * Both tables are keyed by colour, and titleOf prints their values right before a percent sign, so
 * they hold percentages and not fractions: a stored 5 reads 5%.
 */
const { [ToyMakerType.Normal]: normal, [ToyMakerType.Senior]: senior } = TOY_CHANCES;

/** Toys of one colour, and how likely they are. */
@RefClass
export class ToyMakerPreGroupComp extends BaseComponent<ToyGroup> {
  @child(GameRichText) accessor title!: GameRichText;
  @child(ListView) accessor list!: ListView<EntityReference>;

  override setData(group: ToyGroup): void {
    super.setData(group);
    this.title.string = titleOf(group.index);
    this.list.dataProvider = group.list;
    // The next group stands below this one in the same frame.
    this.node.getComponent(Layout)!.updateLayout();
  }
}

/**
 * Index 1 is red, 2 orange, 3 purple, and everything else falls to blue. Red quotes the senior
 * machine only, orange quotes both, purple and blue the normal one only.
 */
function titleOf(index: number): string {
  switch (index) {
    case 1:
      return i18n`<outline color=#000000 width= 2 ><color=#FF6E6E>红色玩具<color=#ffdf5d>高级抓取获得概率<color=#00ff0c>${
        senior[Color.EColorTypeRed]
      }%</outline>`;
    case 2:
      return i18n`<outline color=#000000  width = 2 ><color=#FFA55D>橙色玩具<color=#ffdf5d>高级抓取获得概率<color=#00ff0c>${
        senior[Color.EColorTypeOrange]
      }%<color=#ffdf5d>,普通抓取获得概率<color=#00ff0c>${normal[Color.EColorTypeOrange]}%</color></outline>`;
    case 3:
      return i18n`<outline color=#000000  width = 2 ><color=#F686ED>紫色玩具<color=#ffdf5d>普通抓取获得概率<color=#00ff0c>${
        normal[Color.EColorTypePurple]
      }%</color></outline>`;
    default:
      return i18n`<outline color=#000000  width = 2 ><color=#79CEFF>蓝色玩具<color=#ffdf5d>普通抓取获得概率<color=#00ff0c>${
        normal[Color.EColorTypeBlue]
      }%</color></outline>`;
  }
}
