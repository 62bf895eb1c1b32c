import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { BagProxy } from '#client/module/bag/BagProxy';
import { BagItemUseComp, type Outcome } from '#client/module/bag/items/BagItemUseComp';
import type { ItemUse } from '#client/module/bag/views/BagNonselectableItemUsePanel';
import { ChosenOutcome } from '#client/module/bag/views/ChosenOutcome';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { MultOptGroup } from '#client/pieces/item/MultOptGroup';
import { chipRecipe, choicesOf, contentsOf, dressIn } from '#client/rules/items';
import { Node } from '#engine/Node';
import { Widget } from '#engine/Widget';

/** How high the number chooser and the main button reach, from the lower edge. */
const [ABOVE_CHOOSER, ABOVE_BUTTON] = [230, 150];
const GAP = 12;

/** Opens a box, or turns chips into what they are chips of, and shows what comes out. */
@RefClass
export class BagItemUseView extends BasePanel {
  override skinName = 'bag/prefabs/view/bagItemUseView';
  @child(ScrollerListComponent) accessor ScrollView!: ScrollerListComponent<Outcome>;
  @child(Node) accessor chipNode!: Node;
  @child(BagItemUseComp) accessor bagItems!: BagItemUseComp;
  @child(GameLabel) accessor lbNode!: GameLabel;
  @child(MultOptGroup) accessor gp_oper!: MultOptGroup;
  @child(CommonButtonComponent) accessor btn_confirm!: CommonButtonComponent;
  readonly #chosen = this.part(ChosenOutcome, 'gp_chosen');
  #use!: ItemUse;
  #outcomes: Outcome[] = [];

  override init(): void {
    this.ScrollView.setItemComponent(BagItemUseComp);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_confirm, this.#confirm);
    this.needs.tap(this.#chosen.btn_detail, () => this.#chosen.showDetails());
    this.needs.tapItem(this.ScrollView, this.#choose);
    this.needs.listen(BagModule.Ins, BagModuleEventType.UseBagItem, this.close);
    this.needs.listen(BagModule.Ins, BagModuleEventType.CompoundBagItem, this.close);
  }

  override updateView(use: ItemUse): void {
    this.#use = use;
    const { config } = use.itemInfo;
    const recipe = chipRecipe(config);
    const count = use.maxNum ?? use.itemInfo.hasNum;
    // A hero needs a dress only once.
    const most = dressIn(config) ? Math.min(1, count) : Math.floor(count / (recipe?.chips ?? 1));
    Object.assign(this.gp_oper, { min: Math.min(1, most), max: most, num: 1 });
    this.gp_oper.node.active = most > 1;
    if (recipe) this.updateChipItem();
    else this.updateGiftBagItem();
  }

  updateChipItem(): void {
    this.btn_confirm.string = i18n('合 成');
    this.#show([chipRecipe(this.#use.itemInfo.config)!.result], false, [700, 920]);
  }

  updateGiftBagItem(): void {
    this.btn_confirm.string = i18n('使 用');
    const { config } = this.#use.itemInfo;
    const choices = choicesOf(config);
    const outcomes = choices.length ? choices.map(({ thing }) => thing) : contentsOf(config);
    this.#show(outcomes, choices.length > 1, [650, this.gp_oper.node.active ? 1000 : 890]);
  }

  #show(things: readonly RewardTriple[], isOptional: boolean, [width, height]: [number, number]): void {
    const { color, desc } = this.#use.itemInfo;
    this.#outcomes = things.map(([type, code, num], index) => ({ type, code, num, isSelect: false, color, index, isShowToggle: isOptional }));
    const isSingle = things.length === 1;
    this.ScrollView.node.active = !isSingle;
    this.chipNode.active = isSingle;
    this.lbNode.string = desc;
    this.#makeRoom(isOptional);
    if (isSingle) this.bagItems.data = this.#outcomes[0]!;
    else this.ScrollView.dataProvider = this.#outcomes;
    if (isSingle) this.root.setSize(580, 520);
    else this.root.setSize(width, height);
  }

  /** Where the player chooses, the list leaves room for what he has chosen. */
  #makeRoom(isOptional: boolean): void {
    const { root } = this.#chosen;
    const bottom = this.gp_oper.node.active ? ABOVE_CHOOSER : ABOVE_BUTTON;
    root.active = isOptional;
    if (isOptional) this.#chosen.show(this.#use.itemInfo, i18n('先选一个吧'));
    Object.assign(root.getComponent(Widget)!, { bottom }).align();
    Object.assign(this.ScrollView.node.getComponent(Widget)!, { bottom: isOptional ? bottom + root.height + GAP : bottom }).align();
  }

  #choose(_node: Node, chosen: number): void {
    const outcome = this.#outcomes[chosen];
    if (!outcome?.isShowToggle) return;
    this.#chosen.show(EntityDataLoader.Ins.getDataLoader(outcome)!);
    this.#outcomes = this.#outcomes.map((outcome, index) => ({ ...outcome, isSelect: index === chosen }));
    this.ScrollView.replaceAll(this.#outcomes);
  }

  #confirm(): void {
    const { code, config, name } = this.#use.itemInfo;
    const { num } = this.gp_oper;
    const chosen = this.#outcomes.find(({ isSelect }) => isSelect);
    if (!num) return PopMgr.Ins.show(i18n`${name}不足`);
    if (chipRecipe(config)) return BagProxy.Ins.CompoundRequest({ code, num });
    if (this.#outcomes.some(({ isShowToggle }) => isShowToggle) && !chosen) return PopMgr.Ins.show(i18n('先选一个吧'));
    BagProxy.Ins.UsePropRequest({ code, num, choice: choicesOf(config)[chosen?.index ?? 0]?.choice ?? 0 });
  }
}
