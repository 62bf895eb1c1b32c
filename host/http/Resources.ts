import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

type Encoding = 'br' | 'gzip';
type Found = { file: string; version: string };
type Kept = { version: string; bytes: Promise<Buffer> | WeakRef<Buffer> };

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.bin': 'application/octet-stream',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.mp3': 'audio/mpeg',
  '.woff2': 'font/woff2',
};
/** Pictures, sounds and fonts are packed already. */
const WORTH_PACKING = new Set(['.html', '.js', '.css', '.json', '.txt', '.svg', '.bin']);
/** The build puts a digest of the content into these names: what they hold never changes. */
const NAMED_BY_CONTENT = /^\/(code\/.+-[\w-]{8}|assets\/ext-res\/.+_[\da-f]{5})\.\w+$/;

const pack: Record<Encoding, (bytes: Buffer) => Promise<Buffer>> = {
  br: (bytes) => promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: promisify(gzip),
};

/** Makes the file of an address that isn't there yet, if it knows how. */
export type Bring = (address: string) => Promise<void>;

/** Serves the files that the build wrote; the first folder that has one wins. */
export class Resources {
  /** By encoding and file. */
  readonly #kept = new Map<string, Kept>();

  constructor(
    private readonly folders: string[],
    private readonly bring: Bring = async () => {},
  ) {}

  async handle(url: URL, request: IncomingMessage, response: ServerResponse): Promise<boolean> {
    const path = filePath(url);
    const found = path && ((await this.#find(path)) ?? (await this.#make(path)));
    if (!path || !found) return false;

    const { file, version } = found;
    response.setHeader('etag', version);
    response.setHeader('cache-control', NAMED_BY_CONTENT.test(path) ? 'max-age=31536000, immutable' : 'no-cache');
    if (request.headers['if-none-match'] === version) {
      response.writeHead(304).end();
      return true;
    }
    response.setHeader('content-type', TYPES[extname(path)] ?? 'application/octet-stream');
    response.setHeader('vary', 'accept-encoding');
    const encoding = WORTH_PACKING.has(extname(path)) ? encodingFor(request) : null;
    if (encoding) response.setHeader('content-encoding', encoding);
    const bytes = await this.#bytesOf(file, encoding, version);
    response.writeHead(200, { 'content-length': bytes.length });
    response.end(request.method === 'HEAD' ? undefined : bytes);
    return true;
  }

  async #find(path: string): Promise<Found | null> {
    for (const folder of this.folders) {
      const file = join(folder, path);
      const about = await stat(file).catch(() => null);
      if (about?.isFile()) return { file, version: `W/"${about.mtimeMs.toString(36)}-${about.size.toString(36)}"` };
    }
    return null;
  }

  async #make(path: string): Promise<Found | null> {
    await this.bring(path);
    return this.#find(path);
  }

  /**
   * Packed ones are kept, others as long as somebody takes them in. All who ask share them: many slow ones would fill the
   * memory.
   */
  async #bytesOf(file: string, encoding: Encoding | null, version: string): Promise<Buffer> {
    const key = `${encoding} ${file}`;
    const kept = this.#kept.get(key);
    const known = kept?.version === version && (kept.bytes instanceof WeakRef ? kept.bytes.deref() : kept.bytes);
    if (known) return known;
    const reading = readFile(file).then((bytes) => (encoding ? pack[encoding](bytes) : bytes));
    this.#kept.set(key, { version, bytes: reading });
    try {
      const bytes = await reading;
      if (!encoding) this.#kept.set(key, { version, bytes: new WeakRef(bytes) });
      return bytes;
    } catch (error) {
      this.#kept.delete(key);
      throw error;
    }
  }
}

/** The path within the folder, whatever the address tries to climb; null when it can't be read. */
function filePath(url: URL): string | null {
  try {
    const path = normalize(decodeURIComponent(url.pathname)).replaceAll('\\', '/');
    if (path.includes('\0') || path.includes('..')) return null;
    return path.endsWith('/') ? `${path}index.html` : path;
  } catch {
    return null;
  }
}

function encodingFor(request: IncomingMessage): Encoding | null {
  const accepted = String(request.headers['accept-encoding'] ?? '');
  return /\bbr\b/.test(accepted) ? 'br' : /\bgzip\b/.test(accepted) ? 'gzip' : null;
}
