import type { Dictionary } from '#client/extension/basecore/Dictionary';
import type { MessageField, RecordClass } from '#client/extension/stream/Message';

/** The message, the argument list of the request that it answers, the message id. */
export type MessageHandler = (message: any, args: unknown[], id: number) => unknown;

/** One registered message. */
export type ProtoInfo = {
  module: number;
  id: number;
  name: string;
  record: RecordClass;
  /** Makes the field table; null for a message without fields. */
  def: (() => Dictionary<number, MessageField>) | null;
  response: MessageHandler | null;
  once: boolean;
  /** The handler wants the message also when its `err` says that the request was refused. */
  receiveErr: boolean;
};

/** A reply that waits until the game has been entered. */
export type ProtoReceiveCache = [entry: ProtoInfo, message: { err?: number; isDelay?: boolean }, args: unknown[]];
