import type { NativeShell } from '#client/extension/shell/NativeShell';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { get } from 'node:http';
import { dirname, join } from 'node:path';
import { buffer } from 'node:stream/consumers';

const MEGABYTE = 1048576;

/** An app around the game: its files lie in a folder of the test, and what it downloads really comes from a host. */
export class TestApp implements NativeShell {
  readonly writablePath: string;
  searchPaths: string[];
  /** The addresses of what was downloaded. */
  readonly downloads: string[] = [];
  readonly commands: string[] = [];
  restarts = 0;
  /** What the platform says to a command, by its method. */
  readonly replies: Record<string, [method: string, data?: object]> = { init: ['initCB'] };
  onAnswer?: (text: string) => void;
  readonly #coming = new Set<Promise<unknown>>();
  /** How often the device may still change before the app is killed, halfway through a change. */
  changesToLive = Infinity;

  constructor(folder: string) {
    this.writablePath = `${folder}/data/`;
    this.searchPaths = [`${folder}/package/`];
  }

  get isDead(): boolean {
    return this.changesToLive < 0;
  }

  /** Everything that changes the device goes through here. */
  change(whole: () => void, halfway = (): void => {}): void {
    if (this.isDead) throw new Error('the app is dead');
    if (--this.changesToLive >= 0) return whole();
    halfway();
    throw new Error('the app is killed');
  }

  fileExists(path: string): boolean {
    return existsSync(this.#find(path));
  }

  readText(path: string): string {
    return readFileSync(this.#find(path), 'utf8');
  }

  readBytes(path: string): Uint8Array {
    return new Uint8Array(readFileSync(this.#find(path)));
  }

  write(path: string, content: string | Uint8Array): void {
    const write = (part: string | Uint8Array) => () => {
      mkdirSync(dirname(path), { recursive: true });
      writeFileSync(path, part);
    };
    this.change(write(content), write(content.slice(0, content.length / 2)));
  }

  move(from: string, to: string): void {
    this.change(() => {
      mkdirSync(dirname(to), { recursive: true });
      renameSync(from, to);
    });
  }

  remove(path: string): void {
    const remove = (file: string) => rmSync(file, { recursive: true, force: true });
    this.change(() => remove(path), () => {
      const files = existsSync(path) && statSync(path).isDirectory() ? readdirSync(path, { recursive: true }) : [];
      for (const file of files.slice(0, files.length / 2)) remove(join(path, String(file)));
    });
  }

  async download(address: string, path: string, progress: (bytes: number) => void): Promise<void> {
    this.downloads.push(address);
    const coming = fetchBytes(address);
    this.#coming.add(coming);
    const bytes = await coming.finally(() => this.#coming.delete(coming));
    for (let arrived = MEGABYTE; arrived < bytes.length; arrived += MEGABYTE) progress(arrived);
    this.write(path, bytes);
  }

  /** Until nothing is on its way any more: however long that takes, no time passes for the game. */
  async arrived(): Promise<void> {
    while (this.#coming.size) await Promise.allSettled(this.#coming);
  }

  restart(): void {
    this.restarts++;
  }

  call(command: string): void {
    this.commands.push(command);
    const reply = this.replies[(JSON.parse(command) as { method: string }).method];
    if (reply) this.answer(...reply);
  }

  /** The platform around the app says something. */
  answer(method: string, data: object = {}): void {
    this.onAnswer?.(JSON.stringify({ method, data }));
  }

  #find(path: string): string {
    if (path.startsWith(this.writablePath)) return path;
    const folders = this.searchPaths.map((folder) => join(folder, path));
    return folders.find((file) => existsSync(file)) ?? join(this.searchPaths.at(-1)!, path);
  }
}

/** Each over a connection of its own: one that was kept may lead to a host that has stopped. */
function fetchBytes(address: string): Promise<Uint8Array> {
  return new Promise((resolve, reject) => {
    get(address, { agent: false }, (response) => {
      if (response.statusCode === 200) buffer(response).then(resolve, reject);
      else reject(new Error(`${address}: status ${response.statusCode}`));
    }).on('error', reject);
  });
}
