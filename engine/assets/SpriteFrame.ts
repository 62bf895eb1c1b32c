import { Asset, type Loader } from '#engine/assets/Asset';
import { pictureKey } from '#engine/assets/Manifest';
import { closePictureFile, openPictureFile } from '#engine/assets/pictureFiles';
import { CanvasSource, DOMAdapter, Rectangle, Texture, type ICanvas } from 'pixi.js';

export type Insets = [left: number, top: number, right: number, bottom: number];

/** A picture, or its part of a file that it shares with others. Sizes are design units. */
export class SpriteFrame extends Asset {
  private constructor(
    path: string,
    readonly texture: Texture,
    private readonly file = '',
    readonly insets: Insets = [0, 0, 0, 0],
  ) {
    super(path);
  }

  get width(): number {
    return this.texture.width;
  }

  get height(): number {
    return this.texture.height;
  }

  /** A path of the manifest, or a web address. */
  static async load(path: string, loader: Loader): Promise<SpriteFrame> {
    if (/^(https?|data):/.test(path)) return new SpriteFrame(path, new Texture({ source: await loader.picture(path, 1) }));
    const info = loader.manifest.pictures[pictureKey(path)];
    if (!info) throw new Error('there is no such picture');
    const source = await openPictureFile(info.file, info.density, loader);
    const { density, width, height, frame: [x, y] = [0, 0] } = info;
    // Pictures that share a file may differ in density; the file has that of the first one asked for.
    const unit = density / source.resolution;
    const frame = new Rectangle(x / source.resolution, y / source.resolution, width * unit, height * unit);
    return new SpriteFrame(path, new Texture({ source, frame, orig: new Rectangle(0, 0, width, height) }), info.file, info.insets);
  }

  /** What the page itself has drawn. */
  static draw(name: string, width: number, height: number, paint: (canvas: ICanvas) => void): SpriteFrame {
    const canvas = DOMAdapter.get().createCanvas(width, height);
    paint(canvas);
    return SpriteFrame.of(name, new Texture({ source: new CanvasSource({ resource: canvas }) }));
  }

  /** A picture that belongs to nobody else. */
  static of(name: string, texture: Texture): SpriteFrame {
    return new SpriteFrame(name, texture);
  }

  override destroy(): void {
    this.texture.destroy(!this.file);
    if (this.file) closePictureFile(this.file);
  }
}

let neutral: SpriteFrame | null = null;

/** Stands where a picture could not be loaded. */
export function neutralFrame(): SpriteFrame {
  neutral ??= SpriteFrame.draw('neutral', 64, 64, (canvas) => {
    const pen = canvas.getContext('2d')!;
    pen.fillStyle = '#F1DAB2';
    pen.strokeStyle = '#D9AE78';
    pen.lineWidth = 3;
    pen.beginPath();
    pen.roundRect(4, 4, 56, 56, 14);
    pen.fill();
    pen.stroke();
  });
  return neutral;
}
