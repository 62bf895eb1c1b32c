import { Dictionary } from '#client/extension/basecore/Dictionary';
import type { List } from '#client/extension/basecore/List';

type Enum = Record<string, string | number>;

export class EnumUtils {
  static getValues<T extends Enum>(type: T): List<T[keyof T]> {
    return EnumUtils.getDic(type).getValues();
  }

  /** From member name to value. */
  static getDic<T extends Enum>(type: T): Dictionary<string, T[keyof T]> {
    const members = new Dictionary<string, T[keyof T]>();
    for (const [name, value] of Object.entries(type)) {
      // A numeric enumeration also leads back from its values to the names.
      if (!/^-?\d+$/.test(name)) members.add(name, value as T[keyof T]);
    }
    return members;
  }
}
