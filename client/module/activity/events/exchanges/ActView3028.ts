import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ActView88 } from '#client/module/activity/acts/ActView88';

/** The market at the vegetable garden: a page of the hub. */
@RefClass
export class ActView3028 extends ActView88 {
  override skinName = 'activity/prefabs/views/ActView3028';
}
