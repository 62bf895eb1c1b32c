import type { ItemDataLoader } from '#client/core/entity/loaders/ItemDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { isDue } from '#client/module/bag/isDue';
import type { Pocketed } from '#client/module/bag/items/BagItem';
import { BagArtifactSelecter } from '#client/module/bag/selecter/BagArtifactSelecter';
import { BagChipSelecter } from '#client/module/bag/selecter/BagChipSelecter';
import { BagGiftSelecter } from '#client/module/bag/selecter/BagGiftSelecter';
import { BagItemSelecter } from '#client/module/bag/selecter/BagItemSelecter';
import { BagMagicalSelecter } from '#client/module/bag/selecter/BagMagicalSelecter';
import { BagRuneSelecter } from '#client/module/bag/selecter/BagRuneSelecter';
import { BAG_ITEM_TYPE, type BagEntry, type BagFilter, type IBagSelecter } from '#client/module/bag/types/IBagSelecter';
import { BagDetail } from '#client/module/bag/views/BagDetail';
import { HeroArtifactEventType, HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { MagicalModuleEventType } from '#client/module/magical/MagicalModuleEventType';
import { NoticeType } from '#client/module/notice/NoticeType';
import { RuneModule, RuneModuleEventType } from '#client/module/rune/RuneModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { WayOn } from '#client/pieces/button/WayOn';
import type { Node } from '#engine/Node';

const GIFTS = 1;
/** Also a new bag has some. */
const [PER_ROW, LEAST_POCKETS] = [5, 20];
const keyOf = ({ type, code, uuid }: BagEntry): string => `${type}/${uuid || code}`;

/** The bag. A chipmunk lives in it, holds up what the player has chosen, and knows something about everything. */
@RefClass
export class BagView extends BaseView {
  override skinName = 'bag/prefabs/view/bag_view';
  override isPlayDefaultCloseSound = false;
  override isOpaque = true;
  @child(TabBarComponent) accessor tabBar!: TabBarComponent;
  @child(TabBarComponent) accessor filters!: TabBarComponent;
  @child(CommonButtonComponent) accessor btn_sort!: CommonButtonComponent;
  @child(ScrollerListComponent) accessor grid!: ScrollerListComponent<Pocketed>;
  @child(GameLabel) accessor lb_empty!: GameLabel;
  @child(WayOn) accessor btn_empty!: WayOn;
  @child(GameLabel) accessor capacity_lb!: GameLabel;
  @child(CommonButtonComponent) accessor btn_resolve!: CommonButtonComponent;
  curType = 0;
  readonly #selecters: readonly IBagSelecter[] = [
    new BagItemSelecter(),
    new BagGiftSelecter(),
    new BagChipSelecter(),
    new BagArtifactSelecter(),
    new BagMagicalSelecter(),
    new BagRuneSelecter(),
  ];
  readonly #detail = this.part(BagDetail, 'gp_detail');
  #entries: BagEntry[] = [];
  #chosen = '';
  #filter: BagFilter | null = null;
  #sorter = 0;
  #isDue = false;

  override init(): void {
    this.tabBar.onItemSelectCallback = (index) => this.#openTab(index);
    this.filters.onItemSelectCallback = (index) => {
      this.#filter = this.#selecter.filterConfig.data[index] ?? null;
      this.#showOthers();
    };
  }

  override addEvents(): void {
    this.needs.tap(this.btn_sort, this.#sortOtherwise);
    this.needs.tap(this.btn_resolve, () => openView('RuneAllReSolveView'));
    this.needs.tap(this.#detail.btnUse, () => this.#detail.use());
    this.needs.tap(this.#detail.sp_icon_name, () => this.#detail.showChances());
    this.needs.tap(this.#detail.btn_held, () => this.#detail.showDetails());
    this.needs.tap(this.#detail.btn_detail, () => this.#detail.showDetails());
    this.needs.tapItem(this.grid, this.#choose);
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this.#changed);
    this.needs.listen(HeroArtifactModule.Ins, HeroArtifactEventType.ArtifactListUpdate, this.#changed);
    this.needs.listen(MagicalModule.Ins, MagicalModuleEventType.MagicalListUpdate, this.#changed);
    this.needs.listen(RuneModule.Ins, RuneModuleEventType.RuneListUpdate, this.#changed);
  }

  override updateView(): void {
    this.#isDue = false;
    this.tabBar.setData(this.#selecters.map(({ desc, barSource }, index) => ({
      index,
      text: desc,
      icon: barSource.up,
      iconSelect: barSource.down,
      notice: index === GIFTS ? NoticeType.bagItemRedpoint : undefined,
    })));
    this.tabBar.setIndex(this.curType);
  }

  getCurTagIndex(): number {
    return this.curType;
  }

  get #selecter(): IBagSelecter {
    return this.#selecters[this.curType]!;
  }

  #openTab(index: number): void {
    if (index !== this.curType) this.#chosen = '';
    this.curType = index;
    const { filterConfig, sorters, sortScale, itemType } = this.#selecter;
    this.#sorter = 0;
    this.btn_sort.node.active = sorters.length > 1;
    this.btn_sort.node.scale = sortScale;
    this.btn_resolve.node.active = itemType === BAG_ITEM_TYPE.RUNE;
    this.filters.setData(
      filterConfig.data.map(({ icon, chosenImg }, place) => ({ index: place, background: icon, backgroundSelected: icon, foreground: chosenImg })),
    );
    this.filters.setIndex(0);
  }

  #sortOtherwise(): void {
    this.#sorter = (this.#sorter + 1) % this.#selecter.sorters.length;
    this.#showOthers();
  }

  /** However far he has scrolled, what he asks for begins with its first. */
  #showOthers(): void {
    this.#showEntries();
    this.grid.scrollToIndex(0);
  }

  /** Much can change in one moment; it is drawn once. */
  #changed(): void {
    if (this.#isDue) return;
    this.#isDue = true;
    this.needs.nextFrame(() => {
      this.#isDue = false;
      this.#showEntries();
    });
  }

  #showEntries(): void {
    const { filterConfig, sorters, emptyText, source, getAllInfo, itemType } = this.#selecter;
    const { data, sortFunc } = sorters[this.#sorter]!;
    const all = getAllInfo.call(this.#selecter);
    this.#entries = [...all].filter((entry) => filterConfig.filterFunc(this.#filter, entry)).sort(sortFunc);
    if (!this.#entries.some((entry) => keyOf(entry) === this.#chosen)) this.#chosen = this.#entries[0] ? keyOf(this.#entries[0]) : '';
    this.btn_sort.string = i18n(data);
    this.lb_empty.string = i18n(emptyText);
    this.btn_empty.module = source;
    this.capacity_lb.string = itemType === BAG_ITEM_TYPE.ITEM ? i18n`共${all.length}种` : i18n`共${all.length}件`;
    this.#draw();
  }

  #choose(_node: Node, index: number): void {
    const entry = this.#entries[index];
    if (!entry) return;
    this.#chosen = keyOf(entry);
    this.#draw();
  }

  #draw(): void {
    const { itemType } = this.#selecter;
    const isItem = itemType === BAG_ITEM_TYPE.ITEM;
    const pockets = this.#entries.map((info): Pocketed => ({
      itemType,
      info,
      isChosen: keyOf(info) === this.#chosen,
      isDue: isItem && isDue(info as ItemDataLoader),
    }));
    while (pockets.length && (pockets.length < LEAST_POCKETS || pockets.length % PER_ROW)) pockets.push({ itemType, info: null });
    this.grid.replaceAll(pockets);
    this.#detail.show(this.#entries.find((entry) => keyOf(entry) === this.#chosen) ?? null, this.#selecter);
  }
}
