import { commonModule } from '#client/core/byName';
import { i18n } from '#client/core/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { AnnouncementPanelType } from '#client/module/common/announcement/AnnouncementPanelType';

/** For the buttons that lead there. The board holds what was last fetched: there may be nothing new. */
export function showChannelAnnouncement(): void {
  if (commonModule()?.channelAnnouncement?.titles.length) commonModule()?.getAnnouncementAndOpen(AnnouncementPanelType.Channel);
  else PopMgr.Ins.show(i18n('暂无公告'));
}
