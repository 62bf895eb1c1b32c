/*
 * Draws the tray for the toys to be spent: a count such as 2/3, the icon and stars of the first
 * chosen toy, and a plus sign while nothing is chosen. The plus blinks only if the player owns
 * toys that fit. Each call of setData redraws the whole tray, including the end of an earlier
 * blink.
 */
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { HeroStarComponent } from '#client/pieces/item/HeroStarComponent';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** `code`: the first chosen toy, 0 for none; `canFill`: the player has some that fit. */
export type Feed = { chosen: number; needed: number; code: number; stars: number; canFill: boolean };

const [ENOUGH, SHORT] = ['#00FF00', '#FF6062'];

/** The tray for the toys that a break-through takes. */
@RefClass
export class ToyFeedSlot extends BaseComponent<Feed> {
  @child(Node) accessor addSprite!: Node;
  @child(GameSprite) accessor feedIcon!: GameSprite;
  @child(HeroStarComponent) accessor feedStars!: HeroStarComponent;
  @child(GameLabel) accessor feedNum!: GameLabel;

  override setData(feed: Feed): void {
    super.setData(feed);
    const { chosen, needed, code, stars, canFill } = feed;
    const toy = HeroArtifactLO.get(code);
    this.feedNum.string = `${chosen}/${needed}`;
    this.feedNum.color = chosen >= needed ? ENOUGH : SHORT;
    // Without a toy the source is emptied, so the icon of an earlier choice does not linger.
    this.feedIcon.source = toy ? ResPathUtils.getShuzhiPath(toy.icon) : '';
    this.feedStars.data = chosen ? stars : 0;
    this.addSprite.active = chosen === 0;
    stopTweens(this.addSprite);
    // A blink stopped midway leaves the plus half faded, so it is made fully visible again before
    // a new blink may start.
    this.addSprite.opacity = 255;
    if (!chosen && canFill) tween(this.addSprite).to(1, { opacity: 0 }).to(1, { opacity: 255 }).repeat(Infinity).start();
  }
}
