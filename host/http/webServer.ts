/*
 * Puts everything the host offers over HTTP behind one request handler. A request passes the door
 * first, then goes to one of the host's own pages, to the test commands if it is a POST, or to the
 * launch script, the game's services and at last the files. The order matters: the first that
 * takes a request answers it, and 404 is left for what nobody took.
 */
import { isWelcome } from '#host/doors';
import type { HostParts } from '#host/HostParts';
import { forumPage } from '#host/http/forumPage';
import type { HttpServices } from '#host/http/HttpServices';
import { paymentPage } from '#host/http/paymentPage';
import { phonePage } from '#host/http/phonePage';
import { Resources, type Bring } from '#host/http/Resources';
import { launchScript } from '#host/launch';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { join } from 'node:path';

/** Those that the host shows beside the game. */
const PAGES = [paymentPage, phonePage, forumPage];
/**
 * 1,048,576 characters of decoded text.
 */
const LONGEST_ORDER = 1 << 20;

/** The page, its files and the HTTP services of the game, under one address. */
export function createWebServer(parts: HostParts, services: HttpServices, buildFolder: string, bring?: Bring): Server {
  const resources = new Resources([join(buildFolder, 'web'), buildFolder], bring);

  async function respond(request: IncomingMessage, response: ServerResponse): Promise<void> {
    // Before all else, so that no page, command or file answers a request that the door turns
    // away.
    if (!isWelcome(request)) return void response.writeHead(403).end();
    const page = PAGES.find(({ path }) => path.test(request.url ?? ''));
    // Returned rather than left running, so that a failure in the page reaches the `catch` of the
    // server below. A HEAD for such a path goes on to the services and files.
    if (page && (request.method === 'POST' || request.method === 'GET')) return page.answer(request, response, parts);
    if (request.method === 'POST') return control(request, response, parts);
    if (request.method !== 'GET' && request.method !== 'HEAD') return void response.writeHead(405).end();
    const url = readUrl(request);
    if (!url) return void response.writeHead(400).end();
    if (url.pathname === '/launch.js') {
      response.writeHead(200, {
        'content-type': 'text/javascript; charset=utf-8',
        'cache-control': 'no-store',
        'cross-origin-resource-policy': 'same-origin',
      });
      // Built with the name under which the browser came, so that the addresses in it work from
      // that device too.
      response.end(launchScript(`http://${request.headers.host}`, parts.settings, parts.testMode, request.headers['accept-language']));
    } else if (!(await services.handle(url, request, response)) && !(await resources.handle(url, request, response))) {
      response.writeHead(404, { 'content-type': 'text/plain' }).end('not here');
    }
  }

  return createServer((request, response) => {
    // No browser asks on before it is answered: who does could hold up everybody.
    if (!response.socket) return void request.socket.destroy();
    // Without this a single failing request would be an unhandled rejection, which ends the Node
    // process by default.
    respond(request, response).catch((error) => {
      console.error('a request failed', error);
      // Once the headers are out the status can't be changed any more; then the answer is just
      // ended.
      if (!response.headersSent) response.writeHead(500);
      response.end();
    });
  });
}

function readUrl({ url, headers }: IncomingMessage): URL | null {
  try {
    // Joined as text, not resolved against a base: there `//state` would name another host, while
    // here it stays a path.
    return new URL(`http://${headers.host}${url}`);
  } catch {
    return null;
  }
}

/** `POST /control/clock` with the command's values as JSON. */
async function control(request: IncomingMessage, response: ServerResponse, { control, testMode }: HostParts): Promise<void> {
  // The pattern covers the whole address, so a query behind the command makes it a 404.
  const command = /^\/control\/(\w+)$/.exec(request.url!)?.[1];
  if (!testMode || !command) return void response.writeHead(404).end();
  let body = '';
  // `setEncoding` keeps a character whole when its bytes arrive in two pieces.
  for await (const piece of request.setEncoding('utf8')) {
    body += piece;
    // Checked with each piece, so that a long body is given up on the way and not first collected.
    if (body.length > LONGEST_ORDER) return void response.writeHead(413).end();
  }
  try {
    const result = await control.run(command, body ? JSON.parse(body) : {});
    // A command without a result answers `null`, as `undefined` has no JSON.
    response.writeHead(200, { 'content-type': 'application/json' }).end(JSON.stringify(result ?? null));
  } catch (error) {
    response.writeHead(400, { 'content-type': 'text/plain; charset=utf-8' }).end((error as Error).message);
  }
}
