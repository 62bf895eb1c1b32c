/*
 * Lists the attributes and skills that a magical can have from its gift and its pool. `updateView`
 * gathers the ids, looks up the row of each at level 0 and at its highest level, and splits the
 * result into two lists. Both lists are built from the same `rows`, so an id dropped there is
 * missing from both.
 */
import { MagicalLO } from '#client/config/lo/MagicalLO';
import { MagicalPoolLO } from '#client/config/lo/MagicalPoolLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { HandBookMagicAttrComp } from '#client/module/handBook/items/HandBookMagicAttrComp';
import { MagicalUtil } from '#client/module/magical/MagicalUtil';
import { SkillItemComponent, type SkillData } from '#client/pieces/item/SkillItemComponent';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

/** What a magical was born with, and all that chance may add. */
@RefClass
export class HandBookMagicAttrDetailView extends BasePanel {
  override skinName = 'handBook/prefabs/handBookMagicAttrDetailView';
  @child(ListView) accessor basicAttrList!: ListView<{ first: AttrPair; best: AttrPair }>;
  @child(Node) accessor skillSomeNode!: Node;
  @child(ListView) accessor heroSkills!: ListView<SkillData>;
  @child(Node) accessor heroAttrDetailView!: Node;

  override init(): void {
    this.basicAttrList.setItemComponent(HandBookMagicAttrComp);
    this.heroSkills.setItemComponent(SkillItemComponent);
    onTap(this.heroAttrDetailView, () => this.close());
  }

  override updateView({ code }: { code: number }): void {
    // An unknown code gives 0 for both, and the lists are then built from whatever those ids
    // yield.
    const { gift = 0, pool = 0 } = MagicalLO.get(code) ?? {};
    // Only the id of each pool entry is used; the rest of the entry doesn't matter here.
    const drawn = MagicalPoolLO.get(pool)?.entries.map(([id]) => id) ?? [];
    // The gift stands before the pool, and the lists keep that order.
    const rows = [gift, ...drawn].flatMap((id) => {
      const [first, best] = [0, MagicalUtil.getEntryMaxLevel(id)].map((level) => MagicalUtil.getMagicalAttrUpStarCfg(id, level));
      return first && best ? [{ first, best }] : [];
    });
    // The pairs are matched by position, so both rows must name the same attributes in the same
    // order. A row with two attributes becomes two lines.
    this.basicAttrList.dataProvider = rows.flatMap(({ first, best }) => first.attr.map((pair, index) => ({ first: pair, best: best.attr[index]! })));
    // The skill is read from the row at level 0, and 0 there means that the entry brings none.
    const skills = rows.filter(({ first }) => first.skill > 0).map(({ first }) => ({ code: first.skill, unlock: true }));
    // Without skills the whole section disappears, not just its list.
    this.skillSomeNode.active = skills.length > 0;
    this.heroSkills.dataProvider = skills;
  }
}
