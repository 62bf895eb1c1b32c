import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { Layout } from '#engine/Layout';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** A celebration with a sheet that unrolls. It can be closed once all of it is seen. */
export abstract class SheetPanel extends BasePanel {
  @child(Node) accessor layoutGroup!: Node;
  @child(Node) accessor maskNode!: Node;
  @child(Node) accessor closeTips!: Node;

  /** Takes the height that the sheet needs for what now stands on it. */
  protected measureSheet(): void {
    this.isClickMaskerToClose = false;
    this.#setLayouts(true);
  }

  protected unrollSheet(): void {
    const { maskNode } = this;
    const { height } = maskNode;
    this.#setLayouts(false);
    stopTweens(maskNode);
    UIUtils.setNodeRenderAble(maskNode, true);
    maskNode.height = 0;
    tween(maskNode).to(0.4, { height }).call(() => {
      UIUtils.setNodeRenderAble(this.closeTips, true);
      this.isClickMaskerToClose = true;
    }).start();
  }

  #setLayouts(enabled: boolean): void {
    for (const node of [this.maskNode, this.layoutGroup]) {
      const layout = node.getComponent(Layout)!;
      layout.enabled = enabled;
      if (enabled) layout.updateLayout();
    }
  }
}
