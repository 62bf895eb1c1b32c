/*
 * Composes the tailor's table and three smaller pieces as SVG strings wrapped in Picture records.
 * The table comes from a function and the rest are plain constants, but all are built once, when
 * the module loads, and leave through under with one path prefix. In each body, later strings
 * paint over earlier ones, so the order of joining is the order of layers.
 */
import { outlined, under } from '#content/art/draw/compose';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, line, within } from '#content/art/draw/shapes';

/** Where clothes are made better: the tailor's table, and the label that she sews into each piece. */

const [WIDTH, HEIGHT] = [560, 214];
const THREAD = '#E8404E';
const STITCHES = 'stroke-dasharray="12 9"';

function table(): Picture {
  // An outline with corners of radius 22, used as the clip for all that must end at the table's
  // edge.
  const top = `M22 0H${WIDTH - 22}Q${WIDTH} 0 ${WIDTH} 22V${HEIGHT - 22}Q${WIDTH} ${HEIGHT} ${WIDTH - 22} ${HEIGHT}H22Q0 ${HEIGHT} 0 ${HEIGHT - 22}V22Q0 0 22 0Z`;
  const boards = [54, 108, 162].map((y) => line(`M0 ${y}H${WIDTH}`, '#8E5530', 3, 'opacity="0.45"')).join('');
  const cloth = box(40, 24, WIDTH - 80, HEIGHT - 48, 14, ['#4F9C9A', '#37757E']) + box(50, 34, WIDTH - 100, HEIGHT - 68, 9, 'none', `stroke="#BFEFE0" stroke-width="3" ${STITCHES} opacity="0.7"`);
  const light = glow(392 + 60, 94, 112, '#FFF3B0', 0.85);
  // Sixteen marks stand 10 apart, from 204 to 354. Marks 0, 5, 10 and 15 are 11 long because i % 5
  // is zero there; the others are 6.
  const ruler = box(196, HEIGHT - 34, 168, 20, 4, ['#FFE27A', '#F0B02E']) +
    Array.from({ length: 16 }, (_, i) => line(`M${204 + i * 10} ${HEIGHT - 34}v${i % 5 ? 6 : 11}`, '#7E4508', 2)).join('');
  const sewing = line('M176 104C210 60 236 138 268 100S318 70 344 92', THREAD, 5) +
    outlined('sewing-needle', 62, { x: 322, y: 84, turn: 84 }, 2) + outlined('thread', 56, { x: 280, y: 156, turn: -12 }, 2);
  return { width: WIDTH, height: HEIGHT, body: within(top, box(0, 0, WIDTH, HEIGHT, 0, ['#D9965A', '#B3703C']) + boards + cloth + light) + ruler + sewing };
}

/** It hangs on a thread and is stitched all around. */
const label: Picture = {
  width: 140, height: 140, insets: [60, 60, 60, 60],
  body: box(0, 5, 140, 135, 26, '#5A2A3A') + box(0, 0, 140, 135, 26, '#8E2F4F') + box(6, 6, 128, 123, 21, ['#F07A8E', '#D9526E']) +
    box(18, 18, 104, 99, 14, ['#FFF8EA', '#FFEFD2']) + box(12, 12, 116, 111, 17, 'none', `stroke="#FFE3E6" stroke-width="3" ${STITCHES}`),
};

const seam: Picture = { width: 560, height: 12, body: line('M6 6H554', THREAD, 3, STITCHES + ' opacity="0.7"') };
/**
 * Both studs lie inside the 16 units that the insets set aside at either end: the left one spans
 * 7.4 to 12.6.
 */
const tape: Picture = {
  width: 60, height: 34, insets: [16, 0, 16, 0],
  body: box(0, 0, 60, 34, 8, '#8E2F4F') + box(3, 3, 54, 28, 6, '#C9486A') + each([[10], [50]], (x) => disc(x, 17, 2.6, '#FFE3E6')),
};

export const TAILOR = under('heroEquip/new_ui/tailor/', { table: table(), label, seam, tape });
