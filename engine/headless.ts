/** Import this first to run the game's screens in Node.js: nodes, sizes and texts are real, nothing is drawn. */
import '#engine/headless/globals';
import '#engine/headless/fonts';
import { createCanvas, Image } from '@napi-rs/canvas';
import { DOMAdapter, type Adapter, type ICanvas } from 'pixi.js';

const adapter: Adapter = {
  createCanvas: (width = 1, height = 1) => createCanvas(width, height) as unknown as ICanvas,
  createImage: () => new Image() as unknown as ReturnType<Adapter['createImage']>,
  getCanvasRenderingContext2D: () => createCanvas(1, 1).getContext('2d').constructor as never,
  getWebGLRenderingContext: () => class {} as never,
  getNavigator: () => navigator,
  getBaseUrl: () => '/',
  getFontFaceSet: () => null,
  fetch: (url, options) => fetch(url, options),
  parseXML: () => {
    throw new Error('no XML without a browser');
  },
};
DOMAdapter.set(adapter);
