import { LanguageType } from '#client/core/zone/LanguageType';
import { LanguageVoiceType } from '#client/core/zone/LanguageVoiceType';
import { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';

/** The settings of the device, as they are stored. */
@RefClass
export class SettingModuleVo {
  bgmEnable = true;
  soundEnable = true;
  bgmVolume = 1;
  voiceVolume = 1;
  soundVolume = 0.7;
  shakeEnable = true;
  language = LanguageType.ChineseTraditional;
  languageVoice = LanguageVoiceType.yy;
  userStore = new List<unknown>();
  /** Seconds without a touch before the power-save cover comes. */
  powerSaveIdleTime = 600;
  /** The accounts that have been asked to rate the game. */
  showGoogleAppraisalUUIDs = new List<string>();
  /** Some account has entered the game on this device. */
  hasEnterGame = false;
}
