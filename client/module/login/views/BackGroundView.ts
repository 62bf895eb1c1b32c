import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { Node } from '#engine/Node';
import { screen } from '#engine/screen';
import { TouchType, type Touch } from '#engine/Touches';

/** Covers what a wide window shows beside the game. */
@RefClass
export class BackGroundView extends BaseView {
  override skinName = 'login/prefabs/view/login/BackGroundView';
  /** Only the covers take touches, not the game between them. */
  override isBlockInputEvents = false;
  override ignoreWidgetTopAdjust = true;
  override ignoreWidgetBottomAdjust = true;
  @child(Node) accessor img_left!: Node;
  @child(Node) accessor img_right!: Node;

  override init(): void {
    for (const cover of [this.img_left, this.img_right]) cover.on(TouchType.Start, (touch: Touch) => touch.keep());
  }

  /** Called again whenever the window changes. */
  override initRunData(): void {
    for (const cover of [this.img_left, this.img_right]) cover.width = (screen.visibleWidth - this.root.width) / 2;
  }
}
