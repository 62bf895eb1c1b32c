/*
 * Makes the actions that move and colour a rig of glow, rings, rays, ribbon, streaks, sparks and
 * flakes. Small builders each return a `Track`, the poses and tints of some bones, and `together`
 * merges tracks into one action with a length and a loop flag. Times are mostly fractions of
 * `seconds`, so an action can be stretched by its caller. Scatter comes from `spread` and not from
 * chance, so the same arguments give the same picture. Keys must rise in time and stay within
 * `seconds`, which is what the factors in the builders ensure.
 */
import type { Action, Key, Tint } from '#content/art/models/Action';
import { FLAKES, SPARKS } from '#content/art/effects/pieces';

type Fade = [at: number, tint: Tint][];
/**
 * Slots are required here, unlike in an `Action`, so that builders can fill them without checking.
 */
type Track = Pick<Action, 'bones'> & { slots: Record<string, Fade> };

/** Spreads numbers evenly, yet not in rows. */
const spread = (i: number) => (i * 0.618034) % 1;

/**
 * Repeats the colour in every key, so that only the alpha changes between them.
 */
function fade(color: string, ...moments: [at: number, alpha: number][]): Fade {
  return moments.map(([at, alpha]) => [at, { alpha, color }]);
}

/**
 * Merges by name and not by key: if two tracks move the same bone, the later one replaces the
 * earlier completely. `scattered` and `twinkling` both use `spark0` onwards, so they can't be
 * joined in one call.
 */
function together(seconds: number, loop: boolean, ...tracks: Track[]): Action {
  return {
    seconds,
    loop,
    bones: Object.assign({}, ...tracks.map((track) => track.bones)) as Action['bones'],
    slots: Object.assign({}, ...tracks.map((track) => track.slots)) as Record<string, Fade>,
  };
}

/**
 * Bone and slot go by the same name, which the rig has to have for both.
 */
const one = (name: string, keys: Key[], tint: Fade): Track => ({ bones: { [name]: keys }, slots: { [name]: tint } });

/** Sparks fly out on all sides and go out. */
function scattered(color: string, seconds: number, reach: number): Track {
  const track: Track = { bones: {}, slots: {} };
  for (let i = 0; i < SPARKS; i++) {
    // The shift is less than 0.6 of a step, so sparks keep their order around the circle and leave
    // no large gap, yet don't stand evenly.
    const angle = ((i + spread(i) * 0.6) / SPARKS) * Math.PI * 2;
    // Between 0.7 and 1.2 times `reach`, so some sparks fly farther than the number says.
    const distance = reach * (0.7 + spread(i + 3) * 0.5);
    // Between 0.7 and 1 times `seconds`; since `spread` stays below 1, no spark outlasts the
    // action.
    const end = seconds * (0.7 + spread(i + 5) * 0.3);
    const x = Math.cos(angle) * distance;
    const y = Math.sin(angle) * distance;
    track.bones[`spark${i}`] = [
      [0, { x: x * 0.1, y: y * 0.1, scaleX: 0.4, scaleY: 0.4 }, 'out'],
      [end * 0.5, { x: x * 0.8, y: y * 0.8, turn: 60, scaleX: 1.1, scaleY: 1.1 }],
      [end, { x, y: y + 14, turn: 110, scaleX: 0.2, scaleY: 0.2 }],
    ];
    // Sparks 0, 3, 6 and so on are white, the others coloured.
    track.slots[`spark${i}`] = fade(i % 3 ? color : '#ffffff', [0, 0], [seconds * 0.06, 1], [end * 0.7, 1], [end, 0]);
  }
  return track;
}

/** Sparks light up here and there within a field. */
function twinkling(color: string, seconds: number, width: number, height: number, count: number): Track {
  const track: Track = { bones: {}, slots: {} };
  for (let i = 0; i < count; i++) {
    // The two axes step through `spread` differently, or the sparks would lie along slanted lines.
    const place = { x: (spread(i + 1) - 0.5) * width, y: (spread(i * 3 + 2) - 0.5) * height };
    // Starts stay below 0.7 of the length and a spark takes 0.28, so even the last is out by 0.98.
    // With 8 sparks the last starts at 0.6125 and ends at 0.8925.
    const at = (i / count) * seconds * 0.7;
    const small = { ...place, scaleX: 0.1, scaleY: 0.1 };
    // First and last key are the same, so a loop closes without a jump; the spark waits small and
    // unseen in its place before and after its turn.
    track.bones[`spark${i}`] = [
      [0, small],
      [at, small],
      [at + seconds * 0.14, { ...place, turn: 45, scaleX: 1.25, scaleY: 1.25 }],
      [at + seconds * 0.28, { ...small, turn: 90 }],
      [seconds, small],
    ];
    track.slots[`spark${i}`] = fade(
      i % 2 ? color : '#ffffff',
      [0, 0],
      [at, 0],
      [at + seconds * 0.14, 1],
      [at + seconds * 0.28, 0],
      [seconds, 0],
    );
  }
  return track;
}

