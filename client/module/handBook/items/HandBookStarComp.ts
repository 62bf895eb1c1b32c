/*
 * Draws a star level as one row of places with lit stars on top, and can let one star blink to
 * announce a possible step up. `setData` prepares the places and then has `#show` light the stars.
 * `#blinking` holds the one running tween, and `#steady` ends it before a new drawing and when the
 * component is disabled.
 */
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { Layout } from '#engine/Layout';
import { Node } from '#engine/Node';
import type { Tween } from '#engine/tween';

export type BookStars = { starLevel: number; forHero?: boolean; isAltar?: boolean; isCanUpStar?: boolean };

/**
 * A row is full at multiples of five, where `starLevel % 5` is 0.
 */
const STARS_OF_A_TIER = 5;
/**
 * Up to 20 the places use one picture, from 21 on another.
 */
const LAST_SMALL = 20;
const BLINK = 1;

/** The stars of a card on dark places for them. The one whose points wait blinks. */
@RefClass
export class HandBookStarComp extends BaseComponent<BookStars> {
  @child(Node) accessor starGp!: Node;
  @child(Node) accessor normalStarLevelNode!: Node;
  /** From the second five on colours alone would have to be known by heart. */
  @child(Node) accessor seniorStarLevelNode!: Node;
  @child(GameLabel) accessor seniorLevel!: GameLabel;
  #blinking: { star: Node; tween: Tween<Node> } | null = null;

  get emptyStars(): GameSprite[] {
    return this.starGp.children.map((star) => star.getComponent(GameSprite)!);
  }

  /**
   * Each place must have a child named `lit` with a sprite, or the lookup fails.
   */
  get stars(): GameSprite[] {
    return this.starGp.children.map((star) => star.getChildByName('lit')!.getComponent(GameSprite)!);
  }

  override setData(data: BookStars): void {
    super.setData(data);
    const { starLevel, isCanUpStar = false } = data;
    const empty = ResPathUtils.getCommonTexturePath(`star/common_img_${starLevel > LAST_SMALL ? 'dxxhei' : 'xingxing3'}`);
    for (const star of this.emptyStars) {
      star.source = empty;
      star.node.active = true;
    }
    // After a full row the next one begins, with its first star.
    const isSpecial = isCanUpStar && starLevel % STARS_OF_A_TIER === 0;
    // At star 5 with a step up waiting, the row is drawn as level 6 and its first star blinks. At
    // star 7 it is drawn as level 7, and the star after the lit ones blinks.
    this.#show(isSpecial ? starLevel + 1 : starLevel, isCanUpStar, isSpecial);
    this.seniorStarLevelNode.active = starLevel > STARS_OF_A_TIER;
    this.seniorLevel.string = String(starLevel);
  }

  setGap(gap: number): void {
    this.starGp.getComponent(Layout)!.gapX = gap;
  }

  /** With true the stars are dark. */
  setActive(isDark: boolean): void {
    // This switches the sprites and not the nodes, so `active`, which tells how many stars are
    // lit, survives being dark.
    for (const star of this.stars) star.enabled = !isDark;
    if (isDark) this.emptyStars.forEach((star) => (star.enabled = true));
  }

  #show(level: number, isCanUpStar: boolean, isSpecial: boolean): void {
    // The old blink must end first, or its tween would go on changing a star that may now mean
    // something else.
    this.#steady();
    const { src, num } = GeneralConfig.getHeroStarInfo(level);
    const next = isSpecial ? 0 : num;
    this.stars.forEach((star, index) => {
      star.source = src;
      star.node.active = index < num || (isCanUpStar && index === next);
    });
    // If `next` lies beyond the row there is no such star, and nothing blinks.
    const star = isCanUpStar && this.stars[next]?.node;
    if (star) this.#blinking = { star, tween: UIUtils.blink(star, BLINK) };
  }

  #steady(): void {
    this.#blinking?.tween.stop();
    // A stopped tween leaves the opacity wherever it was, so it is set back to full.
    if (this.#blinking) this.#blinking.star.opacity = 255;
    this.#blinking = null;
  }

  protected override onDisable(): void {
    this.#steady();
  }
}
