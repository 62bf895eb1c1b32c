/*
 * Draws the gates of a ruin, the layers of earth beneath it, a jungle backdrop and a few small
 * marks as SVG markup. One function makes both the open and the shut gate, and another makes four
 * layers of earth that differ only in their colors. The frame for a chosen gate has the gate's
 * size, so it fits when laid over it. Within each picture the order of joining decides what covers
 * what.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, line, oval, path, ring, type Fill } from '#content/art/draw/shapes';

/** The way into old stones, and the ground below them: the deeper, the darker. */

const DARK = '#33283A';

/**
 * The bowl is drawn last and hides the flat base of both flames at 74. The gate puts torches at 26
 * and 210, each 92 from its middle at 118.
 */
const torch = (x: number): string =>
  glow(x, 62, 56, '#FFC45A', 0.7) + path(`M${x} 22Q${x + 26} 52 ${x + 12} 74H${x - 12}Q${x - 26} 52 ${x} 22Z`, ['#FFD452', '#F2663A']) + path(`M${x} 46Q${x + 12} 62 ${x + 6} 74H${x - 6}Q${x - 12} 62 ${x} 46Z`, '#FFF3B0') +
  solid(path(`M${x - 20} 74H${x + 20}L${x + 11} 100H${x - 11}Z`, ['#C88A48', '#8A5426']), '', { border: 3 });

/** 236 wide; who guards it stands in its middle. */
function gate(isOpen: boolean): Picture {
  const stone: Fill = isOpen ? ['#F2E2C0', '#C8A878'] : ['#8A94A0', '#5E6874'];
  // One closed outline goes up the outside and back along the inside, leaving legs 40 wide and a
  // real hole between them. What is drawn before it shows through there.
  const arch = 'M10 300V120Q10 16 118 16Q226 16 226 120V300H186V128Q186 56 118 56Q50 56 50 128V300Z';
  const joints = line('M10 150H50M10 220H50M186 150H226M186 220H226M30 74L62 92M206 74L174 92M118 16V56', DARK, 3, 'opacity="0.35"');
  // The passage is drawn first and is 6 wider than the opening on each side, 44 to 192 against 50
  // to 186, so no gap shows along the stone. An open gate gets warm light and torches, a shut one
  // gets moss.
  return {
    width: 236,
    height: 306,
    body: path('M44 300V128Q44 50 118 50Q192 50 192 128V300Z', isOpen ? ['#5A3A20', '#FFC862'] : ['#1E2C30', '#33504E']) + (isOpen ? glow(118, 200, 90, '#FFF0B0', 0.6) : '') +
      solid(path(arch, stone), joints, { border: 5 }) + (isOpen ? torch(26) + torch(210) : each([[34, 120], [200, 86], [206, 250]], (x, y) => oval(x, y, 16, 10, '#4E8A4E', 'opacity="0.8"'))),
  };
}

/**
 * The line has no closing Z, so nothing crosses the threshold. It is 8 thick around x = 6 and thus
 * covers 2 to 10, ending where the arch begins.
 */
const chosen: Picture = {
  width: 236,
  height: 306,
  body: `<g opacity="0.9">${path('M6 302V120Q6 10 118 10Q230 10 230 120V302', 'none', 'stroke="#FFE27A" stroke-width="8"')}</g>`,
};

/**
 * The inner ring and the dot are moved to the right and down, which makes the circles look like a
 * coil.
 */
const shell = (x: number, y: number): string => ring(x, y, 22, '#FFFFFF', 4, 'opacity="0.16"') + ring(x + 4, y + 2, 12, '#FFFFFF', 4, 'opacity="0.16"') + disc(x + 6, y + 3, 4, '#FFFFFF', 'opacity="0.16"');

/**
 * The left part up to about 240 belongs to the hole, drawn last with a larger shadow beneath it.
 * The edge is a wave, since each T mirrors the control point before it: 620, 26 around 520, 12
 * gives 420, -2, so the bends alternate.
 */
function earth(upper: string, lower: string, edge: string, hole: string): Picture {
  const pebbles = each([[300, 26], [468, 210], [690, 120], [520, 30], [262, 200]], (x, y) => oval(x, y, 18, 11, '#000000', 'opacity="0.18"'));
  return {
    width: 720,
    height: 230,
    density: 1,
    body: box(0, 0, 720, 230, 0, [upper, lower]) + path('M0 0H720V10Q620 26 520 12T300 14T110 10T0 16Z', edge, 'opacity="0.55"') + shell(560, 190) + shell(420, 36) + pebbles +
      path('M18 190Q10 60 60 34Q130 10 204 36Q246 70 238 192Q130 212 18 190Z', '#000000', 'opacity="0.28"') + path('M28 184Q22 70 66 44Q130 22 198 46Q234 76 228 186Q130 202 28 184Z', hole),
  };
}

const stamp: Picture = {
  width: 84,
  height: 84,
  body: solid(disc(42, 42, 37, ['#9BE05A', '#3F9F3A']), ring(42, 42, 30, '#FFFFFF', 3, 'stroke-dasharray="5 4"'), { border: 4 }),
};

const flag: Picture = { width: 100, height: 46, body: solid(path('M4 4H96L84 23L96 42H4Z', ['#F2665A', '#C3302A']), '', { border: 3 }) };

/**
 * The ground comes last and hides the feet of the bushes, which end at 430, and of the trunks,
 * which end at 400. The crowns are centred on or above the upper edge, so only their lower parts
 * are seen.
 */
const jungle: Picture = {
  width: 720,
  height: 480,
  density: 1,
  body: box(0, 0, 720, 480, 0, ['#1E7A62', '#6CC08A', '#C8E890']) + each([[60, 40], [220, 26], [420, 34], [640, 44]], (x, width) => box(x, 0, width, 400, 0, '#0F5A4A', 'opacity="0.28"')) +
    each([[0, 0, 110], [150, -20, 90], [320, -30, 110], [520, -20, 100], [700, 0, 120]], (x, y, r) => disc(x, y, r, '#14604C')) +
    each([[30], [110], [250], [480], [610], [700]], (x) => path(`M${x - 40} 430Q${x - 20} 330 ${x} 300Q${x + 20} 330 ${x + 40} 430Z`, '#3F9A58', 'opacity="0.7"')) + path('M0 400Q180 376 360 396T720 390V480H0Z', ['#8AC84A', '#4E9A34']),
};

/**
 * `gate` and `earth` run once per entry while the module loads, so each key holds its own finished
 * picture.
 */
export const RUINS: Record<string, Picture> = {
  'daily_fortress/new_ui/jungle': jungle,
  'daily_fortress/new_ui/gate_open': gate(true),
  'daily_fortress/new_ui/gate_shut': gate(false),
  'daily_fortress/new_ui/gate_chosen': chosen,
  'daily_fortress/new_ui/earth_0': earth('#E0A85C', '#C8823E', '#F2C88A', '#7A4A2A'),
  'daily_fortress/new_ui/earth_1': earth('#C0703C', '#9A4A30', '#E09A6A', '#5A2E22'),
  'daily_fortress/new_ui/earth_2': earth('#7A3A4A', '#56284A', '#A8647A', '#301A34'),
  'daily_fortress/new_ui/earth_3': earth('#3E2858', '#241840', '#6A5090', '#140E28'),
  'daily_fortress/new_ui/stamp': stamp,
  'daily_fortress/new_ui/flag': flag,
};
