import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';
import type { Node } from '#engine/Node';

/** Tells the modes of their battles, each under its battle type. */
@RefClass
export class BattleMgr extends Listener {
  static get Ins() { return single(this); }

  /** Where battle frames wait that no screen shows. */
  layer: Node | null = null;

  init(layer: Node): void {
    this.layer = layer;
  }
}
