import { EChatChannelType_Chat_Enum as Channel } from '#client/proxy/proto/ChatProto';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { EFishType_Fishing_Enum } from '#client/proxy/proto/FishingProto';

/** The channels of the chat window, in the order of its tabs. */
export const CHAT_CHANNEL = [Channel.EChatChannelTypeZone, Channel.SameServer, Channel.EChatChannelTypeGuild];

export const ChannelToText: Partial<Record<Channel, string>> = {
  [Channel.EChatChannelTypeWorld]: '世界',
  [Channel.SameServer]: '同服',
  [Channel.EChatChannelTypePrivate]: '私聊',
  [Channel.EChatChannelTypeGuild]: '联盟',
};

export const ChatTypeMap: Partial<Record<Channel, number>> = {
  [Channel.EChatChannelTypeWorld]: 2,
  [Channel.EChatChannelTypeGuild]: 3,
  [Channel.EChatChannelTypePrivate]: 1,
};

/** What a report of bad behaviour is about. */
export enum CHAT_JUBAO_TYPE {
  Mail = '1',
  Chat = '2',
}

export const FISH_TYPE_NAME: Record<EFishType_Fishing_Enum, string> = {
  [EFishType_Fishing_Enum.Big]: '大型鱼',
  [EFishType_Fishing_Enum.Middle]: '中型鱼',
  [EFishType_Fishing_Enum.Small]: '小型鱼',
  [EFishType_Fishing_Enum.Biological]: '水中生物',
};

/** The formation that defends a dish, by the dish's level from 1. */
export const CAN_LEVEL_TO_MODULEID: Record<number, MODULE_Common_Enum> = {
  1: MODULE_Common_Enum.CaptureCan1,
  2: MODULE_Common_Enum.CaptureCan2,
  3: MODULE_Common_Enum.CaptureCan3,
  4: MODULE_Common_Enum.CaptureCan4,
  5: MODULE_Common_Enum.CaptureCan5,
};
