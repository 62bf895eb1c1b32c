/*
 * Dialog for one of the two machines that settles either a number of grabs or a number of tokens
 * to buy. Opening it dresses it for the machine and sets the number chooser to the tokens held;
 * for an exchange it also asks the shop, whose answer brings price and bounds. The chosen number
 * lives in standardNum and is kept equal to the chooser's, and each change ends in redrawing cost,
 * lamps and description. Confirming sends the grab or the purchase, and the dialog then waits for
 * an event to close it.
 */
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { affordableTimes } from '#client/core/entity/affordableSteps';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RichTextUtils } from '#client/core/utils/RichTextUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameRichText } from '#client/extension/display/GameRichText';
import { GameSpine, MODEL_QUALITY } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { CommonModule } from '#client/module/common/CommonModule';
import { CommonIconWithNumComponent } from '#client/module/common/items/CommonIconWithNumComponent';
import { ShopGoods } from '#client/module/shop/ShopGoods';
import { ShopModule } from '#client/module/shop/ShopModule';
import { ShopModuleEventType } from '#client/module/shop/ShopModuleEventType';
import { ToyMakerEventType, ToyMakerModule, tokenOf } from '#client/module/toyMaker/ToyMakerModule';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { MultOptGroup } from '#client/pieces/item/MultOptGroup';
import { MultOptGroupTypes } from '#client/pieces/item/MultOptGroupTypes';
import { ShopType_Shop_Enum as Shop } from '#client/proxy/proto/ShopProto';
import { grabsUntilSure, MOST_GRABS, starsOf, ToyMakerType } from '#client/rules/toyMaker';
import { Node } from '#engine/Node';

/**
 * ToyMakerView asks for an exchange when the player holds no token of the machine, and for a grab
 * otherwise.
 */
export enum ToyMakerAsks {
  Grab = 1,
  Exchange = 2,
}
export type ToyMakerQuestion = { type: ToyMakerAsks; toyMakerType: ToyMakerType };

const MACHINE = 'toyMaker/new_ui/machine';
/**
 * All that differs in looks and wording between the machines. The texts are functions, so they are
 * translated when the dialog needs them and not once when the module loads.
 */
const LOOKS = {
  [ToyMakerType.Normal]: {
    art: 'putong',
    model: 'DLSS_01/DLSS_01',
    titles: () => ({ [ToyMakerAsks.Grab]: i18n('普通抓取'), [ToyMakerAsks.Exchange]: i18n('普通兑换') }),
    question: () => i18n('确定消耗普通代币，抓取玩具吗？'),
    offer: (price: string) => i18n`确认消耗${price},进行兑换普通代币吗`,
  },
  [ToyMakerType.Senior]: {
    art: 'gaoji',
    model: 'MDS_01/MDS_01',
    titles: () => ({ [ToyMakerAsks.Grab]: i18n('高级抓取'), [ToyMakerAsks.Exchange]: i18n('高级兑换') }),
    question: () => i18n('确定消耗高级代币，抓取玩具吗？'),
    offer: (price: string) => i18n`确认消耗${price},进行兑换高级代币吗`,
  },
};

const ICON = 30;

/** Asks how often the claw is to go down, or how many tokens for it the player would like to have. */
@RefClass
export class ToyMakerPropView extends BasePanel {
  override skinName = 'toyMaker/prefabs/view/toyMakerPropView';
  @child(GameLabel) accessor viewTitle!: GameLabel;
  @child(GameLabel) accessor costTips!: GameLabel;
  @child(GameRichText) accessor toyMakerTips!: GameRichText;
  @child(BaseItem) accessor base_item!: BaseItem;
  @child(GameButton) accessor cancelBtn!: GameButton;
  @child(GameButton) accessor confirmBtn!: GameButton;
  @child(CommonIconWithNumComponent) accessor ciw_cost!: CommonIconWithNumComponent;
  @child(GameSprite) accessor viewBg!: GameSprite;
  @child(MultOptGroup) accessor mult_opt_group!: MultOptGroup;
  @child(GameLabel) accessor lb_desc!: GameLabel;
  @child(GameSprite) accessor img_title!: GameSprite;
  @child(GameSprite) accessor img_star!: GameSprite;
  @child(GameSpine) accessor model!: GameSpine;
  @child(Node) accessor gp_lamps!: Node;
  private _data!: ToyMakerQuestion;
  /**
   * Upper bound of the choice: the tokens held, or for an exchange, once the shop has answered,
   * the number that can be bought.
   */
  private _hasNum = 0;
  /**
   * The number chosen at present. onOptNumChanged compares the chooser with it to tell a real
   * change from an echo.
   */
  private standardNum = 0;
  /** The price of a token, once the shop has told. */
  private _costIcon = '';
  /**
   * Units of currency for one token. The offer multiplies it by the chosen number: 3 tokens at 20
   * read x60.
   */
  private _num = 0;
  /**
   * Null until the shop info holds an entry for this machine's token. As long as it is null,
   * confirming an exchange does nothing.
   */
  #goods: ShopGoods | null = null;

