import { RuneLO } from '#client/config/lo/RuneLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { HeroModule } from '#client/module/hero/HeroModule';
import { RuneShowItemComp, type RuneOffer } from '#client/module/rune/items/RuneShowItemComp';
import { runeGain } from '#client/module/rune/runeAdvice';
import { RuneModule } from '#client/module/rune/RuneModule';
import { RuneProxy } from '#client/module/rune/RuneProxy';
import { levelTabs, levelTabsWidth } from '#client/module/rune/utils/levelTabs';
import type { Rune_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { runeTypeOfSlot } from '#client/rules/rune';
import { Node } from '#engine/Node';

export type RuneSlotToFill = { heroUuid: string; pos: number };

/** So many leave room for others in the panel. */
const FEW = 4;

/** The runes that fit a slot. */
@RefClass
export class RuneSelectView extends BasePanel {
  override skinName = 'rune/prefabs/runeSelectView';
  @child(ScrollerListComponent) accessor runeScrollView!: ScrollerListComponent<RuneOffer>;
  @child(Node, 'levelBg') accessor _levelBg!: Node;
  @child(TabBarComponent, 'screeningTabbar') accessor _screeningTabbar!: TabBarComponent;
  @child(Node, 'levelChooseNode') accessor _levelChooseNode!: Node;
  @child(GameButton) accessor levelBtn!: GameButton;
  @child(Node) accessor gp_crowd!: Node;
  /** The type of the runes that are shown. */
  protected _curIndex = 0;
  protected _curLevelIndex = 0;
  /** Draws a rune of the list. */
  protected itemType: typeof RuneShowItemComp = RuneShowItemComp;
  protected slot: RuneSlotToFill = { heroUuid: '', pos: 0 };

  override init(): void {
    this.runeScrollView.setItemComponent(this.itemType);
    this.initScreeningNode();
  }

  override initRunData(slot: RuneSlotToFill): void {
    this.slot = slot;
    this._curIndex = runeTypeOfSlot(slot.pos);
    this._levelChooseNode.active = false;
  }

  override addEvents(): void {
    this.needs.tap(this.levelBtn, this.openScreeningView);
  }

  override updateView(): void {
    this.#list();
  }

  initScreeningNode(): void {
    const levels = [...RuneModule.Ins.runeColorArray.map(String), 'All'];
    this._curLevelIndex = levels.length - 1;
    this._levelBg.width = levelTabsWidth(levels.length);
    this._screeningTabbar.onItemSelectCallback = (index) => this.updateTapLevel(index);
    this._screeningTabbar.setData(levelTabs(levels));
    this._screeningTabbar.setIndex(this._curLevelIndex, false);
  }

  openScreeningView(): void {
    this._levelChooseNode.active = !this._levelChooseNode.active;
  }

  updateTapLevel(index: number): void {
    this._curLevelIndex = index;
    this._levelChooseNode.active = false;
    this.#list();
  }

  filterTypeFunc({ type }: RuneLO): boolean {
    return type === this._curIndex;
  }

  /** First what makes the hero stronger than the rune that the slot holds, then that one, then the others by their level. */
  #list(): void {
    const { worn } = this;
    const level = RuneModule.Ins.runeColorArray[this._curLevelIndex];
    const offers = this.free.map((runeData) => this.#offer(runeData, worn !== null));
    const fitting = offers.filter(({ runeConfig }) => this.filterTypeFunc(runeConfig) && (level === undefined || runeConfig.level === level));
    const shown = worn ? [this.#offer(worn, true), ...fitting] : fitting;
    const gainOf = this.#gains();
    shown.sort((a, b) => gainOf(b) - gainOf(a) || b.runeConfig.level - a.runeConfig.level || a.runeConfig.code - b.runeConfig.code);
    this.runeScrollView.replaceAll(shown);
    this.gp_crowd.active = shown.length > 0 && shown.length <= FEW;
  }

  /** A rune of a lower level may cost the hero a suit: it is no gain. */
  #gains(): (offer: RuneOffer) => number {
    const hero = HeroModule.Ins.getHero(this.slot.heroUuid);
    const worn = this.worn?.code ?? 0;
    const gain = hero && runeGain(hero);
    return ({ runeConfig: { code, level } }) => (gain && level >= (RuneLO.get(worn)?.level ?? 0) ? gain(worn, code) : -1);
  }

  #offer(runeData: Rune_GameDef_S2C, have: boolean): RuneOffer {
    const { heroUuid: heroUUid } = this.slot;
    return { heroUUid, runeData, runeConfig: RuneLO.get(runeData.code)!, have, choose: (rune) => this.#take(rune) };
  }

  #take(rune: Rune_GameDef_S2C): void {
    if (rune.heroUuid) this.putDown();
    else this.putOn(rune);
    this.close();
  }

  /** What the slot holds. */
  protected get worn(): Rune_GameDef_S2C | null {
    const { heroUuid, pos } = this.slot;
    return RuneModule.Ins.getHeroRunes(heroUuid)?.runeInfo[pos - 1] ?? null;
  }

  protected get free(): Rune_GameDef_S2C[] {
    return RuneModule.Ins.runeList.filter((rune) => !rune.heroUuid);
  }

  protected putOn({ code }: Rune_GameDef_S2C): void {
    RuneProxy.Ins.PutOnRuneRequest({ ...this.slot, code });
  }

  protected putDown(): void {
    RuneProxy.Ins.PutDownRuneRequest(this.slot);
  }
}
