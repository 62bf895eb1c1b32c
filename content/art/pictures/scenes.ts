import { thing } from '#content/art/draw/icons';
import { solid } from '#content/art/draw/finish';
import { own } from '#content/art/draw/own';
import type { Picture } from '#content/art/draw/Picture';
import { group, oval } from '#content/art/draw/shapes';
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
function paint({ air, far, near, border: rim, ground: soil, props, lamps = '#4A3A6A', lanterns = false }: Place): string {
  return (
    sky(air) +
    hazy(skyline(far, 11), 1.6) +
    hazy(skyline(near, 29), 0.7) +
    border(rim) +
    ground(soil) +
    props.map(standing).join('') +
    (lanterns ? garland([-40, 420], [236, 470], 30, 3, 0.6) + garland([236, 470], [484, 470], 34, 4, 0.6) + garland([484, 470], [760, 420], 30, 3, 0.6) : '') +
    lamp(236, HORIZON + 14, 0.72, lamps) +
    lamp(484, HORIZON + 14, 0.72, lamps)
  );
}

export const sceneNames = Object.keys(PLACES);

/** A place as the background of a whole screen. */
export function scene(name: string): Picture {
  return { width: WIDTH, height: HEIGHT, density: 1, body: paint(own(PLACES, name) ?? PLACES.town!) };
}
