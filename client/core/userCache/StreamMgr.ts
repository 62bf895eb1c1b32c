import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { findClass, registeredName } from '#client/extension/basecore/RefDecorator';

/** Marks a value that isn't a plain one: the class name stands here, what it holds under `value`. */
const CLASS = '$class';
type Fields = Record<string, unknown>;

/** Turns records into text and back into records of the same classes. */
export class StreamMgr {
  static write(value: unknown): string {
    return JSON.stringify(pack(value));
  }

  /** Throws when the text is damaged or names a class that is no longer there. */
  static read(text: string): unknown {
    return unpack(JSON.parse(text));
  }
}

function pack(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (value instanceof Dictionary) {
    const entries: unknown[] = [];
    value.foreach((key, entry) => entries.push([key, pack(entry)]));
    return { [CLASS]: 'Dictionary', value: entries };
  }
  if (value instanceof List) return { [CLASS]: 'List', value: value.cloneJsList().map(pack) };
  if (Array.isArray(value)) return value.map(pack);
  const name = registeredName(value.constructor);
  const fields = mapFields(value as Fields, pack);
  return name || CLASS in value ? { [CLASS]: name ?? '', value: fields } : fields;
}

function unpack(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(unpack);
  if (!(CLASS in value)) return mapFields(value as Fields, unpack);
  const { [CLASS]: name, value: content } = value as { [CLASS]: string; value: any };
  if (name === 'List') return List.fromValues(content.map(unpack));
  if (name === 'Dictionary') {
    const dictionary = new Dictionary();
    for (const [key, entry] of content) dictionary.add(key, unpack(entry));
    return dictionary;
  }
  const fields = mapFields(content, unpack);
  if (!name) return fields;
  const type = findClass<object>(name);
  if (!type) throw new TypeError(`there is no class "${name}"`);
  return Object.assign(new type(), fields);
}

function mapFields(fields: Fields, change: (value: unknown) => unknown): Fields {
  return Object.fromEntries(Object.entries(fields).map(([key, value]) => [key, change(value)]));
}
