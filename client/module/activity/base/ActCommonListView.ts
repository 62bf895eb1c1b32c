/*
 * Fills the page of a list activity: rows, title picture, banner, countdown, and a head that can
 * show rounds or the stock of up to two items. `updateView` first clears what an earlier update
 * may have left, then asks `getDataList` for the rows and decorates the rest. A subclass turns the
 * optional parts on again through `updateRounds`, `updateItemOneShow`, `updateItemsShow` or
 * `_funBuy`, on each update anew. `#shown` links the head to the holdings: `updateMoney` rewrites
 * the amounts of the loaders kept there.
 */
import { ActivityImgLO } from '#client/config/lo/ActivityImgLO';
import { ACTIVITY_ENTRANCE } from '#client/core/constant/activity';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameRichText } from '#client/extension/display/GameRichText';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseList } from '#client/extension/list/BaseList';
import { child, optionalChild } from '#client/extension/prefab/child';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import type { ActivityRow } from '#client/module/activity/base/ActivityRow';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { Node } from '#engine/Node';

/**
 * Where the head's tip and costs stand unless the caller passes a place of its own.
 */
const TIP = { x: 187, y: -103 };
const HELP = { x: 127, y: -91.5 };
const COST_SIZE = 30;
/** Rows that leave room below them. */
const FEW = 3;
/**
 * The markup works in a rich text label such as `_lb_extTip`; a plain label would print the tags.
 */
const outlined = (text: string): string => `<outline color=#000000 width=3>${text}</outline>`;

/** An activity that is a list: it only says which rows there are, and what their buttons do. */
export abstract class ActCommonListView<Code extends number = number> extends ActivityBaseView<Code> {
  override skinName = 'activity/prefabs/views/ActCommonListView';
  /** Of any kind: see `content/parts/hub`. */
  @child(BaseList) accessor _list!: BaseList<ActivityRow>;
  @child(GameSprite) accessor _img_viewBg!: GameSprite;
  @child(GameLabel) accessor _lb_title!: GameLabel;
  @child(GameLabel) accessor _lb_time!: GameLabel;
  @child(Node) accessor _timeNode!: Node;
  @child(Node) accessor _gp_exp!: Node;
  @child(GameRichText) accessor _lb_extTip!: GameRichText;
  @child(GameLabel) accessor _lb_cost_num!: GameLabel;
  @child(GameLabel) accessor _lb_cost_num0!: GameLabel;
  @child(GameSprite) accessor _sp_cost_icon!: GameSprite;
  @child(GameSprite) accessor _sp_cost_icon0!: GameSprite;
  @child(Node) accessor _buyNode!: Node;
  @child(ColorCostBtnComponent) accessor _ColorBtn_buy!: ColorCostBtnComponent;
  @child(GameLabel) accessor _tip_buy!: GameLabel;
  @child(GameLabel) accessor _lb_desc!: GameLabel;
  @child(Node) accessor _help_desc!: Node;
  @optionalChild(Node) accessor gp_crowd: Node | null = null;
  /** What the buy bar's button does. */
  protected _funBuy: (() => void) | null = null;
  /** Whose stock the head shows. */
  #shown: BaseEntityDataLoader[] = [];

  getDataList(): readonly ActivityRow[] {
    return [];
  }

  onBtnTap(_row: ActivityRow): void {}

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this._ColorBtn_buy, this.btnTabBuy);
  }

  /**
   * The clearing comes before `getDataList`, so an override may already show costs or set the buy
   * action from there. Whatever is set before this method runs is wiped.
   */
  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    this._lb_extTip.string = '';
    this._gp_exp.opacity = 0;
    // Emptied along with the hidden head, so a change of holdings writes no amounts until costs
    // are shown again.
    this.#shown = [];
    for (const node of [this._buyNode, this._lb_desc.node, this._help_desc]) node.active = false;
    this._help_desc.setPosition(HELP.x, HELP.y);
    // Otherwise the button would keep the action of an earlier state.
    this._funBuy = null;
    this._sp_cost_icon.node.scale = this._sp_cost_icon0.node.scale = 0.3;
    const rows = this.getDataList();
    this._list.dataProvider = rows;
    // With 3 rows it shows, with 4 it goes.
    if (this.gp_crowd) this.gp_crowd.active = rows.length <= FEW;
    this.decorateTitleImg(this._img_viewBg);
    this.decorateBanner(this._lb_title);
    const entrance = ActivityImgLO.get(this.code)?.entrance;
    // An activity without an entrance, or with a fixed one, shows no end. Its timer is stopped as
    // well, since an earlier update may have started it.
    const hasEnd = Boolean(entrance) && entrance !== ACTIVITY_ENTRANCE.FIX;
    this._timeNode.active = hasEnd;
    if (hasEnd) this.decorateTimer(this._lb_time);
    else this.timer.stop();
  }

  /**
   * Passes no loaders, which hides both amounts and leaves just the text, such as 2/5.
   */
  updateRounds(done: number, total: number, x = TIP.x, y = TIP.y): void {
    this._lb_extTip.string = outlined(i18n`已完成轮次 : ${done}/${total}`);
    this.#showCosts([], x, y);
  }

  updateItemOneShow(loader: BaseEntityDataLoader, x = TIP.x, y = TIP.y): void {
    this._lb_extTip.string = outlined(i18n('当前拥有:'));
    this.#showCosts([loader], x, y);
  }

  /**
   * Two amounts and no caption: the tip text stays as it is, which is empty after `updateView`.
   */
  updateItemsShow(one: BaseEntityDataLoader, other: BaseEntityDataLoader, x = TIP.x, y = TIP.y): void {
    this.#showCosts([one, other], x, y);
  }

  /**
   * Runs on each change of the holdings, too. There are two labels, so `#shown` must not hold more
   * than two loaders.
   */
  override updateMoney(): void {
    const labels = [this._lb_cost_num, this._lb_cost_num0];
    this.#shown.forEach(({ hasNum }, index) => (labels[index]!.string = NumberFormatUtils.formatBrief(hasNum)));
  }

  btnTabBuy(): void {
    this._funBuy?.();
  }

  /**
   * Stores the loaders first, because `updateMoney` at the end reads them to fill in the amounts.
   */
  #showCosts(loaders: BaseEntityDataLoader[], x: number, y: number): void {
    this.#shown = loaders;
    this._gp_exp.opacity = 255;
    this._gp_exp.setPosition(x, y);
    const places = [[this._lb_cost_num, this._sp_cost_icon], [this._lb_cost_num0, this._sp_cost_icon0]] as const;
    places.forEach(([label, icon], index) => {
      const loader = this.#shown[index];
      // A place without a loader turns transparent but stays active, so its node remains there for
      // the next call.
      label.node.opacity = icon.node.opacity = loader ? 255 : 0;
      if (!loader) return;
      label.fontSize = COST_SIZE;
      icon.source = loader.icon;
    });
    this.updateMoney();
  }
}
