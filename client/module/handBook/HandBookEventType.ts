export enum HandBookEventType {
  PagesUpdate,
  RewardTaken,
}
