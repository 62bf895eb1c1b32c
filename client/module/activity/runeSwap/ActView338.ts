/*
 * Runs the view in which a player swaps one rune for another kind. The two choices live in
 * ActivityModule, where the selector writes them; this view copies them whenever some view closes,
 * and draws slots, names and attributes from the copies. A tap on the swap button checks cost and
 * slots, plays the animation, and sends the request when that has ended. The reply unlocks the
 * button and draws cost and slots anew. The masks over the slots serve as state too, since the tap
 * handlers read them to learn whether a slot is empty.
 */
import { RuneLO } from '#client/config/lo/RuneLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityModuleEventType as Event, type ActivityReply, type ActivityRequest } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { RuneSelect_Type } from '#client/module/activity/runeSwap/ActView338RuneSelect';
import { ResourceBarItemComponent } from '#client/module/common/items/ResourceBarItemComponent';
import { runeAttributeRows } from '#client/module/rune/items/RuneShowItemComp';
import { RuneModule } from '#client/module/rune/RuneModule';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { canSwap } from '#client/rules/rune';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { stopTweens, tween } from '#engine/tween';

const CODE = Activity.Replacement;
/**
 * The costs sit deep in the first config entry: its second field is a list, and the second field
 * of that list's first element holds the triples. An activity without info, or with an empty list,
 * gives no costs.
 */
const costsOf = (code: typeof CODE): readonly RewardTriple[] => ActivityModule.Ins.getInfo(code)?.config[0][1][0]?.[1] ?? [];

/** The octopus dyes runes: one of a stack goes into the vat, another kind comes out. */
@RefClass
export class ActView338 extends ActivityBaseView<typeof CODE> {
  override skinName = 'activity/prefabs/views/ActView338';
  override readonly code = CODE;
  @child(ResourceBarItemComponent) accessor resourceBarItem!: ResourceBarItemComponent;
  @child(ColorCostBtnComponent) accessor btn_displace!: ColorCostBtnComponent;
  @child(BaseItem) accessor originRuneItem!: BaseItem;
  @child(BaseItem) accessor targetRuneItem!: BaseItem;
  @child(Node) accessor img_add_0!: Node;
  @child(Node) accessor img_add_1!: Node;
  @child(Node) accessor item_mask0!: Node;
  @child(Node) accessor item_mask1!: Node;
  @child(GameLabel) accessor lb_origin!: GameLabel;
  @child(GameLabel) accessor lb_target!: GameLabel;
  @child(ListView) accessor origin_attributes!: ListView<AttrRow>;
  @child(ListView) accessor target_attributes!: ListView<AttrRow>;
  @child(GameSpine) accessor sp_active!: GameSpine;
  @child(GameButton) accessor btn_help!: GameButton;
  /**
   * Both are copies of what ActivityModule holds, and updateRuneItem overwrites them. A choice has
   * to be changed there, not here.
   */
  originUuid = '';
  targetCode = 0;
  private _curEntityType = Entity.EEntityTypeRune;
  /** While the vat is stirred, and until the answer: the same wish isn't sent twice. */
  #isSwapping = false;

