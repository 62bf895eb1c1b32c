/*
 * Starts real hosts on free ports and checks over HTTP, raw sockets and WebSocket what they hand
 * out and what they refuse. `start` lays out a build folder and a state folder side by side in a
 * fresh place and returns the host with a `get` that sends paths untouched. The tests then cover
 * files and packing, memory under slow readers, the launch script, the host's own pages and their
 * language, foreign sites, test commands, and stopping. Each host closes when its test ends, or
 * within the test itself.
 */
import { startHost } from '#host/main';
import { stateFolder } from '#tests/hostParts';
import { mkdirSync, writeFileSync } from 'node:fs';
import { request, type IncomingHttpHeaders } from 'node:http';
import { connect } from 'node:net';
import { networkInterfaces } from 'node:os';
import { join } from 'node:path';
import { brotliDecompressSync, gunzipSync } from 'node:zlib';
import { expect, onTestFinished, test } from 'vitest';
import { WebSocket } from 'ws';

/**
 * 21 characters a hundred times over make 2100 bytes, so repetitive that the packed form must fit
 * into less than 100.
 */
const SCRIPT = 'console.log("hello");'.repeat(100);

async function start(testMode: boolean) {
  const folder = stateFolder();
  const buildDir = join(folder, 'build');
  // `build` and `state` are neighbours, so a path that climbed out of the build folder would find
  // real settings to show.
  for (const path of ['build/web/code', 'build/assets']) mkdirSync(join(folder, path), { recursive: true });
  writeFileSync(join(buildDir, 'web/index.html'), '<p>game</p>');
  writeFileSync(join(buildDir, 'web/code/game-a1B2c3D4.js'), SCRIPT);
  writeFileSync(join(buildDir, 'assets/小图.png'), 'png');
  // The file doesn't exist until somebody asks for it; for other addresses this does nothing, and
  // the host has to cope with that too.
  const bring = async (address: string) => {
    if (address === '/assets/late.png') writeFileSync(join(buildDir, address), 'late');
  };
  const host = await startHost({ stateDir: join(folder, 'state'), buildDir, bring, testMode });
  onTestFinished(() => host.close());

  /** As it stands: `fetch` would tidy the path up. */
  const get = (path: string, headers: IncomingHttpHeaders = {}, method = 'GET', body = '') =>
    new Promise<{ status: number; headers: IncomingHttpHeaders; body: Buffer }>((resolve, reject) => {
      const sent = request(host.address, { path, headers, method }, (response) => {
        const pieces: Buffer[] = [];
        response.on('data', (piece) => pieces.push(piece));
        response.on('end', () => resolve({ status: response.statusCode!, headers: response.headers, body: Buffer.concat(pieces) }));
      });
      sent.on('error', reject).end(body);
    });
  return { host, get };
}

test('the page and its files come packed, once, and from nowhere else', async () => {
  const { get } = await start(false);
  expect((await get('/')).body.toString()).toBe('<p>game</p>');
  // The name travels percent-encoded, and the query behind it must not become part of the file
  // name.
  expect((await get(`/assets/${encodeURIComponent('小图.png')}?1`)).body.toString()).toBe('png');
  expect((await get('/assets/late.png')).body.toString()).toBe('late');

  const script = '/code/game-a1B2c3D4.js';
  // Where the browser takes both, brotli is expected although gzip is named first.
  const packed = await get(script, { 'accept-encoding': 'gzip, br' });
  expect(packed.body.length).toBeLessThan(100);
  expect(brotliDecompressSync(packed.body).toString()).toBe(SCRIPT);
  expect(gunzipSync((await get(script, { 'accept-encoding': 'gzip' })).body).toString()).toBe(SCRIPT);
  expect((await get(script)).body.toString()).toBe(SCRIPT);
  expect(packed.headers['cache-control']).toContain('immutable');
  expect((await get(script, { 'if-none-match': packed.headers.etag })).status).toBe(304);

  // The state folder is one step up from `build` and two from `build/web`, hence the single and
  // the double climb. The others are a folder, a broken escape, a zero character and paths that
  // could be mistaken for a host or a login. All must end as a plain 404, not as an error of the
  // server.
  for (const path of ['/../state/settings.json', '/%2e%2e/%2e%2e/state/settings.json', '/..%5cstate', '/assets', '/%', '/%00', '//state', '/:x@[']) {
    expect((await get(path)).status, path).toBe(404);
  }
});

