import { FishingGroundLO } from '#client/config/lo/FishingGroundLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { FishingEventType } from '#client/module/fishing/FishingEnum';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { FishingProxy } from '#client/module/fishing/FishingProxy';
import { FishingGroundDataComponent } from '#client/module/fishing/items/FishingGroundDataComponent';
import { Node } from '#engine/Node';
import { ScrollView } from '#engine/ScrollView';
import { clone } from '#prefab/instantiate';

/** Postcards hang in two columns, one below the other. */
const [ODD, EVEN] = [157, 434];
const [FIRST, STEP] = [150.18, 220];
/** Half of what is seen at once; how much longer the list must be than the window before it scrolls. */
const [MIDDLE, WINDOW] = [448, 986];
const SCROLL = 0.7;

/** Where to fish: postcards from everywhere the line has been. */
@RefClass
export class FishingGroundView extends BasePanel {
  override skinName = 'fishing/prefabs/fishingGroundView';
  @child(Node) accessor _node_content!: Node;
  @child(Node) accessor _node_ground!: Node;
  @child(ScrollView) accessor newScrollView!: ScrollView;
  _groundItemlist: Node[] = [];

  override init(): void {
    this.root.keepAsPatterns(this._node_ground);
  }

  override initRunData(): void {
    this._node_content.destroyAllChildren();
    const { sceneId = 0, fishingLevel = 0 } = FishingModule.Ins.fishingInfo ?? {};
    let offset = 0;
    this._groundItemlist = FishingGroundLO.store.getValues().map((row) => {
      const card = clone(this._node_ground);
      card.setPosition(row.id % 2 ? ODD : EVEN, -STEP * (row.id - 1) - FIRST);
      if (row.id === sceneId) offset = -card.y;
      this._node_content.addChild(card);
      card.getComponent(FishingGroundDataComponent)!.data = row;
      const button = card.getComponent(GameButton)!;
      button.grayEffect.enabled = row.unlockLevel > fishingLevel;
      button.onTap(() => this.#enter(row));
      return card;
    });
    this.needs.later(0.1, () => {
      const { height } = this._node_content.parent!;
      this.newScrollView.scrollTo(0, partAt(offset, height) * Math.max(height - this.newScrollView.node.height, 0), SCROLL);
    });
  }

  override addEvents(): void {
    this.needs.listen(FishingModule.Ins, FishingEventType.FishingInfoUpdate, this._onRefreshInfo);
  }

  _onRefreshInfo(): void {
    this.updateView();
  }

  override updateView(): void {
    FishingModule.Ins.lookAtGrounds();
    for (const card of this._groundItemlist) card.getComponent(FishingGroundDataComponent)!.refresh();
  }

  #enter({ id, unlockLevel }: FishingGroundLO): void {
    const { fishingInfo, waitingFishing } = FishingModule.Ins;
    if (unlockLevel > (fishingInfo?.fishingLevel ?? 0)) return PopMgr.Ins.show(i18n`渔夫${unlockLevel}级后解锁`);
    if (waitingFishing) return PopMgr.Ins.show(i18n('先把这条鱼钓完吧'));
    if (id !== fishingInfo?.sceneId) FishingProxy.Ins.ChangeGroundRequest({ sceneId: id });
    this.close();
  }
}

/** How far down the list opens, from 0 to 1, so that the current ground is in sight. */
export function partAt(offset: number, height: number): number {
  if (offset > MIDDLE && height > WINDOW) return Math.min(Math.max((offset - MIDDLE) / (height - WINDOW), 0), 1);
  return offset > height - MIDDLE ? 1 : 0;
}
