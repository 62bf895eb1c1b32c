import { logger } from '#client/extension/log/logger';

export type Switches = Record<string, unknown>;

/** Merges the remote switches, each `name:value`, into the present ones, up to the first that can't be read. */
export function mergeSwitches(switches: Switches, text: string | undefined): void {
  try {
    for (const entry of Object.values(JSON.parse(text!) as object)) {
      const { name, value } = readSwitch(entry);
      switches[name] = value;
    }
  } catch (error) {
    logger.error('checkConfig解析失败', error);
  }
}

function readSwitch(entry: unknown): { name: string; value: unknown } {
  const [, name, rest] = /^([^:]*):(.*)$/s.exec(String(entry)) ?? [];
  if (name === undefined || rest === undefined) throw new TypeError(`no switch: ${entry}`);
  // A record has colons of its own; of other values only what stands before the next colon counts.
  if (/^[[{]/.test(rest)) return { name, value: JSON.parse(rest) };
  const text = rest.split(':', 1)[0]!;
  const number = parseInt(text);
  return { name, value: Number.isNaN(number) ? text : number };
}
