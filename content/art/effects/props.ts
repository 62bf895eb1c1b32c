import { thing } from '#content/art/draw/icons';
import { CHESTS, chest } from '#content/art/pictures/common';
import { disc, glow, path, star, svg, type Fill } from '#content/art/draw/shapes';
import type { Action, Key } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import { shadow } from '#content/art/models/costume';
import type { Part, Rig } from '#content/art/models/Part';

/** A thing that stands on the ground and can shake, jump and burst open. */
function propRig(build: string, figure: Part): Rig {
  const light: Part = { area: [-110, -110, 220, 220], body: glow(0, 0, 108, '#FFF3A8') };
  return {
    build,
    bones: [{ name: 'shadow', x: 0, y: 0 }, { name: 'light', x: 0, y: -50 }, { name: 'body', x: 0, y: 0 }],
    slots: [{ name: 'shadow', bone: 'shadow', part: shadow }, { name: 'light', bone: 'light', part: light, alpha: 0 }, { name: 'body', bone: 'body', part: figure }],
    width: 130,
    height: 130,
  };
}

const breathe = (seconds: number): Action => ({
  seconds,
  loop: true,
  bones: { body: [[0, {}], [seconds / 2, { scaleX: 1.03, scaleY: 0.96 }], [seconds, {}]] },
});

const shine: Action = {
  ...breathe(1.6),
  slots: { light: [[0, { alpha: 0.5 }], [0.8, { alpha: 1 }], [1.6, { alpha: 0.5 }]] },
};

/** Trembles, leaps and vanishes in light. */
const open: Action = {
  seconds: 1.3,
  bones: {
    body: [...Array.from({ length: 8 }, (_, i): Key => [i * 0.07, { turn: i % 2 ? 7 : -7 }]), [0.6, { scaleX: 1.15, scaleY: 0.75 }, 'out'], [0.85, { y: -50, scaleX: 0.95, scaleY: 1.15 }, 'in'], [1.05, { scaleX: 1.25, scaleY: 0.9 }], [1.3, { scaleX: 1.5, scaleY: 1.5 }]],
    light: [[0, { scaleX: 0.3, scaleY: 0.3 }], [0.85, { scaleX: 0.6, scaleY: 0.6 }, 'out'], [1.3, { scaleX: 2, scaleY: 2 }]],
  },
  slots: { light: [[0, { alpha: 0 }], [0.6, { alpha: 0.6 }], [1.05, { alpha: 1 }], [1.3, { alpha: 0 }]], body: [[0, { alpha: 1 }], [1.05, { alpha: 1 }], [1.3, { alpha: 0 }]] },
};

const object = (name: string, size = 120): Part => ({ area: [-size / 2, -size + 6, size, size], body: thing(name, 0, 6 - size / 2, size) });

/** Things that move under the names of effects. */
const THINGS: [pattern: RegExp, thing: string, once?: true][] = [
  [/^ui_goupen/, 'pot-of-food'], [/feiwen/, 'face-blowing-a-kiss'], [/xianhua/, 'bouquet'], [/yanhua/, 'fireworks'], [/paoche/, 'racing-car'], [/huojian/, 'rocket'],
  [/^ui_zadan/, 'egg', true], [/^ui_cj2|^ui_cj4|^ui_cj5_xf2/, 'framed-picture'], [/^ui_cj/, 'couch-and-lamp'], [/^ui_ljt/, 'wastebasket'], [/^ui_yun/, 'cloud'],
  [/kejizhongxin_zhanshi/, 'crossed-swords'], [/kejizhongxin_tanke/, 'shield'], [/kejizhongxin_ck/, 'dagger'], [/kejizhongxin_fashi/, 'crystal-ball'],
  [/kejizhongxin_fuzhu/, 'sparkling-heart'], [/kejizhongxin_youxia/, 'bow-and-arrow'], [/^common_ta/, 'castle'], [/^common_sj/, 'crystal-ball'],
  [/^common_tou/, 'dog-face'], [/^common_zhi|shouzhi/, 'backhand-index-pointing-up'],
];

