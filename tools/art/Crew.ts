import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';

/** A new thread reads TypeScript only after this. */
const START = `
  const { script, parent } = require('node:worker_threads').workerData;
  import('tsx/esm/api').then(({ tsImport }) => tsImport(script, parent))`;

/** Hands jobs to as many workers as there are cores. Idle ones keep no process alive, but take memory until they are dismissed. */
export class Crew<Job, Result> {
  #idle: Worker[] = [];
  readonly #waiting: (() => void)[] = [];
  #hired = 0;

  /** `script` answers each message with its result; its path counts from this folder. */
  constructor(private readonly script: string) {}

  async make(job: Job): Promise<Result> {
    const worker = await this.#hire();
    worker.ref();
    worker.postMessage(job);
    const [result] = (await once(worker, 'message')) as [Result];
    worker.unref();
    this.#idle.push(worker);
    this.#waiting.shift()?.();
    return result;
  }

  async dismiss(): Promise<void> {
    const idle = this.#idle;
    this.#idle = [];
    this.#hired -= idle.length;
    await Promise.all(idle.map((worker) => worker.terminate()));
  }

  async #hire(): Promise<Worker> {
    while (!this.#idle.length && this.#hired >= availableParallelism())
      await new Promise<void>((free) => this.#waiting.push(free));
    const idle = this.#idle.pop();
    if (idle) return idle;
    this.#hired++;
    return new Worker(START, { eval: true, execArgv: [], workerData: { script: this.script, parent: import.meta.url } });
  }
}
