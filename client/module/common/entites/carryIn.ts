import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { GameSprite } from '#client/extension/display/GameSprite';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { HeroModule } from '#client/module/hero/HeroModule';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { DESIGN_WIDTH } from '#engine/screen';
import { stopTweens, tween } from '#engine/tween';

const WAY = 0.34;
/** Between one cheer and the next, and from one carrier to his neighbour. */
const [CALM, NEXT] = [0.75, 0.04];
/** Of the action `cheer`: when everybody is in the air, and when he has landed. */
const [UP, DOWN] = [0.28, 0.45];

/** The player's team runs in below the tray with what it has won, and cheers. Returns what ends it. */
export function carryIn(gallery: Node, tray: Node, isThere = false): () => void {
  const { y } = tray;
  const team = HeroModule.Ins.uuidListOnPos.flatMap((uuid) => HeroModule.Ins.getHero(uuid) ?? []);
  const carriers = gallery.children.flatMap((node, index) => {
    const hero = team[index];
    const paws = tray.find(`paws${index}`)!;
    node.active = paws.active = hero !== undefined;
    if (!hero) return [];
    const loader = HeroDataLoader.of(hero);
    const figure = node.getComponent(RoleSpine)!;
    figure.source = loader.model;
    figure.play(isThere ? 'daiji' : 'paobu2', true);
    paws.getComponent(GameSprite)!.source = `resources/ui/loot/paws_${loader.config?.subType ?? 0}`;
    return [figure];
  });
  const cheer = (): void => {
    carriers.forEach((figure, index) => tween(figure.node).delay(index * NEXT).call(() => figure.playThen('cheer', () => figure.play('daiji', true))).start());
    tween(tray).delay(UP - 0.16).to(0.16, { y: y + 26 }, easing.quadOut).to(DOWN - UP, { y }, easing.quadIn).delay(CALM).call(cheer).start();
  };
  gallery.x = tray.x = isThere ? 0 : -DESIGN_WIDTH;
  tween(gallery).to(WAY, { x: 0 }, easing.quadOut).start();
  tween(tray).to(WAY, { x: 0 }, easing.quadOut).call(cheer).start();
  return () => {
    for (const node of [gallery, tray, ...gallery.children]) stopTweens(node);
  };
}
