import { defineModule } from '#client/extension/stream/defineModule';
import {
  FinishGuide_LoginGame_C2S, FinishGuideR_LoginGame_S2C, GetCommonInfo_LoginGame_C2S, GetCommonInfoR_LoginGame_S2C,
  GuideInfo_LoginGame_S2C, LoginGame_LoginGame_C2S, LoginGameR_LoginGame_S2C, LoginPlayerInfo_LoginGame_S2C,
  Ping_LoginGame_C2S, PingR_LoginGame_S2C, PlayerMoney_LoginGame_S2C,
} from '#client/proxy/proto/LoginGameProto';

export const LoginGameDefine = defineModule(2, {
  GuideInfo_LoginGame_S2C,
  LoginPlayerInfo_LoginGame_S2C,
  PlayerMoney_LoginGame_S2C,
  LoginGame_LoginGame_C2S,
  LoginGameR_LoginGame_S2C,
  Ping_LoginGame_C2S,
  PingR_LoginGame_S2C,
  FinishGuide_LoginGame_C2S,
  FinishGuideR_LoginGame_S2C,
  GetCommonInfo_LoginGame_C2S: [14, GetCommonInfo_LoginGame_C2S],
  GetCommonInfoR_LoginGame_S2C,
});
