/*
 * Lists what the stall at the player's present lantern sells and lets several pieces be bought at
 * once. Each update goes from the layer to its lanterns, from the lantern to its event and from
 * there to the rows of goods, and joins them with the counts already bought. A tap travels back
 * through the row's `buy` callback to a dialog and ends in `operate`.
 */
import { NewMagpieEventLO } from '#client/config/lo/NewMagpieEventLO';
import { NewMagpieLayerLO } from '#client/config/lo/NewMagpieLayerLO';
import type { Entity, RewardTriple } from '#client/config/RewardList';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { askHowMany } from '#client/module/activity/base/useDialog';
import type { BridgeGood } from '#client/module/activity/magpie/ActView348ShopItemComp';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { stallPrice, type StallRow } from '#client/rules/magpie';

const entity = ([type, code, num]: RewardTriple): Entity => ({ type, code, num });

/** The stall under the lantern where he stands. */
@RefClass
export class ActView348ShopView extends ActivityBasePanel<Activity.NewMagpie> {
  override skinName = 'activity/prefabs/views/348/ActView348ShopView';
  override code: number = Activity.NewMagpie;
  /** The bridge below books them. */
  protected override booksReplies = false;
  @child(ListView) accessor list_goods!: ListView<BridgeGood>;

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    if (!this.info || !this.data) return;
    const { layer, at, bought } = this.data;
    const lanterns = NewMagpieLayerLO.get(this.info.config[0][layer] ?? 0)?.events ?? [];
    // `at` counts from 1, so 3 reads the lantern at index 2. A lookup that finds nothing ends in
    // an empty list.
    const rows = NewMagpieEventLO.get(lanterns[at - 1] ?? 0)?.shop ?? [];
    // A row is known by its place: `bought` is read with it and the request sends it as `good`.
    // Sorting or filtering the rows here would book the wrong goods.
    this.list_goods.dataProvider = rows.map((row, good): BridgeGood => {
      const [shop, , share, max] = row;
      const cur = bought[good] ?? 0;
      return {
        shop: entity(shop),
        cost: entity(stallPrice(row)),
        dis: share < 100 ? share : undefined,
        cur,
        max,
        // With 2 of 5 bought the dialog is told that 3 are left; at 5 of 5 the tap does nothing.
        buy: () => cur < max && this.#buy(good, row, max - cur),
      };
    });
  }

  #buy(good: number, row: StallRow, left: number): void {
    askHowMany(i18n('小摊'), [row[0]], [stallPrice(row)], left, (num) => this.operate({ good, num }));
  }
}
