import { MagicalLO } from '#client/config/lo/MagicalLO';
import type { MagicalUpgradeLO } from '#client/config/lo/MagicalUpgradeLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { CommonModule } from '#client/module/common/CommonModule';
import { playOnce } from '#client/module/common/effects/playOnce';
import { TipsAnswer } from '#client/module/common/types';
import { MagicalBigItem } from '#client/module/magical/items/MagicalBigItem';
import { MagicalUpLevelSubViewItem, type Food } from '#client/module/magical/items/MagicalUpLevelSubViewItem';
import { MagicalUpStarAttrItem, RISING, type StarChange } from '#client/module/magical/items/MagicalUpStarAttrItem';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { MagicalModuleEventType } from '#client/module/magical/MagicalModuleEventType';
import { MagicalProxy } from '#client/module/magical/MagicalProxy';
import type { Magical } from '#client/module/magical/types/Magical';
import { levelFood } from '#client/module/magical/utils/food';
import { lookForPieces } from '#client/module/magical/utils/lookForPieces';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { barAfter, levelOf, magicalLevel, MOST_FED } from '#client/rules/magical';
import { Node } from '#engine/Node';

type Fed = { uuid: string; num: number };
/** The experience bar after feeding; it may hold more than its row asks for. */
type Bar = { curBarExp: number; curBarLevelCfg: MagicalUpgradeLO };

/** A magical rises by what it is fed: oil from the shelf, or other magicals. */
@RefClass
export class MagicalUpLevelSubView extends BaseView {
  override skinName = 'magical/prefabs/magicalUpLevelSubView';
  override isBlockInputEvents = false;
  @child(MagicalBigItem) accessor magicalBigItem!: MagicalBigItem;
  @child(commonProgressBar) accessor expBar!: commonProgressBar;
  @child(GameLabel) accessor expNum!: GameLabel;
  @child(GameLabel) accessor levelNow!: GameLabel;
  @child(GameLabel) accessor levelNext!: GameLabel;
  @child(ListView) accessor attrList!: ListView<StarChange>;
  @child(ScrollerListComponent) accessor foodList!: ScrollerListComponent<Food>;
  @child(GameButton) accessor btn_empty!: GameButton;
  @child(CommonButtonComponent) accessor upLevelBtn!: CommonButtonComponent;
  @child(Node) accessor growthGroup!: Node;
  @child(Node) accessor maxLevelTips!: Node;
  @child(GameSpine) accessor _uplevel_spine!: GameSpine;
  private _chooseNumMap: { [uuid: string]: number } = {};
  private _isInAnim = false;
  /** What is on its way to the server isn't fed again. */
  #isFeeding = false;
  #uuid = '';

  override init(): void {
    this.attrList.setItemComponent(MagicalUpStarAttrItem);
    this.foodList.setItemComponent(MagicalUpLevelSubViewItem);
  }

  override initRunData({ uuid }: { uuid: string }): void {
    this.#uuid = uuid;
    this._chooseNumMap = {};
    this._isInAnim = this.#isFeeding = false;
    this._uplevel_spine.node.active = false;
  }

  override addEvents(): void {
    this.needs.tap(this.upLevelBtn, this._onUpLevelBtnClick);
    this.needs.tap(this.btn_empty, lookForPieces);
    this.needs.listen(MagicalModule.Ins, MagicalModuleEventType.MagicalListUpdate, this.updateView);
  }

