import { box, disc, line, path, star, svg, type Fill } from '#content/art/draw/shapes';
import { breathe, open, propRig, shake, shine } from '#content/art/effects/props';
import type { Model } from '#content/art/models/Model';
import type { Part } from '#content/art/models/Part';

const BALLS: Record<string, [fill: Fill, line: string]> = {
  lan: [['#9FE1FF', '#3C97F2'], '#1D4F91'],
  zi: [['#E9B8FF', '#A65CF0'], '#55278F'],
  cheng: [['#FFC27A', '#FF7A1F'], '#9A3F0C'],
  hong: [['#FF9C8F', '#EE3B3B'], '#8C1C22'],
  huang: [['#FFF0A0', '#FFC62E'], '#A65A10'],
};

/** A clear lid over a coloured cup, with something shining inside. */
function ball(fill: Fill, line: string): Part {
  const lid = disc(0, -52, 48, ['#FFFFFF', '#E4F3FF'], `stroke="${line}" stroke-width="5"`);
  const cup = path(
    'M-48 -46Q0 -30 48 -46A48 48 0 0 1 -48 -46Z',
    fill,
    `stroke="${line}" stroke-width="5" stroke-linejoin="round"`,
  );
  const inside = path(star(0, -66, 20, 5, 0.5), '#FFD452', 'stroke="#E59A22" stroke-width="3" stroke-linejoin="round"');
  return { area: [-54, -106, 108, 110], body: lid + inside + cup + disc(-22, -76, 8, '#fff', 'opacity="0.9"') };
}

/** The capsule that a toy comes in. */
export function capsule(): Model {
  const skins = Object.fromEntries(
    Object.entries(BALLS).map(([color, look]) => [`ui_hdxwj_${color}`, propRig('capsule', ball(...look))]),
  );
  return { rig: skins.ui_hdxwj_lan!, skins, actions: { ui_hdxwj_zi: open, ui_hdxw_xunhuan: shine, daiji: breathe(1.6) } };
}

/** Glass box, claw and a heap of balls; the chosen one lies in front. */
function machine(chosen: Part): string {
  const rim = 'stroke="#55278F" stroke-width="6"';
  const heap = Object.values(BALLS).map(([fill, line], i) =>
    disc(i * 34 - 68, -96 - (i % 2) * 12, 19, fill, `stroke="${line}" stroke-width="4"`),
  );
  const claw = line('M0 -214V-180M0 -180L-20 -166L-14 -150M0 -180L20 -166L14 -150', '#7C6A94', 7);
  return (
    box(-108, -232, 216, 232, 30, ['#D9A6FF', '#9C62EC'], rim) +
    box(-90, -216, 180, 138, 18, ['#E8F7FF', '#B9E3FB'], rim) +
    claw +
    heap.join('') +
    box(-90, -66, 180, 50, 14, '#6B3F9E') +
    svg`<g transform="translate(0 -12) scale(0.52)">${chosen.body}</g>`
  );
}

/** The claw machine; its skin shows the ball that it will grab. */
export function clawMachine(): Model {
  const skins = Object.fromEntries(
    Object.values(BALLS).map((look, i) => {
      const figure: Part = { area: [-114, -238, 228, 244], body: machine(ball(...look)) };
      return [`qiu_0${i + 1}`, propRig('claw', figure, 240)];
    }),
  );
  return { rig: skins.qiu_01!, skins, actions: { daiji: breathe(2), zhua: shake } };
}
