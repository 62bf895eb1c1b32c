import { selfNamed } from '#client/core/constant/selfNamed';
import { ADV_FUNTION_NAME_TO_KEY, type ADV_FUNTION_NAME as AdPlace } from '#client/rules/advertisements';

/** The kind of client that the launch record names. */
export enum CLIENT_TYPE {
  H5,
  Native,
  Xyx,
  Qqzone,
  iOS,
  Android,
}

/** From the operating system's name, as `DeviceUtils.getOs` gives it, to its code. */
export const os2Id: Record<string, number> = { Unknown: 0, Windows: 1, 'OS X': 2, Linux: 3, iOS: 4, Android: 5 };

export enum CMD_RESULT {
  Success = 'success',
  Fail = 'fail',
  Cancel = 'cancel',
}

export enum UploadAvatarStatus {
  None,
  Choosing,
  Uploading,
  UploadDone,
  /** Uploaded, now being checked. */
  isShenhe,
}

export { ADV_FUNTION_NAME_TO_KEY };
export type ADV_FUNTION_NAME = AdPlace;
export const ADV_FUNTION_NAME = selfNamed(Object.keys(ADV_FUNTION_NAME_TO_KEY) as ADV_FUNTION_NAME[]);

/** The keys of the remote switches. */
export const PerformType = selfNamed([
  // Log, login and start
  'LogOpen',
  'isLoginInfoCache',
  'CloseAutoLogin',
  'CloseGuide',
  'isShenhe',
  'FakeGame',
  'MinGame',
  'ShowFullBanner',
  'UserAndPrivacy',
  'CloseAnnouncement',
  // Account and profile
  'SwitchAccount',
  'TRiOSLogout',
  'HideCustomAvatar',
  'BindPhone',
  'GoogleAppraisal',
  // Text checks
  'CheckTextValid',
  'ChatDetect',
  // Customer service
  'KefuInfoSwitch',
  'KefuInfoSwitch2',
  'TRKefu',
  'KefuInfo0',
  'BindPhoneKefu',
  'TouTiao',
  // Tools of the game's makers
  'OpenGM',
  'LockGM',
  'OpenGM2',
  'AddResQuickly',
  'DebugOpen',
  'SceneRecord',
  'FrameRate',
  // Advertisements and payment
  'AdvFunction',
  'IsGameHallAdvPass',
  'RUW2',
  'BlockRecharge',
  // Community and mini-game platforms
  'CommunityWelfareEntrance',
  'CommunityWelfareSign',
  'CommunityWelfarePublic',
  'CommunityWelfareSharePolitely',
  'GameName',
  'WelfareGameTitleImg',
  'WelfareGameDescPublic',
  'WelfareGameDescClub',
  'LiveSteam',
  'OneToOneShare',
  'XYXUIFit',
  'isiOSShenhe',
]);
export type PerformType = keyof typeof PerformType;