const PARTY = ['#F2574A', '#FFC93C', '#5CCB3F', '#3D9FF0', '#B264FF'];

function falling(seconds: number, colors: string[], width: number, height: number): Track {
  const track: Track = { bones: {}, slots: {} };
  for (let i = 0; i < FLAKES; i++) {
    const x = (spread(i + 2) - 0.5) * width;
    const drift = (spread(i + 7) - 0.5) * 60;
    // Below 0.4 of the length; with the 0.6 of the fall each flake is down before the end.
    const at = spread(i * 2 + 1) * seconds * 0.4;
    const end = at + seconds * 0.6;
    const above = { x, y: -height / 2, scaleX: 1.3, scaleY: 1.3 };
    track.bones[`flake${i}`] = [
      [0, above],
      [at, above, 'line'],
      [end, { x: x + drift, y: height / 2, turn: 360 + i * 40, scaleX: 1.3, scaleY: 1.3 }],
      [seconds, above],
    ];
    // Colours are dealt out in turn, so the list must not be empty. The flake is invisible at both
    // ends, which hides its way back to the top.
    track.slots[`flake${i}`] = fade(
      colors[i % colors.length]!,
      [0, 0],
      [at, 0],
      [at + seconds * 0.08, 1],
      [end - seconds * 0.15, 1],
      [end, 0],
      [seconds, 0],
    );
  }
  return track;
}

export function burst(color: string, seconds = 0.9, reach = 150): Action {
  // Turns the reach into a scale for glow and ring: the default 150 gives about 2.14. The sparks
  // take `reach` itself.
  const grown = reach / 70;
  return together(
    seconds,
    false,
    one(
      'glow',
      [
        [0, { scaleX: 0.4, scaleY: 0.4 }, 'out'],
        [seconds * 0.4, { scaleX: grown, scaleY: grown }],
        [seconds, { scaleX: grown, scaleY: grown }],
      ],
      fade(color, [0, 1], [seconds * 0.35, 0.7], [seconds, 0]),
    ),
    one(
      'ring',
      [
        [0, { scaleX: 0.2, scaleY: 0.2 }, 'out'],
        [seconds * 0.7, { scaleX: grown * 0.9, scaleY: grown * 0.9 }],
        [seconds, { scaleX: grown, scaleY: grown }],
      ],
      fade(color, [0, 1], [seconds * 0.3, 0.8], [seconds * 0.7, 0], [seconds, 0]),
    ),
    scattered(color, seconds, reach),
  );
}

/** Turning rays with a breathing light: lies behind what was won. */
export function shine(color: string, seconds = 6, size = 1.6): Action {
  // Light and glow are strongest here and come back to their first values at the end. The rays
  // start again at 0 after 120 degrees, which goes unseen only if their drawing repeats every
  // third of a circle.
  const half = seconds / 2;
  return together(
    seconds,
    true,
    one(
      'rays',
      [
        [0, { scaleX: size, scaleY: size }, 'line'],
        [seconds, { turn: 120, scaleX: size, scaleY: size }],
      ],
      fade(color, [0, 0.75], [half, 0.95], [seconds, 0.75]),
    ),
    one(
      'glow',
      [
        [0, { scaleX: size, scaleY: size }],
        [half, { scaleX: size * 1.2, scaleY: size * 1.2 }],
        [seconds, { scaleX: size, scaleY: size }],
      ],
      fade(color, [0, 0.8], [half, 1], [seconds, 0.8]),
    ),
    twinkling(color, seconds, 220 * size, 200 * size, 8),
  );
}

