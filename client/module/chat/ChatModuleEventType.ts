export enum ChatModuleEventType {
  UpdateMessageList = 0,
  UpdateChatList = 1,
  NewMsg = 2,
  RemovePrivateTalk = 3,
  SendMessageRResponse = 4,
  /** A news item has been read out: the next one may come. */
  BroadcastPopComplete = 5,
  ShowBroadcastMsg = 6,
  SelectEmoji = 7,
  SelectPlayerPm = 8,
  HasReadMaxMsgIdListUpdate = 9,
  OneHasReadMaxMsgIdListUpdate = 10,
  DeletMsg = 11,
  SelectChatElm = 12,
  ChatElmTouchStart = 13,
  CurChatTypeChanged = 14,
}