test('who asks for much and takes in nothing fills no memory', async () => {
  const { host, get } = await start(false);
  const size = 4 << 20;
  writeFileSync(join(host.buildDir, 'assets/large.png'), Buffer.alloc(size));
  const { port } = new URL(host.address);
  const ask = (times: number) => {
    // Paused, the socket never reads, so the answer piles up on the host's side unless the host
    // waits for its reader.
    const socket = connect(Number(port), '127.0.0.1').pause();
    onTestFinished(() => void socket.destroy());
    // With `times` above 1 the requests go out in one piece, without waiting for an answer.
    socket.write(`GET /assets/large.png HTTP/1.1\r\nHost: 127.0.0.1:${port}\r\n\r\n`.repeat(times));
    return socket;
  };
  // Buffers are counted under `arrayBuffers`, not in the heap. Fifty visitors at 4 MiB each would
  // make 200 MiB if each had a copy of its own; the limit below is 40 MiB.
  const before = process.memoryUsage().arrayBuffers;
  for (let visitor = 0; visitor < 50; visitor++) ask(1);
  // Who comes later is served after them.
  for (let visit = 0; visit < 20; visit++) await get('/assets/large.png', {}, 'HEAD');
  expect(process.memoryUsage().arrayBuffers - before).toBeLessThan(10 * size);
  // Nor does anybody ask on before he is answered.
  await new Promise((resolve) => ask(500).on('error', () => {}).on('close', resolve).resume());
});

test('the launch script holds what the client needs, and no key of the host', async () => {
  const { host, get } = await start(false);
  const script = (await get('/launch.js', { host: 'game.lan:80' })).body.toString();
  const page: Record<string, any> = {};
  // Runs the script as a page would, with `page` in the place of `window`, so that its assignments
  // can be read afterwards.
  new Function('window', script)(page);
  // The address comes from the Host header sent above, not from where the host listens. Without an
  // `accept-language` the zone is GLOBAL.
  expect(page.agent).toMatchObject({ zone: 'GLOBAL', AgentCode: 'local', HttpSerever: 'http://game.lan:80/game_api' });
  expect(page.settings.signKey).toBe(host.settings.signKey);
  expect(script).not.toContain(host.settings.tokenKey);
});

test('the forum shows a gift code that works, and a phone is bound by nobody but its owner', async () => {
  const { host, get } = await start(false);
  const [, code] = /<code>(.+?)<\/code>/.exec((await get('/forum')).body.toString())!;
  expect(code).toBe(host.forum!.codeOfWeek());

  const bind = async (suid: string, phone: string) => (await get('/phone', {}, 'POST', `${suid}\n${phone}`)).status;
  const suid = host.accounts.suidOf('ann');
  // The account's name alone is not enough: only the `suid` that the host made for it proves the
  // owner.
  expect(await bind('ann', '13800000000')).toBe(403);
  expect(await bind(suid, 'call me')).toBe(400);
  // Neither refusal may have left a number behind.
  expect(host.accounts.phoneOf('ann')).toBe('');
  expect(await bind(suid, '13800000000')).toBe(204);
  expect(host.accounts.phoneOf('ann')).toBe('13800000000');
});

