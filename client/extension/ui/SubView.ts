import type { Node } from '#engine/Node';
import { attempt } from '#client/extension/log/attempt';
import { BaseLog } from '#client/extension/log/BaseLog';
import { Needs } from '#client/extension/ui/Needs';
import { ResBase } from '#client/extension/ui/ResBase';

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
}

/** A part of a view that comes and goes while the view is open. Its parent makes it and calls it. */
export class SubView extends EventSubView {
  readonly needs = new Needs(this);
  isInit = false;
  #shown = false;

  initRunData(_data?: any): void {}
  addEvents(): void {}
  removeEvents(): void {}
  onClose(): void {}

  override init(node: Node): void {
    super.init(node);
    this.isInit = true;
  }

  show(): void {
    this.root.active = true;
    if (this.#shown) return;
    this.#shown = true;
    this.addEvents();
  }

  hide(): void {
    if (!this.isInit) return;
    this.root.active = false;
    if (!this.#shown) return;
    this.#shown = false;
    attempt(`removeEvents of ${this.constructor.name}`, () => this.removeEvents());
    this.needs.release();
  }

  dispose(): void {
    if (!this.isInit) return;
    this.hide();
    attempt(`onClose of ${this.constructor.name}`, () => this.onClose());
    this.isInit = false;
  }
}
