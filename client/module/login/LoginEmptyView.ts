import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseView } from '#client/extension/ui/BaseView';

const LONGEST = 30;

/** Takes the touches while the home screen comes in the place of the login screen and the opening scene plays. */
@RefClass
export class LoginEmptyView extends BaseView {
  override skinName = 'login/prefabs/view/login/LoginEmptyView';
  override isPlayDefaultCloseSound = false;

  override addEvents(): void {
    this.needs.later(LONGEST, () => this.close(true));
  }
}