test('the pages of the host speak the language that the game names, or else Chinese', async () => {
  const { host, get } = await start(false);
  // The texts must be there before the first Japanese page is asked for, as each file is read once
  // and then kept.
  mkdirSync(join(host.buildDir, 'host/texts'), { recursive: true });
  writeFileSync(join(host.buildDir, 'host/texts/ja.json'), JSON.stringify({ 街角茶馆: '街角の茶屋', 绑定手机: '電話登録', 订单已关闭: '注文は終了しました' }));
  const title = async (path: string) => /<html lang="([\w-]+)">.*?<h1>(.+?)<\/h1>/s.exec((await get(path)).body.toString())!.slice(1);
  // The slash ends the language, since only word characters belong to it.
  expect(await title('/forum?lang=ja/')).toEqual(['ja', '街角の茶屋']);
  expect(await title('/phone?lang=ja')).toEqual(['ja', '電話登録']);
  expect(await title('/pay/1?lang=ja')).toEqual(['ja', '注文は終了しました']);
  // `constructor` is a name that every plain object inherits, so it must not pass for a known
  // language; `../ja` must not become part of a file's path.
  for (const other of ['', '?lang=', '?lang=constructor', '?lang=../ja']) expect(await title(`/phone${other}`)).toEqual(['zh-Hans', '绑定手机']);
});

test('other sites can neither call the host nor take its place', async () => {
  // In test mode, because otherwise the commands would answer 404 anyway and the 403 would prove
  // nothing.
  const { get } = await start(true);
  // A foreign name for the host, a foreign page that calls it, and `null`, which browsers send for
  // pages without an origin of their own.
  for (const headers of [{ host: 'evil.example.com' }, { origin: 'http://evil.example.com' }, { origin: 'null' }]) {
    expect((await get('/launch.js', headers)).status, JSON.stringify(headers)).toBe(403);
    expect((await get('/control/clock', headers, 'POST')).status, JSON.stringify(headers)).toBe(403);
  }
});

test('only a host in test mode takes commands', async () => {
  const closed = await start(false);
  const order = JSON.stringify({ id: 2, openTime: 5 });
  expect((await closed.get('/control/server', {}, 'POST', order)).status).toBe(404);
  await expect(closed.host.control.runLine('server {"id":2}')).rejects.toThrow('test mode');

  const { get, host } = await start(true);
  expect(JSON.parse((await get('/control/server', {}, 'POST', order)).body.toString())).toMatchObject({ s_id: 2, openTime: 5 });
  // An unknown command is answered with the names of the known ones.
  expect((await get('/control/nothing', {}, 'POST')).body.toString()).toContain('server');
  expect((await get('/control/server', {}, 'POST', '{')).status).toBe(400);
  // 2 MiB of blanks, twice what an order may hold: the size must be refused before anybody tries
  // to parse it.
  expect((await get('/control/server', {}, 'POST', ' '.repeat(2 << 20))).status).toBe(413);
  await host.control.runLine('server {"id": 2, "openTime": 6}');
  expect(host.servers.find(2)!.openTime).toBe(6);
});

test('a host stops although somebody stays connected', async () => {
  const { host } = await start(false);
  const socket = new WebSocket(`${host.address.replace('http', 'ws')}/game`);
  await new Promise((resolve) => socket.on('open', resolve));
  // Listened for before the host closes, or the event could pass unnoticed and the test would wait
  // forever.
  const gone = new Promise((resolve) => socket.on('close', resolve));
  await host.close();
  await gone;
});

/** Not every machine has both. */
const ownAddresses = Object.values(networkInterfaces()).flatMap((addresses) => addresses!.map(({ address }) => address));
/**
 * A machine without IPv6 couldn't listen on `::1`, so the test runs just for the addresses that
 * are there.
 */
const loopbacks = ['127.0.0.1', '::1'].filter((address) => ownAddresses.includes(address));

test.each(loopbacks)('a second host keeps away from the players of the first, which listens on %s', async (listenOn) => {
  const stateDir = stateFolder();
  // No port is given, so each host would get a free one: what keeps the second away is the shared
  // state folder, not a port in use.
  const options = { stateDir, buildDir: stateDir, listenOn };
  const first = await startHost(options);
  await expect(startHost(options)).rejects.toThrow(`running already, at ${first.address}`);
  await first.close();
  // Once the first is closed, the folder can be taken again.
  await (await startHost(options)).close();
});
