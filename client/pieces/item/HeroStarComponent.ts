/*
 * Lights as many stars as a hero's star level asks for and centres them on the node. `setData`
 * chooses picture, scale and effect for each child and then places the row; `setGap` only places
 * it again. The stars have to be in the prefab already, since none are created here.
 */
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import type { StarInfo } from '#client/core/entity/BaseItemRenderData';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';

type Stars = Partial<StarInfo> & { starLevel: number; isBig?: boolean };

const BIG = 1.4;

/** A row of stars, in the middle of its node: the children "star0", "star1" … */
@RefClass
export class HeroStarComponent extends BaseComponent<Stars | number> {
  /** Pixels between two stars. */
  gap = 0;

  /**
   * Every child must carry a `GameSprite`, whatever its name.
   */
  get stars(): GameSprite[] {
    return this.node.children.map((star) => star.getComponent(GameSprite)!);
  }

  override setData(data: Stars | number): void {
    super.setData(data);
    const { starLevel, customStarImg, customStarEffect, isBig = false, gap }: Stars = typeof data === 'number' ? { starLevel: data } : data;
    // A gap given once stays for later data that names none.
    if (gap !== undefined) this.gap = gap;
    const { src, num } = GeneralConfig.getHeroStarInfo(starLevel);
    this.stars.forEach((star, index) => {
      star.node.active = index < num;
      if (index >= num) return;
      star.source = customStarImg?.[index] ?? src;
      star.node.scale = isBig ? BIG : 1;
      const effect = customStarEffect?.[index];
      // A skeleton is added only when an effect asks for one. One that is already there is reused,
      // and emptied if this star has no effect.
      const spine = star.getComponent(GameSpine) ?? (effect && star.node.addComponent(GameSpine));
      if (!spine) return;
      spine.source = effect?.path ?? '';
      if (effect) spine.play(effect.action, true);
    });
    // Has to come last, as it reads which stars are lit and how large they are.
    this.#place();
  }

  setGap(gap: number): void {
    this.gap = gap;
    this.#place();
  }

  setActive(active: boolean): void {
    this.node.active = active;
  }

  #place(): void {
    const lit = this.node.children.filter(({ active }) => active);
    const step = (lit[0]?.width ?? 0) * (lit[0]?.scaleX ?? 1) + this.gap;
    // Three stars with a step of 45 stand at -45, 0 and 45; two stand at -22.5 and 22.5.
    lit.forEach((star, index) => (star.x = (index - (lit.length - 1) / 2) * step));
  }
}
