/*
 * Lets the player choose one prize for each of three shelves and sends the choice when confirmed.
 * initRunData takes the shelf and its saved pick from the activity data, and updateView draws
 * everything from the two values _curindex and #choice. Tapping a row changes #choice and redraws,
 * without telling the server; just the sure button calls operate. Changing tabs loads the saved
 * pick of the new shelf, so an unconfirmed choice is dropped.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { FRESH_CANS } from '#client/rules/events/cans';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import type { Tween } from '#engine/tween';

type Choice = { reward: RewardTriple; isChosen: boolean; choose: () => void };
const TAB = 'resources/new_ui/common/tab/common_bth_';

@RefClass
export class ActView340ChoseItemCom extends BaseComponent<Choice> {
  @child(BaseItem) accessor item!: BaseItem;
  @child(Node) accessor img_chosen!: Node;

  protected override onLoad(): void {
    // The arrow reads this.data at the moment of the tap, so one listener serves whichever choice
    // the row was given last.
    onTap(this.node, () => this.data.choose());
  }

  override setData(choice: Choice): void {
    super.setData(choice);
    const [type, code, num] = choice.reward;
    this.item.data = { type, code, num };
    this.img_chosen.active = choice.isChosen;
  }
}

/** Which prize is the best of a shelf: the player picks it. */
@RefClass
export class ActView340Chose extends ActivityBasePanel<Activity.NanGuaDeng> {
  override skinName = 'activity/prefabs/views/halloween/ActView340Chose';
  @child(TabBarComponent) accessor _tabBar!: TabBarComponent;
  @child(BaseItem) accessor _base_item!: BaseItem;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(ListView) accessor list_choices!: ListView<Choice>;
  @child(GameButton) accessor _btn_detail!: GameButton;
  @child(GameButton) accessor _btn_sure!: GameButton;
  @child(GameButton) accessor _btn_cancel!: GameButton;
  _curindex = 0;
  _tween: Tween<object> | null = null;
  #choice = 0;

  override initRunData({ code = Activity.NanGuaDeng, tabTxts = [] }: { code?: Activity.NanGuaDeng; tabTxts?: readonly string[] } = {}): void {
    this.code = code;
    const { data } = this;
    if (!this.info || !data) return this._tabBar.setData([]);
    // poollayerK counts shelves from one and the tabs count from zero: layer 3 opens tab 2.
    this._curindex = (data.poollayerK ?? FRESH_CANS.poollayerK) - 1;
    this.#choice = data.picked?.[this._curindex] ?? 0;
    this._tabBar.currentIndex = this._curindex;
    this._tabBar.setData([0, 1, 2].map((index) => ({
      index,
      background: `${TAB}cwanniu_02`,
      backgroundSelected: `${TAB}cwanniu_01`,
      foreground: `${TAB}jiantou`,
      text: i18n(tabTxts[index] ?? ''),
    })));
  }

  override addEvents(): void {
    super.addEvents();
    this._tabBar.onItemSelectCallback = (index) => this.onTabbarTap(index);
    this.needs.tap(this._btn_detail, this._onBtnDetailTap);
    this.needs.tap(this._btn_sure, this._onBtnSureTap);
    this.needs.tap(this._btn_cancel, this._onBtnCancelTap);
  }

  override updateView(): void {
    const choices = this.#choices;
    const chosen = choices[this.#choice];
    // An empty shelf, or a pick beyond its end, stops here and leaves on screen what was drawn
    // before.
    if (!chosen) return;
    const [type, code, num] = chosen;
    this._base_item.data = { type, code, num };
    this.lb_name.string = EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.name ?? '';
    this.list_choices.dataProvider = choices.map((reward, index) => ({
      reward,
      isChosen: index === this.#choice,
      // Each row keeps its own index. The whole list is rebuilt after a tap, since the mark must
      // leave one row and appear on another.
      choose: () => {
        this.#choice = index;
        this.updateView();
      },
    }));
  }

  override onClose(): void {
    super.onClose();
    this._tween?.stop();
  }

  onTabbarTap(index: number): void {
    // A callback for the tab already shown must not go on, or it would put the saved pick back
    // over an unconfirmed one.
    if (index === this._curindex) return;
    this._curindex = index;
    this.#choice = this.data?.picked?.[index] ?? 0;
    this.updateView();
  }

  _onBtnDetailTap(): void {
    this._base_item.onTouch();
  }

  _onBtnCancelTap(): void {
    this.close();
  }

  _onBtnSureTap(): void {
    // The layer goes back to counting from one while the choice stays an index from zero: the
    // third prize on the first tab is sent as layer 1, choice 2.
    this.operate({ layer: this._curindex + 1, choice: this.#choice });
    this.close();
  }

  /**
   * Follows _curindex, so the tab must be set before anything reads it. Without info or without
   * such a shelf the list is empty.
   */
  get #choices(): readonly RewardTriple[] {
    return this.info?.config[1][this._curindex] ?? [];
  }
}
