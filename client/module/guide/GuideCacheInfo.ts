import { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';

/** What the guide remembers on this device. */
@RefClass
export class GuideCacheInfo {
  adventureEventRecord = new List<number>();
  /** Numbers of the opening scenes that have been played. */
  openSceneRecord = new List<number>();
}
