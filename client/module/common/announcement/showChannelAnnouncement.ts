/*
 * Asks the registered CommonModule to open the channel announcement, and does nothing where none
 * is found.
 */
import { named } from '#client/extension/basecore/RefDecorator';
import { AnnouncementPanelType } from '#client/module/common/announcement/AnnouncementPanelType';

/** For the buttons that lead there. */
export function showChannelAnnouncement(): void {
  named('CommonModule')?.getAnnouncementAndOpen(AnnouncementPanelType.Channel);
}
