/*
 * Draws a contact sheet of creatures and items and writes it as a PNG file. The rows of both
 * tables are first brought to one form, a card, so that a single loop can lay them out in a grid,
 * creatures before items. Each cell holds a picture scaled to a common size, with the name and the
 * quality below it in the colour of that quality.
 */
import { HeroLO } from '#client/config/lo/HeroLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { COLOR_2_FONT_COLOR } from '#client/core/constant/quality';
import { pictureFor } from '#content/art/pictures/pictureFor';
import { draw } from '#tools/art/raster';
import type { Content } from '#tools/content/check/Content';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';

const COLUMNS = 12;
/**
 * From the top of a cell, the picture ends at 8 + 96 = 104, the name stands at 126 and the quality
 * at 144, so a larger PICTURE needs a higher cell.
 */
const CELL = { width: 130, height: 160 };
const PICTURE = 96;
const FONT = 'Sheet';
/**
 * Looked up by the colour number of a row, so the order matters: 1 is 白, 5 is 橙.
 */
const QUALITIES = ['', '白', '绿', '蓝', '紫', '橙', '红', '传说', '暗金'];

type Card = { name: string; color: number; picture: string };

function cards(content: Content): Card[] {
  const creatures = content.rows(HeroLO).filter(({ initStar }) => initStar === 1);
  return [
    ...creatures.map(({ name, color, subType, isShow }) => ({ name: name!, color, picture: `bust_${isShow ? 'hero' : 'creep'}_${subType}` })),
    ...content.rows(ItemLO).map(({ name, color, icon }) => ({ name: name!, color, picture: icon! })),
  ];
}

/** Every hero, enemy and item with its name and quality, as one picture. */
export async function writeSheet(content: Content, file: string): Promise<number> {
  const font = import.meta.resolve('@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-500-normal.woff2');
  GlobalFonts.registerFromPath(fileURLToPath(font), FONT);
  const all = cards(content);
  const canvas = createCanvas(COLUMNS * CELL.width, Math.ceil(all.length / COLUMNS) * CELL.height);
  const g = canvas.getContext('2d');
  g.fillStyle = '#5f7a96';
  g.fillRect(0, 0, canvas.width, canvas.height);
  g.textAlign = 'center';
  for (const [index, { name, color, picture }] of all.entries()) {
    // The middle of the cell, since the text is centred on it: card 13 is in column 1 of row 1,
    // with x = 195 and y = 160.
    const x = (index % COLUMNS) * CELL.width + CELL.width / 2;
    const y = Math.floor(index / COLUMNS) * CELL.height;
    const drawn = await draw(pictureFor(`shuzhi/${picture}`));
    const scale = PICTURE / Math.max(drawn.width, drawn.height);
    const [width, height] = [drawn.width * scale, drawn.height * scale];
    // Pictures stand on a common base line: one of 200 by 100 is scaled to 96 by 48 and starts at
    // y + 56.
    g.drawImage(drawn, x - width / 2, y + 8 + PICTURE - height, width, height);
    g.fillStyle = COLOR_2_FONT_COLOR[color]!;
    // Eight characters of 15 pixels take 120 of the 130 that a cell is wide; longer names get the
    // smaller type.
    g.font = `${name.length > 8 ? 11 : 15}px ${FONT}`;
    g.fillText(name, x, y + PICTURE + 30);
    g.font = `12px ${FONT}`;
    g.fillText(QUALITIES[color]!, x, y + PICTURE + 48);
  }
  await writeFile(file, await canvas.encode('png'));
  return all.length;
}
