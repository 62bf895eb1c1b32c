import { FishLO } from '#client/config/lo/FishLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { FISH_COLOR_CONFIG } from '#client/module/fishing/FishingEnum';
import type { HostCatch } from '#client/module/fishing/HostFishing';
import { colorOf } from '#client/module/fishing/records';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';

type Heap = { code: number; num: number; kept: number };

/** Fish of one kind that came up while nobody looked. */
@RefClass
export class HostCatchItem extends ListItemRenderComponent<Heap> {
  img_frame(): ChildState {
    return { source: FISH_COLOR_CONFIG[colorOf(this.data.code)]?.colorIcon };
  }

  img_fish(): ChildState {
    return { source: ResPathUtils.getShuzhiPath(FishLO.get(this.data.code)!.icon) };
  }

  lb_num(): ChildState {
    return { string: `x${this.data.num}` };
  }

  lb_kept(): ChildState {
    return { string: this.data.kept ? i18n`留下${this.data.kept}` : i18n('卖掉了'), color: this.data.kept ? '#8FF07A' : '#BFE4EE' };
  }
}

/** The robot hands over what it has caught meanwhile. */
@RefClass
export class FishingHostResultView extends BasePanel {
  override skinName = 'fishing/prefabs/fishingHostResultView';
  @child(ListView) accessor list_catch!: ListView<Heap>;
  @child(GameLabel) accessor lb_sum!: GameLabel;
  @child(CommonButtonComponent) accessor btn_ok!: CommonButtonComponent;

  override init(): void {
    this.list_catch.setItemComponent(HostCatchItem);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_ok, this.close);
  }

  override updateView({ catches }: { catches: readonly HostCatch[] }): void {
    const heaps = new Map<number, Heap>();
    for (const { code, isKept } of catches) {
      const heap = heaps.get(code) ?? { code, num: 0, kept: 0 };
      heaps.set(code, { code, num: heap.num + 1, kept: heap.kept + (isKept ? 1 : 0) });
    }
    this.list_catch.dataProvider = [...heaps.values()].sort((a, b) => colorOf(b.code) - colorOf(a.code));
    this.lb_sum.string = i18n`一共钓上${catches.length}条，留下${catches.filter(({ isKept }) => isKept).length}条`;
  }
}
