import { ConstLO } from '#client/config/ConstLO';
import { FishLO } from '#client/config/lo/FishLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { FISH_COLOR_CONFIG, FishingEventType } from '#client/module/fishing/FishingEnum';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { FishingProxy } from '#client/module/fishing/FishingProxy';
import { fishAttrRows } from '#client/module/fishing/items/FishIconItemComponent';
import { FishModelComponent } from '#client/module/fishing/items/FishModelComponent';
import { fishVoOf, sizeText } from '#client/module/fishing/records';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { SimpleAttrComponent } from '#client/pieces/item/SimpleAttrComponent';
import { fishPrice } from '#client/rules/fishing';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';

/** Look what I have got! The catch is held up, measured, and put away. */
@RefClass
export class FishDetailView extends BasePanel {
  override skinName = 'fishing/prefabs/fishDetailView';
  override isClickMaskerToClose = false;
  @child(GameSpine) accessor _boxImg!: GameSpine;
  @child(GameSpine) accessor _boxImg_effect!: GameSpine;
  @child(GameSprite) accessor img_gleam!: GameSprite;
  @child(FishModelComponent) accessor fish!: FishModelComponent;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_desc!: GameLabel;
  @child(GameLabel) accessor lb_size!: GameLabel;
  @child(GameLabel) accessor lb_type!: GameLabel;
  @child(ListView) accessor list_attr!: ListView<AttrRow>;
  @child(Node) accessor img_new!: Node;
  @child(GameLabel) accessor lb_new!: GameLabel;
  @child(CommonButtonComponent) accessor btn_sell!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_keep!: CommonButtonComponent;

  override init(): void {
    this.list_attr.setItemComponent(SimpleAttrComponent);
    this.loadComplete();
  }

  loadComplete(): void {
    this._boxImg.play('ui_diaodaola_02', true, true);
    this._boxImg_effect.play('ui_diaodaola', false, true);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_sell, () => FishingProxy.Ins.SellFishRequest({ uuids: [this.#caught!.uuid] }, [{ isSilent: true }]));
    this.needs.tap(this.btn_keep, this.#keep);
    // Put away, from here or elsewhere.
    this.needs.listen(FishingModule.Ins, FishingEventType.FishingInfoUpdate, () => void (this.#caught || this.close()));
  }

  override updateView(): void {
    const caught = this.#caught;
    // Nothing hangs there any more: a tap leads out.
    this.isClickMaskerToClose = !caught;
    if (!caught) return;
    const row = FishLO.get(caught.code)!;
    const look = FISH_COLOR_CONFIG[row.color]!;
    const { num = 0, maxSize = 0 } = FishingModule.Ins.fishingHistoryInfoMap.getValue(caught.code) ?? {};
    this.img_gleam.source = `fishing/new_ui/gleam_${Math.min(row.color, 6)}`;
    this.fish.data = caught.code;
    this.lb_name.string = row.name;
    this.lb_name.color = look.color;
    this.lb_desc.string = row.desc1;
    this.lb_type.string = row.typeName;
    this.lb_size.string = sizeText(caught.size);
    this.list_attr.dataProvider = fishAttrRows(fishVoOf(caught));
    this.img_new.active = num === 1 || caught.size === maxSize;
    this.lb_new.string = num === 1 ? i18n('第一次见') : i18n('新纪录');
    this.btn_sell.string = i18n`卖 ${fishPrice(caught, FishingModule.Ins.attributes)}渔币`;
    this.btn_keep.string = this.#isFull ? i18n('换掉一条旧的') : i18n('放进鱼箱');
    this.loadComplete();
    this.#leap();
  }

  get #caught() {
    return FishingModule.Ins.fishingInfo?.fish ?? null;
  }

  get #isFull(): boolean {
    return FishingModule.Ins.box.free.length >= ConstLO.number('FishingBoxCapacity');
  }

  #keep(): void {
    if (this.#isFull) openView('FishingBoxChangeView');
    else FishingProxy.Ins.KeepFishRequest({ swap: '' });
  }

  /** Out of the water and into the arms. */
  #leap(): void {
    const { node } = this.fish;
    const [{ y }, size] = [node, Math.abs(node.scaleY)];
    node.scale = size * 0.4;
    node.angle = -50;
    tween(node).to(0.42, { scale: size, angle: 8 }, easing.backOut).to(0.5, { angle: -4 }, easing.sineInOut).start();
    node.y = y;
  }
}
