import { RefClass } from '#client/extension/basecore/RefDecorator';
import { followLink, linkHandler } from '#client/extension/display/text/linkHandler';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { shell } from '#client/extension/shell/shell';
import { isWebAddress } from '#client/extension/utils/outsideText';

/** Opens the links of the rich text on its node in the device's browser: `<on click="openUrl" param="https://…">`. */
@RefClass
export class GameRichTextTouchHelper extends BaseComponent {
  protected override onEnable(): void {
    this.needs.on(this.node, 'link', this.follow);
  }

  @linkHandler
  openUrl(_touch: unknown, param: string): void {
    if (isWebAddress(param)) shell.openWindow(param);
  }

  private follow(touch: unknown, handler: string, param: string): void {
    followLink(this, handler, touch, param);
  }
}
