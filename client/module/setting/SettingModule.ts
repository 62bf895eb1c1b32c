import { AgentMgr } from '#client/core/agent/AgentMgr';
import { PerformType } from '#client/core/constant/platform';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import { CmdType } from '#client/core/utils/sdks/SdkInterface';
import type { LanguageType } from '#client/core/zone/LanguageType';
import type { LanguageVoiceType } from '#client/core/zone/LanguageVoiceType';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { AudioEventType } from '#client/extension/audio/AudioEventType';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import type { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { SettingModuleEventType } from '#client/module/setting/SettingModuleEventType';
import { SettingModuleVo } from '#client/module/setting/SettingModuleVo';

const VIBRATION_MS = 15;

/** The settings of the device. They are read before any login, so the start of the game calls the hooks itself. */
@RefClass
export class SettingModule extends BaseModule {
  static get Ins(): SettingModule {
    return single(this);
  }

  #record = new SettingModuleVo();

  override onLoad(): void {
    this.loadCacheData();
  }

  override onEnterGame(): void {
    this.needs.listen(AudioMgr.Ins, AudioEventType.VibrateShort, this._vibrateShort);
    this.needs.listen(SDKMgr.Ins, SDKMgrEvents.GoogleAppraisalCB, this.onGoogleAppraisalCB);
    this.doEnterGameRecord();
  }

  override onExitGame(): void {
    this.needs.release();
  }

  /** Takes another language where the zone doesn't offer the stored one. */
  loadCacheData(): void {
    const stored = UserCacheMgr.Ins.getGlobalData<SettingModuleVo>(this.moduleName);
    this.#record = stored ?? new SettingModuleVo();
    if (!ZoneUtils.Ins.getSupportLanguageList().some(({ lan }) => lan === stored?.language)) {
      const { lan, voice } = ZoneUtils.Ins.loadLocaLanguageInfo();
      this.#record.language = lan;
      this.#record.languageVoice = voice;
    }
    this.dispatchEvent(SettingModuleEventType.PowerSaveIdleTimeUpdate);
  }

  saveCacheData(): void {
    UserCacheMgr.Ins.saveGlobalData(this.moduleName, this.#record);
  }

  get bgmEnable(): boolean {
    return this.#record.bgmEnable;
  }

  set bgmEnable(enable: boolean) {
    this.#record.bgmEnable = enable;
    AudioMgr.Ins.bgmEnabled = enable;
    this.#changed(SettingModuleEventType.BgmEnableUpdate);
  }

  get soundEnable(): boolean {
    return this.#record.soundEnable;
  }

  set soundEnable(enable: boolean) {
    this.#record.soundEnable = enable;
    AudioMgr.Ins.soundEnabled = enable;
    this.#changed(SettingModuleEventType.SoundEnableUpdate);
  }

  get shakeEnable(): boolean {
    return this.#record.shakeEnable;
  }

  set shakeEnable(enable: boolean) {
    this.#record.shakeEnable = enable;
    this.#changed(SettingModuleEventType.ShakeEnableUpdate);
  }

  get bgmVolume(): number {
    return this.#record.bgmVolume;
  }

  set bgmVolume(volume: number) {
    this.#record.bgmVolume = volume;
    AudioMgr.Ins.bgmVolume = volume;
  }

  get voiceVolume(): number {
    return this.#record.voiceVolume;
  }

  set voiceVolume(volume: number) {
    this.#record.voiceVolume = volume;
    AudioMgr.Ins.voiceVolume = volume;
  }

  get soundVolume(): number {
    return this.#record.soundVolume;
  }

  set soundVolume(volume: number) {
    this.#record.soundVolume = volume;
    AudioMgr.Ins.soundVolume = volume;
  }

  get language(): LanguageType {
    return this.#record.language;
  }

  set language(language: LanguageType) {
    this.#record.language = language;
    this.#changed(SettingModuleEventType.LanguageUpdate);
  }

  get languageVoice(): LanguageVoiceType {
    return this.#record.languageVoice;
  }

  set languageVoice(voice: LanguageVoiceType) {
    if (voice === this.#record.languageVoice) return;
    this.#record.languageVoice = voice;
    this.#changed(SettingModuleEventType.LanguageUpdate);
  }

  get powerSaveIdleTime(): number {
    return this.#record.powerSaveIdleTime;
  }

  set powerSaveIdleTime(seconds: number) {
    this.#record.powerSaveIdleTime = seconds;
    this.#changed(SettingModuleEventType.PowerSaveIdleTimeUpdate);
  }

  get userStore(): List<unknown> {
    return this.#record.userStore;
  }

  get hasEnterGame(): boolean {
    return this.#record.hasEnterGame;
  }

  doEnterGameRecord(): void {
    if (this.#record.hasEnterGame) return;
    this.#record.hasEnterGame = true;
    this.saveCacheData();
  }

  /** The current account has been asked to rate the game. */
  get isGoogleAppraisal(): boolean {
    return this.#record.showGoogleAppraisalUUIDs.contains(AgentMgr.Ins.account);
  }

  markGoogleAppraisalDone(): void {
    if (this.isGoogleAppraisal) return;
    this.#record.showGoogleAppraisalUUIDs.add(AgentMgr.Ins.account);
    this.saveCacheData();
  }

  onGoogleAppraisalCB(_type: unknown, [code]: unknown[]): void {
    if (code != null) this.markGoogleAppraisalDone();
  }

  /** Asks for a rating; only an answer of the platform ends the asking. */
  goGoogleAppraisalDone(): void {
    if (SDKMgr.Ins.getPerformConfig(PerformType.GoogleAppraisal, 1) !== 1 || this.isGoogleAppraisal) return;
    const data = { limitRate: '4', title: '', message: '', cancelTitle: '', confirmTitle: '' };
    SDKMgr.Ins.sdk.cmd({ type: CmdType.GoogleAppraisal, data });
  }

  _vibrateShort(): void {
    if (this.shakeEnable) globalThis.navigator?.vibrate?.(VIBRATION_MS);
  }

  #changed(event: SettingModuleEventType): void {
    this.saveCacheData();
    this.dispatchEvent(event);
  }
}
