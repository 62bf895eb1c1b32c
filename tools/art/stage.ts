/*
 * Draws a model at a chosen moment of an action onto a canvas, without a renderer. Loading pairs a
 * puppet, which moves the parts, with the texture picture they are cut from. Drawing plays the
 * action from its start up to the moment, then copies each visible sprite with its own transform,
 * opacity and tint.
 */
import '#engine/headless';
import { assets } from '#engine/assets/assets';
import type { Manifest } from '#engine/assets/Manifest';
import { Model } from '#engine/assets/Model';
import { DiskAssets } from '#engine/headless/DiskAssets';
import type { Puppet } from '#engine/skeleton/Puppet';
import { createCanvas, loadImage, type Canvas, type SKRSContext2D } from '@napi-rs/canvas';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Sprite } from 'pixi.js';

/** Moves the bones and pictures of the models, as the browser does. */
class MovingAssets extends DiskAssets {
  override readonly blind = false;
}

/** Plays a built model as the game does, and draws it where it stands. */
export class StagedModel {
  private constructor(
    private readonly puppet: Puppet,
    private readonly picture: Awaited<ReturnType<typeof loadImage>>,
    private readonly density: number,
  ) {}

  static async load(folder: string, manifest: Manifest, key: string, skin = ''): Promise<StagedModel> {
    // The source is shared by the whole process and set only once, so every call has to name the
    // same folder.
    if (!(assets.source instanceof MovingAssets)) assets.source = new MovingAssets(folder);
    const model = await assets.load(Model, key);
    const { texture, density } = manifest.models[key]!;
    const picture = await loadImage(await readFile(join(folder, texture)));
    return new StagedModel(model.makePuppet(skin)!, picture, density);
  }

  /** Draws the moment `at` seconds into an action, with the origin at x and y. */
  draw(g: SKRSContext2D, action: string, at: number, x: number, y: number, scale: number): void {
    const { puppet, density } = this;
    // Seeking would leave out what changes in one step, such as a face.
    puppet.play(action, false, 0);
    // For a moment of 0 the loop below doesn't run, and this is the only step the puppet takes.
    puppet.advance(0);
    // Steps of a sixtieth of a second, the last one cut to fit: 0.04 seconds become two whole
    // steps and one of about 0.0067.
    for (let passed = 0; passed < at; passed += 1 / 60) puppet.advance(Math.min(1 / 60, at - passed));
    for (const part of puppet.view.children) {
      if (!(part instanceof Sprite) || !part.visible || !part.alpha || !part.texture) continue;
      // No renderer runs here to bring the matrix up to date, so it has to be done before reading
      // it.
      part.updateLocalTransform();
      const { a, b, c, d, tx, ty } = part.localTransform;
      const { frame } = part.texture;
      g.save();
      g.translate(x, y);
      g.scale(scale, scale);
      // The part's own matrix comes last and so acts first on the picture; scale and origin then
      // apply to the whole model.
      g.transform(a, b, c, d, tx, ty);
      g.globalAlpha = part.alpha;
      // Frames are measured in units of the model, the picture in pixels: at density 2 a frame 50
      // wide reads 100 pixels and is drawn 50 wide.
      const area = [frame.x * density, frame.y * density, frame.width * density, frame.height * density] as const;
      g.drawImage(this.#tinted(area, part.tint), 0, 0, frame.width, frame.height);
      g.restore();
    }
  }

  /**
   * Cuts one part out of the texture on a canvas of its own, so that the colouring can't touch
   * what is already drawn.
   */
  #tinted([x, y, width, height]: readonly [number, number, number, number], tint: number): Canvas {
    const canvas = createCanvas(width, height);
    const g = canvas.getContext('2d');
    g.drawImage(this.picture, x, y, width, height, 0, 0, width, height);
    if (tint === 0xffffff) return canvas;
    g.globalCompositeOperation = 'multiply';
    // Without the padding a tint such as 0x00ff00 would become `#ff00`, which is another colour.
    g.fillStyle = `#${tint.toString(16).padStart(6, '0')}`;
    g.fillRect(0, 0, width, height);
    // The fill has also coloured the transparent places. Drawing the part again in this mode keeps
    // the colours only where the part itself is opaque.
    g.globalCompositeOperation = 'destination-in';
    g.drawImage(this.picture, x, y, width, height, 0, 0, width, height);
    return canvas;
  }
}
