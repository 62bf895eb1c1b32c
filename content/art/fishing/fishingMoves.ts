/*
 * Produces the named animations of the fishing figure as tracks of keys per bone, with opacity,
 * faces and events beside them. A key holds a time, an offset from the bone's rest and, if needed,
 * the way to the next key. Small builders return whole tracks, which fishingMoves spreads into its
 * actions; a bone named after a spread replaces the one from the spread. Hook offsets count from
 * WATER, so an empty offset means that the float lies on the water.
 */
import type { Action, Key, Offset } from '#content/art/models/Action';
import { wave, type Tracks } from '#content/art/models/moves/keys';

/** Where the float lies, seen from the fisher's feet. */
export const WATER = { x: 236, y: 14 };

/**
 * Has to match the bone names that the fisher gives its rod. The joints hang on each other, so
 * their turns add up: the first takes half a share in bent, and a turn of -30 bends the tip by -15
 * - 3 * 30 = -105 in all.
 */
const ROD = ['rod1', 'rod2', 'rod3', 'rod4'];
/** Every joint of the rod gives way alike. */
const bent = (keys: (share: number) => Key[]): Tracks => Object.fromEntries(ROD.map((bone, i) => [bone, keys(i ? 1 : 0.5)]));

/** The hook in the air, close to the tip of the rod at rest. */
const REELED: Offset = { x: -36, y: -70 };
/** A catch hangs there for everybody to see. */
const SHOWN: Offset = { x: -66, y: -134 };

/**
 * The legs swing against each other, and the tail beats twice per breath. Callers pass a whole
 * number of breaths, so that a loop closes. In daiji 3.2 seconds hold 2 breaths and in dengdai 4.8
 * hold 3, which is 1.6 seconds a breath in both and keeps the rhythm from one to the other.
 */
const sitting = (seconds: number, breaths: number): Tracks => ({
  trunk: wave(seconds, breaths, {}, { scaleX: 1.02, scaleY: 0.97 }),
  head: wave(seconds, breaths, { turn: -2 }, { turn: 2 }, 0.1),
  legF: wave(seconds, breaths, { turn: -34 }, { turn: -8 }),
  legB: wave(seconds, breaths, { turn: -6 }, { turn: -30 }),
  tail: wave(seconds, breaths * 2, { turn: -5 }, { turn: 7 }),
  trail: wave(seconds, breaths, { turn: 3 }, { turn: -6 }),
});
/**
 * A single key holds the legs for a whole action, near the middle of their swing in sitting, where
 * -34 and -8 average -21. That keeps the step small when a sitting action comes before or after.
 */
const LEGS: Tracks = { legF: [[0, { turn: -22 }]], legB: [[0, { turn: -16 }]] };

/** Drops leap out of the water once, from a moment on. */
function splash(drops: string[], at: number, height: number, seconds: number): { bones: Tracks; slots: NonNullable<Action['slots']> } {
  // A leap lasts half a second but may not outlast its action: one that starts at 0.82 in an
  // action of 1.3 seconds ends at 1.3 instead of 1.32.
  const end = Math.min(at + 0.5, seconds);
  // The jump on the first opacity key keeps a drop hidden until its start and then shows it at
  // once; without it the drop would fade in while still lying in the water.
  return {
    bones: Object.fromEntries(drops.map((drop, i): [string, Key[]] => {
      // Six drops get sides from -2.5 to 2.5 in steps of 1, even around the middle.
      const side = i - (drops.length - 1) / 2;
      // Outer drops rise less and lean more: at a height of 74 the outermost reach 37 and turn by
      // 40, the two inner ones reach about 67 and turn by 8.
      const reach = { x: side * 13, y: -height * (1 - Math.abs(side) * 0.2), turn: side * 16 };
      // Each drop rests until its start, is highest halfway and falls to 4 below where it began,
      // drifting outwards all the while.
      return [drop, [[0, {}], [at, {}, 'out'], [at + (end - at) / 2, reach, 'in'], [end, { x: side * 22, y: 4, turn: side * 34 }]]];
    })),
    slots: Object.fromEntries(drops.map((drop) => [drop, [[0, { alpha: 0 }, 'jump'], [at, { alpha: 1 }], [end - 0.06, { alpha: 1 }], [end, { alpha: 0 }]]])),
  };
}

