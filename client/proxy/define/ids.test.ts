import type { ModuleDefinition } from '#client/extension/stream/defineModule';
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

/** By module, its messages in order of their ids, those that begin anew after a gap with theirs. */
const known = JSON.parse(readFileSync(`${import.meta.dirname}/knownIds.json`, 'utf8')) as Record<string, string>;

function idsOf(names: string): Record<string, number> {
  let id = 0;
  return Object.fromEntries(names.split(' ').filter(Boolean).map((entry) => {
    const [name, given] = entry.split(':');
    id = given ? Number(given) : id + 1;
    return [name, id];
  }));
}

test('every message keeps the id by which stored apps and servers know it', () => {
  const defined = import.meta.glob<Record<string, ModuleDefinition>>('./*Define.ts', { eager: true });
  const modules = Object.values(defined).map((exported) => Object.values(exported)[0]!);
  const now = Object.fromEntries(modules.map(({ module, messages }) => [module, Object.fromEntries(messages.map(({ id, record }) => [record.name, id]))]));
  for (const [module, names] of Object.entries(known)) expect(now[module], `module ${module}`).toMatchObject(idsOf(names));
});
