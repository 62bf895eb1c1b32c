/*
 * Supplies pass configs with duePass as their claims hook, so a subclass has to add only its view.
 */
import type { ViewClass } from '#client/extension/ui/UIMgr';
import type { ActConfig, ActivityHooks } from '#client/module/activity/ActivityConfig';
import { duePass } from '#client/module/activity/passes/passState';

/** What all passes have in common. */
export abstract class PassActConfig implements ActConfig {
  abstract view: ViewClass;
  moduleInfo: ActivityHooks = { claims: duePass };
}