/** Rings run over the water, again and again. */
function rings(seconds: number, size: number): { bones: Tracks; slots: NonNullable<Action['slots']> } {
  const half = seconds / 2;
  const grown: Offset = { scaleX: size, scaleY: size };
  const small: Offset = { scaleX: 0.3, scaleY: 0.3 };
  // The second ring runs half a round behind the first: with a size of 1.1 it starts at 0.7, is
  // full at the half, jumps to 0.3 and is back at 0.7 at the end, where the loop takes it up
  // again. The 0.02 seconds give the two keys of the jump separate moments. Opacity is 0 at that
  // point, as it is at the end of ripple1, so nobody sees a ring shrink.
  return {
    bones: { ripple1: [[0, small, 'out'], [seconds, grown]], ripple2: [[0, { scaleX: (size + 0.3) / 2, scaleY: (size + 0.3) / 2 }, 'out'], [half, grown, 'jump'], [half + 0.02, small, 'out'], [seconds, { scaleX: (size + 0.3) / 2, scaleY: (size + 0.3) / 2 }]] },
    slots: {
      ripple1: [[0, { alpha: 0.9 }], [seconds, { alpha: 0 }]],
      ripple2: [[0, { alpha: 0.45 }], [half, { alpha: 0 }, 'jump'], [half + 0.02, { alpha: 0.9 }], [seconds, { alpha: 0.45 }]],
    },
  };
}

/**
 * Hides only the picture of the float. The hook bone keeps its track, so a line or a catch can
 * still follow it.
 */
const NO_FLOAT: Action['slots'] = { hook: [[0, { alpha: 0 }]] };

