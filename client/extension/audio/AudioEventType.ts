/** Events of the audio manager and its players. */
export enum AudioEventType {
  LoadFailed,
  Finished,
  FadeDone,
  BgmVolumeUpdate,
  SoundEnableupdate,
  VibrateShort,
}
