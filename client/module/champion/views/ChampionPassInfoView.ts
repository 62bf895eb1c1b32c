import { ChampionLO } from '#client/config/lo/ChampionLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { ChampionProxy } from '#client/module/champion/ChampionProxy';
import type { ChampionPass_Champion_S2C } from '#client/proxy/proto/ChampionProto';

/** So many are in sight at once. */
const MOST_ROWS = 6;
/** Room for the one who waits where nobody has passed. */
const NOBODY = 280;

/** Who is stuck sees how others did it, with the least power first. */
@RefClass
export class ChampionPassInfoView extends BasePanel {
  override skinName = 'champion/prefabs/championPassInfoView';
  @child(GameLabel) accessor lb_floor!: GameLabel;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<ChampionPass_Champion_S2C & { rank: number }>;

  override initRunData(_data: { id: number } | null): void {}

  override updateView(data: { id: number } | null): void {
    const id = data?.id ?? 1;
    this.lb_floor.string = ChampionLO.get(id)?.name ?? '';
    this.#show([]);
    // Whether anybody has passed is known only with the answer.
    this.list.emptyTip!.active = false;
    ChampionProxy.Ins.GetPassInfoRequest({ id }, [(passes: readonly ChampionPass_Champion_S2C[]) => {
      if (this.visible) this.#show(passes);
    }]);
  }

  /** The panel is as high as the list. */
  #show(passes: readonly ChampionPass_Champion_S2C[]): void {
    const { item, layout, node } = this.list;
    const { gapY, paddingTop, paddingBottom } = layout!;
    node.height = passes.length ? Math.min(MOST_ROWS, passes.length) * (item.height + gapY) - gapY + paddingTop + paddingBottom : NOBODY;
    this.list.dataProvider = passes.map((pass, index) => ({ ...pass, rank: index + 1 }));
  }
}