function thingModel(name: string): Model | null {
  const found = THINGS.find(([pattern]) => pattern.test(name));
  if (!found) return null;
  const [, figure, once] = found;
  const actions: Record<string, Action> = { daiji: breathe(1.6), daiji1: shine, daiji2: shine, default: breathe(1), [name]: once ? open : name.endsWith('_03') ? shine : breathe(1.8) };
  if (/^ui_(?:cj|ljt)/.test(name)) for (const action of ['ui_cj', 'ui_cj2', 'ui_cj3', 'ui_cj4', 'ui_cj5_xf', 'ui_cj5_xf2', 'ui_ljt', 'ui_ljt2', 'ui_ljt_qj']) actions[action] = action.match(/xf|qj/) ? open : breathe(1.8);
  return { rig: propRig(`prop_${name}`, object(figure)), actions };
}

const chestPart = (...look: (typeof CHESTS)[number]): Part => ({ area: [-50, -98, 100, 104], body: svg`<g transform="translate(-48 -92)">${chest(false, ...look)}</g>` });

/** The box of the crystal tower, in the colours of its five qualities. */
function crystalChest(): Model {
  const skins = Object.fromEntries(CHESTS.map((look, i) => [`baoxiang_${i + 1}`, propRig('chest', chestPart(...look))]));
  return { rig: skins.baoxiang_1!, skins, actions: { ui_baoxiang_gx: shine, ui_baoxiang_sg: shine, ui_baoxiang_dongxiao: open, daiji: breathe(1.6) } };
}

const BALLS: Record<string, [fill: Fill, line: string]> = {
  lan: [['#9FE1FF', '#3C97F2'], '#1D4F91'], zi: [['#E9B8FF', '#A65CF0'], '#55278F'], cheng: [['#FFC27A', '#FF7A1F'], '#9A3F0C'],
  hong: [['#FF9C8F', '#EE3B3B'], '#8C1C22'], huang: [['#FFF0A0', '#FFC62E'], '#A65A10'],
};

/** A clear lid over a coloured cup, with something shining inside. */
function ball(fill: Fill, line: string): Part {
  const lid = disc(0, -52, 48, ['#FFFFFF', '#E4F3FF'], `stroke="${line}" stroke-width="5"`);
  const cup = path('M-48 -46Q0 -30 48 -46A48 48 0 0 1 -48 -46Z', fill, `stroke="${line}" stroke-width="5" stroke-linejoin="round"`);
  const inside = path(star(0, -66, 20, 5, 0.5), '#FFD452', 'stroke="#E59A22" stroke-width="3" stroke-linejoin="round"');
  return { area: [-54, -106, 108, 110], body: lid + inside + cup + disc(-22, -76, 8, '#fff', 'opacity="0.9"') };
}

/** The capsule that a toy comes in. */
function capsule(): Model {
  const skins = Object.fromEntries(Object.entries(BALLS).map(([color, look]) => [`ui_hdxwj_${color}`, propRig('capsule', ball(...look))]));
  return { rig: skins.ui_hdxwj_lan!, skins, actions: { ui_hdxwj_zi: open, ui_hdxw_xunhuan: shine, daiji: breathe(1.6) } };
}

/** The claw machine; its skin shows the ball that it will grab. */
export function clawMachine(): Model {
  const looks = Object.values(BALLS);
  const skins = Object.fromEntries(looks.map((look, i) => {
    const machine = thing('slot-machine', 0, -110, 230) + svg`<g transform="translate(0 -70) scale(0.6)">${ball(...look).body}</g>`;
    return [`qiu_0${i + 1}`, propRig('claw', { area: [-120, -230, 240, 236], body: machine })];
  }));
  return { rig: skins.qiu_01!, skins, actions: { daiji: breathe(2), zhua: open, tupo: open } };
}

export function propModel(name: string): Model | null {
  if (/^ui_baoxiang/.test(name)) return crystalChest();
  if (/^ui_hdxwj_(?:zi|lan|cheng|hong|huang)$/.test(name)) return capsule();
  if (/^ui_zhuawawa|^ui_wanjuji/.test(name)) return clawMachine();
  return thingModel(name);
}
