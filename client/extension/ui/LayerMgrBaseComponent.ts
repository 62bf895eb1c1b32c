import type { BaseView } from '#client/extension/ui/BaseView';
import type { UILayerType } from '#client/extension/ui/UILayerType';
import { Component } from '#engine/Component';

/** What a layer does with the views that open and close on it. */
export abstract class LayerMgrBaseComponent extends Component {
  abstract readonly _layer: UILayerType;

  /** Places the view on the layer and gives its horizontal offset there. */
  addView(view: BaseView, _argument?: unknown): number {
    return view.layerNode.x;
  }

  abstract startTween(view: BaseView, argument?: unknown): void;

  onViewOpenDone(): void {}
  onViewCloseAnimationStart(): void {}
  onViewCloseDone(_key: number, _values: string[]): void {}
  onBeforeRestart(): void {}
}
