import { int, langText, string } from '#client/config/columns';
import { ConfigParser, ConifgParserEventType } from '#client/config/ConfigParser';
import { LangCodeLO } from '#client/config/LangCodeLO';
import { LangConfigLO } from '#client/config/LangConfigLO';
import { LangPrefabLO } from '#client/config/LangPrefabLO';
import { languageTables, PreloadConfigParser } from '#client/config/PreloadConfigParser';
import { Table } from '#client/config/Table';
import { writeTables } from '#client/config/TableFile';
import fc from 'fast-check';
import { beforeEach, expect, test, vi } from 'vitest';

class BigLO extends Table('id', { id: int, name: langText }) {}
class SmallLO extends Table('id', { id: int, icon: string }) {}

const bigRows = Array.from({ length: 5000 }, (_, id) => ({ id, name: `第${id}个宠物` }));
const file = writeTables({ BigLO, SmallLO }, (table) => (table === BigLO ? bigRows : [{ id: 7, icon: 'a' }]));

/** Reads a file frame by frame and tells what was heard. */
function read(bytes: Uint8Array, tables = { BigLO, SmallLO }): { heard: unknown[]; frames: number } {
  const handlers = new Set<{ onUpdate(): void }>();
  const heard: unknown[] = [];
  const parser = new ConfigParser(
    { addUpdateHandler: (one) => handlers.add(one), removeUpdateHandler: (one) => handlers.delete(one) },
    (step) => heard.push(step),
    tables,
  );
  parser.addListener(ConifgParserEventType.Complete, () => heard.push('complete'), null);
  parser.addListener(ConifgParserEventType.Failed, () => heard.push('failed'), null);
  parser.start(bytes);
  let frames = 0;
  for (; handlers.size; frames++) for (const handler of handlers) handler.onUpdate();
  return { heard, frames };
}

beforeEach(() => {
  vi.spyOn(console, 'error').mockReturnValue();
  return () => vi.restoreAllMocks();
});

test('reads every table over several frames, and again after a restart', () => {
  for (const _start of [1, 2]) {
    const { heard, frames } = read(file);
    expect(heard).toEqual([
      'LoadConfigZipDone',
      'LoadConfigParserInid',
      'ParseConfigStart',
      'ParseConfigComplete',
      'complete',
    ]);
    expect(frames).toBeGreaterThan(2);
    expect(BigLO.store.length).toBe(5000);
    expect(BigLO.get(4999)!.name).toBe('第4999个宠物');
    expect(SmallLO.get(7)!.icon).toBe('a');
  }
});

test('says when the program and the file are of different age', () => {
  const Newer = class SmallLO extends Table('id', { id: int, icon: string, star: int }) {};
  expect(read(file, { BigLO, SmallLO: Newer }).heard.slice(-2)).toEqual(['ParseConfigTsNotMatch', 'failed']);
});

test('refuses a damaged file before it touches a table, and reads the next one', () => {
  // The first byte has bits without a meaning.
  fc.assert(
    fc.property(fc.integer({ min: 1, max: file.length - 1 }), fc.integer({ min: 1, max: 255 }), fc.boolean(), (at, change, cut) => {
      const damaged = Uint8Array.from(file);
      damaged[at]! ^= change;
      const { heard, frames } = read(cut ? damaged.subarray(0, at) : damaged);
      expect(heard.at(-1)).toBe('failed');
      expect(frames).toBe(0);
    }),
    { numRuns: 300 },
  );
  expect(read(file).heard.at(-1)).toBe('complete');
});

test("a table's language texts are read in the player's language", () => {
  const words = [{ source: '第1个宠物', text: '第1個寵物' }];
  PreloadConfigParser.parseLanguage(writeTables(languageTables, (table) => (table === LangConfigLO ? words : [])));
  read(file);
  expect([BigLO.get(1)!.name, BigLO.get(2)!.name]).toEqual(['第1個寵物', '第2个宠物']);

  for (const { store } of [LangCodeLO, LangConfigLO, LangPrefabLO]) {
    store.setReadonly(false);
    store.clear();
  }
  read(file);
  expect(BigLO.get(1)!.name).toBe('第1个宠物');
});
