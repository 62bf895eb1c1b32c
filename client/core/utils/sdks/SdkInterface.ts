/*
 * Declares what passes between the game and its platform classes: the commands, the parameters of
 * an advertisement and the receiver of answers.
 */
import type { ADV_FUNTION_NAME } from '#client/core/constant/platform';
import { selfNamed } from '#client/core/constant/selfNamed';
import type { Answer } from '#client/extension/shell/PageSdk';

/** Commands to the platform, the `type` of a `cmd` record. */
export const CmdType = selfNamed([
  'CheckRecharge',
  'SaveOpenContextData',
  'GetUserInfo',
  'AuthUserInfo',
  'CheckText',
  'Collect',
  'SaveAppToDesktop',
  'ApplyAddToMyApps',
  'AddRecentColorSign',
  'TROpenCancelBtn',
  'BindPhoneBySdk',
  'ConnectService',
  'CreatorAndLoadAdvertisement',
  'FirebaseToken',
  'GoogleAppraisal',
  'checkImage',
  'TTKefu',
]);

export interface AdParams {
  ad_position: ADV_FUNTION_NAME;
  ad_key: string;
}

/**
 * `NativeSdk` keeps a waiting callback under this `type`, so the app's answer has to name it as
 * its `method`.
 */
export type Command = Answer & { type: string };

/** Takes the platform's answers: `SDKMgr`. */
export interface SdkContext {
  jscb(method: string, answer: Answer): void;
}
