import { defineModule } from '#client/extension/stream/defineModule';
import { MakeTestOper_Test_C2S, MakeTestOperR_Test_S2C } from '#client/proxy/proto/TestProto';

export const TestDefine = defineModule(124, { MakeTestOper_Test_C2S, MakeTestOperR_Test_S2C });
