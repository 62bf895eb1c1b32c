/*
 * Compares the messages that the client's definitions declare with the handlers in
 * `serverModules`, and lists each request that has none. The definitions are read from their
 * folder, so a new one is checked without being named here.
 */
import type { ModuleDefinition } from '#client/extension/stream/defineModule';
import { serverModules } from '#host/game/modules';
import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { expect, test } from 'vitest';

/**
 * Relative to the working directory, so the tests have to start at the root of the project.
 */
const DEFINES = 'client/proxy/define';
/** These come before there is a player, and are answered elsewhere. */
const GREETINGS = ['Login', 'LoginGame'];
/** Only its messages are there. */
const SILENT = ['TeamExpeditionDefine.ts'];

test('every request that the client can send has an answer', async () => {
  const files = readdirSync(DEFINES).filter((file) => file.endsWith('Define.ts') && !SILENT.includes(file));
  const defines = await Promise.all(files.map((file) => import(resolve(DEFINES, file)) as Promise<Record<string, ModuleDefinition>>));
  // Without any definitions the list below would be empty, and the test would pass without
  // checking anything.
  expect(defines.length).toBeGreaterThan(5);
  const unanswered = defines.flatMap(Object.values).flatMap(({ module, messages }: ModuleDefinition) => {
    // Undefined if no module answers for this definition; then all its requests count as
    // unanswered.
    const answers = serverModules.find(({ define }) => define.module === module)?.handlers;
    const requests = messages.filter(({ record, name }) => record.name.endsWith('_C2S') && !GREETINGS.includes(name));
    return requests.filter(({ name }) => !answers?.[name]).map(({ record }) => record.name);
  });
  expect(unanswered).toEqual([]);
});
