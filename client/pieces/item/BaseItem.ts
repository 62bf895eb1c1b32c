/*
 * Draws an entity's icon with its frame, count, level, stars, name and the like. Setting `data` or
 * `loader` on the base class leads to `draw`, which asks the loader for render data and hands it
 * to the `renderData` setter, and that runs the decorate methods one after the other. Each of them
 * skips a part that the prefab lacks, and empties or hides it when there is nothing to show, so an
 * icon can be used again for another entity. Options that are plain fields take effect at the next
 * draw, while the setters for count and name redraw their own part.
 */
import { HERO_RUNE_LEVEL } from '#client/core/constant/hero';
import { COLOR_2_FONT_COLOR } from '#client/core/constant/quality';
import { BaseItemType } from '#client/core/constant/screen';
import type { IconRect } from '#client/core/entity/BaseEntityDataLoader';
import type { BaseItemRenderData } from '#client/core/entity/BaseItemRenderData';
import { EntityActionType } from '#client/core/entity/EntityActionType';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { MathLabel } from '#client/extension/display/MathLabel';
import { optionalChild } from '#client/extension/prefab/child';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { drawStars } from '#client/pieces/item/drawStars';
import { EntityComponent } from '#client/pieces/item/EntityComponent';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { assets } from '#engine/assets/assets';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Label } from '#engine/Label';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

/**
 * Null means that there is no loader or that it has nothing to draw; every decorate method has to
 * cope with it.
 */
type Drawn = BaseItemRenderData | null;
/** The count gives way to a row of stars. */
const ABOVE_STARS = 34;

/**
 * The icon of anything that can be owned, given or paid. Give it an entity as `data`, or its loader. It draws the parts
 * that its prefab has; the `Item` of the prefab parts has them all.
 */
@RefClass
export class BaseItem extends EntityComponent {
  /** A tap shows the details. */
  touchEnable = false;
  /**
   * Read when a tap comes, so it may change without a redraw.
   */
  actionType = EntityActionType.Detial;
  /**
   * Handed to the loader at each draw. Setting it redraws nothing, so set it before the entity.
   */
  itemType = BaseItemType.Normal;
  /**
   * Looked at on each draw, so it and the delay have to be set before the entity, too.
   */
  isPlayEff = false;
  effDelayDuration = 0;
  @optionalChild(GameSprite) accessor icon: GameSprite | null = null;
  @optionalChild(GameSprite) accessor frame: GameSprite | null = null;
  @optionalChild(Label) accessor num: Label | null = null;
  @optionalChild(MathLabel) accessor level: MathLabel | null = null;
  @optionalChild(GameSprite) accessor leftType: GameSprite | null = null;
  @optionalChild(GameSprite) accessor rightType: GameSprite | null = null;
  @optionalChild(Node) accessor starParent: Node | null = null;
  @optionalChild(GameSprite) accessor iconFrame: GameSprite | null = null;
  @optionalChild(Label) accessor itemName: Label | null = null;
  @optionalChild(GameSprite, 'itemNameBg') accessor nameGround: GameSprite | null = null;
  @optionalChild(Label) accessor runeLevel: Label | null = null;
  @optionalChild(Label) accessor specialLevel: Label | null = null;
  @optionalChild(Node) accessor specialLevelBg: Node | null = null;
  _isShowNameLabel = false;
  /**
   * Has no setter that redraws, unlike the switches for count and name.
   */
  _isShowRuneLabel = true;
  #showsNum = true;
  /** Where the count stands in the prefab. */
  #numY?: number;

  set renderData(data: Drawn) {
    this.decorateIcon(data);
    this.decorateFrame(data);
    this.decorateLeftType(data);
    this.decorateNum(data);
    this.decorateLevel(data);
    this.decorateStar(data);
    this.decorateRightType(data);
    this.decorateIconFrame(data);
    this.decorateName(data);
    this.decorateRuneLevel(data);
    this.decorateSpecialLevel(data);
    // The effect gets the data of this draw, even if another entity is drawn during the delay. An
    // empty icon passes null, which overrides of `playEffect` must expect.
    if (this.isPlayEff) TimeMgr.Ins.callLater(this.effDelayDuration, () => this.playEffect(data), this);
  }

  get isShowNumLabel(): boolean {
    return this.#showsNum;
  }

