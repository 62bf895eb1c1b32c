import { FishLO } from '#client/config/lo/FishLO';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { COLOR_2_FONT_COLOR } from '#client/core/constant/quality';
import { BTN_COLOR } from '#client/core/constant/screen';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { ListView } from '#client/extension/list/ListView';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { FishModelComponent } from '#client/module/fishing/items/FishModelComponent';
import { attributesOf, type FishVo } from '#client/module/fishing/records';
import { FishTankModule } from '#client/module/fishTank/FishTankModule';
import type { FishTankAttrItemVo, FishTankFishItemVo } from '#client/module/fishTank/vos/FishTankVos';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { attrText } from '#client/pieces/item/HeroAttrItemComponent';
import { slotsOf, tankAttributes } from '#client/rules/fishTank';
import { Node } from '#engine/Node';

/** What somebody in the tank adds, its bonus included. */
@RefClass
export class FishTankAttrItem extends ListItemRenderComponent<FishTankAttrItemVo> {
  lb_tank_attr(): ChildState {
    return { string: `${this.data.attrName}${this.data.attrValue}` };
  }
}

/** A bag from the fair: somebody swims in it, it waits for somebody, or it isn't there yet. */
@RefClass
export class FishTankFishItem extends BaseComponent<FishTankFishItemVo> {
  @child(FishModelComponent, 'base_item_node') accessor fish!: FishModelComponent;
  @child(GameLabel) accessor fish_name_lb!: GameLabel;
  @child(ListView) accessor attr_list!: ListView<FishTankAttrItemVo>;
  @child(CommonButtonComponent) accessor change_btn!: CommonButtonComponent;
  @child(GameLabel) accessor click_lb!: GameLabel;
  @child(Node) accessor unlock_tip_gp!: Node;
  @child(GameLabel) accessor unlock_tip_lb!: GameLabel;
  @child(Node) accessor lock_img!: Node;
  @child(GameSprite) accessor img_bag!: GameSprite;
  @child(Node) accessor img_add!: Node;
  #isDirty = false;

  override setData(data: FishTankFishItemVo): void {
    super.setData(data);
    this.#isDirty = true;
  }

  protected override onLoad(): void {
    this.attr_list.setItemComponent(FishTankAttrItem);
    this.change_btn.onTap(this.#press, this);
  }

  protected override update(): void {
    if (!this.#isDirty) return;
    this.#isDirty = false;
    const { isNull, justShowFish, unlockLevel } = this.data;
    const isOpen = this.#isOpen;
    const fish = this.#fish;
    const row = FishLO.get(fish?.code ?? 0);
    this.fish.node.active = fish !== null;
    if (fish) this.fish.data = fish.code;
    this.img_bag.source = `fish_tank/new_ui/bag_${fish ? row!.color : isOpen ? 'empty' : 'none'}`;
    this.fish_name_lb.string = row?.name ?? (isOpen ? i18n('空位') : isNull ? '' : i18n('未解锁'));
    this.fish_name_lb.color = COLOR_2_FONT_COLOR[row?.color ?? 1] ?? '#FFFFFF';
    this.attr_list.dataProvider = fish ? this.#attributesOf(fish) : [];
    this.click_lb.node.active = this.img_add.active = isOpen && !fish && !justShowFish;
    this.lock_img.active = !isOpen && !isNull;
    this.unlock_tip_gp.active = !isOpen && unlockLevel !== undefined;
    this.unlock_tip_lb.string = i18n`鱼缸${unlockLevel ?? 0}级`;
    this.change_btn.node.active = isOpen && !justShowFish;
    this.change_btn.string = fish ? i18n('更换') : i18n('放入');
    this.change_btn.color = fish ? BTN_COLOR.BLUE : BTN_COLOR.GREEN;
  }

  get #level(): number {
    const { heroUuid, justShowFish, showFishTankLevel = 1 } = this.data;
    return justShowFish ? showFishTankLevel : (FishTankModule.Ins.getFishTankClientInfoByUuid(heroUuid)?.level ?? 1);
  }

  get #isOpen(): boolean {
    return this.data.pos <= slotsOf(this.#level, this.data.fishType);
  }

  get #fish(): FishVo | null {
    const { justShowFish, showFish, heroUuid, fishType, pos } = this.data;
    return justShowFish ? (showFish ?? null) : FishTankModule.Ins.fishAt(heroUuid, fishType, pos);
  }

  #attributesOf(fish: FishVo): FishTankAttrItemVo[] {
    return Object.entries(tankAttributes(this.#level, [attributesOf(fish)], this.data.breederAttrValue))
      .map(([type, value]) => ({ attrName: GeneralConfig.getAttrName(Number(type)), attrValue: attrText(Number(type), value, '+') }));
  }

  #press(): void {
    const { heroUuid, fishType, pos } = this.data;
    openView('FishTankChangeFishView', UILayerType.View, { heroUuid, fishType, pos });
  }
}
