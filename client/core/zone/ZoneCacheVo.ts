import { RefClass } from '#client/extension/basecore/RefDecorator';

/** The zone that was picked on this device, empty for none. */
@RefClass
export class ZoneCacheVo {
  localZone = '';
}
