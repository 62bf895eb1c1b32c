import { render, type Sheet } from '#tools/art/raster';
import { parentPort } from 'node:worker_threads';

/** Draws sheets for the others. */
parentPort!.on('message', async (sheet: Sheet) => parentPort!.postMessage(await render(sheet)));
