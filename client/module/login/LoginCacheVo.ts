import { RefClass } from '#client/extension/basecore/RefDecorator';

/** What the start screen remembers on this device. */
@RefClass
export class LoginCacheVo {
  /** New players are led through their first steps. */
  isGuideOpen = true;
}
