import { string } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** The named constants. Their readers turn the text into a number or read it as JSON. */
export class ConstLO extends Table('name', { name: string, constValue: string }) {
  /** 0 for a constant that the configuration lacks. */
  static number(name: string): number {
    return Number(this.get(name)?.constValue ?? 0);
  }

  /** What a constant holds as JSON; null when the configuration lacks it. */
  static json<T>(name: string): T | null {
    const row = this.get(name);
    return row && (JSON.parse(row.constValue) as T);
  }
}