/** All that happens at the end of a rod. Features rely on these names; what follows what is up to the screen. */
export function fishingMoves(drops: string[]): Record<string, Action> {
  // Sways one degree each way, once per action. It takes no share, so the first joint moves as
  // much as the others wherever this is used.
  const still = (seconds: number) => wave(seconds, 1, { turn: -1 }, { turn: 1 });
  // At 0.82 the hook of paogan reaches the water and its splash event fires, so the three times
  // have to be changed together. The bite is tied to the event at 0.42 in the same way.
  const entry = splash(drops, 0.82, 44, 1.3);
  const bite = splash(drops, 0.42, 74, 0.9);
  // Ends at 0.6, inside the 0.8 seconds of the looping zhongyu2, so the drops are hidden again
  // before the loop starts over.
  const fight = splash(drops, 0.1, 52, 0.8);
  // Goes with the splash event at 0.2 in shanggou1, just after the hook begins to shoot up at
  // 0.18.
  const landing = splash(drops, 0.2, 120, 1);
  const [quiet, wild] = [rings(2.4, 1.1), rings(0.8, 1.7)];
  // The actions are cut to follow each other. The hook of paogan ends on the water, where dengdai
  // rocks it. In zhongyu2 the hook swings between y 84 and 72, and shanggou1, duaxian1 and taotuo1
  // all start at 78, the middle, so that leaving the loop shows only a small step. Then shanggou1
  // ends at SHOWN and taotuo1 at REELED, close to where shanggou2 and taotuo2 sway. Whoever moves
  // one of these ends has to move the matching start too.
  return {
    daiji: {
      seconds: 3.2, loop: true, calm: true,
      bones: { ...sitting(3.2, 2), ...bent(() => still(3.2)), hook: wave(3.2, 2, { ...REELED, turn: -9 }, { ...REELED, x: REELED.x! + 7, turn: 9 }) },
      shows: { eyes: [[0, ''], [1.2, 'happy'], [1.9, ''], [2.7, 'closed'], [2.82, '']], mouth: [[0, ''], [1.2, 'grin'], [1.9, '']] },
    },
    paogan: {
      seconds: 1.3,
      bones: {
        ...LEGS,
        trunk: [[0, {}], [0.36, { turn: -14 }, 'in'], [0.56, { turn: 12 }, 'out'], [1.3, {}]],
        head: [[0, {}], [0.36, { turn: -8 }], [0.56, { turn: 8 }], [1.3, {}]],
        armF: [[0, {}], [0.36, { turn: -92 }, 'in'], [0.56, { turn: 10 }, 'out'], [1.3, {}]],
        ...bent((share) => [[0, {}], [0.36, { turn: -30 * share }, 'in'], [0.5, { turn: -16 * share }], [0.62, { turn: 9 * share }, 'out'], [0.9, { turn: -3 * share }], [1.3, {}]]),
        hook: [[0, REELED], [0.36, { x: -330, y: -156 }, 'in'], [0.54, { x: -170, y: -256 }, 'line'], [0.68, { x: -50, y: -156 }, 'in'], [0.82, { y: 8 }, 'out'], [1.02, { y: -6 }], [1.3, {}]],
        ...entry.bones,
      },
      slots: entry.slots,
      shows: { eyes: [[0, 'fierce'], [0.9, '']], mouth: [[0, 'shout'], [0.9, '']] },
      events: [[0.82, 'splash']],
    },
    dengdai: {
      seconds: 4.8, loop: true, calm: true,
      bones: { ...sitting(4.8, 3), ...bent(() => still(4.8)), hook: wave(4.8, 4, { y: -3, turn: -4 }, { y: 4, turn: 4 }), ...rings(4.8, 1.1).bones },
      slots: rings(4.8, 1.1).slots,
      shows: { eyes: [[0, ''], [2, 'closed'], [2.12, ''], [3.6, 'closed'], [3.72, '']], mouth: [[0, 'flat']] },
    },
    zhongyu1: {
      seconds: 0.9,
      bones: {
        ...LEGS, ...bite.bones, ...quiet.bones,
        trunk: [[0, {}], [0.12, { scaleY: 1.08, scaleX: 0.96 }, 'out'], [0.5, { turn: 6 }], [0.9, { turn: -8 }]],
        head: [[0, {}], [0.14, { turn: -10, y: -4 }], [0.9, { turn: 4 }]],
        armF: [[0, {}], [0.5, { turn: 8 }, 'in'], [0.9, { turn: -22 }]],
        ...bent((share) => [[0, {}], [0.12, { turn: 6 * share }], [0.26, {}], [0.5, { turn: 13 * share }], [0.9, { turn: 17 * share }]]),
        hook: [[0, {}], [0.12, { y: 20 }, 'out'], [0.28, { y: -8 }, 'in'], [0.46, { y: 46 }, 'out'], [0.9, { y: 70 }]],
        surprise: [[0, { scaleX: 0.2, scaleY: 0.2, y: 20 }, 'out'], [0.14, { scaleX: 1.25, scaleY: 1.25 }], [0.24, {}], [0.9, { y: -4 }]],
      },
      slots: { ...bite.slots, surprise: [[0, { alpha: 1 }], [0.7, { alpha: 1 }], [0.9, { alpha: 0 }]] },
      shows: { eyes: [[0, ''], [0.3, 'fierce']], mouth: [[0, 'ow'], [0.46, 'shout']] },
      events: [[0.42, 'splash']],
    },
    zhongyu2: {
      seconds: 0.8, loop: true,
      bones: {
        ...LEGS, ...fight.bones, ...wild.bones,
        trunk: wave(0.8, 2, { turn: -12 }, { turn: -7 }),
        head: wave(0.8, 2, { turn: 6 }, { turn: 1 }, 0.2),
        armF: wave(0.8, 2, { turn: -24 }, { turn: -14 }),
        ...bent((share) => wave(0.8, 2, { turn: 18 * share }, { turn: 13 * share }, 0.1)),
        hook: wave(0.8, 1, { x: -26, y: 84, turn: -14 }, { x: 26, y: 72, turn: 14 }),
      },
      slots: { ...fight.slots, ...wild.slots },
      shows: { eyes: [[0, 'fierce']], mouth: [[0, 'shout']] },
    },
    shanggou1: {
      seconds: 1,
      bones: {
        ...LEGS, ...landing.bones,
        trunk: [[0, { turn: -9 }], [0.2, { turn: -20 }, 'out'], [0.5, { turn: 4 }], [1, {}]],
        armF: [[0, { turn: -18 }], [0.2, { turn: -30 }], [0.46, { turn: -58 }, 'out'], [1, { turn: -34 }]],
        ...bent((share) => [[0, { turn: 16 * share }], [0.2, { turn: 21 * share }, 'in'], [0.46, { turn: -9 * share }], [0.7, { turn: 9 * share }], [1, { turn: 5 * share }]]),
        hook: [[0, { y: 78 }], [0.18, { y: 60 }, 'out'], [0.5, { x: -60, y: -240 }, 'in'], [0.74, { ...SHOWN, y: SHOWN.y! + 16 }], [1, SHOWN]],
      },
      slots: { ...landing.slots, ...NO_FLOAT },
      shows: { eyes: [[0, 'fierce'], [0.5, 'happy']], mouth: [[0, 'shout'], [0.5, 'grin']] },
      events: [[0.2, 'splash']],
    },
    shanggou2: {
      seconds: 2, loop: true,
      bones: {
        ...sitting(2, 2), armF: wave(2, 2, { turn: -36 }, { turn: -31 }), ...bent((share) => wave(2, 2, { turn: 4 * share }, { turn: 6 * share })),
        hook: wave(2, 1, { ...SHOWN, x: SHOWN.x! - 7, turn: 7 }, { ...SHOWN, x: SHOWN.x! + 7, turn: -7 }),
      },
      slots: NO_FLOAT,
      shows: { eyes: [[0, 'happy']], mouth: [[0, 'grin']] },
    },
    duaxian1: {
      seconds: 1,
      bones: {
        ...LEGS,
        trunk: [[0, { turn: -10 }, 'out'], [0.2, { turn: -34 }], [0.6, { turn: -20 }], [1, { turn: 4 }]],
        head: [[0, {}], [0.2, { turn: -14 }], [1, { turn: 12 }]],
        armF: [[0, { turn: -18 }, 'out'], [0.2, { turn: -70 }], [1, { turn: 12 }]],
        ...bent((share) => [[0, { turn: 18 * share }, 'out'], [0.16, { turn: -16 * share }], [0.34, { turn: 8 * share }], [0.6, {}], [1, {}]]),
        hook: [[0, { y: 78 }]],
      },
      slots: NO_FLOAT,
      shows: { eyes: [[0, 'hurt'], [0.6, 'closed']], mouth: [[0, 'ow'], [0.7, 'flat']] },
    },
    duaxian2: {
      seconds: 2, loop: true,
      bones: { ...sitting(2, 1), head: wave(2, 1, { turn: 12, y: 2 }, { turn: 15, y: 4 }), armF: [[0, { turn: 12 }]], ...bent(() => still(2)), hook: [[0, { y: 78 }]] },
      slots: NO_FLOAT,
      shows: { eyes: [[0, 'closed']], mouth: [[0, 'flat']] },
    },
    taotuo1: {
      seconds: 1,
      bones: {
        ...LEGS, ...splash(drops, 0.08, 60, 1).bones,
        trunk: [[0, { turn: -10 }, 'out'], [0.24, { turn: -22 }], [1, { turn: 5 }]],
        head: [[0, {}], [0.3, { turn: -8 }], [1, { turn: 9 }]],
        armF: [[0, { turn: -18 }, 'out'], [0.24, { turn: -44 }], [1, {}]],
        ...bent((share) => [[0, { turn: 18 * share }, 'out'], [0.2, { turn: -11 * share }], [0.5, { turn: 5 * share }], [1, {}]]),
        hook: [[0, { y: 78 }, 'out'], [0.34, { x: -60, y: -176 }, 'in'], [0.7, { ...REELED, x: REELED.x! + 20 }], [1, REELED]],
      },
      slots: splash(drops, 0.08, 60, 1).slots,
      shows: { eyes: [[0, 'hurt'], [0.7, '']], mouth: [[0, 'ow']] },
    },
    taotuo2: {
      seconds: 2, loop: true,
      bones: { ...sitting(2, 1), head: wave(2, 1, { turn: 7 }, { turn: 10 }), ...bent(() => still(2)), hook: wave(2, 1, { ...REELED, turn: -12 }, { ...REELED, x: REELED.x! + 10, turn: 12 }) },
      shows: { mouth: [[0, 'flat']] },
    },
  };
}
