import type { BaseView } from '#client/extension/ui/BaseView';
import { UILayerType } from '#client/extension/ui/UILayerType';

export type Shown = { view: BaseView; layer: UILayerType; settled: boolean };

/** What a screen covers that has come to rest goes on unseen, and costs no drawing. Views of one layer come in the order in which they lie. */
export function drawSeen(views: Shown[]): void {
  let isSeen = true;
  for (const { view, layer, settled } of views.sort((one, other) => one.layer - other.layer).reverse()) {
    view.layerNode.drawn = isSeen;
    // The main screens slide past each other.
    if (settled && view.isOpaque && layer !== UILayerType.FullScreen) isSeen = false;
  }
}
