import type { Node } from '#engine/Node';
import { report } from '#engine/report';

export type Hook = 'onLoad' | 'start' | 'onEnable' | 'onDisable' | 'update' | 'lateUpdate' | 'onDestroy';

/**
 * What a node can do. The hooks run in this order: `onLoad` once, `onEnable`, `start` before the first `update`,
 * `update` and `lateUpdate` every frame, `onDisable`, `onDestroy`.
 */
export abstract class Component {
  /** Set before any hook or property of the prefab arrives. */
  declare node: Node;
  #enabled = true;
  #loaded = false;
  #running = false;
  #started = false;
  #disposed = false;
  #lastPass = 0;

  protected onLoad(): void {}
  protected start(): void {}
  protected onEnable(): void {}
  protected onDisable(): void {}
  protected update(_seconds: number): void {}
  protected lateUpdate(_seconds: number): void {}
  protected onDestroy(): void {}

  get enabled(): boolean {
    return this.#enabled;
  }

  set enabled(enabled: boolean) {
    this.#enabled = enabled;
    this.awake();
  }

  get isValid(): boolean {
    return this.node.isValid;
  }

  getComponent<T extends Component>(type: abstract new () => T): T | null {
    return this.node.getComponent(type);
  }

  /** Called by the node when it, or one above it, appears or disappears. Its hooks may change that again. */
  awake(): void {
    if (this.#shown && !this.#loaded) {
      this.#loaded = true;
      this.run('onLoad');
    }
    const running = this.#shown && this.#enabled;
    if (running === this.#running) return;
    this.#running = running;
    if (!running) this.node.world?.remove(this);
    else if (this.#needsFrames()) this.node.world?.add(this);
    this.run(running ? 'onEnable' : 'onDisable');
  }

  /** One that was never seen may still hold pictures and loads that its prefab asked for. */
  dispose(): void {
    if (this.#disposed) return;
    this.#disposed = true;
    this.awake();
    this.run('onDestroy');
  }

  get #shown(): boolean {
    return this.node.activeInTree && !this.#disposed;
  }

  #needsFrames(): boolean {
    const { start, update, lateUpdate } = Component.prototype;
    return this.update !== update || this.lateUpdate !== lateUpdate || (this.start !== start && !this.#started);
  }

  /** A hook that throws is told with its place; the others go on. */
  run(hook: Hook, seconds = 0): void {
    try {
      this[hook](seconds);
    } catch (error) {
      report.error(`${hook} of ${this.constructor.name} on ${this.node.path} failed`, error);
    }
  }

  /** `pass` counts the rounds of the world: who leaves it and comes back during one must not be called again. */
  runUpdate(seconds: number, pass: number): void {
    if (!this.#takesPart(pass)) return;
    if (!this.#started) {
      this.#started = true;
      this.run('start');
      if (!this.#needsFrames()) this.node.world?.remove(this);
    }
    if (this.#running) this.run('update', seconds);
  }

  runLateUpdate(seconds: number, pass: number): void {
    if (this.#takesPart(pass)) this.run('lateUpdate', seconds);
  }

  #takesPart(pass: number): boolean {
    const first = this.#lastPass !== pass;
    this.#lastPass = pass;
    return first && this.#running;
  }
}