  override init(): void {
    for (const list of [this.origin_attributes, this.target_attributes]) list.setItemComponent(HeroAttrItemComponent);
    // The items' own touch is off, as a tap on a slot should open the selector.
    this.originRuneItem.touchEnable = this.targetRuneItem.touchEnable = false;
    // Mask and item take turns in being visible, so both get the handler; a filled slot can be
    // chosen anew just like an empty one.
    for (const node of [this.item_mask0, this.originRuneItem.node]) onTap(node, () => this._leftItemBtnopenView());
    for (const node of [this.item_mask1, this.targetRuneItem.node]) onTap(node, () => this._rightItemBtnopenView());
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_displace, this._onTouchDisplaceBtnHandler);
    this.needs.tap(this.btn_help, this.showHelp);
    // It listens to the closing of whichever view, without asking for its name. The selector
    // doesn't call this view, so this is how its choice arrives.
    this.needs.listen(UIMgr.Ins, UIEventType.Close, () => this.updateRuneItem());
  }

  /**
   * The lock is released here as well, or a view left in the middle of a swap would refuse the
   * button when it is used again. The pulsing marks repeat without end and have to be stopped by
   * hand.
   */
  override removeEvents(): void {
    this.sp_active.setCompleteListener(null);
    this.#isSwapping = false;
    for (const mark of [this.img_add_0, this.img_add_1]) stopTweens(mark);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    if (!this.info) return;
    // A missing or zero entity type in the config falls back to runes.
    this._curEntityType = this.info.config[0][0] || Entity.EEntityTypeRune;
    // The animation's node stays active and is hidden by opacity; the swap handler turns it up to
    // 255 for as long as it plays.
    this.sp_active.node.opacity = 0;
    this.updateTween();
    this.updateCost();
    this.updateRuneItem();
  }

  updateTween(): void {
    for (const mark of [this.img_add_0, this.img_add_1]) {
      // This runs with each updateView that has info, so the old endless tween must go first. The
      // scale is set back because the tween may have been stopped halfway, say at 1.1.
      stopTweens(mark);
      mark.scale = 1;
      tween(mark).to(0.6, { scale: 1.15 }, easing.sineInOut).to(0.6, { scale: 1 }, easing.sineInOut).repeat(Infinity).start();
    }
  }

  updateCost(): void {
    // Button and resource bar show the first cost, while checkEnough is given the whole list. With
    // no costs, type, code and number are all 0.
    const [[type, code, num] = [0, 0, 0]] = costsOf(this.code);
    this.btn_displace.cost = { type, code, num };
    this.resourceBarItem.setData([type, code]);
  }

  /** What the selector has put down lies in the slots. */
  updateRuneItem(): void {
    // The parentheses are needed: a statement that begins with a brace would be read as a block,
    // not as an assignment to the two fields.
    ({ actOriginRuneUuid: this.originUuid, actTargetRuneCode: this.targetCode } = ActivityModule.Ins);
    // The final null matters, because #fill compares strictly with null and would take undefined
    // for a rune.
    const origin = RuneLO.get(RuneModule.Ins.getRuneByUuid(this.originUuid)?.code ?? 0) ?? null;
    const target = origin && RuneLO.get(this.targetCode);
    // The target outlives a change of the origin in ActivityModule. If the two no longer go
    // together it is treated as not chosen, its mask shows, and the swap is refused.
    const shown = target && canSwap(origin, target) ? target : null;
    this.#fill(this.originRuneItem, this.item_mask0, origin);
    this.#fill(this.targetRuneItem, this.item_mask1, shown);
    this.lb_origin.string = origin?.name ?? i18n('放入一枚符文');
    this.lb_target.string = shown?.name ?? i18n('想要哪一种');
    this.origin_attributes.dataProvider = origin ? runeAttributeRows(origin.code) : [];
    this.target_attributes.dataProvider = shown ? runeAttributeRows(shown.code) : [];
  }

  _onTouchDisplaceBtnHandler(): void {
    // The lock is asked first, so a second tap during the animation doesn't even reach the cost
    // check.
    if (this.#isSwapping || !EntityDataLoader.Ins.checkEnough(costsOf(this.code), true, EntityGetWayType.Panel)) return;
    // A kind isn't swapped for itself.
    if (this.item_mask0.active || this.item_mask1.active) return PopMgr.Ins.show(i18n('请正确放入符文'));
    // It is set before the animation starts, since the request goes out only at its end and taps
    // in between must be ignored.
    this.#isSwapping = true;
    // The wish is put together now; what is sent is what lay in the slots at the tap, even if they
    // are drawn anew meanwhile.
    const wish = { type: this._curEntityType, replacementInfo: [{ uuid: this.originUuid, code: this.targetCode }] };
    this.sp_active.node.opacity = 255;
    this.sp_active.playThen('ui_fwjh_hc', () => {
      this.sp_active.node.opacity = 0;
      // This callback frees the lock, as the handler of the reply does; without either one the
      // button would stay dead until the events are removed.
      this.needs.answer(() => this.operate(wish), () => (this.#isSwapping = false));
    });
  }

  _leftItemBtnopenView(): void {
    openView('ActView338RuneSelect', UILayerType.View, { mode: RuneSelect_Type.Put_On });
  }

  /**
   * The selector finds the possible targets by the origin rune, so with an empty left slot it
   * would have nothing to offer.
   */
  _rightItemBtnopenView(): void {
    if (this.item_mask0.active) return PopMgr.Ins.show(i18n('先放入一枚符文'));
    openView('ActView338RuneSelect', UILayerType.View, { mode: RuneSelect_Type.Select });
  }

  /**
   * Replies carry the code of the activity they were asked for; one for another activity must not
   * release this view's lock.
   */
  override commonOperationHandle(type: Event, values: [[ActivityRequest], ActivityReply]): void {
    super.commonOperationHandle(type, values);
    if (values[0][0].code === this.code) this._onDisplaceBtnCallBackHander();
  }

  _onDisplaceBtnCallBackHander(): void {
    this.#isSwapping = false;
    this.updateCost();
    this.updateRuneItem();
  }

  /**
   * Sets mask and item to opposite states, which keeps the masks fit as a test for emptiness. With
   * null the item keeps its old data but is hidden.
   */
  #fill(item: BaseItem, mask: Node, rune: RuneLO | null): void {
    mask.active = rune === null;
    item.node.active = rune !== null;
    if (rune) item.data = { type: Entity.EEntityTypeRune, code: rune.code, num: 1 };
  }
}

@RegisterActConfig(CODE)
export class ActConfig338 implements ActConfig {
  view = ActView338;
  moduleInfo = {
    noticeFunc: (activity: number) => {
      // Without costs both fall to 0, and a missing loader counts as owning none, so no mark is
      // asked for.
      const [[type, code] = [0, 0]] = costsOf(activity);
      return (EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.hasNum ?? 0) > 0;
    },
  };
}
