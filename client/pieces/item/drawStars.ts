import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import type { BaseItemRenderData, StarInfo } from '#client/core/entity/BaseItemRenderData';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import type { Node } from '#engine/Node';
import { clone } from '#prefab/instantiate';

/** Draws a row of stars into the parent, whose first child is the template of a star. */
export function drawStars(parent: Node, { starPos, starScale, anchorX }: BaseItemRenderData, info: StarInfo): void {
  const { src, num } = GeneralConfig.getHeroStarInfo(info.starLevel);
  const template = parent.children[0];
  if (!template) return;
  while (parent.children.length < num) parent.addChild(clone(template));
  const step = template.width + info.gap;
  const width = num * step - info.gap;
  parent.setPosition(starPos.x, starPos.y);
  parent.scale = starScale;
  parent.children.forEach((star, index) => {
    star.active = index < num;
    if (!star.active) return;
    star.x = index * step - anchorX * width + template.width / 2;
    star.getComponent(GameSprite)!.source = info.customStarImg[index] ?? src;
    glitter(star, info.customStarEffect[index]);
  });
}

function glitter(star: Node, effect: StarInfo['customStarEffect'][number] | undefined): void {
  const spine = star.getComponent(GameSpine) ?? (effect ? star.addComponent(GameSpine) : null);
  if (!spine) return;
  spine.source = effect?.path ?? '';
  if (effect) spine.play(effect.action, true);
}