  set isShowNumLabel(shown: boolean) {
    this.#showsNum = shown;
    // Only the count is drawn again, from what the loader says now.
    this.decorateNum(this.#drawn);
  }

  get isShowNameLabel(): boolean {
    return this._isShowNameLabel;
  }

  set isShowNameLabel(shown: boolean) {
    this._isShowNameLabel = shown;
    this.decorateName(this.#drawn);
  }

  /** The picture behind the name. */
  set itemNameBg(path: string) {
    if (this.nameGround) this.nameGround.source = path;
  }

  recover(): void {
    // Takes the loader away, which draws once more with null and so clears the parts.
    this.reset();
  }

  /** Where it lies on the screen, for what opens beside it. */
  get place(): IconRect {
    const { middle: { x, y }, width, height, scaleX, scaleY } = this.node;
    // The size as scaled: a node 100 wide at a scale of 0.8 counts as 80.
    return { x, y, width: width * scaleX, height: height * scaleY };
  }

  onTouch(): void {
    this._loader?.showDetails(this.actionType, this.place);
  }

  decorateIcon(data: Drawn): void {
    if (!this.icon) return;
    const path = data?.icon ?? '';
    // Until its own picture has come, an item shows none, not that of the last one.
    if (!assets.find(SpriteFrame, path)) this.icon.source = '';
    this.icon.source = path;
    // Without data the picture is already gone, so place and scale may stay; the next item sets
    // both.
    if (!data) return;
    this.icon.node.setPosition(data.iconPos.x, data.iconPos.y);
    this.icon.node.scale = data.iconScale;
  }

  decorateFrame(data: Drawn): void {
    if (this.frame) this.frame.source = data?.frame ?? '';
  }

  decorateLeftType(data: Drawn): void {
    if (this.leftType) this.leftType.source = data?.leftType ?? '';
  }

  decorateRightType(data: Drawn): void {
    if (this.rightType) this.rightType.source = data?.rightType ?? '';
  }

  decorateIconFrame(data: Drawn): void {
    if (this.iconFrame) this.iconFrame.source = data?.iconFrame ?? '';
  }

  decorateNum(data: Drawn): void {
    if (!this.num) return;
    // Only a missing count hides the label; a count of 0 is still shown.
    const shown = this.#showsNum && data !== null && data.num !== undefined;
    this.num.node.active = shown;
    if (!shown) return;
    this.num.string = NumberFormatUtils.formatBrief(data.num, 'x');
    // Remembered once, before the label is first moved. Reading it anew each time would add up the
    // shift: from 10 to 44, then to 78.
    this.#numY ??= this.num.node.y;
    this.num.node.y = this.#numY + (data.starInfo?.starLevel ? ABOVE_STARS : 0);
  }

  decorateLevel(data: Drawn): void {
    if (!this.level) return;
    // A negative level means none, while level 0 is shown.
    const shown = data !== null && data.level >= 0;
    this.level.node.active = shown;
    if (!shown) return;
    this.level.value = data.level;
    this.level.color = data.levelColor;
    this.level.node.setPosition(data.levelPos.x, data.levelPos.y);
  }

  decorateStar(data: Drawn): void {
    if (!this.starParent) return;
    // No star info and a star level of 0 both hide the row.
    this.starParent.active = Boolean(data?.starInfo?.starLevel);
    if (data?.starInfo?.starLevel) drawStars(this.starParent, data, data.starInfo);
  }

  decorateName(data: Drawn): void {
    if (!this.itemName) return;
    const shown = this._isShowNameLabel && data !== null;
    this.itemName.node.active = shown;
    // The background follows the label, and is not touched in a prefab that has no name label.
    if (this.nameGround) this.nameGround.node.active = shown;
    if (!shown) return;
    this.itemName.string = data.name;
    this.itemName.color = data.nameColor;
  }

  decorateRuneLevel(data: Drawn): void {
    const label = this.runeLevel;
    if (!label) return;
    // The kind comes from the loader, not from the render data, so other entities show no rune
    // level even if their data has one.
    const isRune = this._loader?.type === EEntityType_Common_Enum.EEntityTypeRune;
    const shown = data !== null && data.runeLevel >= 0 && this._isShowRuneLabel && isRune;
    label.node.active = shown;
    if (!shown) return;
    // Height, colour and outline are set at each draw, so what the prefab says about them doesn't
    // hold.
    label.node.y = -35;
    label.color = COLOR_2_FONT_COLOR[0]!;
    label.outlineColor = '#000000';
    label.outlineWidth = 3;
    // A level that the table lacks gives an empty label.
    label.string = HERO_RUNE_LEVEL[data.runeLevel] ?? '';
  }

  decorateSpecialLevel(data: Drawn): void {
    const shown = data !== null && data.specialLevel >= 0;
    // Comes before the check for the label, so a prefab may have the background alone.
    if (this.specialLevelBg) this.specialLevelBg.active = shown;
    if (!this.specialLevel) return;
    this.specialLevel.node.active = shown;
    if (shown) this.specialLevel.string = String(data.specialLevel);
  }

  /** For items that glitter, spin or burst. */
  playEffect(_data: Drawn): void {}

  protected override onLoad(): void {
    // Registered once. The condition is a function, so `touchEnable` and the loader count as they
    // are later, not as they are on loading.
    onTap(this.node, () => this.onTouch(), () => this.touchEnable && this._loader !== null);
  }

  protected override draw(): void {
    this.renderData = this.#drawn;
  }

  get #drawn(): Drawn {
    // Asked anew at each use and not kept, so a redraw picks up what the loader has learnt since.
    return this._loader?.getItemRenderData(this.itemType) ?? null;
  }
}
