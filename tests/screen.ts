import { onTestFinished } from 'vitest';
import '#client/components';
import { newWorld } from '#client/extension/basecore/Single';
import { assets } from '#engine/assets/assets';
import type { Node } from '#engine/Node';
import { World } from '#engine/World';
import { instantiate } from '#prefab/instantiate';
import type { PrefabNode } from '#prefab/vocabulary';
import { usePictures } from '#tests/assets';

/** An empty screen for one test, on which widgets are tried. Every picture is there. */
export class Screen {
  readonly world = new World();

  constructor() {
    newWorld();
    usePictures({});
    const manifest = assets.source!.manifest;
    manifest.pictures = new Proxy(manifest.pictures, { get: () => ({ width: 30, height: 20, density: 2, file: 'any' }) });
    this.world.resize(720, 1280);
    onTestFinished(() => this.world.destroy());
  }

  /** Shows a prefab, and gives the component of its root. */
  show<T>(prefab: PrefabNode, type: abstract new () => T): T {
    const node = instantiate(prefab);
    this.world.root.addChild(node);
    return node.components.find((component): component is typeof component & T => component instanceof type)!;
  }

  wait(seconds: number): void {
    for (let frame = 0; frame < Math.round(seconds * 60); frame++) this.world.step(1 / 60);
  }

  /** Touches the middle of a node. Tells whether it took the touch. */
  tap(node: Node): boolean {
    const { x, y } = node.toWorld({ x: (node.left + node.right) / 2, y: (node.top + node.bottom) / 2 });
    const { keeper } = this.world.touches.start(1, x, y);
    this.world.touches.end(1, x, y);
    return keeper === node;
  }
}
