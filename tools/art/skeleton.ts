/*
 * Writes a rig and its actions as DragonBones data, in a plain object ready for JSON. Its frames
 * store how long they last and not when they start, so the times of neighbouring keys, in seconds,
 * are turned into durations at 60 frames a second. `skeleton` lays out bones, slots and skins and
 * calls `animation` for each action. Names and positions of the pictures have to agree with the
 * atlas, hence the shared `partName` and `areaOf`.
 */
import type { Action, Ease, Key, Tint } from '#content/art/models/Action';
import type { Part, Rig, Slot } from '#content/art/models/Part';
import { areaOf } from '#tools/art/measure';

/** Frames a second of all movements. */
const RATE = 60;
/**
 * `jump` has no number, so `frames` leaves out `tweenEasing` and the value holds until the next
 * key.
 */
const TWEENS: Record<Ease, number | undefined> = { smooth: 2, in: -1, out: 1, line: 0, jump: undefined };

interface Frame {
  duration: number;
  tweenEasing?: number;
}

/** Turns keys with a time each into frames with a duration each. */
function frames<T, F extends object>(keys: [at: number, value: T, ease?: Ease][], write: (value: T) => F): (F & Frame)[] {
  // Keys must be in order of time and begin at 0, as nothing here fills a gap before the first
  // one.
  return keys.map(([at, value, ease = 'smooth'], i) => {
    // The last key has no successor and gets a duration of 0.
    const next = keys[i + 1]?.[0] ?? at;
    const tweenEasing = TWEENS[ease];
    // Rounds the times and not their difference, so that errors don't add up: keys at 0, 0.125 and
    // 0.25 fall on frames 0, 8 and 15 and last 8 and 7, where rounding 0.125 by itself would give
    // 8 twice.
    return {
      duration: Math.round(next * RATE) - Math.round(at * RATE),
      ...(tweenEasing !== undefined && { tweenEasing }),
      ...write(value),
    };
  });
}

/**
 * Two decimals: 12.3456 becomes 12.35, which keeps the file short.
 */
const rounded = (value: number) => Math.round(value * 100) / 100;

/** One timeline for all that a bone does: three of them would cost the game three times as much. */
const boneTimeline = (name: string, keys: Key[]): object => ({
  name,
  frame: frames(keys, ({ x = 0, y = 0, turn = 0, scaleX = 1, scaleY = 1 }) => ({
    transform: {
      ...(x && { x: rounded(x) }),
      ...(y && { y: rounded(y) }),
      ...(turn && { rotate: rounded(turn) }),
      ...(scaleX !== 1 && { scX: rounded(scaleX) }),
      ...(scaleY !== 1 && { scY: rounded(scaleY) }),
    },
  })),
});

function tint({ alpha, color = '#ffffff' }: Tint): { value: object } {
  // Reads two hex digits for each channel as a percentage, so the color needs the long form:
  // `#ff8000` gives 100, 50 and 0.
  const [rM, gM, bM] = [1, 3, 5].map((at) => Math.round((parseInt(color.slice(at, at + 2), 16) / 255) * 100));
  return { value: { aM: Math.round(alpha * 100), rM, gM, bM } };
}

/** The frames that carry nothing but events. */
function eventFrames(action: Action, total: number): object[] {
  // Sorts a copy, because `sort` would reorder the action's own list.
  const events = [...(action.events ?? [])].sort((a, b) => a[0] - b[0]);
  const starts = events.map(([at]) => Math.round(at * RATE));
  // If the first event comes later than 0, an empty frame fills the time before it: events at 0.25
  // and 0.5 seconds in a total of 60 give 15 empty frames, then 15 and 30.
  const first = starts[0] ? [{ duration: starts[0] }] : [];
  return [...first, ...events.map(([, name], i) => ({ duration: (starts[i + 1] ?? total) - starts[i]!, events: [{ name }] }))];
}

/** Pictures change at once, nothing lies between them. */
function steps(total: number, keys: [at: number, variant: string][], known: string[]): object[] {
  // `total` is in seconds here, unlike in `eventFrames`, and the last picture stays until then.
  const frame = (at: number) => Math.round(at * RATE);
  // The value is the variant's index in `known`. A name that isn't there gives -1, the same number
  // that a hidden slot starts with.
  return keys.map(([at, variant], i) => ({
    duration: frame(keys[i + 1]?.[0] ?? total) - frame(at),
    value: known.indexOf(variant),
  }));
}

/**
 * Timelines of bones that the rig lacks are dropped, so an action may move more bones than a rig
 * has. A `playTimes` of 0 repeats without end.
 */
function animation(name: string, action: Action, bones: Set<string>, slots: Slot[]): object {
  const duration = Math.round(action.seconds * RATE);
  return {
    name,
    duration,
    playTimes: action.loop ? 0 : 1,
    bone: Object.entries(action.bones)
      .filter(([bone]) => bones.has(bone))
      .map(([bone, keys]) => boneTimeline(bone, keys)),
    slot: [
      ...Object.entries(action.slots ?? {}).map(([slot, keys]) => ({ name: slot, colorFrame: frames(keys, tint) })),
      ...Object.entries(action.shows ?? {}).map(([slot, keys]) => {
        const variants = slots.find((one) => one.name === slot)?.variants ?? {};
        // The empty name at index 0 is the slot's own part, and the variants follow in the order
        // in which `skeleton` lists the displays. The two orders must stay alike, or the wrong
        // picture is shown.
        return { name: slot, displayFrame: steps(action.seconds, keys, ['', ...Object.keys(variants)]) };
      }),
    ],
    ...(action.events && { frame: eventFrames(action, duration) }),
  };
}

/** A part is called `skin/slot/variant` in its atlas, as far as it has these. */
export const partName = (...names: string[]) => names.filter(Boolean).join('/');

function display(part: Part, ...names: string[]): object {
  const [x, y, width, height] = areaOf(part);
  // An image is placed by its centre: the area [-4, -10, 8, 12] gives 0, -4.
  return { name: partName(...names), type: 'image', transform: { x: x + width / 2, y: y + height / 2 } };
}

/** The DragonBones data of a rig and its actions. Several skins give each slot a picture of its own. */
export function skeleton(
  name: string,
  rig: Omit<Rig, 'build'>,
  actions: Record<string, Action>,
  skins: string[] = [''],
): object {
  const bones = new Set(rig.bones.map((bone) => bone.name));
  // `skX` and `skY` get the same angle, which makes a plain turn without a slant. Alpha is a
  // percentage, written only below 1.
  return {
    name,
    version: '5.5',
    compatibleVersion: '5.5',
    frameRate: RATE,
    armature: [
      {
        type: 'Armature',
        name,
        frameRate: RATE,
        bone: rig.bones.map(({ name: bone, parent, x, y, angle = 0 }) => ({
          name: bone,
          ...(parent && { parent }),
          transform: { x, y, skX: angle, skY: angle },
        })),
        slot: rig.slots.map(({ name: slot, bone, alpha = 1, hidden }) => ({
          name: slot,
          parent: bone,
          ...(hidden && { displayIndex: -1 }),
          ...(alpha < 1 && { color: { aM: Math.round(alpha * 100) } }),
        })),
        skin: skins.map((skin) => ({
          name: skin,
          slot: rig.slots.map(({ name: slot, part, variants = {} }) => ({
            name: slot,
            display: [
              display(part, skin, slot),
              ...Object.entries(variants).map(([variant, other]) => display(other, skin, slot, variant)),
            ],
          })),
        })),
        animation: Object.entries(actions).map(([action, movement]) => animation(action, movement, bones, rig.slots)),
      },
    ],
  };
}
