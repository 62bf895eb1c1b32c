/*
 * Draws a rig without animation: each slot's part is wrapped in the chained transforms of its bone
 * and all ancestors, then the whole is scaled to fit.
 */
import type { Picture } from '#content/art/draw/Picture';
import { svg } from '#content/art/draw/shapes';
import type { Offset } from '#content/art/models/Action';
import type { Bone, Rig } from '#content/art/models/Part';

function placement(rig: Rig, name: string, pose: Record<string, Offset>): string {
  const bone = rig.bones.find((candidate) => candidate.name === name) as Bone;
  const { x = 0, y = 0, turn = 0, scaleX = 1, scaleY = 1 } = pose[name] ?? {};
  // The parent's transform goes first, so a child moves within it. The recursion ends at a bone
  // without a parent.
  const above = bone.parent ? placement(rig, bone.parent, pose) : '';
  return above + svg`translate(${bone.x + x} ${bone.y + y})rotate(${(bone.angle ?? 0) + turn})scale(${scaleX} ${scaleY})`;
}

/** A model as a still picture; the feet stand at the middle of the lower edge. */
export function stand(rig: Rig, width: number, height: number, pose: Record<string, Offset> = {}): Picture {
  const parts = rig.slots.map(
    ({ bone, part, alpha = 1 }) => `<g transform="${placement(rig, bone, pose)}" opacity="${alpha}">${part.body}</g>`,
  );
  // The tighter side decides: a rig of 150 by 276 in 400 by 300 gives min(2, 1) = 1.
  const scale = Math.min(width / (rig.width + 50), height / (rig.height + 24));
  return {
    width,
    height,
    body: svg`<g transform="translate(${width / 2} ${height - 14 * scale}) scale(${scale})">${parts.join('')}</g>`,
  };
}
