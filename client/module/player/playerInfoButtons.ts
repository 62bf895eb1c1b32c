import { PerformType } from '#client/core/constant/platform';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import type { ViewName } from '#client/extension/ui/openView';
import { showChannelAnnouncement } from '#client/module/common/announcement/showChannelAnnouncement';
import { openCustomerService } from '#client/module/player/customerService';
import { canCollect, collectGame } from '#client/module/player/favourite';
import { PlayerModule } from '#client/module/player/PlayerModule';

/** Opens a view by its name, as long as that is part of this build, or does something of its own. */
type PanelButton = { view?: ViewName; tap?: () => void; isShown?: () => boolean };

const isOn = (key: PerformType, value: unknown = 0): boolean => Boolean(SDKMgr.Ins.getPerformConfig(key, value));

/** What the player's own card leads to, by the names of its buttons. */
export const PLAYER_INFO_BUTTONS: Record<string, PanelButton> = {
  btn_changeName: { view: 'ChangeRoleNamePanel' },
  btn_changeAvatar: { view: 'ModifyAvatarPanel' },
  btn_announce: { tap: showChannelAnnouncement },
  btn_setting: { view: 'SettingPanel' },
  btn_switchServer: { view: 'LoginServersPanel' },
  btn_kefu: { tap: openCustomerService },
  btn_giftCode: { view: 'ActView14' },
  btn_liveSteam: { view: 'GameLiveSteamEntrance', isShown: () => isOn(PerformType.LiveSteam) },
  btn_bindPhone: {
    view: 'BindPhonePanel',
    isShown: () => isOn(PerformType.BindPhoneKefu, '') && PlayerModule.Ins.hasBindPhoneQualification,
  },
  btn_collect: { tap: collectGame, isShown: canCollect },
  btn_go_bind: {
    isShown: () => ZoneUtils.Ins.area === ZoneType.KR && !PlayerModule.Ins.hasBindPhone,
    tap: () => SDKMgr.Ins.sdk.cmd({ type: 'BindPhone' }, (answer) => SDKMgr.Ins.jscb('BindPhone', answer)),
  },
};
