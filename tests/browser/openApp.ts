import { TestApp } from '#tests/TestApp';
import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname } from 'node:path';
import type { Page } from 'playwright-core';

const FIRST_PAGE = '/app.html';
const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css',
  '.json': 'application/json',
};

type Wish = { name: string; values: unknown[] };

/** The program around the game, played by a page and a server: it shows what lies on the device, and does what no page can. */
export async function openApp(page: Page, device: string, host: string): Promise<{ close(): void }> {
  let app = new TestApp(device);
  const answer = async (request: IncomingMessage): Promise<string | Uint8Array> => {
    const path = decodeURIComponent(request.url!.split('?')[0]!);
    if (request.method === 'POST') return JSON.stringify((await fulfil(app, await readWish(request))) ?? null);
    if (path === FIRST_PAGE) app = new TestApp(device);
    if (path !== '/launch.js') return app.readBytes(path.slice(1));
    return `${await (await fetch(host + path)).text()}Object.assign(agent, { clientType: 5 });`;
  };
  const server = createServer((request, response) => {
    response.setHeader('content-type', TYPES[extname(request.url!.split('?')[0]!)] ?? 'application/octet-stream');
    answer(request).then((body) => response.end(body), () => response.writeHead(404).end());
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  await page.addInitScript(bringShell);
  // A page may only ask where it comes from itself; an app has no such place.
  await page.route(`${host}/**`, async (route) => {
    const { origin: _origin, ...headers } = route.request().headers();
    const response = await route.fetch({ headers });
    await route.fulfill({ response, headers: { ...response.headers(), 'access-control-allow-origin': '*' } });
  });
  await page.goto(`http://127.0.0.1:${(server.address() as AddressInfo).port}${FIRST_PAGE}`);
  return {
    async close() {
      // What the page is fetching right now ends with it.
      await page.unrouteAll({ behavior: 'ignoreErrors' });
      server.close();
    },
  };
}

async function readWish(request: AsyncIterable<Buffer>): Promise<Wish> {
  const pieces: Buffer[] = [];
  for await (const piece of request) pieces.push(piece);
  return JSON.parse(Buffer.concat(pieces).toString()) as Wish;
}

function fulfil(app: TestApp, { name, values }: Wish): unknown {
  switch (name) {
    case 'readBytes':
      return Array.from(app.readBytes(String(values[0])));
    case 'write':
      return app.write(String(values[0]), typeof values[1] === 'string' ? values[1] : Uint8Array.from(values[1] as number[]));
    case 'download':
      return app.download(String(values[0]), String(values[1]), () => {});
    case 'searchPaths':
      if (values[0]) app.searchPaths = values[0] as string[];
      return app.searchPaths;
    default:
      return typeof app[name as 'move'] === 'function' ? app[name as 'move'](String(values[0]), String(values[1])) : app[name as 'writablePath'];
  }
}

/** Runs in each page before anything else. */
function bringShell(): void {
  const ask = (name: string, ...values: unknown[]) => {
    const request = new XMLHttpRequest();
    request.open('POST', '/', false);
    request.send(JSON.stringify({ name, values }));
    if (request.status !== 200) throw new Error(`${name} failed`);
    return JSON.parse(request.responseText);
  };
  const shell = {
    writablePath: ask('writablePath'),
    get searchPaths() {
      return ask('searchPaths');
    },
    set searchPaths(paths) {
      ask('searchPaths', paths);
    },
    fileExists: (path: string) => ask('fileExists', path),
    readText: (path: string) => ask('readText', path),
    readBytes: (path: string) => Uint8Array.from(ask('readBytes', path)),
    write: (path: string, content: string | Uint8Array) => ask('write', path, typeof content === 'string' ? content : Array.from(content)),
    move: (from: string, to: string) => ask('move', from, to),
    remove: (path: string) => ask('remove', path),
    async download(address: string, path: string) {
      const { ok } = await fetch('/', { method: 'POST', body: JSON.stringify({ name: 'download', values: [address, path] }) });
      if (!ok) throw new Error(`${address} doesn't arrive`);
    },
    restart: () => location.replace('/app.html'),
    call: (command: string) => command.includes('"init"') && shell.onAnswer?.('{"method":"initCB"}'),
    onAnswer: undefined as ((text: string) => void) | undefined,
  };
  Object.assign(window, { nativeShell: shell });
}
