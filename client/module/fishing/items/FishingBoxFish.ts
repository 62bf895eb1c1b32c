import { GameSpine } from '#client/extension/display/GameSpine';
import { PoolMgr, type Poolable } from '#client/extension/pool/PoolMgr';
import { FishModelComponent } from '#client/module/fishing/items/FishModelComponent';
import { Node } from '#engine/Node';

/** A fish that swims in the box. */
export class FishingBoxFish implements Poolable {
  node!: Node;
  #figure!: FishModelComponent;

  static take(code: number, parent: Node): FishingBoxFish {
    const fish = PoolMgr.Ins.impl(FishingBoxFish);
    fish.#figure.data = code;
    parent.addChild(fish.node);
    return fish;
  }

  init(): void {
    this.node = new Node('fish');
    this.node.setSize(150, 110);
    this.node.addComponent(GameSpine, { defaultAnimation: 'daiji' });
    this.#figure = this.node.addComponent(FishModelComponent);
  }

  impl(): void {}

  recover(): void {
    this.node.removeFromParent();
  }
}
