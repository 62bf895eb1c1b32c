import { RefClass } from '#client/extension/basecore/RefDecorator';

/** A value that counts for one day. */
@RefClass
export class UserCacheVo {
  date = '';
  data: unknown = null;
}
