/*
 * Fills the preview of the machines from the rows of a single config table. Rows with a code up to
 * LAST_GROUP carry toy codes as JSON in their icon field and become colour groups; the rows after
 * them carry triples of an item and two amounts and become the list of parts. Both lists are set
 * whenever the panel gets its run data.
 */
import { HeroArtifactExplainLO } from '#client/config/lo/HeroArtifactExplainLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { Json } from '#client/extension/stream/Json';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { ToyGroup } from '#client/module/toyMaker/items/ToyMakerPreGroupComp';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';

/** How many come out of the normal machine, and out of the senior one. */
type Part = { name: string; num: number; numHight: number };
/** Rows up to this one list toys. */
const LAST_GROUP = 4;

/** What lies in the machines, and how likely it is. */
@RefClass
export class ToyMakerPreView extends BasePanel {
  override skinName = 'toyMaker/prefabs/view/toyMakerPreView';
  override useDefaultAnimation = false;
  @child(ListView) accessor listItem!: ListView<ToyGroup>;
  @child(ListView) accessor attrList!: ListView<Part>;

  override init(): void {
    this.attrList.setItemComponent(ToyMakerPartItem);
  }

  override initRunData(): void {
    const rows = HeroArtifactExplainLO.store.getValues();
    // A row with code 2 and icon [101,102] becomes group 2 with two toys. An icon that parses to
    // nothing gives an empty list, and the group keeps its headline.
    this.listItem.dataProvider = rows.filter(({ code }) => code <= LAST_GROUP).map(({ code: index, icon }) => ({
      index,
      list: (Json.parse<number[]>(icon) ?? []).map((code) => ({ type: Entity.EEntityTypeHeroArtifact, code })),
    }));
    // The triples of all later rows end up in one flat list, so it does not matter how they are
    // spread over the rows. [7, 2, 5] shows item 7 with ×2 and ×5.
    this.attrList.dataProvider = rows.filter(({ code }) => code > LAST_GROUP)
      .flatMap(({ icon }) => Json.parse<[item: number, num: number, numHight: number][]>(icon) ?? [])
      .map(([item, num, numHight]) => ({ name: ItemLO.get(item)?.name ?? '', num, numHight }));
  }
}

@RefClass
export class ToyMakerPartItem extends ListItemRenderComponent<Part> {
  lb_name(): ChildState {
    return { string: this.data.name };
  }

  lb_num(): ChildState {
    return { string: `×${this.data.num}` };
  }

  lb_high(): ChildState {
    return { string: `×${this.data.numHight}` };
  }
}
