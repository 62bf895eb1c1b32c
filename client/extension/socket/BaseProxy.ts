import { registeredName } from '#client/extension/basecore/RefDecorator';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import type { MessageHandler } from '#client/extension/socket/vos/ProtoInfo';
import type { ModuleDefinition } from '#client/extension/stream/defineModule';

type Records = Record<string, unknown>;
type ClassOf<R> = R extends readonly [number, infer C] ? C : R;
type Given<R> = ClassOf<R> extends new (values?: infer V) => object ? NonNullable<V> : never;

/** `GetChatListRequest(record, args)`; a request without fields takes only `args`, which its answer gets with the reply. */
type Requests<R extends Records> = {
  [K in keyof R & string as K extends `${infer Name}_${string}_C2S` ? `${Name}Request` : never]: [
    keyof Given<R[K]>,
  ] extends [never] ? (args?: unknown[]) => void
    : (message: Given<R[K]>, args?: unknown[]) => void;
};

/** `GetChatListR`: a message without its module and direction. */
type Name<K> = K extends `${infer N}_${string}` ? N : never;

class ModuleProxy<Message extends string = string> {
  /** The server module's number. */
  readonly _m: number;
  readonly _s = SocketMgr.Ins;
  readonly #ids: ReadonlyMap<string, number>;

  constructor({ module, messages }: ModuleDefinition) {
    this._m = module;
    this.#ids = new Map(messages.map(({ name, id }) => [name, id]));
    this._s.registerModuleName(module, registeredName(this.constructor) ?? this.constructor.name);
    const handlers = new Map(handlersOf(this));
    for (const { id, name, record, def } of messages) {
      const method = name.endsWith('P') ? `${name}Push` : `${name}Response`;
      this._s.register(module, id, name, record, def, handlers.get(method)?.bind(this));
      handlers.delete(method);
    }
    if (handlers.size) throw new Error(`no message for ${[...handlers.keys()].join(', ')}`);
  }

  /** These replies reach their handlers also when the request was refused. Of all others the player is told the reason, and that's it. */
  protected hearRefusals(...replies: Message[]): void {
    for (const reply of replies) this._s.setReceiveErr(this._m, this.#ids.get(reply)!);
  }

  protected _send(id: number, message: object | null, args: unknown[]): void {
    this._s.send(this._m, id, message, args);
  }
}

function handlersOf(proxy: ModuleProxy): [string, MessageHandler][] {
  const methods = Object.getOwnPropertyDescriptors(Object.getPrototypeOf(proxy));
  return Object.entries(methods).flatMap(([name, { value }]) => (/(Response|Push)$/.test(name) ? [[name, value]] : []));
}

/**
 * The base class of a proxy. It registers the module's messages and has a method for each request; the proxy writes
 * a `…Response` or `…Push` for the messages on which it acts:
 *
 *     class ChatProxy extends BaseProxy(ChatDefine) {
 *       NewMessagePPush({ message }: NewMessageP_Chat_S2C) { … }
 *     }
 */
export function BaseProxy<R extends Records>(define: ModuleDefinition & { readonly records: R }) {
  class Proxy extends ModuleProxy {
    constructor() {
      super(define);
    }
  }
  for (const { id, name, record } of define.messages) {
    if (!record.name.endsWith('_C2S')) continue;
    const request = record.fields.length
      ? function(this: Proxy, message: object, args: unknown[] = []) {
        this._send(id, message, args);
      }
      : function(this: Proxy, args: unknown[] = []) {
        this._send(id, null, args);
      };
    Object.defineProperty(Proxy.prototype, `${name}Request`, { value: request, writable: true, configurable: true });
  }
  return Proxy as unknown as new () => ModuleProxy<Name<keyof R>> & Requests<R>;
}
