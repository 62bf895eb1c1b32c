import type { Node } from '#engine/Node';
import { report } from '#engine/report';

type Hook = 'onLoad' | 'start' | 'onEnable' | 'onDisable' | 'update' | 'lateUpdate' | 'onDestroy';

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
    this.awake(this.node.activeInTree);
  }

  get isValid(): boolean {
    return this.node.isValid;
  }

  getComponent<T extends Component>(type: abstract new () => T): T | null {
    return this.node.getComponent(type);
  }

  /** Called by the node when it, or one above it, appears or disappears. */
  awake(inTree: boolean): void {
    if (inTree && !this.#loaded) {
      this.#loaded = true;
      this.run('onLoad');
    }
    const running = inTree && this.#enabled;
    if (running === this.#running) return;
    this.#running = running;
    this.run(running ? 'onEnable' : 'onDisable');
    if (!this.#needsFrames()) return;
    if (this.#running) this.node.world?.add(this);
    else this.node.world?.remove(this);
  }

  #needsFrames(): boolean {
    const { start, update, lateUpdate } = Component.prototype;
    return this.update !== update || this.lateUpdate !== lateUpdate || (this.start !== start && !this.#started);
  }

  /** One that was never seen may still hold pictures and loads that its prefab asked for. */
  dispose(): void {
    if (this.#running) this.awake(false);
    this.run('onDestroy');
  }

  /** A hook that throws is told with its place; the others go on. */
  run(hook: Hook, seconds = 0): void {
    try {
      this[hook](seconds);
    } catch (error) {
      report.error(`${hook} of ${this.constructor.name} on ${this.node.path} failed`, error);
    }
  }

  runUpdate(seconds: number): void {
    if (!this.#running) return;
    if (!this.#started) {
      this.#started = true;
      this.run('start');
    }
    this.run('update', seconds);
  }

  runLateUpdate(seconds: number): void {
    if (this.#running) this.run('lateUpdate', seconds);
  }
}