/** A burst out of which rays open, which then go over into `shine`. */
export function reveal(color: string, seconds = 0.8, size = 1.6): Action {
  const opening = burst(color, seconds, 95 * size);
  // The rays end at scale `size` and alpha 0.75, exactly where those of `shine` begin; both need
  // the same `size` and colour for the change to go unnoticed.
  const rays = one(
    'rays',
    [
      [0, { turn: -40, scaleX: 0.1, scaleY: 0.1 }, 'out'],
      [seconds * 0.7, { scaleX: size, scaleY: size }],
      [seconds, { scaleX: size, scaleY: size }],
    ],
    fade(color, [0, 0], [seconds * 0.4, 0.9], [seconds, 0.75]),
  );
  // `burst` has no `rays`, so nothing of it is replaced; length and the missing loop are taken
  // over from it.
  return { ...opening, bones: { ...opening.bones, ...rays.bones }, slots: { ...opening.slots, ...rays.slots } };
}

/** Around a reward that waits to be taken. */
export function framed(color: string, seconds = 1.4): Action {
  const half = seconds / 2;
  return together(
    seconds,
    true,
    one(
      'frame',
      [
        [0, {}],
        [half, { scaleX: 1.05, scaleY: 1.05 }],
        [seconds, {}],
      ],
      fade(color, [0, 0.55], [half, 1], [seconds, 0.55]),
    ),
    twinkling('#FFF3A8', seconds, 100, 100, 4),
  );
}

export function sparkle(color: string, seconds = 1.8, width = 60, height = 60, count = 3): Action {
  return together(seconds, true, twinkling(color, seconds, width, height, count));
}

/** A ribbon unrolls for a title to lie on. */
export function title(color: string, seconds = 0.8): Action {
  // The ribbon shoots out to 1.34, springs back to 1.2 and settles at 1.24 by 1.2, the pose that
  // `titleWaits` holds. Change the last key in both.
  return together(
    seconds,
    false,
    one(
      'band',
      [
        [0, { scaleX: 0.05, scaleY: 1.25 }, 'out'],
        [seconds * 0.45, { scaleX: 1.34, scaleY: 1.1 }],
        [seconds * 0.7, { scaleX: 1.2, scaleY: 1.2 }],
        [seconds, { scaleX: 1.24, scaleY: 1.2 }],
      ],
      fade(color, [0, 0], [seconds * 0.12, 1], [seconds, 1]),
    ),
    scattered('#FFE27A', seconds, 210),
  );
}

/**
 * Keeps the ribbon still where `title` and `sorrow` leave it, with only the sparks moving.
 */
export function titleWaits(color: string, seconds = 2.4): Action {
  return together(
    seconds,
    true,
    one(
      'band',
      [
        [0, { scaleX: 1.24, scaleY: 1.2 }],
        [seconds, { scaleX: 1.24, scaleY: 1.2 }],
      ],
      fade(color, [0, 1], [seconds, 1]),
    ),
    twinkling('#FFF3A8', seconds, 340, 90, 8),
  );
}

/** Light runs upwards: something grew. */
export function rise(color: string, seconds = 1): Action {
  const track: Track = { bones: {}, slots: {} };
  for (let i = 0; i < 6; i++) {
    const x = (i - 2.5) * 34;
    // Starts below 0.35 of the length, so a streak is through by 0.95 at the latest.
    const at = spread(i) * seconds * 0.35;
    const end = at + seconds * 0.6;
    track.bones[`streak${i}`] = [
      [0, { x, y: 110, turn: 90 }],
      [at, { x, y: 110, turn: 90, scaleX: 0.4 }, 'out'],
      [end, { x, y: -130, turn: 90, scaleX: 1.1 }],
      [seconds, { x, y: -130, turn: 90 }],
    ];
    // The 0.1 is in seconds and doesn't shrink with the action: below about 0.17 seconds in all,
    // this key would come after the one at `end`.
    track.slots[`streak${i}`] = fade(color, [0, 0], [at, 0], [at + 0.1, 1], [end, 0], [seconds, 0]);
  }
  return together(
    seconds,
    false,
    track,
    scattered(color, seconds, 110),
    one(
      'ring',
      [
        [0, { y: 60, scaleX: 0.3, scaleY: 0.1 }, 'out'],
        [seconds * 0.6, { y: 60, scaleX: 1.6, scaleY: 0.5 }],
        [seconds, { y: 60, scaleX: 1.7, scaleY: 0.5 }],
      ],
      fade(color, [0, 1], [seconds * 0.6, 0], [seconds, 0]),
    ),
  );
}

