import type { List } from '#client/extension/basecore/List';
import type { ModuleDefinition } from '#client/extension/stream/defineModule';
import type { Hooks } from '#host/game/Hooks';
import type { Player } from '#host/game/Player';

type Records = Record<string, unknown>;
type ClassOf<R> = R extends readonly [number, infer C] ? C : R;
type RecordOf<R> = ClassOf<R> extends new (...args: never[]) => infer T ? T : never;
/** What is only encoded may be plain objects and arrays. */
export type Sent<T> = T extends List<infer I> ? readonly Sent<I>[] : T extends object ? { [K in keyof T]?: Sent<T[K]> } : T;

/** A request is a message that has a reply: `GetChatList` and `GetChatListR`. */
type RequestName<K, All> = K extends `${infer Name}_${infer Module}_${string}` ? `${Name}R_${Module}_S2C` extends All ? Name : never
  : never;
type ReplyTo<K, R> = K extends `${infer Name}_${infer Module}_${string}` ? Sent<Omit<RecordOf<R[`${Name}R_${Module}_S2C` & keyof R]>, 'err' | 'isDelay'>>
  : never;

/** What was not set in the request is absent: strangers can send anything. Throw a `Refusal` to refuse. */
type Handlers<R extends Records> = {
  [K in keyof R & string as RequestName<K, keyof R>]?: (player: Player, request: Partial<RecordOf<R[K]>>) => ReplyTo<K, R> | void;
};

export type ServerModule = Hooks & {
  readonly define: ModuleDefinition;
  readonly handlers: { readonly [name: string]: ((player: Player, request: any) => object | void) | undefined };
};

/**
 * How the host answers a server module's requests, and what else the module does:
 * `serverModule(ChatDefine, { GetChatList: (player, { channelType }) => ({ messageList: … }) }, { newDay: … })`
 */
export function serverModule<R extends Records>(
  define: ModuleDefinition & { readonly records: R },
  handlers: NoInfer<Handlers<R>>,
  hooks: Hooks = {},
): ServerModule {
  return { define, handlers: handlers as ServerModule['handlers'], ...hooks };
}
