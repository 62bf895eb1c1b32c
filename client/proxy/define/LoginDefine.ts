import { defineModule } from '#client/extension/stream/defineModule';
import { Login_Login_C2S, LoginR_Login_S2C, Role_Login_S2C } from '#client/proxy/proto/LoginProto';

export const LoginDefine = defineModule(165, { Role_Login_S2C, Login_Login_C2S, LoginR_Login_S2C });
