/*
 * Draws a bubble with its tail left or right, or a notice without one, as a small picture whose
 * insets let it stretch round the text.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, path } from '#content/art/draw/shapes';

const PAPERS: Record<string, string> = { other: '#FFF8E6', mine: '#CFF79A', notice: '#FFE27A' };
const TAIL = 20;

/** What somebody says, with its tail at his side, at the height of the mouth. It stretches. */
export function talk(kind: string): Picture {
  const paper = PAPERS[kind]!;
  const [width, height] = [96, 76];
  if (kind === 'notice') return { width, height: 56, insets: [30, 0, 30, 0], body: solid(box(4, 4, width - 8, 48, 24, paper), '', { border: 2.8 }) };
  const isMine = kind === 'mine';
  const left = isMine ? 4 : TAIL;
  const tail = isMine
    ? `M${width - TAIL - 16} 16L${width - 4} 25L${width - TAIL - 14} 40Z`
    : `M${TAIL + 16} 16L4 25L${TAIL + 14} 40Z`;
  const body = solid(path(tail, paper) + box(left, 4, width - TAIL - 4, height - 8, 20, paper), '', { border: 3 });
  // The 46 at the top hold the tail, which ends at 40, so it keeps its shape. On the tail's side
  // the inset is 44, on the other 28, which leaves 24 by 4 to stretch.
  return { width, height, insets: [left + 24, 46, width - left - (width - TAIL - 4) + 24, 26], body };
}