/** Streaks rush past sideways. */
export function rush(color: string, seconds = 0.5, width = 700, height = 420): Action {
  // Streaks run from the right edge to the left and are transparent at both, so the return to the
  // right isn't seen when the action loops.
  const track: Track = { bones: {}, slots: {} };
  for (let i = 0; i < 6; i++) {
    const y = (spread(i + 1) - 0.5) * height;
    const at = spread(i * 2 + 1) * seconds * 0.4;
    track.bones[`streak${i}`] = [
      [0, { x: width / 2, y, scaleX: 1.6 }],
      [at, { x: width / 2, y, scaleX: 1.6 }, 'line'],
      [at + seconds * 0.6, { x: -width / 2, y, scaleX: 2.2 }],
      [seconds, { x: -width / 2, y, scaleX: 1.6 }],
    ];
    track.slots[`streak${i}`] = fade(color, [0, 0], [at, 0], [at + seconds * 0.2, 0.9], [at + seconds * 0.6, 0], [seconds, 0]);
  }
  return together(seconds, true, track);
}

export function confetti(seconds = 2.2, loop = true, colors = PARTY): Action {
  return together(seconds, loop, falling(seconds, colors, 560, 460));
}

/** A cheerful ribbon with everything there is: a battle was won. */
export function triumph(color: string, seconds = 1.2): Action {
  const opening = title(color, seconds);
  const party = falling(seconds, PARTY, 560, 420);
  const rays = reveal('#FFE27A', seconds, 2);
  // Later spreads win. `reveal` and `title` both bring sparks, and those of `title` stay; bones
  // and slots are merged in the same order, so that poses and tints of a spark belong together.
  return {
    ...opening,
    bones: { ...rays.bones, ...party.bones, ...opening.bones },
    slots: { ...rays.slots, ...party.slots, ...opening.slots },
  };
}

/** A grey ribbon sinks down: a battle was lost. */
export function sorrow(color: string, seconds = 1): Action {
  // The ribbon falls past its place to 6, swings back to -3 and comes to rest at 0, tilting less
  // each time.
  return together(
    seconds,
    false,
    one(
      'band',
      [
        [0, { y: -90, scaleX: 1.2, scaleY: 1.2, turn: -4 }, 'in'],
        [seconds * 0.5, { y: 6, scaleX: 1.24, scaleY: 1.2, turn: 2 }, 'out'],
        [seconds * 0.7, { y: -3, scaleX: 1.24, scaleY: 1.2, turn: -1 }],
        [seconds, { scaleX: 1.24, scaleY: 1.2 }],
      ],
      fade(color, [0, 0], [seconds * 0.2, 1], [seconds, 1]),
    ),
    falling(seconds, ['#9FB4CC', '#7F95AE'], 460, 320),
  );
}

/** A red band flashes across: danger ahead. */
export function alarm(color: string, seconds = 1.6, loop = false): Action {
  // Nine moments make eight equal steps, 0.2 seconds each at the default length. The first and
  // last have even indices, so both are 0.45 and a loop blinks on evenly.
  const blink: [number, number][] = Array.from({ length: 9 }, (_, i) => [(i / 8) * seconds, i % 2 ? 0.95 : 0.45]);
  // Played once, the band has to come from nothing and vanish again, so both outer moments are
  // replaced by alpha 0.
  if (!loop) blink.splice(0, 1, [0, 0]);
  if (!loop) blink.splice(-1, 1, [seconds, 0]);
  const wide = { scaleX: 2.6, scaleY: 2.2 };
  // Only bones and slots of `rush` are taken, not its loop flag, so `loop` alone decides. It gets
  // the same `seconds`, or its streaks would end at another time than the band.
  return {
    ...together(
      seconds,
      loop,
      one(
        'band',
        loop
          ? [
              [0, wide],
              [seconds, wide],
            ]
          : [
              [0, { scaleX: 0.1, scaleY: 2.2 }, 'out'],
              [seconds * 0.2, wide],
              [seconds, wide],
            ],
        fade(color, ...blink),
      ),
      { bones: rush('#FFD0B8', seconds).bones, slots: rush('#FFD0B8', seconds).slots as Record<string, Fade> },
    ),
  };
}
