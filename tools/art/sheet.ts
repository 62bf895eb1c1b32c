import { writeFile } from 'node:fs/promises';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { fileURLToPath } from 'node:url';
import { draw } from '#tools/art/raster';
import { KIT } from '#content/art/ui/pieces';

const cells = await Promise.all(Object.entries(KIT).map(async ([name, make]) => ({ name, canvas: await draw(make()) })));
GlobalFonts.registerFromPath(fileURLToPath(import.meta.resolve('@fontsource/noto-sans-sc/files/noto-sans-sc-latin-500-normal.woff2')), 'Sheet');
const columns = 10;
const cell = 150;
const sheet = createCanvas(columns * cell, Math.ceil(cells.length / columns) * cell);
const g = sheet.getContext('2d');
g.fillStyle = '#7fa9c9';
g.fillRect(0, 0, sheet.width, sheet.height);
g.font = '12px Sheet';
g.textAlign = 'center';
cells.forEach(({ name, canvas }, i) => {
  const x = (i % columns) * cell + cell / 2;
  const y = Math.floor(i / columns) * cell + cell / 2;
  const scale = Math.min(1, 120 / canvas.width, 120 / canvas.height);
  g.drawImage(canvas, x - (canvas.width * scale) / 2, y - 10 - (canvas.height * scale) / 2, canvas.width * scale, canvas.height * scale);
  g.fillStyle = '#000';
  g.fillText(name, x, y + 68);
});
await writeFile(process.argv[2] ?? 'sheet.png', await sheet.encode('png'));
