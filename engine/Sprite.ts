import { assets } from '#engine/assets/assets';
import { neutralFrame, SpriteFrame } from '#engine/assets/SpriteFrame';
import { Component } from '#engine/Component';
import type { MaterialVariant } from '#engine/material/MaterialVariant';
import { shown } from '#engine/shown';
import { Filling, type FillType } from '#engine/sprite/Filling';
import { print } from '#engine/sprite/print';
import { tween } from '#engine/tween';
import { component } from '#prefab/instantiate';
import { NineSliceSprite, Sprite as Plain, TilingSprite, type ColorSource, type Container } from 'pixi.js';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    Sprite: Sprite;
  }
}

type Picture = Plain | NineSliceSprite | TilingSprite | Filling;

/** In ms: a picture that comes sooner was never missing. */
const UNNOTICED = 100;
/** In seconds. */
const APPEARS_IN = 0.2;

/** Shows a picture in the node's rectangle. */
@component
export class Sprite extends Component {
  /** 'sliced' keeps the borders of a piece that stretches, 'tiled' repeats, 'filled' shows a part. */
  @shown accessor type: 'simple' | 'sliced' | 'tiled' | 'filled' = 'simple';
  /** White leaves the picture as it is. */
  @shown accessor color: ColorSource = 'white';
  /** Another manner of drawing the picture. */
  @shown accessor material: MaterialVariant | null = null;
  @shown accessor flipX = false;
  @shown accessor fillType: FillType = 'horizontal';
  /** Where the filling begins, and how far it goes: parts of the whole, of a turn where it is radial. */
  @shown accessor fillStart = 0;
  @shown accessor fillRange = 1;
  /** 'raw' gives the node the picture's size; so does a node without size, where nothing is said here. */
  sizeMode?: 'custom' | 'raw';
  #source = '';
  #frame: SpriteFrame | null = null;
  #picture: Picture | null = null;
  /** What lies in the node: the picture itself, or a print of it. */
  #body: Container | null = null;
  #pictureType = '';
  #drawnBy: MaterialVariant | null = null;

  /** Path of the picture, empty for none. */
  get source(): string {
    return this.#source;
  }

  set source(path: string) {
    if (path === this.#source) return;
    this.#source = path;
    const ready = path ? assets.find(SpriteFrame, path) : null;
    if (ready || !path) this.frame = ready;
    else void this.#load(path);
  }

  get frame(): SpriteFrame | null {
    return this.#frame;
  }

  set frame(frame: SpriteFrame | null) {
    if (frame === this.#frame) return;
    if (frame) frame.references++;
    if (this.#frame) this.#frame.references--;
    this.#frame = frame;
    this.redraw();
  }

  protected override onLoad(): void {
    this.sizeMode ??= this.node.width || this.node.height ? 'custom' : 'raw';
    this.node.on('size-changed', this.redraw, this);
    this.node.on('anchor-changed', this.redraw, this);
  }

  protected override onEnable(): void {
    this.redraw();
  }

  protected override onDisable(): void {
    if (this.#body) this.#body.visible = false;
  }

  protected override onDestroy(): void {
    this.frame = null;
  }

  redraw(): void {
    const frame = this.#frame;
    if (!frame) return this.#removePicture();
    if (!this.sizeMode) return;
    if (this.sizeMode === 'raw') this.node.setSize(frame.width, frame.height);
    if (!this.enabled || !this.node.activeInTree) return;
    if (this.type !== this.#pictureType || this.material !== this.#drawnBy) this.#removePicture();
    const picture = (this.#picture ??= this.#makePicture(frame));
    this.#body!.visible = true;
    picture.texture = frame.texture;
    picture.tint = this.color;
    this.#place(picture, frame);
    this.#body!.updateCacheTexture();
  }

  #makePicture({ texture }: SpriteFrame): Picture {
    const classes = { simple: Plain, sliced: NineSliceSprite, tiled: TilingSprite, filled: Filling };
    const picture = new classes[this.type](texture);
    this.#pictureType = this.type;
    this.#drawnBy = this.material;
    picture.filters = this.material;
    this.#body = this.material?.recolours ? print(picture) : picture;
    this.node.addPicture(this.#body);
    return picture;
  }

  #place(picture: Picture, frame: SpriteFrame): void {
    const { left, right, top, width, height } = this.node;
    const mirror = this.flipX ? -1 : 1;
    picture.position.set(this.flipX ? right : left, -top);
    if (picture instanceof Plain) {
      picture.scale.set((mirror * width) / frame.width, height / frame.height);
      return;
    }
    picture.scale.x = mirror;
    if (picture instanceof Filling) picture.show(this.fillType, this.fillStart, this.fillRange, width, height);
    else picture.setSize(width, height);
    if (picture instanceof NineSliceSprite) {
      [picture.leftWidth, picture.topHeight, picture.rightWidth, picture.bottomHeight] = frame.insets;
    }
  }

  #removePicture(): void {
    if (!this.#body) return;
    this.node.removePicture(this.#body);
    this.#body.destroy({ children: true });
    this.#body = this.#picture = null;
  }

  async #load(path: string): Promise<void> {
    const asked = performance.now();
    const frame = await assets.load(SpriteFrame, path).catch(neutralFrame);
    if (path !== this.#source || !this.isValid) return;
    this.frame = frame;
    if (!assets.blind && performance.now() - asked > UNNOTICED) this.#appear();
  }

  /** What the player has seen without it doesn't jump into the picture. */
  #appear(): void {
    if (this.#body) this.#body.alpha = 0;
    tween<object>(this).drive(APPEARS_IN, (done) => this.#body && (this.#body.alpha = done)).start();
  }
}
