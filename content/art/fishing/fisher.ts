/*
 * Turns one of the summoner figures into an angler that can be animated. It strips the figure of
 * its weapons and seats it, takes bones and slots from figureRig, then hangs the rod as a chain of
 * bones on the weapon bone and adds float, rings, drops and a surprise mark. The tracks of
 * fishingMoves find these bones by name.
 */
import { fighter } from '#content/art/figures/fighter';
import { SUMMONERS } from '#content/art/figures/guests/summoners';
import { DROP, FLOAT, REACH, RIPPLE, ROD, SURPRISE } from '#content/art/fishing/rod';
import { fishingMoves, WATER } from '#content/art/fishing/fishingMoves';
import { figureRig } from '#content/art/models/figureRig';
import type { Model } from '#content/art/models/Model';
import type { Slot } from '#content/art/models/Part';

/** From straight up, clockwise, while nothing pulls. */
const LEAN = 66;
const ARM = -66;
/**
 * The names and their number have to agree with rod1 to rod4, which fishingMoves lists on its own.
 */
const ROD_BONES = ROD.map((_, i) => `rod${i + 1}`);
const DROPS = 6;

/** One of the player's own figures sits on the pier and fishes: `summoner_1`. The line is the screen's, from `tip` to `hook`. */
export function fisher(name: string): Model {
  const { look } = (SUMMONERS as unknown as Record<string, ReturnType<typeof fighter>>)[name]!;
  const { bones, slots, width, height } = figureRig(fighter({ ...look, weapon: undefined, second: undefined, outer: false, sits: true, rest: { ...look.rest, armF: ARM, armB: -38 } }));
  const part = (bone: string, shown: Slot['part'], more: Partial<Slot> = {}): Slot => ({ name: bone, bone, part: shown, ...more });
  // The rod goes in right before this slot, so that the hand closes over it. The figure must have
  // an armF slot, since -1 would split the list before its last entry.
  const hand = slots.findIndex(({ bone }) => bone === 'armF');
  const gone = ['shadow', 'swing', 'impact'];
  const drops = Array.from({ length: DROPS }, (_, i) => `drop${i + 1}`);
  // The first joint turns by 66 + 66 = 132, which cancels the arm's -66 and leaves the rod at 66;
  // each following joint adds 3.
  return {
    rig: {
      build: `fisher_${name}`,
      bones: [
        ...bones,
        ...ROD_BONES.map((bone, i) => ({ name: bone, parent: i ? ROD_BONES[i - 1]! : 'weapon', x: 0, y: i ? -REACH : 2, angle: i ? 3 : LEAN - ARM })),
        { name: 'tip', parent: ROD_BONES.at(-1)!, x: 0, y: -REACH },
        { name: 'hook', ...WATER },
        { name: 'ripple1', ...WATER },
        { name: 'ripple2', ...WATER },
        ...drops.map((drop) => ({ name: drop, ...WATER })),
        { name: 'surprise', parent: 'trunk', x: 14, y: -118 },
      ],
      slots: [
        part('ripple1', RIPPLE, { alpha: 0 }),
        part('ripple2', RIPPLE, { alpha: 0 }),
        part('hook', FLOAT),
        ...slots.slice(0, hand).filter(({ bone }) => !gone.includes(bone)),
        ...ROD_BONES.map((bone, i) => part(bone, ROD[i]!)).reverse(),
        ...slots.slice(hand).filter(({ bone }) => !gone.includes(bone)),
        ...drops.map((drop) => part(drop, DROP, { alpha: 0 })),
        part('surprise', SURPRISE, { alpha: 0 }),
      ],
      width,
      height,
    },
    actions: fishingMoves(drops),
    density: 3,
  };
}
