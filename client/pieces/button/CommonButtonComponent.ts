/*
 * Draws a button from a colour and, if given, a record. The colour chooses the picture of the
 * ground and resets the look of the caption, then calls a hook through which subclasses recolour
 * their own parts. The record fills in icon, caption and animation, and its click function is
 * looked up at each tap. Every child is optional, and what has no child to show it is passed over.
 */
import { BTN_COLOR } from '#client/core/constant/screen';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { optionalChild } from '#client/extension/prefab/child';
import { Label } from '#engine/Label';
import { Node } from '#engine/Node';

/** What the buttons of the home screen are made from. */
export interface ButtonRecord {
  icon?: string;
  label?: string;
  /** Path of an animation over the button. */
  effect?: string;
  effectOffset?: { x: number; y: number };
  clickFunc?: () => void;
}

const GROUNDS: Partial<Record<BTN_COLOR, string>> = {
  [BTN_COLOR.GREEN]: 'common_bth_daanlv',
  [BTN_COLOR.YELLOW]: 'common_bth_daanhuang',
  [BTN_COLOR.GRAY]: 'common_bth_daanhui',
  [BTN_COLOR.PURPLE]: 'common_bth_daanzi',
  [BTN_COLOR.BLUE]: 'common_bth_daanlan',
  [BTN_COLOR.SMALL_BROWN]: 'common_btn_xiaoanniu',
  [BTN_COLOR.SMALL_YELLOW]: 'common_bth_xanniuhuang',
  [BTN_COLOR.SMALL_GREY]: 'common_bth_xhui',
  [BTN_COLOR.SMALL_GREEN]: 'common_bth_xlv',
  [BTN_COLOR.SMALL_RED]: 'common_btn_guan',
  [BTN_COLOR.SMALL_ORANGE]: 'common_btn_xiaocheng',
  [BTN_COLOR.SMALL_BLUE]: 'common_bth_xlan',
  [BTN_COLOR.RED]: 'common_bth_daanhong',
  [BTN_COLOR.ORANGE]: 'common_bth_daancheng',
};

export const buttonPicture = (name: string): string => ResPathUtils.getCommonTexturePath(`btn/${name}`);

/** The house's button: its ground and its caption follow its colour. */
@RefClass
export class CommonButtonComponent extends GameButton {
  @optionalChild(GameSprite) accessor spriteBg: GameSprite | null = null;
  @optionalChild(Label) accessor label: Label | null = null;
  @optionalChild(GameSprite) accessor icon: GameSprite | null = null;
  private _color = BTN_COLOR.NONE;
  #effect: GameSpine | null = null;

  get color(): BTN_COLOR {
    return this._color;
  }

  set color(color: BTN_COLOR) {
    this._color = color;
    // The colour is already stored, so one that comes before the sprite is not lost: `onLoad` sets
    // it again.
    if (!this.spriteBg) return;
    const ground = GROUNDS[color];
    // A colour without a picture, such as NONE, empties the ground.
    this.spriteBg.source = ground ? buttonPicture(ground) : '';
    if (this.label) {
      this.label.color = '#FFFFFF';
      this.label.outlineColor = '#000000';
      // Only a width of 0 becomes 2; an outline that the prefab made wider or thinner stays.
      this.label.outlineWidth ||= 2;
    }
    this._onColorChange();
  }

  set btnColor(color: BTN_COLOR) {
    this.color = color;
  }

  get string(): string {
    return this.label?.string ?? '';
  }

  set string(text: string) {
    if (this.label) this.label.string = text;
  }

  setIcon(path: string): void {
    if (this.icon) this.icon.source = path;
  }

  override setData(record: ButtonRecord): void {
    super.setData(record);
    this.updateWhenDataChanged();
  }

  updateWhenDataChanged(): void {
    // A missing icon or label leaves the present one alone, while an empty string replaces it. A
    // missing effect counts as '', which clears an animation from an earlier record.
    const { icon, label, effect = '', effectOffset = { x: 0, y: 0 } } = this._data as ButtonRecord;
    if (icon !== undefined) this.setIcon(icon);
    if (label !== undefined) this.string = label;
    // The node for the animation is made when the first effect arrives and used again for later
    // ones, so repeated records don't pile up children.
    if (effect) this.#effect ??= this.#addEffect();
    if (!this.#effect) return;
    this.#effect.node.setPosition(effectOffset.x, effectOffset.y);
    this.#effect.source = effect;
    // The animation is named like the last part of its path: "ui/fx/glow" plays "glow", in a loop.
    if (effect) this.#effect.play(effect.split('/').at(-1)!, true);
  }

  /**
   * Called at the end of each change of colour on a button with a `spriteBg`; subclasses override
   * it.
   */
  protected _onColorChange(): void {}

  protected override onLoad(): void {
    // NONE is left out, since setting it would empty the ground that the prefab gave.
    super.onLoad();
    // A colour that the prefab gives comes before the children are there.
    if (this._color !== BTN_COLOR.NONE) this.color = this._color;
    // Registered once, yet it reads the record at the time of the tap, so a later `setData`
    // changes what a tap does without another listener.
    this.onTap(() => (this._data as ButtonRecord | undefined)?.clickFunc?.());
  }

  #addEffect(): GameSpine {
    const node = new Node('effect');
    this.node.addChild(node);
    return node.addComponent(GameSpine);
  }
}
