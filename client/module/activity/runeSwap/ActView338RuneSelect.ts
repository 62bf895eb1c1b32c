/*
 * Lets the player pick a rune for either slot of a swap, on top of the general rune selector. The
 * mode given at opening decides both what is listed and where the choice goes: owned runes yield a
 * uuid, wanted kinds yield a code. Both are stored in ActivityModule, and the second list depends
 * on the uuid stored by the first. Tabs narrow the list by rune type.
 */
import { RuneLO } from '#client/config/lo/RuneLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActView338RuneShowItemComp } from '#client/module/activity/runeSwap/ActView338RuneShowItemComp';
import { RuneModule } from '#client/module/rune/RuneModule';
import { RuneSelectView } from '#client/module/rune/views/RuneSelectView';
import type { Rune_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { canSwap } from '#client/rules/rune';

/** One of his own to give up, or a kind that he wants. */
export enum RuneSelect_Type {
  Put_On,
  Select,
}

/**
 * Marks the first tab, which has text in place of an icon. It must differ from each real rune
 * type.
 */
const ALL = 100_000;
/**
 * Matched to the tabs by position, the first one being that for all; a tab past the fourth gets no
 * background.
 */
const GROUNDS = ['xhui', 'xhong', 'xlv', 'xlan'];

/** Chooses the runes of a swap. */
@RefClass
export class ActView338RuneSelect extends RuneSelectView {
  override skinName = 'activity/prefabs/views/ActView338RuneSelect';
  @child(TabBarComponent) accessor filter_color!: TabBarComponent;
  protected override itemType = ActView338RuneShowItemComp;
  #mode = RuneSelect_Type.Put_On;

  override initRunData({ mode }: any): void {
    this.#mode = mode;
    this._levelChooseNode.active = false;
    this.initTabBarColor();
  }

  initTabBarColor(): void {
    this._curIndex = 0;
    this.filter_color.node.active = true;
    // The callback is in place before the tabs get their data and the first one is selected.
    this.filter_color.onItemSelectCallback = (index) => this.updateTapColor(index);
    this.filter_color.setData([ALL, ...RuneModule.Ins.getAllRuneType()].map((type, index) => ({
      index,
      text: type === ALL ? 'All' : '',
      icon: type === ALL ? '' : 'rune/new_ui/fuwen_img_fuwentuxing',
      foreground: 'rune/new_ui/fuwen_img_xuanzhong2',
      background: GROUNDS[index] && ResPathUtils.getCommonTexturePath(`btn/common_bth_${GROUNDS[index]}`),
    })));
    this.filter_color.setIndex(0, false);
  }

  updateTapColor(index: number): void {
    this._curIndex = index;
    this.updateView();
  }

  /**
   * The tab's index itself is compared with the type, so tab 2 shows type 2. This holds as long as
   * getAllRuneType lists the types as 1, 2, 3 and so on, in that order.
   */
  override filterTypeFunc({ type }: RuneLO): boolean {
    return this._curIndex === 0 || type === this._curIndex;
  }

  /**
   * A swap has no rune that is being worn, whatever the parent would find.
   */
  protected override get worn(): null {
    return null;
  }

  /** For the other slot: all kinds of the same level, whether he has any or not. */
  protected override get free(): Rune_GameDef_S2C[] {
    const owned = super.free;
    if (this.#mode === RuneSelect_Type.Put_On) return owned;
    const origin = RuneLO.get(RuneModule.Ins.getRuneByUuid(ActivityModule.Ins.actOriginRuneUuid)?.code ?? 0);
    // Without an origin the list is empty. A kind that he owns keeps its real entry; for another
    // one an entry with the number 0 is made up, so that it can be drawn and chosen.
    return RuneLO.store.getValues().filter((rune) => origin && canSwap(origin, rune))
      .map(({ code }) => owned.find((rune) => rune.code === code) ?? ({ uuid: '', heroUuid: '', code, num: 0 } as Rune_GameDef_S2C));
  }

  /**
   * A target may be a kind he doesn't own, which has no uuid of use, so the code is kept for it.
   * An origin is one particular rune and needs the uuid.
   */
  protected override putOn({ uuid, code }: Rune_GameDef_S2C): void {
    if (this.#mode === RuneSelect_Type.Put_On) ActivityModule.Ins.actOriginRuneUuid = uuid;
    else ActivityModule.Ins.actTargetRuneCode = code;
  }
}
