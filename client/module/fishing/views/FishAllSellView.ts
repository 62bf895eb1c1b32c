import { FishColorLO } from '#client/config/lo/FishColorLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { FISH_COLOR_CONFIG } from '#client/module/fishing/FishingEnum';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { FishingProxy } from '#client/module/fishing/FishingProxy';
import { FishingHostListItem, type Choice } from '#client/module/fishing/items/FishingHostListItem';
import { colorOf, type FishVo } from '#client/module/fishing/records';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { fishPrice } from '#client/rules/fishing';

/** Everything up to a colour goes to the market at once. */
@RefClass
export class FishAllSellView extends BasePanel {
  override skinName = 'fishing/prefabs/fishAllSellView';
  @child(ListView) accessor list_color!: ListView<Choice>;
  @child(GameLabel) accessor lb_sum!: GameLabel;
  @child(CommonButtonComponent) accessor btn_ok!: CommonButtonComponent;
  #colors = new Set([1, 2]);

  override init(): void {
    this.list_color.setItemComponent(FishingHostListItem);
    this.list_color.addItemTouchEvent((_node, index) => this.#toggle(this.list_color.dataProvider[index]!.value), this);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_ok, this.#sell);
  }

  override updateView(): void {
    this.list_color.dataProvider = FishColorLO.store.getValues().map(({ color, name }) => ({
      value: color,
      text: i18n`${name}色${FishingModule.Ins.box.free.filter(({ code }) => colorOf(code) === color).length}条`,
      color: FISH_COLOR_CONFIG[color]?.color,
      isChosen: this.#colors.has(color),
    }));
    const { attributes } = FishingModule.Ins;
    this.lb_sum.string = i18n`共${this.#sold.length}条，得${this.#sold.reduce((sum, fish) => sum + fishPrice(fish, attributes), 0)}渔币`;
    this.btn_ok.grayEffect.enabled = !this.#sold.length;
  }

  get #sold(): FishVo[] {
    return FishingModule.Ins.box.free.filter(({ code }) => this.#colors.has(colorOf(code)));
  }

  #toggle(color: number): void {
    if (!this.#colors.delete(color)) this.#colors.add(color);
    this.updateView();
  }

  #sell(): void {
    if (!this.#sold.length) return;
    FishingProxy.Ins.SellFishRequest({ uuids: this.#sold.map(({ uuid }) => uuid) });
    this.close();
  }
}
