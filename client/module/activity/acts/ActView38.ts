import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseList } from '#client/extension/list/BaseList';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { tellState } from '#client/module/activity/base/giftRows';
import { freePricedGifts } from '#client/module/activity/base/notices';
import { pricedRows, type ExchangeRowVo } from '#client/module/activity/base/pricedRows';
import { askHowMany } from '#client/module/activity/base/useDialog';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

/** A shop of a festival: its counters take different things. */
@RefClass
export class ActView38 extends ActivityBaseView<Activity.DiamondGifts2> {
  override skinName = 'activity/prefabs/views/ActView38';
  @child(TabBarComponent) accessor tabBar!: TabBarComponent;
  @child(BaseList) accessor _list!: BaseList<ExchangeRowVo>;
  @child(GameSprite) accessor img_cost!: GameSprite;
  @child(GameLabel) accessor lb_cost!: GameLabel;
  @child(GameLabel) accessor _lb_time!: GameLabel;
  #tab = 0;

  override init(): void {
    this.tabBar.onItemSelectCallback = (index) => {
      this.#tab = index;
      this.updateView();
    };
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    this.tabBar.currentIndex = this.#tab;
    this.tabBar.setData(this.#tabs.map(([, text], index) => ({ index, text })));
    this._list.dataProvider = this.getDataList();
    this.decorateTimer(this._lb_time);
    this.updateMoney();
  }

  override updateMoney(): void {
    const [type = 0, code = 0] = this.#tabs[this.#tab]?.[0].find(([, , [cost]]) => cost && cost[2] > 0)?.[2][0] ?? [];
    const loader = EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code);
    this.img_cost.source = loader?.icon ?? '';
    this.lb_cost.string = NumberFormatUtils.formatBrief(loader?.hasNum);
  }

  getDataList(): ExchangeRowVo[] {
    const gifts = this.#tabs[this.#tab]?.[0];
    return gifts && this.data ? pricedRows(this.code, gifts, this.data, (row) => this.onBtnTap(row)) : [];
  }

  onBtnTap(row: ExchangeRowVo): void {
    const { status, id, title, rewards, ext: costs = [], key, max = 1 } = row;
    if (status === Status.HASBUY) tellState(row);
    else if (status === Status.AVAILABLE) this.operate({ id });
    else askHowMany(title, rewards, costs, max - Number(key), (num) => this.operate({ id, num }));
  }

  get #tabs() {
    return this.info?.config ?? [];
  }
}

@RegisterActConfig(Activity.DiamondGifts2)
export class ActConfig38 implements ActConfig {
  view = ActView38;
  moduleInfo = { claims: freePricedGifts };
}
