/*
 * Draws what is needed for giving presents in the canyon: banners in three colours, a highlight, a
 * pot with the stream that fills it, and the stones and dotted path of a trail. `banner` and
 * `stone` are small factories that take the colours, and for a stone also the sign on it;
 * everything else is a constant. The rays are computed once and lie in every banner, clipped to
 * its upper field. `CANYON_GIFTS` assigns each picture to the name under which it is looked up.
 */
import { solid } from '#content/art/draw/finish';
import { emblem } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, line, oval, path, type Fill } from '#content/art/draw/shapes';

/** Banners of the canyon's people, and the pot into which their presents go. */

const rays = each([[0], [1], [2], [3], [4], [5], [6], [7]], (index) => {
  // Eight wedges start 45 degrees apart, and each is 0.36 radians wide, about 21 degrees, so the
  // gaps are slightly wider than the rays.
  const [from, to] = [(index * Math.PI) / 4, (index * Math.PI) / 4 + 0.36];
  // A point on a circle of radius 200 around (120, 100), rounded to whole units. For the first ray
  // the two points are 320 100 and 307 170. The farthest corner of the banner's field is only
  // about 123 away, so the straight outer ends of the wedges fall outside the clip and don't show.
  const at = (angle: number) => `${Math.round(120 + 200 * Math.cos(angle))} ${Math.round(100 + 200 * Math.sin(angle))}`;
  // White at low opacity tints whatever field colour lies below, so one set of rays serves all
  // banners.
  return path(`M120 100L${at(from)}L${at(to)}Z`, '#FFFFFF', 'opacity="0.16"');
});

/** A sign above, and room for words below. */
const banner = (field: Fill): Picture => ({
  width: 240,
  height: 350,
  body: solid(path('M16 14H224V292L120 342L16 292Z', ['#FFF6DC', '#F2DDB0']), '', { border: 5 }) +
    `<clipPath id="field"><path d="M26 20H214V148Q120 168 26 148Z"/></clipPath><g clip-path="url(#field)">${box(20, 10, 200, 170, 0, field)}${rays}</g>` + path('M26 148Q120 168 214 148V154Q120 176 26 154Z', '#A8642E', 'opacity="0.7"') +
    solid(box(4, 4, 232, 18, 9, ['#B87838', '#8A5426']), '', { border: 3 }) + solid(disc(12, 13, 11, ['#FFE27A', '#E8A01C']) + disc(228, 13, 11, ['#FFE27A', '#E8A01C']), '', { border: 3 }),
});

/**
 * Painted from back to front: fire, pot, rim, broth and crossed wood. The rim has to follow the
 * pot, whose flat upper edge at 44 it covers, and the broth is a smaller oval within the rim, 92
 * by 14 against 112 by 22.
 */
const pot: Picture = {
  width: 280,
  height: 210,
  body: glow(140, 150, 130, '#FFB03A', 0.6) + path('M30 190Q10 130 50 110Q60 160 80 150Q70 110 100 96H190Q214 116 204 150Q226 158 232 110Q270 134 250 190Z', ['#FFD452', '#F2663A']) +
    solid(path('M34 44H246Q256 150 200 178H80Q24 150 34 44Z', ['#4A4668', '#26223E']), oval(90, 110, 14, 44, '#FFFFFF', 'opacity="0.18"') + emblem('paw', 140, 116, 66, '#FFC83A'), { border: 5 }) +
    solid(oval(140, 42, 112, 22, ['#6A648E', '#3A3558']), '', { border: 5 }) + oval(140, 42, 92, 14, ['#FFE27A', '#F2A03A']) + disc(106, 40, 7, '#FFF6C8') + disc(160, 44, 9, '#FFF6C8') +
    solid(path('M60 178L220 200M220 178L60 200', 'none', 'stroke="#A8642E" stroke-width="16" stroke-linecap="round"'), '', { border: 4 }) + line('M66 179L214 199', '#D8925A', 4),
};

/**
 * Larger than a banner by 30 both ways. With a banner centred on it, the pale inner shape shows 5
 * units at the sides and 9 at the lower edge, and the wide soft stroke shines beyond that.
 */
const chosen: Picture = { width: 270, height: 380, body: path('M20 18H250V320L135 374L20 320Z', '#FFE27A', 'opacity="0.55" stroke="#FFE27A" stroke-width="16" stroke-linejoin="round"') + path('M26 24H244V316L135 366L26 316Z', '#FFF6C8') };
/** Broth that runs into the pot, full of light. */
const pour: Picture = { width: 150, height: 400, body: path('M20 0H130L112 400H38Z', ['#FFE27A/0.5', '#FFC83A/0.85', '#FFB02A/0.95']) + path('M52 0H98L92 400H58Z', ['#FFFFFF/0.45', '#FFFBE0/0.95']) };

/** The way to the next boss: a paw where they have been, a flame where they stand. */
const stone = (top: string, edge: string, sign: string): Picture => ({
  width: 104, height: 66,
  body: solid(path('M8 30Q10 8 52 6Q94 8 96 30V40Q92 60 52 60Q12 60 8 40Z', edge) + oval(52, 29, 43, 21, top), sign, { border: 4 }),
});
/**
 * Each `T` mirrors the bend before it, so the path rises, dips and rises again. The dashes are 2
 * long with gaps of 22, which leaves a row of marks 24 apart.
 */
const trail: Picture = { width: 660, height: 40, body: line('M10 20Q120 4 230 20T450 20T650 20', '#FFF3D9', 9, 'opacity="0.75" stroke-dasharray="2 22"') };

/** Somebody stands here. */
const place: Picture = { width: 130, height: 48, body: oval(65, 24, 58, 19, '#FFF3D9', 'opacity="0.35"') + oval(65, 24, 58, 19, 'none', 'stroke="#FFF3D9" stroke-width="4" stroke-dasharray="12 9"') };

/**
 * Among the stones only the passed one has a sign in its picture; the other two are given an empty
 * one and differ just by their colours.
 */
export const CANYON_GIFTS: Record<string, Picture> = {
  'canyon/new_ui/banner_3': banner(['#5FB8F2', '#2E7AC0']),
  'canyon/new_ui/banner_4': banner(['#B88AF2', '#7A4AC0']),
  'canyon/new_ui/banner_5': banner(['#FF8A6A', '#E0483A']),
  'canyon/new_ui/chosen': chosen,
  'canyon/new_ui/pot': pot,
  'canyon/new_ui/place': place,
  'canyon/new_ui/pour': pour,
  'canyon/new_ui/stone_passed': stone('#C8A890', '#8E6A5E', emblem('paw', 52, 29, 34, '#8E6A5E')),
  'canyon/new_ui/stone_here': stone('#FFE27A', '#E8902A', ''),
  'canyon/new_ui/stone_ahead': stone('#F2B07A', '#B5603E', ''),
  'canyon/new_ui/trail': trail,
};
