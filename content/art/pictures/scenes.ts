import { thing } from '#content/art/draw/icons';
import { solid } from '#content/art/draw/finish';
import { own } from '#content/art/draw/own';
import type { Picture } from '#content/art/draw/Picture';
import { group, oval, within } from '#content/art/draw/shapes';
import { PLACES, type Place, type Prop } from '#content/art/pictures/places';
import { hazy, HEIGHT, HORIZON, sky, WIDTH } from '#content/art/scenes/air';
import { border, garland, lamp } from '#content/art/scenes/borders';
import { ground } from '#content/art/scenes/grounds';
import { skyline } from '#content/art/scenes/skylines';

/** Some gardens of the picture set are too bright for any meadow. */
const NEON_GREEN = /#00(?:d26a|f397)/g;

/** The picture set draws things 32 wide, and the outline grows with them. */
const OUTLINE = 2.6 * 32;

function standing([name, x, size, up = 0]: Prop): string {
  const foot = HORIZON + 10 - up;
  const picture = thing(name, 0, 0, size).replaceAll(NEON_GREEN, '#63B647');
  const shade = up > 26 ? '' : oval(x, foot - 2, size * 0.46, size * 0.07, '#1A1030', 'opacity="0.25"');
  return shade + group(solid(picture, '', { border: OUTLINE / size }), { x, y: foot - size / 2 });
}

/** From the sky to the ground; the far rows lie in the haze. */
function paint({ air, far, near, border: rim, ground: soil, props, lamps = '#4A3A6A', lanterns = false }: Place, posts = [236, 484]): string {
  return (
    sky(air) +
    hazy(skyline(far, 11), 1.6) +
    hazy(skyline(near, 29), 0.7) +
    border(rim) +
    ground(soil) +
    props.map(standing).join('') +
    (lanterns ? garland([-40, 420], [236, 470], 30, 3, 0.6) + garland([236, 470], [484, 470], 34, 4, 0.6) + garland([484, 470], [760, 420], 30, 3, 0.6) : '') +
    posts.map((x) => lamp(x, HORIZON + 14, 0.72, lamps)).join('')
  );
}

export const sceneNames = Object.keys(PLACES);

/** A place as the background of a whole screen. */
export function scene(name: string): Picture {
  return { width: WIDTH, height: HEIGHT, density: 1, body: paint(own(PLACES, name) ?? PLACES.town!) };
}

const FRAMED = { width: 640, height: 200, corner: 30 };

/** A place seen through a wide frame, with what waits there. The left stays dark enough for white text. */
export function postcard(name: string, waiting: string): Picture {
  const { width, height, corner: r } = FRAMED;
  const frame = `M${r} 4H${width - r}Q${width - 4} 4 ${width - 4} ${r}V${height - r}Q${width - 4} ${height - 4} ${width - r} ${height - 4}H${r}Q4 ${height - 4} 4 ${height - r}V${r}Q4 4 ${r} 4Z`;
  const land = group(paint({ ...PLACES[name]!, props: [] }, [470]), { x: -40, y: 150 - HORIZON });
  const figure = group(solid(thing(waiting, 0, 0, 150), '', { border: OUTLINE / 150 }), { x: width - 112, y: 104 });
  const dusk = '<linearGradient id="dusk"><stop stop-color="#1A1030" stop-opacity="0.72"/><stop offset="0.68" stop-color="#1A1030" stop-opacity="0"/></linearGradient>' +
    `<rect width="${width}" height="${height}" fill="url(#dusk)"/>`;
  return {
    width, height, density: 1.5,
    body: within(frame, land + dusk + figure) + `<path d="${frame}" fill="none" stroke="#5A3A22" stroke-width="8"/><path d="${frame}" fill="none" stroke="#E8B86A" stroke-width="3"/>`,
  };
}