  override initRunData(data: ToyMakerQuestion): void {
    this._data = data;
    const { art, model, titles, question } = LOOKS[data.toyMakerType];
    const token = tokenOf(data.toyMakerType);
    this._hasNum = token.hasNum;
    // Starts at the highest round the tokens allow: 3 tokens start at 3, more than MOST_GRABS
    // start at MOST_GRABS, none at 0.
    this.standardNum = Math.min(this._hasNum, MOST_GRABS);
    this.costTips.node.opacity = this.#isExchange ? 0 : 255;
    this.toyMakerTips.node.opacity = this.#isExchange ? 255 : 0;
    this.toyMakerTips.string = '';
    this.viewTitle.string = titles()[data.type];
    this.costTips.string = question();
    this.base_item.data = { type: token.type, code: token.code, num: this._hasNum };
    this.viewBg.source = `toyMaker/bg/wanjun_img_${art}02`;
    this.img_title.source = `toyMaker/new_ui/wanjun_img_${art}01`;
    this.img_star.source = `toyMaker/new_ui/wanjun_img_${art}03`;
    this.model.qualityLevel = MODEL_QUALITY.HIGH;
    this.model.source = ResPathUtils.getModelPath(model);
    this.model.play('daiji', true);
    // Has to be cleared before the number is set, because the cost label prefers the price of the
    // goods, and goods kept from an earlier run could be those of the other machine.
    this.#goods = null;
    this.#choose(this._hasNum, this.standardNum);
    // The answer arrives as SHOP_INFO_UPDATE and is taken up in shopCallBack. Until then the
    // chooser runs on the tokens held.
    if (this.#isExchange) ShopModule.Ins.getShopInfo(Shop.ShopTypeToyGash);
  }

  override addEvents(): void {
    this.needs.listen(this.mult_opt_group, MultOptGroupTypes.NumberChanged, this.onOptNumChanged);
    this.needs.tap(this.cancelBtn, this.close);
    // Confirming does not close the dialog by itself; the two listeners for a closed reward view
    // and a finished grab do. A purchase that is turned down therefore leaves it open.
    this.needs.tap(this.confirmBtn, this.onTapConfirm);
    this.needs.listen(CommonModule.Ins, CommonModuleEventType.CloseCommonRewardView, this.close);
    this.needs.listen(ToyMakerModule.Ins, ToyMakerEventType.toyMaker, this.close);
    this.needs.listen(ShopModule.Ins, ShopModuleEventType.SHOP_INFO_UPDATE, this.shopCallBack);
  }

  get #isExchange(): boolean {
    return this._data.type === ToyMakerAsks.Exchange;
  }

