import { FishLO } from '#client/config/lo/FishLO';
import type { GameSpine } from '#client/extension/display/GameSpine';
import type { FishModelComponent } from '#client/module/fishing/items/FishModelComponent';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { EFishType_Fishing_Enum as Type } from '#client/proxy/proto/FishingProto';
import type { Drawing } from '#engine/Drawing';
import type { Node, Point } from '#engine/Node';

export enum RodActionType {
  Idle,
  Attack,
  Wait,
  Hit,
  Pull,
  Success,
  SuccessIdel,
  BreakLine,
  RunAway,
}

/** The first movement of each state, whether it repeats itself, and what follows it. */
const MOVES: Record<RodActionType, { action: string; loops?: boolean; next?: string; then?: RodActionType; forced?: boolean }> = {
  [RodActionType.Idle]: { action: 'daiji', loops: true },
  [RodActionType.Attack]: { action: 'paogan', then: RodActionType.Wait },
  [RodActionType.Wait]: { action: 'dengdai', loops: true },
  [RodActionType.Hit]: { action: 'zhongyu1', next: 'zhongyu2' },
  [RodActionType.Pull]: { action: 'zhongyu2', loops: true },
  [RodActionType.Success]: { action: 'shanggou1', then: RodActionType.SuccessIdel },
  [RodActionType.SuccessIdel]: { action: 'shanggou2', loops: true, forced: true },
  [RodActionType.BreakLine]: { action: 'duaxian1', next: 'duaxian2' },
  [RodActionType.RunAway]: { action: 'taotuo1', next: 'taotuo2' },
};
const UNDER_WATER = [RodActionType.Wait, RodActionType.Hit, RodActionType.Pull];
/** Where a fish comes from, seen from the hook, and how it grows with its colour. */
const DEPTH: Point = { x: 190, y: -380 };
const [SMALLEST, GROWTH] = [0.9, 0.16];
/** It hangs by its mouth, which lies so far before its middle. */
const MOUTH = 62;

/** The player's own figure, with a rod. */
export const fisherModel = (): string => `fishing/spine/fisher/${SummonerUtils.getSummonerModel()}`;

type Parts = {
  rod: GameSpine;
  line: Drawing;
  caught: FishModelComponent;
  shadow: FishModelComponent;
  /** The light around somebody who has been landed. */
  gleam: Node;
};

/** The fisher, his line, and who is at its end. */
export class RodScene {
  state = RodActionType.Idle;
  /** How far the fish still is: 1 down in the deep, 0 at the hook. */
  distance = 1;
  #time = 0;

  constructor(private readonly parts: Parts) {
    parts.rod.source = fisherModel();
  }

  play(state: RodActionType, done?: () => void): void {
    const { rod } = this.parts;
    const { action, loops = false, next, then, forced = false } = MOVES[state];
    this.state = state;
    const follows = next !== undefined || then !== undefined;
    rod.setCompleteListener(follows
      ? () => {
        rod.setCompleteListener(null);
        if (next) rod.play(next, true);
        if (then !== undefined) this.play(then);
        done?.();
      }
      : null);
    rod.play(action, loops, forced || follows);
  }

  /** Who bites is only a shape in the water until it is out. */
  approach(code: number): void {
    const { shadow } = this.parts;
    shadow.data = code;
    shadow.reset();
    this.distance = 1;
  }

  show(code: number): void {
    const { caught, gleam } = this.parts;
    caught.node.opacity = 255;
    caught.data = code;
    caught.struggle();
    gleam.opacity = (FishLO.get(code)?.color ?? 0) >= Color.EColorTypeBlue ? 220 : 120;
  }

  hideFish(): void {
    this.parts.caught.node.opacity = this.parts.gleam.opacity = 0;
    this.parts.caught.reset();
  }

  /** Line and fish follow the hook. */
  update(seconds: number): void {
    const { rod, line, caught, shadow, gleam } = this.parts;
    this.#time += seconds;
    line.clear();
    shadow.node.opacity = UNDER_WATER.includes(this.state) && shadow.data && this.distance < 1 ? 150 : 0;
    const [tip, hook] = [rod.findBone('tip'), rod.findBone('hook')];
    if (!tip || !hook) return;
    const [from, to] = [tip, hook].map(({ x, y }) => ({ x: rod.node.x + x * rod.node.scaleX, y: rod.node.y + y * rod.node.scaleY })) as [Point, Point];
    if (this.state !== RodActionType.BreakLine) this.#drawLine(from, to);
    this.#placeShadow(to);
    const { code = 0 } = FishLO.get(caught.data) ?? {};
    const isUpright = FishLO.get(code)?.type === Type.Biological;
    caught.node.setPosition(to.x, to.y - MOUTH * caught.node.scaleY);
    caught.node.angle = (isUpright ? 0 : 78) + Math.sin(this.#time * 3) * 5;
    gleam.setPosition(caught.node.x, caught.node.y);
  }

  #drawLine(from: Point, to: Point): void {
    const sag = [RodActionType.Wait, RodActionType.Idle].includes(this.state) ? 22 : 0;
    const points = Array.from({ length: 9 }, (_, i): [number, number] => {
      const part = i / 8;
      return [from.x + (to.x - from.x) * part, from.y + (to.y - from.y) * part - sag * 4 * part * (1 - part)];
    });
    this.parts.line.line(points, '#FFFFFF', 2.6);
  }

  /** It swims up to the bait, and pulls at it from below. */
  #placeShadow(hook: Point): void {
    const { node } = this.parts.shadow;
    const color = FishLO.get(this.parts.shadow.data)?.color ?? 1;
    const size = SMALLEST + GROWTH * color;
    const isHooked = this.state === RodActionType.Hit || this.state === RodActionType.Pull;
    const sway = Math.sin(this.#time * (isHooked ? 9 : 2));
    node.scaleX = -size;
    node.scaleY = size;
    node.angle = isHooked ? -52 + sway * 12 : -34 * (1 - this.distance) + sway * 4;
    const near: Point = { x: hook.x + MOUTH * size * 0.7, y: hook.y - MOUTH * size * 0.9 - 14 };
    node.setPosition(near.x + DEPTH.x * this.distance + sway * (isHooked ? 12 : 20), near.y + DEPTH.y * this.distance);
  }
}
