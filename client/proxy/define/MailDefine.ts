import { defineModule } from '#client/extension/stream/defineModule';
import {
  MailInfo_Mail_S2C, GetMailList_Mail_C2S, GetMailListR_Mail_S2C, ReadMail_Mail_C2S, ReadMailR_Mail_S2C,
  DelMail_Mail_C2S, DelMailR_Mail_S2C, NewMailP_Mail_S2C, AutoDelMailP_Mail_S2C, AddPersonalMail_Mail_C2S,
  AddPersonalMailR_Mail_S2C, AutoModMailP_Mail_S2C, GetMailBlackList_Mail_C2S, GetMailBlackListR_Mail_S2C,
  JoinMailBlackList_Mail_C2S, JoinMailBlackListR_Mail_S2C, TickOutMailBlackList_Mail_C2S,
  TickOutMailBlackListR_Mail_S2C,
} from '#client/proxy/proto/MailProto';

export const MailDefine = defineModule(109, {
  MailInfo_Mail_S2C,
  GetMailList_Mail_C2S,
  GetMailListR_Mail_S2C,
  ReadMail_Mail_C2S,
  ReadMailR_Mail_S2C,
  DelMail_Mail_C2S,
  DelMailR_Mail_S2C,
  NewMailP_Mail_S2C,
  AutoDelMailP_Mail_S2C,
  AddPersonalMail_Mail_C2S,
  AddPersonalMailR_Mail_S2C,
  AutoModMailP_Mail_S2C,
  GetMailBlackList_Mail_C2S,
  GetMailBlackListR_Mail_S2C,
  JoinMailBlackList_Mail_C2S,
  JoinMailBlackListR_Mail_S2C,
  TickOutMailBlackList_Mail_C2S,
  TickOutMailBlackListR_Mail_S2C,
});
