/** 0 is no channel; the values index the lists of the channels. */
export enum EChatChannelType_Chat_Enum {
  Zero = 0, SameServer = 1, EChatChannelTypeGuild = 2, EChatChannelTypePrivate = 3, EChatChannelTypeZone = 4,
  EChatChannelTypeWorld = 5,
}
