import { Dictionary } from '#client/extension/basecore/Dictionary';
import type { MessageField, RecordClass } from '#client/extension/stream/Message';

type Table = Dictionary<number, MessageField>;
type Placed = readonly [id: number, record: RecordClass];

export type MessageEntry = {
  readonly id: number;
  /** Without module and direction: `GetChatListR`. */
  readonly name: string;
  readonly record: RecordClass;
  /** Makes the field table; null for a record without fields. */
  readonly def: (() => Table) | null;
};

export type ModuleDefinition = {
  /** The server module's number. */
  readonly module: number;
  /** In order of their ids. */
  readonly messages: readonly MessageEntry[];
  byId(id: number): MessageEntry | undefined;
  byRecord(record: RecordClass): MessageEntry | undefined;
};

type Definitions<R> = { readonly [K in keyof R & string as `${K}_Def`]: () => Table };

/**
 * A server module's messages: `defineModule(10, { SChatMsg_Chat_S2C, GetChatList_Chat_C2S, … })`.
 * Ids count up from 1 in this order; `[14, Record]` in place of `Record` gives an id, and the next ones count on from it.
 * New messages go to the end, or every later one gets another id.
 */
export function defineModule<R extends Record<string, RecordClass | Placed>>(
  module: number,
  records: R,
): ModuleDefinition & Definitions<R> & { readonly records: R } {
  const messages: MessageEntry[] = [];
  const definitions: Record<string, () => Table> = {};
  let id = 0;
  for (const [className, declared] of Object.entries(records)) {
    const [given, record] = typeof declared === 'function' ? [id + 1, declared] : declared;
    if (given <= id) throw new Error(`${className}: the ids of module ${module} have passed ${given} already`);
    id = given;
    const def = (): Table => tableOf(record);
    definitions[`${className}_Def`] = def;
    messages.push({ id, name: className.split('_')[0]!, record, def: record.fields.length ? def : null });
  }
  const ids = new Map(messages.map((entry) => [entry.id, entry]));
  const classes = new Map(messages.map((entry) => [entry.record, entry]));
  return Object.assign(definitions as Definitions<R>, {
    module,
    records,
    messages,
    byId: (wanted: number) => ids.get(wanted),
    byRecord: (wanted: RecordClass) => classes.get(wanted),
  });
}

function tableOf(record: RecordClass): Table {
  const table = new Dictionary<number, MessageField>();
  record.fields.forEach((field, number) => field && table.add(number, field));
  return table;
}
