/*
 * Shows one line about the section being challenged, refreshed on each event from HangUpModule.
 * That module is looked up by name each time, so the view also works while it isn't there.
 */
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';

const CHALLENGE_INFO_UPDATE = 6;

/** Says on the dark screen how far the heroes have come meanwhile. */
@RefClass
export class PowerSaveDescView extends BaseView {
  override skinName = 'login/prefabs/view/login/PowerSaveDescView';
  override isBlockInputEvents = false;
  @child(GameLabel) accessor lb_progress!: GameLabel;

  override addEvents(): void {
    const campaign = named('HangUpModule');
    if (campaign) this.needs.listen(campaign, CHALLENGE_INFO_UPDATE, this.updateView);
  }

  override updateView(): void {
    // The event's own arguments are ignored and the section is read afresh. A missing module,
    // missing info or section 0 all lead to the general sentence.
    const section = named('HangUpModule')?.challengeInfo?.sectionId;
    this.lb_progress.string = section ? i18n`伙伴们正在挑战第${section}关` : i18n('伙伴们正在继续冒险');
  }
}
