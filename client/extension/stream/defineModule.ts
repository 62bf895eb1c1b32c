import { Dictionary } from '#client/extension/basecore/Dictionary';
import type { MessageField, RecordClass } from '#client/extension/stream/Message';

type Table = Dictionary<number, MessageField>;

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

type RecordsOf<P> = { readonly [K in keyof P as P[K] extends RecordClass ? K : never]: P[K] };
type Definitions<R> = { readonly [K in keyof R & string as `${K}_Def`]: () => Table };

/** A server module's messages: `defineModule(10, Proto)`, after `import * as Proto from '…/ChatProto'`. See `Message` for their ids. */
export function defineModule<P extends object>(module: number, proto: P): ModuleDefinition & Definitions<RecordsOf<P>> & { readonly records: RecordsOf<P> } {
  const messages: MessageEntry[] = [];
  const definitions: Record<string, () => Table> = {};
  let id = 0;
  for (const [className, record] of Object.entries(proto).filter(isRecord).sort(([, one], [, other]) => one.place - other.place)) {
    if (record.id === 0) continue;
    const given = record.id ?? id + 1;
    if (given <= id) throw new Error(`${className}: the ids of module ${module} have passed ${given} already`);
    id = given;
    const def = (): Table => tableOf(record);
    definitions[`${className}_Def`] = def;
    messages.push({ id, name: className.split('_')[0]!, record, def: record.fields.length ? def : null });
  }
  const ids = new Map(messages.map((entry) => [entry.id, entry]));
  const classes = new Map(messages.map((entry) => [entry.record, entry]));
  return Object.assign(definitions as Definitions<RecordsOf<P>>, {
    module,
    records: proto as RecordsOf<P>,
    messages,
    byId: (wanted: number) => ids.get(wanted),
    byRecord: (wanted: RecordClass) => classes.get(wanted),
  });
}

const isRecord = (entry: [string, unknown]): entry is [string, RecordClass] => typeof entry[1] === 'function' && 'fields' in entry[1];

function tableOf(record: RecordClass): Table {
  const table = new Dictionary<number, MessageField>();
  record.fields.forEach((field, number) => field && table.add(number, field));
  return table;
}
