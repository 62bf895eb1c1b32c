import type { Node } from '#engine/Node';
import type { World } from '#engine/World';
import { createCanvas, type Canvas } from '@napi-rs/canvas';
import type { Container, Sprite, Texture } from 'pixi.js';

/** It looks at every second frame. */
const EVERY = 2;

/** A face that could not be seen: what lay over it, and for how many seconds. */
export interface Cover {
  seconds: number;
  at: number;
  face: string;
  by: string;
}

type Frame = readonly [a: number, b: number, c: number, d: number, x: number, y: number];
interface Drawn {
  picture: Sprite;
  place: Frame;
  alpha: number;
  x: number;
  y: number;
  reach: number;
}
interface Face {
  id: Container;
  parts: Frame[];
  sizes: [number, number, number, number][];
  after: number;
}

/**
 * Lets the time pass without drawing, and looks through the scene in the order in which it would be drawn: at nine
 * points between eyes and mouth of each figure it adds up how much the pictures above them hide. `advance` lets the
 * rest of the game keep pace with each frame.
 */
export async function watchFaces(
  world: World,
  { seconds, brief }: { seconds: number; brief: number },
  advance: (step: () => void) => void,
): Promise<Cover[]> {
  const masks = new Map<unknown, Uint8ClampedArray>();
  const covers: Cover[] = [];
  let looks = 0;
  const hidden = new Map<Container, { since: number; by: Map<string, number> }>();

  const under = (parent: Frame, child: Container): Frame => {
    child.updateLocalTransform();
    const { a, b, c, d, tx, ty } = child.localTransform;
    const [A, B, C, D, X, Y] = parent;
    return [A * a + C * b, B * a + D * b, A * c + C * d, B * c + D * d, A * tx + C * ty + X, B * tx + D * ty + Y];
  };
  /** The opacities of a picture's file. */
  const maskOf = ({ source }: Texture): Uint8ClampedArray | null => {
    const { resource, pixelWidth: width, pixelHeight: height } = source;
    if (!resource || width * height === 0) return null;
    let mask = masks.get(source);
    if (!mask) {
      const paper = createCanvas(width, height).getContext('2d');
      paper.drawImage(resource as Canvas, 0, 0, width, height);
      const { data } = paper.getImageData(0, 0, width, height);
      mask = new Uint8ClampedArray(width * height);
      for (let i = 0; i < mask.length; i++) mask[i] = data[i * 4 + 3]!;
      masks.set(source, mask);
    }
    return mask;
  };
  /** How much of what lies below a point of the world a picture hides there. */
  const hides = ({ picture, place: [a, b, c, d, tx, ty], alpha }: Drawn, x: number, y: number): number => {
    const { texture } = picture;
    const [dx, dy, area] = [x - tx, y - ty, a * d - b * c];
    if (!area) return 0;
    const { minX, minY, maxX, maxY } = picture.bounds;
    const u = ((d * dx - c * dy) / area - minX) / (maxX - minX);
    const v = ((a * dy - b * dx) / area - minY) / (maxY - minY);
    if (!(u >= 0 && u < 1 && v >= 0 && v < 1)) return 0;
    const mask = maskOf(texture);
    if (!mask) return 0;
    const { x: left, y: top, width, height } = texture.frame;
    const { resolution, pixelWidth } = texture.source;
    return (alpha * mask[Math.floor((top + v * height) * resolution) * pixelWidth + Math.floor((left + u * width) * resolution)]!) / 255;
  };

  const look = (now: number): void => {
    looks++;
    const drawn: Drawn[] = [];
    const faces = new Map<Container, Face>();
    const visit = (view: Container, above: Frame, opacity: number, owner: Container | null): void => {
      if (!view.visible || !view.renderable || view.alpha * opacity < 0.05) return;
      const place = under(above, view);
      const alpha = opacity * view.alpha;
      const { _armature: armature } = view as unknown as { _armature?: { getSlot(name: string): { display: Container } | null } };
      if (armature) {
        owner = view;
        if (armature.getSlot('eyes') && armature.getSlot('mouth') && alpha > 0.6) faces.set(view, { id: view, parts: [], sizes: [], after: 0 });
      }
      const { texture } = view as Sprite;
      if (texture?.source) {
        const face = owner && faces.get(owner);
        const { _armature } = (owner ?? {}) as any;
        if (face && [_armature.getSlot('eyes').display, _armature.getSlot('mouth').display].includes(view)) {
          const { minX, minY, maxX, maxY } = (view as Sprite).bounds;
          face.parts.push(place);
          face.sizes.push([minX, minY, maxX, maxY]);
        }
        const { minX, minY, maxX, maxY } = (view as Sprite).bounds;
        const [a, b, c, d, tx, ty] = place;
        const [x, y] = [(minX + maxX) / 2, (minY + maxY) / 2];
        const reach = (Math.hypot(a, b) * (maxX - minX) + Math.hypot(c, d) * (maxY - minY)) / 2;
        drawn.push({ picture: view as Sprite, place, alpha, x: a * x + c * y + tx, y: b * x + d * y + ty, reach });
        if (face) face.after = drawn.length;
      }
      view.sortChildren();
      for (const child of view.children) visit(child as Container, place, alpha, owner);
    };
    visit(world.root.view, [1, 0, 0, 1, 0, 0], 1, null);
    for (const { id, parts, sizes, after } of faces.values()) {
      let [left, right, top, bottom] = [Infinity, -Infinity, Infinity, -Infinity];
      parts.forEach(([a, b, c, d, tx, ty], i) => {
        const [minX, minY, maxX, maxY] = sizes[i]!;
        for (const [x, y] of [[minX, minY], [maxX, minY], [minX, maxY], [maxX, maxY]] as const) {
          left = Math.min(left, a * x + c * y + tx);
          right = Math.max(right, a * x + c * y + tx);
          top = Math.min(top, b * x + d * y + ty);
          bottom = Math.max(bottom, b * x + d * y + ty);
        }
      });
      if (right - left < 8) continue;
      const [middleX, middleY, half] = [(left + right) / 2, (top + bottom) / 2, (right - left + bottom - top) / 2];
      const above = drawn.slice(after).filter((one) => Math.abs(one.x - middleX) < one.reach + half && Math.abs(one.y - middleY) < one.reach + half);
      let covered = 0;
      const by = new Map<Container, number>();
      for (let i = 0; i < 9; i++) {
        const x = left + ((right - left) * (1 + (i % 3))) / 4;
        const y = top + ((bottom - top) * (1 + Math.floor(i / 3))) / 4;
        let seen = 1;
        for (const one of above) {
          const hiding = hides(one, x, y);
          if (hiding < 0.1) continue;
          seen *= 1 - hiding;
          by.set(one.picture, (by.get(one.picture) ?? 0) + hiding);
        }
        if (seen < 0.5) covered++;
      }
      const before = hidden.get(id);
      if (covered >= 5) {
        const entry = before ?? { since: now, by: new Map<string, number>() };
        for (const [picture, much] of by) entry.by.set(nameOf(picture), (entry.by.get(nameOf(picture)) ?? 0) + much);
        hidden.set(id, entry);
      } else if (before) end(id, before, now);
    }
    for (const [id, before] of hidden) if (!faces.has(id)) end(id, before, now);
  };
  const end = (id: Container, { since, by }: { since: number; by: Map<string, number> }, now: number): void => {
    hidden.delete(id);
    if (now - since < brief + EVERY / 60) return;
    const [most = ''] = [...by].sort((one, other) => other[1] - one[1]).map(([name]) => name);
    covers.push({ seconds: Math.round((now - since) * 100) / 100, at: Math.round(now), face: nameOf(id), by: most });
  };
  let known = 0;
  const nodes = new WeakMap<Container, Node>();
  const learn = (one: Node): void => {
    nodes.set(one.view, one);
    one.children.forEach(learn);
  };
  const nameOf = (picture: Container): string => {
    if (known !== (known = looks)) learn(world.root);
    for (let view: Container | null = picture; view; view = view.parent) {
      const node = nodes.get(view);
      if (!node) continue;
      const model = node.components.find((one) => 'qualityLevel' in one) as unknown as { source: string } | undefined;
      return model ? model.source : node.path.split('/').slice(-3).join('/');
    }
    return '';
  };

  for (let frame = 0; frame < seconds * 60; frame++) {
    advance(() => world.step(1 / 60));
    if (frame % EVERY === 0) {
      look(frame / 60);
      // What is being loaded comes in between.
      await new Promise((done) => setTimeout(done));
    }
  }
  return covers;
}
