import { FishTypeLO } from '#client/config/lo/FishTypeLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { byWorth } from '#client/module/fishing/records';
import { FishTankEventType, FishTankModule } from '#client/module/fishTank/FishTankModule';
import { FishTankProxy } from '#client/module/fishTank/FishTankProxy';
import { FishTankChooseFishItem } from '#client/module/fishTank/items/FishTankChooseFishItem';
import type { FishTankChangeFishViewVo, FishTankChooseFishItemVo } from '#client/module/fishTank/vos/FishTankVos';
import { Node } from '#engine/Node';

/** The list is shorter while somebody lives at the place. */
const ScrollViewHeight = [595, 835] as const;
/** Of the title over the free fish: at the bottom while somebody lives at the place, else right above them. */
const TITLE_Y = [-448, 458] as const;
/** So many leave room for others below them. */
const FEW = 2;

/** Who shall swim here? */
@RefClass
export class FishTankChangeFishView extends BasePanel {
  override skinName = 'fish_tank/prefabs/fish_tank_change_fish_view';
  @child(ScrollerListComponent) accessor fish_list!: ScrollerListComponent<FishTankChooseFishItemVo>;
  @child(Node) accessor cur_fishing_gp!: Node;
  @child(GameLabel) accessor cur_fishing_lb!: GameLabel;
  @child(FishTankChooseFishItem) accessor cur_fishing_item!: FishTankChooseFishItem;
  @child(GameLabel) accessor my_fish_num_lb!: GameLabel;
  @child(GameLabel) accessor my_fish_desc_lb!: GameLabel;
  @child(GameButton) accessor btn_empty!: GameButton;
  @child(Node) accessor gp_crowd!: Node;
  #data!: FishTankChangeFishViewVo;

  override init(): void {
    this.fish_list.setItemComponent(FishTankChooseFishItem);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_empty, () => openView('FishingMainView'));
    // The choice is made, or somebody has left.
    this.needs.listen(FishTankModule.Ins, FishTankEventType.FishTankClientInfoUpdate, this.close);
  }

  override updateView(data: FishTankChangeFishViewVo): void {
    this.#data = data;
    const { heroUuid, fishType, pos } = data;
    const current = FishTankModule.Ins.fishAt(heroUuid, fishType, pos);
    this.cur_fishing_gp.active = current !== null;
    this.cur_fishing_lb.string = i18n('住在这里的是');
    if (current) this.cur_fishing_item.data = { fish: current, isCurrent: true, press: () => this.#takeOut(current.uuid) };
    const free = FishTankModule.Ins.freeFish(fishType).sort(byWorth);
    const { name = '' } = FishTypeLO.get(fishType) ?? {};
    this.my_fish_num_lb.string = i18n`鱼箱里的${name}：${free.length}条`;
    this.my_fish_desc_lb.string = i18n('鱼缸里的鱼会把本事借给它的主人');
    const { node } = this.fish_list;
    const bottom = node.y - node.height / 2;
    node.height = ScrollViewHeight[current ? 0 : 1];
    this.my_fish_num_lb.node.y = TITLE_Y[current ? 0 : 1];
    node.y = bottom + node.height / 2;
    this.gp_crowd.active = free.length > 0 && free.length <= (current ? FEW : FEW + 1);
    this.fish_list.dataProvider = free.map((fish) => ({
      fish,
      isCurrent: false,
      press: () => FishTankProxy.Ins.PutInFishTankRequest({ heroUuid, pos, uuid: fish.uuid }),
    }));
  }

  #takeOut(uuid: string): void {
    FishTankProxy.Ins.TakeOutFishTankRequest({ heroUuid: this.#data.heroUuid, uuid });
  }
}
