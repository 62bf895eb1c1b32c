import '#engine/headless';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { createCanvas, loadImage, type Canvas, type SKRSContext2D } from '@napi-rs/canvas';
import { Sprite, Texture, TextureSource } from 'pixi.js';
import { PixiFactory, type PixiArmatureDisplay } from 'pixi-dragonbones-runtime';
import type { Manifest } from '#engine/assets/Manifest';

/** Plays a built model as the game does, and draws it where it stands. */
export class StagedModel {
  private constructor(
    private readonly display: PixiArmatureDisplay,
    private readonly picture: Awaited<ReturnType<typeof loadImage>>,
    private readonly density: number,
  ) {}

  static async load(folder: string, manifest: Manifest, key: string, skin = ''): Promise<StagedModel> {
    const model = manifest.models[key]!;
    const { file, atlas, armature } = manifest.skeletons[model.skeleton]!;
    const json = async (name: string) => JSON.parse(await readFile(join(folder, name), 'utf8')) as object;
    const picture = await loadImage(join(folder, model.texture));
    const source = new TextureSource({ width: picture.width, height: picture.height, resolution: model.density });
    PixiFactory.useSharedTicker = false;
    const factory = PixiFactory.factory;
    if (!factory.getDragonBonesData(armature)) factory.parseDragonBonesData((await json(file)) as never, armature);
    factory.parseTextureAtlasData((await json(atlas)) as never, new Texture({ source }), key);
    return new StagedModel(factory.buildArmatureDisplay(armature, armature, skin, key)!, picture, model.density);
  }

  /** Draws the moment `at` seconds into an action, with the origin at x and y. */
  draw(g: SKRSContext2D, action: string, at: number, x: number, y: number, scale: number): void {
    const { display, density } = this;
    display.animation.gotoAndStopByTime(action, at);
    display.armature.advanceTime(0);
    for (const part of display.children) {
      if (!(part instanceof Sprite) || !part.visible || !part.alpha) continue;
      part.updateLocalTransform();
      const { a, b, c, d, tx, ty } = part.localTransform;
      const { frame } = part.texture;
      g.save();
      g.translate(x, y);
      g.scale(scale, scale);
      g.transform(a, b, c, d, tx, ty);
      g.globalAlpha = part.alpha;
      const area = [frame.x * density, frame.y * density, frame.width * density, frame.height * density] as const;
      g.drawImage(this.#tinted(area, part.tint), 0, 0, frame.width, frame.height);
      g.restore();
    }
  }

  #tinted([x, y, width, height]: readonly [number, number, number, number], tint: number): Canvas {
    const canvas = createCanvas(width, height);
    const g = canvas.getContext('2d');
    g.drawImage(this.picture, x, y, width, height, 0, 0, width, height);
    if (tint === 0xffffff) return canvas;
    g.globalCompositeOperation = 'multiply';
    g.fillStyle = `#${tint.toString(16).padStart(6, '0')}`;
    g.fillRect(0, 0, width, height);
    g.globalCompositeOperation = 'destination-in';
    g.drawImage(this.picture, x, y, width, height, 0, 0, width, height);
    return canvas;
  }
}
