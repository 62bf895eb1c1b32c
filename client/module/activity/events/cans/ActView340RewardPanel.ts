/*
 * Lists the prizes on the player's current shelf, each with how many have been won out of how many
 * there are. _updateItemList joins the configured rows with two id lists from the activity data,
 * gameJarShow for the total and zMap for those won, and makes one entry for each prize group. The
 * scroller hands every entry to a row component, which merely displays it.
 */
import { COLOR_2_FONT_COLOR } from '#client/core/constant/quality';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { listOf } from '#client/module/activity/base/listOf';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { FRESH_CANS, rewardsInCan, rowsOfLayer } from '#client/rules/events/cans';

type Entry = { itemLoader: BaseEntityDataLoader; getNum: number; allNum: number; nameColor: string; numColor: string };
const [ALL_WON, SOME_LEFT] = ['#ff666c', '#84e1ff'];

@RefClass
export class ActView340RewardPanelComponent extends BaseComponent<Entry> {
  @child(BaseItem) accessor item!: BaseItem;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_num!: GameLabel;

  override setData(entry: Entry): void {
    super.setData(entry);
    this.item.data = entry.itemLoader.entity;
    this.lb_name.string = entry.itemLoader.name;
    this.lb_name.color = entry.nameColor;
    this.lb_num.string = `${entry.getNum}/${entry.allNum}`;
    this.lb_num.color = entry.numColor;
  }
}

/** What the cans of this shelf hold, and how much of it has fallen. */
@RefClass
export class ActView340RewardPanel extends BasePanel {
  override skinName = 'activity/prefabs/views/halloween/ActView340RewardPanel';
  @child(ScrollerListComponent) accessor itemList!: ScrollerListComponent<Entry>;
  code = Activity.NanGuaDeng as const;

  override updateView(params?: { code: Activity.NanGuaDeng }): void {
    // A refresh without params keeps the code given earlier.
    if (params) this.code = params.code;
    this._updateItemList();
  }

  _updateItemList(): void {
    const config = ActivityModule.Ins.getInfo(this.code)?.config;
    const told = ActivityModule.Ins.getData(this.code);
    // Until both config and data are there, the list stays as it is.
    if (!config || !told) return;
    const data = { ...FRESH_CANS, ...told };
    const rows = new Map(rowsOfLayer(config, data.poollayerK).map((row) => [row[0], row]));
    // Ids from other shelves are not in rows, so they match no group. An id listed twice counts
    // twice.
    const count = (ids: readonly number[], group: number): number => ids.filter((id) => rows.get(id)?.[5] === group).length;
    // Rows whose group is 0 are left out, and a later row of a group replaces the rewards of an
    // earlier one. Groups 2, 0, 2, 1 leave two entries, with the rewards for 2 taken from its
    // second row.
    const groups = [...new Map([...rows.values()].filter((row) => row[5]).map((row) => [row[5], rewardsInCan(config, data, row)]))];
    // Just the first reward stands for a group. Sorting by group number here settles the order of
    // equal colours later, because the last sort is stable.
    const entries = groups.sort(([one], [other]) => one - other).flatMap(([group, [reward]]): Entry[] => {
      const itemLoader = reward && EntityDataLoader.Ins.getDataLoader({ type: reward[0], code: reward[1], num: reward[2] });
      const allNum = count(listOf(data.gameJarShow).map(([id]) => id), group);
      // A group without a known item, or with none of its ids in the cans, gets no row.
      if (!itemLoader || !allNum) return [];
      const getNum = count(listOf(data.zMap), group);
      // With 3 of 3 won the count takes the ALL_WON colour, with 2 of 3 the other.
      return [{ itemLoader, getNum, allNum, nameColor: COLOR_2_FONT_COLOR[itemLoader.color]!, numColor: getNum >= allNum ? ALL_WON : SOME_LEFT }];
    });
    this.itemList.replaceAll(entries.sort((one, other) => other.itemLoader.color - one.itemLoader.color));
  }
}
