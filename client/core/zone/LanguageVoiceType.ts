export enum LanguageVoiceType {
  /** Cantonese */
  yy,
  /** Mandarin */
  gy,
  kr,
  vi,
  ja,
}
