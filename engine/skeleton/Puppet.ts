import type { Armature, BuildArmaturePackage, Slot, SlotData } from 'pixi-dragonbones-runtime';
import { BaseObject, PixiFactory, PixiSlot } from 'pixi-dragonbones-runtime';
import { Sprite, Texture, type Container, type TextureSource } from 'pixi.js';

/** Our models are made of pictures only: the mesh that each part would get besides is spared. */
class Factory extends PixiFactory {
  protected override _buildSlot(_package: BuildArmaturePackage, data: SlotData, armature: Armature): Slot {
    const slot = BaseObject.borrowObject(PixiSlot);
    const picture = new Sprite(Texture.EMPTY);
    slot.init(data, armature, picture, picture);
    return slot;
  }

  /** Objects that were given back are used again from now on. */
  flush(): void {
    this._dragonBones.advanceTime(0);
  }
}

let factory: Factory | null = null;
/** The game's own time moves the models, not the library's clock. */
const workshop = (): Factory => (factory ??= new Factory(null, false));

export function addBones(name: string, data: object): void {
  workshop().parseDragonBonesData(data, name);
}

export function removeBones(name: string): void {
  workshop().removeDragonBonesData(name);
  workshop().flush();
}

/** The pictures of one model; several models may share their bones. */
export function addParts(name: string, atlas: object, source: TextureSource): void {
  workshop().parseTextureAtlasData(atlas, new Texture({ source }), name);
}

export function removeParts(name: string): void {
  workshop().removeTextureAtlasData(name);
  workshop().flush();
}

/** What is seen of a model. */
export class Puppet {
  readonly #armature: Armature;

  /** `bones` and `movements` name data that was added; they are the same unless the model has a body of its own. */
  constructor(armature: string, bones: string, parts: string, skin: string, movements = bones) {
    this.#armature = workshop().buildArmature(armature, bones, skin, parts)!;
    if (movements !== bones) this.#armature.animation.animations = workshop().getArmatureData(armature, movements)!.animations;
  }

  get view(): Container {
    return this.#armature.display as Container;
  }

  play(action: string, loop: boolean, mixSeconds: number): void {
    // By itself an action would stand still until the former one is gone, and strike later than its events say.
    this.#armature.animation.fadeIn(action, mixSeconds, loop ? 0 : 1)?.play();
  }

  advance(seconds: number): void {
    this.#armature.advanceTime(seconds);
  }

  seek(time: number): void {
    const state = this.#armature.animation.lastAnimationState;
    if (state) state.currentTime = time;
  }

  /** Where a bone is, in the space of the renderer. */
  bone(name: string): { x: number; y: number; rotation: number; scaleX: number; scaleY: number } {
    const bone = this.#armature.getBone(name)!;
    bone.updateGlobalTransform();
    return bone.global;
  }

  showBone(name: string, visible: boolean): void {
    this.#armature.getBone(name)!.visible = visible;
  }

  showSlot(name: string, visible: boolean): void {
    const slot = this.#armature.getSlot(name);
    if (slot) slot.visible = visible;
  }

  destroy(): void {
    this.#armature.dispose();
    workshop().flush();
  }
}
