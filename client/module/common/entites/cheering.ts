import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { GameSprite } from '#client/extension/components/GameSprite';
import { HeroModule } from '#client/module/hero/HeroModule';

/** How far a head rises over the rim. */
const [HIDDEN, SEEN] = [-54, 16];

/** The player's team looks over the rim of the rewards, one after the other, and hops. Returns what ends it. */
export function cheering(gallery: Node): () => void {
  const team = HeroModule.Ins.uuidListOnPos.flatMap((uuid) => HeroModule.Ins.getHero(uuid) ?? []);
  gallery.children.forEach((head, index) => {
    const hero = team[index];
    head.active = hero !== undefined;
    if (!hero) return;
    head.getComponent(GameSprite)!.source = HeroDataLoader.of(hero).avatar3;
    head.y = HIDDEN;
    const hop = (): void => {
      tween(head).delay(1.2 + index * 0.3).to(0.14, { y: SEEN + 14 }, easing.cubicOut).to(0.16, { y: SEEN }, easing.cubicIn).call(hop).start();
    };
    tween(head).delay(0.3 + index * 0.12).to(0.3, { y: SEEN }, easing.backOut).call(hop).start();
  });
  return () => gallery.children.forEach((head) => stopTweens(head));
}
