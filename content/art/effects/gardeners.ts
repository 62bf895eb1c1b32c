/*
 * Builds a small model that holds a head, a bee's body and a glow at once, and lets its actions
 * choose what is seen through the slots' alpha. The body bone carries bee and head, so both sway
 * as one. Many action names lead to the same three actions, so callers with different names for a
 * state get the same movement.
 */
import { glow, group, box, oval } from '#content/art/draw/shapes';
import { INK, solid } from '#content/art/draw/finish';
import { figureOf } from '#content/art/figures/cast';
import { frozen } from '#content/art/figures/Face';
import { visage } from '#content/art/figures/still';
import type { Action } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';

/** Who looks over the bouquet, by the names of the models. */
const PIG = ['stpd_img_zz', 'ui_htpd'];

/**
 * The wings are drawn first, so the body covers their roots. Scale and shift apply to the whole
 * bee and place it to the left under the head.
 */
const striped = group(
  solid(group(oval(0, -20, 15, 27, '#E6F8FF'), { x: -26, y: -14, turn: -44 }) + group(oval(0, -18, 13, 24, '#E6F8FF'), { x: -6, y: -20, turn: -10 }), '', { border: 2.6 }) +
    solid(oval(-16, 14, 32, 24, '#FFC93A'), box(-36, -6, 11, 42, 0, INK) + box(-14, -8, 11, 44, 0, INK), { border: 2.8 }), { scale: 1.6, x: -36, y: 8 });

/**
 * `bee` and `head` are alphas, 0 or 1; `bee` also picks the larger tilt. All three slots are set
 * each time, so nothing of a previous action has to linger.
 */
const shown = (bee: number, head: number, y: number, seconds: number): Action => ({
  seconds, loop: true,
  bones: { body: [[0, {}], [seconds / 2, { y, turn: bee ? 3 : 1.5 }], [seconds, {}]] },
  slots: { light: [[0, { alpha: 0 }]], bee: [[0, { alpha: bee }]], head: [[0, { alpha: head }]] },
});
/**
 * Peeping is a slow sway of 3 in 2.4 seconds, buzzing a quick one of 9 in 0.7.
 */
const [peeping, buzzing] = [shown(0, 1, 3, 2.4), shown(1, 1, 9, 0.7)];
/** A bud opens in light. */
const opening: Action = {
  seconds: 0.6,
  bones: { light: [[0, { scaleX: 0.2, scaleY: 0.2 }, 'out'], [0.6, { scaleX: 1.3, scaleY: 1.3 }]] },
  slots: { light: [[0, { alpha: 1 }], [0.3, { alpha: 1 }], [0.6, { alpha: 0 }]], bee: [[0, { alpha: 0 }]], head: [[0, { alpha: 0 }]] },
};

/** A head that peeps over the flowers, and the same dressed as a bee. */
export function gardener(name: string): Model {
  // A name not in the list gets the other figure without any error.
  const isPig = PIG.includes(name);
  // His head is drawn where it sits on his trunk.
  const face = group(frozen(visage(figureOf(isPig ? 'ZZ_skin_02' : 'hero_40'), { mood: 'happy', mouth: 'grin' })), { y: isPig ? 96 : 0 });
  return {
    rig: {
      build: `gardener_${name}`, width: 150, height: 150,
      bones: [{ name: 'light', x: 0, y: 0 }, { name: 'body', x: 0, y: 0 }],
      slots: [
        { name: 'light', bone: 'light', part: { area: [-110, -110, 220, 220], body: glow(0, 0, 108, '#FFF3A8') }, alpha: 0 },
        { name: 'bee', bone: 'body', part: { area: [-150, -90, 200, 180], body: striped }, alpha: 0 },
        { name: 'head', bone: 'body', part: { area: [-90, -90, 180, 180], body: face } },
      ],
    },
    actions: { default: peeping, ui_zhdx: peeping, daiji: buzzing, ui_zhdx2: buzzing, ui_htpd: buzzing, ui_dl: opening, ui_shuizhu: opening },
    density: 3,
  };
}
