import type { AnnouncementPanelType } from '#client/module/common/announcement/AnnouncementPanelType';

/** Where it is kept that the player doesn't want to see a kind of announcement by itself. */
export const stopKey = (type: AnnouncementPanelType): string => `StopAutoAnnouncement${type}`;