  override updateView(): void {
    const magical = this.#magical;
    if (!magical) return;
    this.magicalBigItem.data = { magicalInfo: magical };
    this.#showGrowth(magical);
    this.foodList.replaceAll(levelFood(magical).map((food) => this.#food(food)));
  }

  get #magical(): Magical | null {
    return MagicalModule.Ins.getMagical(this.#uuid);
  }

  // --- what it comes to

  private _getCurLevelShowInfo(): Bar | null {
    const exp = this.#fed.reduce((sum, { uuid, num }) => sum + MagicalLO.get(MagicalModule.Ins.getMagical(uuid)!.code)!.exp * num, 0);
    const bar = barAfter(this.#magical!, exp);
    return bar && { curBarExp: bar.exp, curBarLevelCfg: bar.row };
  }

  #showGrowth(magical: Magical): void {
    const bar = this._getCurLevelShowInfo();
    this.growthGroup.active = bar !== null;
    this.maxLevelTips.active = bar === null;
    if (!bar) return;
    const { curBarExp, curBarLevelCfg: row } = bar;
    const { level } = levelOf({ row, exp: curBarExp });
    this.expBar.init(curBarExp, row.exp);
    this.expNum.string = `${curBarExp}/${row.exp}`;
    this.levelNow.string = `Lv.${magical.level}`;
    this.levelNext.string = `Lv.${Math.max(level, magical.level + 1)}`;
    const after = magicalLevel(magical.code, Math.max(level, magical.level + 1))!.attr;
    this.attrList.dataProvider = magicalLevel(magical.code, magical.level)!.attr.map(([type, value], index) => ({
      type,
      leftValue: value,
      rightValue: after[index]![1],
      rightValueTxtColor: RISING,
    }));
  }

  // --- what it is fed

  get #fed(): Fed[] {
    return Object.entries(this._chooseNumMap).filter(([uuid, num]) => num > 0 && MagicalModule.Ins.getMagical(uuid)).map(([uuid, num]) => ({ uuid, num }));
  }

  #food(magical: Magical): Food {
    return { magical, chosen: this._chooseNumMap[magical.uuid] ?? 0, change: (by) => this.#choose(magical, by) };
  }

  private _checkMaxChooseNum(): boolean {
    return this.#fed.length >= MOST_FED;
  }

  #choose(food: Magical, by: number): void {
    const before = this._chooseNumMap[food.uuid] ?? 0;
    const num = before + by;
    if (this._isInAnim || this.#isFeeding || num < 0 || num > food.num) return;
    if (by > 0 && !before && this._checkMaxChooseNum()) return PopMgr.Ins.show(i18n`一次最多放入${MOST_FED}种`);
    const bar = this._getCurLevelShowInfo();
    if (by > 0 && (!bar || bar.curBarExp >= bar.curBarLevelCfg.exp)) return PopMgr.Ins.show(i18n('已经足够升到满级了'));
    this._chooseNumMap[food.uuid] = num;
    this.#showGrowth(this.#magical!);
    this.foodList.updateItem(this.foodList.dataProvider.findIndex(({ magical }) => magical.uuid === food.uuid), this.#food(food));
  }

  private _onUpLevelBtnClick(): void {
    if (this._isInAnim || this.#isFeeding) return;
    const fed = this.#fed;
    if (!fed.length) return PopMgr.Ins.show(i18n('请放入升级道具'));
    this._isInAnim = true;
    playOnce(this._uplevel_spine, 'ui_sjcg', () => (this._isInAnim = false));
    const { curBarExp, curBarLevelCfg } = this._getCurLevelShowInfo()!;
    const overflow = curBarExp - curBarLevelCfg.exp;
    if (overflow <= 0) return this._callUpLevel(fed);
    CommonModule.Ins.showCommonTip({
      commonTips: i18n`升满级后，经验会溢出并损失${overflow}，是否继续升级？`,
      cb: true,
      source: 'MagicalUpLevelSubView',
      clickCB: ({ type }) => type !== TipsAnswer.Cancel && this._callUpLevel(fed),
    });
  }

  /** Until the server agrees, the choice stays as it is. */
  private _callUpLevel(uuidInfo: Fed[]): void {
    this.#isFeeding = true;
    const answered = (): void => void (this.#isFeeding = false);
    this.needs.answer(() => MagicalProxy.Ins.UpGradeMagicalRequest({ uuid: this.#uuid, uuidInfo }, [() => {
      answered();
      this._chooseNumMap = {};
      if (this.visible) this.updateView();
    }]), answered);
  }
}
