import { onTestFinished } from 'vitest';
import '#client/components';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { assets } from '#engine/assets/assets';
import type { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { World } from '#engine/World';
import { instantiate } from '#prefab/instantiate';
import type { PrefabNode } from '#prefab/vocabulary';
import { usePictures } from '#tests/usePictures';

/** An empty screen for one test, on which widgets are tried. Every picture is there, in a file of its name. */
export class Screen {
  readonly world = new World();
  /** The files that were asked for. */
  readonly asked = usePictures({});

  constructor() {
    const { manifest } = assets.source!;
    manifest.pictures = new Proxy(manifest.pictures, {
      get: (_known, path) => ({ width: 30, height: 20, density: 2, file: `${String(path)}.webp` }),
    });
    // Loads by path go through the manager of this test, not that of the last one.
    void ResourceManager.sInstance;
    this.world.resize(720, 1280);
    onTestFinished(() => this.world.destroy());
  }

  /** A bare node in the middle. */
  node(name = 'widget'): Node {
    const node = new Node(name);
    this.world.root.addChild(node);
    return node;
  }

  /** One that has nothing but this component. */
  add<T extends Component>(type: new () => T, properties?: Partial<T>): T {
    return this.node().addComponent(type, properties);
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
    const { x, y } = node.middle;
    const { keeper } = this.world.touches.start(1, x, y);
    this.world.touches.end(1, x, y);
    return keeper === node;
  }
}
