import type { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseView } from '#client/extension/ui/BaseView';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityModuleEventType as Event } from '#client/module/activity/ActivityModuleEventType';
import { COMMUNITY, isThere } from '#client/module/community/communityData';

export type ZoneTexts = Partial<Record<ZoneType, Readonly<Record<string, string>>>>;

/** One of the houses of the community: empty as long as the host has told nothing of it. */
export abstract class CommunityTab extends BaseView {
  /** By the names of the labels and `buttons`; other zones keep what the screen has. */
  protected abstract readonly texts: ZoneTexts;
  protected readonly buttons: Readonly<Record<string, string>> = { lb_btn: 'btn_go' };

  override addEvents(): void {
    this.needs.listen(ActivityModule.Ins, Event.DATA_UPDATE, (_type: Event, [code]: [code: number]) => void (code === COMMUNITY && this.updateView()));
  }

  override updateView(): void {
    if (!isThere()) return;
    this.fill();
    for (const [name, text] of Object.entries(this.texts[ZoneUtils.Ins.area] ?? {})) {
      const [label] = this.root!.find(this.buttons[name] ?? name)!.getComponentsInChildren(GameLabel);
      if (label) label.string = i18n(text);
    }
  }

  protected abstract fill(): void;
}
