import type { GameSprite } from '#client/extension/display/GameSprite';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** What moves in the pet shop. */
export type Props = {
  readonly cat: Node;
  readonly arm: Node;
  /** Who looks out of the lantern in front while nobody draws. */
  readonly guest: Node;
  readonly light: Node;
  readonly lantern: GameSprite;
};

/** It waves to its customers, and gives a lantern to whoever pays. */
export class LuckyCat {
  constructor(private readonly props: Props) {}

  wave(): void {
    const { arm } = this.props;
    stopTweens(arm);
    arm.angle = -12;
    tween(arm).to(0.5, { angle: 3 }, easing.sineInOut).to(0.5, { angle: -12 }, easing.sineInOut).repeat(Infinity).start();
  }

  wait(): void {
    const { guest, light, lantern } = this.props;
    stopTweens(light);
    lantern.node.active = false;
    guest.scale = light.scale = 1;
    tween(light).to(1.2, { scale: 1.12 }).to(1.2, { scale: 1 }).repeat(Infinity).start();
  }

  /** It shakes, and a lantern falls out, whose colour tells of the best inside. */
  give(color: number, onDone: () => void): void {
    const { cat, guest, light, lantern } = this.props;
    for (const node of [cat, guest, light, lantern.node]) stopTweens(node);
    tween(guest).to(0.16, { scale: 0 }, easing.quadIn).start();
    tween(cat).to(0.09, { scaleY: 0.94, scaleX: 1.03 }).to(0.09, { scaleY: 1.03, scaleX: 0.98 }).repeat(4)
      .to(0.08, { scaleX: 1, scaleY: 1 }).start();

    lantern.source = `gacha/new_ui/lantern/closed_${color}`;
    Object.assign(lantern.node, { active: true, scale: 0, y: 130, angle: -40 });
    const wobble = tween(lantern.node).to(0.07, { angle: 9 }).to(0.07, { angle: -9 }).repeat(3);
    tween(lantern.node).delay(0.6).to(0.12, { scale: 0.8 }).to(0.26, { y: 0, scale: 1.5, angle: 0 }, easing.quadIn)
      .to(0.1, { y: 26 }, easing.sineOut).to(0.1, { y: 0 }, easing.quadIn).together(wobble).start();
    tween(light).to(0.16, { scale: 0 }).delay(0.94).to(0.5, { scale: 1.6 }, easing.backOut).to(0.2, { scale: 6 }).call(onDone).start();
  }

  stop(): void {
    const { cat, arm, guest, light, lantern } = this.props;
    for (const node of [cat, arm, guest, light, lantern.node]) stopTweens(node);
  }
}
