import { BasePanel } from '#client/extension/ui/BasePanel';
import { ForActivity } from '#client/module/activity/base/activityScreen';

/** The pop-up of an activity. */
export abstract class ActivityBasePanel extends ForActivity(BasePanel) {}
