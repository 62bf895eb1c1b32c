import { GashaponEntryLO } from '#client/config/lo/GashaponEntryLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ColorUtils } from '#client/extension/utils/ColorUtils';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import { CommonIconWithNumComponent } from '#client/module/common/items/CommonIconWithNumComponent';
import { GashaponModule, GashaponModuleEventType, type Draw } from '#client/module/gasha/GashaponModule';
import { GashaponResultItem } from '#client/module/gasha/items/GashaponResultItem';
import { HeroGetView } from '#client/module/hero/views/HeroGetView';
import { EColorType_Common_Enum as Color, EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import type { DrawnItem_Gashapon_S2C } from '#client/proxy/proto/GashaponProto';
import { EPropertyType_Property_Enum as Property } from '#client/proxy/proto/PropertyProto';
import { Node } from '#engine/Node';
import { Toggle, TOGGLED } from '#engine/Toggle';
import { stopTweens, tween } from '#engine/tween';

/** The finest that has come out so far colours the room. */
const DUSK = 0x2f8fa8;
const GROUNDS: Record<number, number> = {
  [Color.EColorTypeGreen]: 0x3f9f5c,
  [Color.EColorTypeBlue]: 0x3a8fe0,
  [Color.EColorTypePurple]: 0x9a50dc,
  [Color.EColorTypeOrange]: 0xf28a30,
  [Color.EColorTypeRed]: 0xe8453f,
  [Color.EColorTypeLegend]: 0xe8a820,
};
/** In seconds: until the light has gone in which the cat gave its lantern. */
const DAZZLED = 0.35;
/** From the hub of the wheel to its lanterns. */
const REACH = 262;

/** What a draw has brought: the lanterns open one after the other, and the finest of the new heroes introduce themselves. */
@RefClass
export class GashaponResultView extends BaseView {
  override skinName = 'gacha/prefabs/gashaponResultView';
  override isOpaque = true;
  override useDefaultAnimation = false;
  @child(GameSprite) accessor bg_img!: GameSprite;
  @child(ListView) accessor reward_item!: ListView<DrawnItem_Gashapon_S2C>;
  @child(Node) accessor gp_otherRewards!: Node;
  @child(Node) accessor flash!: Node;
  @child(CommonIconWithNumComponent) accessor haveInfo_money!: CommonIconWithNumComponent;
  @child(CommonIconWithNumComponent) accessor haveInfo_item!: CommonIconWithNumComponent;
  @child(CommonIconWithNumComponent) accessor cost_1!: CommonIconWithNumComponent;
  @child(CommonIconWithNumComponent) accessor cost_10!: CommonIconWithNumComponent;
  @child(Node) accessor gp_choices!: Node;
  @child(GameButton) accessor btn_confirm!: GameButton;
  @child(GameButton) accessor btn_once!: GameButton;
  @child(GameButton) accessor btn_tenfold!: GameButton;
  @child(Toggle) accessor toggle_skip!: Toggle;
  #draw!: Draw;
  /** How many lanterns are open. */
  #opened = 0;
  #isIntroducing = false;

  override init(): void {
    this.reward_item.setItemComponent(GashaponResultItem);
  }

  override initRunData(draw: Draw): void {
    this.#draw = draw;
    this.#opened = 0;
    this.#isIntroducing = false;
    this.toggle_skip.isChecked = GashaponModule.Ins.isSkipping;
  }

  override addEvents(): void {
    CommonEffectUtils.holdWhile(this.needs);
    this.needs.tap(this.btn_confirm, this.close);
    this.needs.tap(this.btn_once, () => GashaponModule.Ins.draw(this.#draw.entry, 1));
    this.needs.tap(this.btn_tenfold, () => GashaponModule.Ins.draw(this.#draw.entry, 10));
    this.needs.listen(GashaponModule.Ins, GashaponModuleEventType.Drawn, () => this.close());
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this.#showHoldings);
    this.needs.listen(UIMgr.Ins, UIEventType.Close, (_type, [name]) => name === HeroGetView.name && this.#goOn());
    this.needs.on(this.toggle_skip.node, TOGGLED, this.#skip);
  }

  override updateView(): void {
    const { entry, items } = this.#draw;
    this.reward_item.dataProvider = items;
    this.#seat(items);
    const [type, code, num] = GashaponEntryLO.get(entry)!.costs.triples[0]!;
    this.cost_1.data = [type, code, GashaponModule.Ins.isFree(entry) ? 0 : num];
    this.cost_10.data = [type, code, num * 10];
    this.#showHoldings();
    this.#colorGround();
    this.gp_choices.active = false;
    this.gp_otherRewards.active = false;
    stopTweens(this.flash);
    this.flash.active = !GashaponModule.Ins.isSkipping;
    if (GashaponModule.Ins.isSkipping) return this.#openAll();
    this.flash.opacity = 255;
    tween(this.flash).to(DAZZLED, { opacity: 0 }).start();
    this.#cells.forEach((cell, index) => cell.drop(index * 0.06, () => index === items.length - 1 && this.#openNext()));
  }

  override onClose(): void {
    for (const cell of this.#cells) cell.open();
    if (GashaponModule.Ins.temData === this.#draw) GashaponModule.Ins.temData = null;
  }

  /** The finest gets the hub of the wheel, and the others sit round him. */
  #seat(items: Draw['items']): void {
    const finest = items.reduce((best, { color, isNew }, index) => {
      const { color: most, isNew: wasNew } = items[best]!;
      return color > most || (color === most && isNew && !wasNew) ? index : best;
    }, 0);
    this.#cells.forEach((cell, index) => {
      const angle = ((index - Number(index > finest)) / (items.length - 1)) * Math.PI * 2;
      const isFinest = index === finest;
      if (isFinest) cell.node.setPosition(0, 0);
      else cell.node.setPosition(Math.sin(angle) * REACH, Math.cos(angle) * REACH);
      cell.seat(isFinest);
    });
  }

  #showHoldings(): void {
    const [type, code] = GashaponEntryLO.get(this.#draw.entry)!.costs.triples[0]!;
    this.haveInfo_item.data = owned(type, code);
    for (const [button, times] of [[this.btn_once, 1], [this.btn_tenfold, 10]] as const) {
      button.grayEffect.enabled = !GashaponModule.Ins.canPay(this.#draw.entry, times);
    }
    this.haveInfo_money.data = owned(Entity.EEntityTypeMoney, Property.EPropertyTypeDiamond);
  }

  #openNext(): void {
    const cell = this.#cells[this.#opened];
    if (!cell) return this.#finish();
    const { type, code, color, isNew } = this.#draw.items[this.#opened++]!;
    const comesForward = type === Entity.EEntityTypeHero && isNew && (color >= Color.EColorTypeOrange || this.#cells.length === 1);
    cell.unwrap(() => this.#colorGround(), () => {
      if (!comesForward) return this.#openNext();
      this.#isIntroducing = true;
      UIMgr.Ins.open(HeroGetView, UILayerType.View, { code });
    });
  }

  #goOn(): void {
    if (!this.#isIntroducing) return;
    this.#isIntroducing = false;
    this.#openNext();
  }

  #skip(isSkipping: boolean): void {
    GashaponModule.Ins.isSkipping = isSkipping;
    if (isSkipping && !this.#isDone) this.#openAll();
  }

  #openAll(): void {
    this.#opened = this.#cells.length;
    for (const cell of this.#cells) cell.open();
    this.#colorGround();
    this.#finish();
  }

  #colorGround(): void {
    const finest = Math.max(0, ...this.#draw.items.slice(0, this.#opened).map(({ color }) => color));
    this.bg_img.color = ColorUtils.hexToCCColor(GROUNDS[finest] ?? DUSK);
  }

  #finish(): void {
    this.gp_choices.active = true;
    CommonEffectUtils.goOn(GashaponModule.Ins);
    this.gp_otherRewards.active = this.#draw.items.some(({ type, isNew }) => type === Entity.EEntityTypeHero && !isNew);
  }

  get #isDone(): boolean {
    return this.gp_choices.active;
  }

  get #cells(): GashaponResultItem[] {
    return this.#draw.items.map((_, index) => this.reward_item.getItemByIndex(index)!.getComponent(GashaponResultItem)!);
  }
}

const owned = (type: number, code: number) => [type, code, EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.hasNum ?? 0] as const;
