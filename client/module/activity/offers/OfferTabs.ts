/*
 * Keeps a tab bar in step with the gifts still on offer. `updateView` asks `giftsLeft`, leaves if
 * there are none, rebuilds the tabs if the codes differ and then sets the index. A selection comes
 * back through the bar's callback, which stores the gift in `giftCode` and has the subclass draw
 * it.
 */
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import type { TabRecord } from '#client/extension/list/TabRecord';
import { child } from '#client/extension/prefab/child';
import { giftsLeft, offerOf, type OfferCode, type OfferOf } from '#client/module/activity/offers/gifts';
import { OfferPanel, type OfferData } from '#client/module/activity/offers/OfferPanel';

/** Several gifts at a time, one behind each tab. Only when others are on offer than before, the tabs are made anew. */
export abstract class OfferTabs<Code extends OfferCode> extends OfferPanel<Code> {
  @child(TabBarComponent) accessor tabbar!: TabBarComponent<TabRecord>;
  #shown = '';

  /** What stands on a gift's tab. */
  protected abstract tabOf(offer: OfferOf<Code>): Partial<TabRecord>;
  protected abstract _updateContent(offer: OfferOf<Code>): void;

  override init(): void {
    this.tabbar.onItemSelectCallback = (_index, tab) => this.#select(tab?.vo as number);
  }

  override initRunData(params?: OfferData): void {
    super.initRunData(params);
    // A panel that is opened again builds its tabs again, even when the same gifts are on offer.
    this.#shown = '';
  }

  override updateView(params?: OfferData): void {
    super.updateView(params);
    const gifts = giftsLeft(this.code).map(([gift]) => gift);
    if (!gifts.length) return this.leave();
    if (params?.giftCode) this.giftCode = params.giftCode;
    if (gifts.join() !== this.#shown) {
      this.#shown = gifts.join();
      this.tabbar.setData(gifts.map((gift, index) => ({ index, vo: gift, ...this.tabOf(offerOf(this.code, gift)!) })));
      this.tabbar.node.active = gifts.length > 1;
    }
    // A gift that was bought or ran out is no longer in `gifts`, so the first one takes its place.
    this.selectGift(gifts.includes(this.giftCode) ? this.giftCode : gifts[0]!);
  }

  protected selectGift(gift: number): void {
    this.tabbar.setIndex(this.tabbar.data.findIndex(({ vo }) => vo === gift));
  }

  /** To the next tab, around the corner. */
  protected turn(by: 1 | -1): void {
    const { length } = this.tabbar.data;
    // Adding `length` keeps the remainder from going negative: with 3 tabs, one back from 0 is (0
    // - 1 + 3) % 3 = 2.
    this.tabbar.setIndex((this.tabbar.currentIndex + by + length) % length);
  }

  #select(gift: number): void {
    this.giftCode = gift;
    if (this.offer) this._updateContent(this.offer);
  }
}
