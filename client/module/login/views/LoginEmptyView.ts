import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseView } from '#client/extension/ui/BaseView';
import { Drawing } from '#engine/Drawing';

const LONGEST = 30;
const NIGHT = '#1E2A7C';

/** Takes the touches while the home screen comes in the place of the login screen and the opening scene plays. */
@RefClass
export class LoginEmptyView extends BaseView {
  override skinName = 'login/prefabs/view/login/LoginEmptyView';
  override isPlayDefaultCloseSound = false;

  /** The home screen stays unseen until the opening scene lies over it. */
  cover(): void {
    const { left, right, top, bottom } = this.root;
    this.root.addComponent(Drawing).area([[left, top], [right, top], [right, bottom], [left, bottom]], NIGHT);
  }

  override addEvents(): void {
    this.needs.later(LONGEST, () => this.close(true));
  }
}
