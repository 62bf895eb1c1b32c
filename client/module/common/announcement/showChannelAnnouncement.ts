import { commonModule } from '#client/core/byName';
import { AnnouncementPanelType } from '#client/module/common/announcement/AnnouncementPanelType';

/** For the buttons that lead there. */
export function showChannelAnnouncement(): void {
  commonModule()?.getAnnouncementAndOpen(AnnouncementPanelType.Channel);
}
