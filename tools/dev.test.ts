/*
 * Starts the development server on a free port and checks by status codes which files it hands
 * out.
 */
import { serveSources } from '#tools/dev';
import { pathToFileURL } from 'node:url';
import { expect, onTestFinished, test, vi } from 'vitest';

test('the sources of the client are served, what else lies in the checkout is not', async () => {
  // Nothing has to listen at the host's address, since none of the paths below is passed on to it.
  const server = await serveSources('http://127.0.0.1:1', 0);
  const reports = (['warn', 'error'] as const).map((level) => vi.spyOn(console, level).mockReturnValue());
  onTestFinished(() => {
    for (const report of reports) report.mockRestore();
    return server.close();
  });
  const statusOf = async (path: string) => (await fetch(new URL(path, server.resolvedUrls!.local[0]))).status;
  const fileFromRoot = (path: string) => `/@fs${pathToFileURL(path).pathname}`;
  expect(await statusOf('/')).toBe(200);
  expect(await statusOf('/client/rules/random.ts')).toBe(200);
  expect(await statusOf(fileFromRoot('client/rules/random.ts'))).toBe(200);
  for (const path of ['package.json', 'host/settings.ts']) expect(await statusOf(fileFromRoot(path)), path).toBe(403);
});