  /** An exchange goes as far as the player can pay; the price of one token he may see in any case. */
  shopCallBack(): void {
    const info = ShopModule.Ins.infoOf(Shop.ShopTypeToyGash);
    const { code } = tokenOf(this._data.toyMakerType);
    // Null both when the shop info has not come and when the shop does not sell this token; the
    // labels then stay as they are.
    this.#goods = (info && ShopGoods.allOf(info).find(({ entity }) => entity.code === code)) ?? null;
    if (!this.#isExchange || !this.#goods) return;
    const [type, currency, price] = this.#goods.price();
    const { icon } = EntityDataLoader.Ins.getDataLoader({ type, code: currency })!;
    this._costIcon = icon;
    this._num = price;
    // The smaller of stock and purse, but at least 1. With 8 left and money for 5 the bound is 5;
    // with money for none it is 1, and #buy checks the purse again.
    this._hasNum = Math.max(1, Math.min(this.#goods.left, affordableTimes(this.#goods.price())));
    this.#choose(this._hasNum, 1);
  }

  /**
   * Sets bound and number together. standardNum goes first, so that a NumberChanged event carrying
   * this same number is dropped by onOptNumChanged.
   */
  #choose(most: number, num: number): void {
    this.standardNum = num;
    const group = this.mult_opt_group;
    // The number first, so that a new bound changes nothing.
    Object.assign(group, { maxTips: i18n('道具不足'), min: 0, num });
    Object.assign(group, { max: most });
    // Assigned a second time because the first assignment still met the old max; a chooser that
    // clamps would have cut the number there.
    group.num = num;
    this.updateAllLabelNum();
  }

  /** Whoever reaches a bound hears of it. */
  onOptNumChanged(): void {
    const wanted = this.mult_opt_group.num;
    // The corrected number is written back to the chooser below, which may raise the event again;
    // this check ends that round.
    if (wanted === this.standardNum) return;
    this.standardNum = wanted;
    // The checks build on each other, each seeing the number that the one before has left. A wish
    // for 12 with 25 tokens is cut to MOST_GRABS first and then compared with the 25.
    this.#keepTo(this.standardNum >= MOST_GRABS, MOST_GRABS, i18n('每轮最大进行10次抓取'));
    this.#keepTo(this.standardNum >= this._hasNum, this._hasNum, i18n('道具不足'));
    // The lower bound is 1, but 0 for a player who has nothing, since the number must not exceed
    // what he has.
    this.#keepTo(this.standardNum <= 1, Math.min(1, this._hasNum), i18n('不能再少了'));
    this.mult_opt_group.num = this.standardNum;
    this.updateAllLabelNum();
  }

  #keepTo(isReached: boolean, bound: number, tip: string): void {
    if (!isReached) return;
    PopMgr.Ins.show(tip);
    this.standardNum = bound;
  }

  updateAllLabelNum(): void {
    const { toyMakerType: type } = this._data;
    const { type: kind, code } = tokenOf(type);
    // Without goods the cost is the tokens themselves, one for each grab.
    this.ciw_cost.data = this.#goods?.price(this.standardNum) ?? [kind, code, this.standardNum];
    for (const [index, lamp] of this.gp_lamps.children.entries()) {
      // The index counts from 0, so a choice of 3 lights lamps 0, 1 and 2. Lamps beyond the number
      // are switched off again, which matters when the number goes down.
      lamp.getComponent(GameSprite)!.source = `${MACHINE}/bulb_${index < this.standardNum ? 'on' : 'off'}`;
    }
    if (this.#isExchange) {
      const price = `${RichTextUtils.getImage(this._costIcon, 'center', ICON, ICON)}x${this.standardNum * this._num}`;
      if (this.#goods) this.toyMakerTips.string = LOOKS[type].offer(price);
      this.lb_desc.string = '';
      return;
    }
    // Without special info the count of senior grabs is taken as 0.
    const left = grabsUntilSure(ToyMakerModule.Ins.getSpecialInfo()?.hTimes ?? 0);
    const stars = starsOf(type, this.standardNum);
    // If 4 grabs are left until the sure one, a senior round of 4 or more promises orange or
    // better. A smaller round, and any round of the normal machine, tells the stars it will bring.
    this.lb_desc.string = type === ToyMakerType.Senior && this.standardNum >= left
      ? i18n('这一轮必得橙色玩具及以上')
      : i18n`这一轮会往罐子里投${stars}颗星`;
  }

  onTapConfirm(): void {
    if (this.#isExchange) this.#buy();
    else if (this.standardNum > 0) ToyMakerModule.Ins.grab(this._data.toyMakerType, this.standardNum);
    else PopMgr.Ins.show(i18n('道具不足'));
  }

  #buy(): void {
    // The price of the whole number is checked, not that of one token, before anything is sent to
    // the shop.
    if (!this.#goods || !EntityDataLoader.Ins.checkEnough([this.#goods.price(this.standardNum)], true, EntityGetWayType.Panel)) return;
    ShopModule.Ins.buy(Shop.ShopTypeToyGash, this.#goods.place, this.standardNum);
  }
}
