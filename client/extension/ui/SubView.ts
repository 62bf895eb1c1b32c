import { attempt } from '#client/extension/log/attempt';
import { BaseLog } from '#client/extension/log/BaseLog';
import { Needs } from '#client/extension/ui/Needs';
import { ResBase } from '#client/extension/ui/ResBase';
import type { Node } from '#engine/Node';

/** A lighter part of a view, built on one of its nodes. */
export class EventSubView extends BaseLog {
  root!: Node;
  ResBase!: ResBase;

  get _root(): Node {
    return this.root;
  }

  init(node: Node): void {
    this.root = node;
    this.ResBase = new ResBase(node, this.constructor.name);
  }

  /** A screen tells its parts when it opens, when it closes, and when it is gone for good. */
  begin(_data?: unknown): void {}
  end(): void {}
  dispose(): void {}
}

/**
 * A part of a view that listens and moves. Most live as long as the screen is open: `readonly #cup = this.part(SectionCup, 'node_reward')`.
 * Others come and go meanwhile, such as tabs: their parent makes them, and calls `init`, `show` and `hide`.
 */
export class SubView extends EventSubView {
  readonly needs = new Needs(this);
  isInit = false;
  #isOn = false;

  initRunData(_data?: any): void {}
  addEvents(): void {}
  removeEvents(): void {}
  onClose(): void {}

  override init(node: Node): void {
    super.init(node);
    this.isInit = true;
  }

  override begin(data?: unknown): void {
    this.initRunData(data);
    this.#start();
  }

  override end(): void {
    if (!this.#isOn) return;
    this.#isOn = false;
    attempt(`removeEvents of ${this.constructor.name}`, () => this.removeEvents());
    this.needs.release();
  }

  show(): void {
    this.root.active = true;
    this.#start();
  }

  hide(): void {
    if (!this.isInit) return;
    this.root.active = false;
    this.end();
  }

  #start(): void {
    if (this.#isOn) return;
    this.#isOn = true;
    this.addEvents();
  }

  override dispose(): void {
    if (!this.isInit) return;
    this.hide();
    attempt(`onClose of ${this.constructor.name}`, () => this.onClose());
    this.isInit = false;
  }
}
