import { Message, string, uint32 } from '#client/extension/stream/Message';

/** A tester's command with its arguments as JSON. What it gives comes as a push. */
export class MakeTestOper_Test_C2S extends Message({ cmd: string, extra: string }) {}
export class MakeTestOperR_Test_S2C extends Message({ err: uint32 }) {}
