/** `Chinese` is the simplified script, in which all sources are written. */
export enum LanguageType {
  Chinese,
  ChineseTraditional,
  English,
  Korea,
  Vietnam,
  Japanese,
}
