import protobuf from 'protobufjs/minimal.js';

// 64-bit numbers are plain numbers here, also where another package has brought a class for them.
protobuf.util.Long = null as never;
protobuf.configure();

export const { Reader, Writer } = protobuf;
export type Reader = protobuf.Reader;
export type Writer = protobuf.Writer;
