import { named } from '#client/extension/basecore/RefDecorator';
import type { GameButton } from '#client/extension/display/GameBtn/GameButton';
import type { Needs } from '#client/extension/ui/Needs';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import type { NoticeParams } from '#client/module/notice/NoticeImg';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import type { Node } from '#engine/Node';

type Options = {
  /** What shows and hides, and bears the red point. */
  node?: Node;
  mark?: NoticeParams;
  /** What else the screen says of the activity. */
  update?: (isOpen: boolean) => void;
};

/** A button on the screen of another feature that leads to an activity: it is there while the activity runs. */
export function activityButton(needs: Needs, button: GameButton, code: number, { node = button.node, mark, update }: Options = {}): void {
  const activities = named('ActivityModule');
  const renew = (): void => {
    const isOpen = activities?.isOpen(code) === true;
    node.active = isOpen;
    update?.(isOpen);
  };
  renew();
  if (!activities) return;
  const notice = NoticeType.makeActivityType(code);
  redPoint(needs, notice, node, mark);
  needs.listen(HangUpModule.Ins, HangUpModuleEventType.UpdateBtns, renew);
  needs.tap(button, () => activities.openViewByCode(code));
}
