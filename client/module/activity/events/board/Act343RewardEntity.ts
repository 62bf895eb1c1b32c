/*
 * Shows the content of one board cell, which is a building, a reward or nothing, and plays what
 * happens when somebody stops there. The value object decides which: init clears the former look
 * and then switches on the parts that fit, so the same entity can be filled again. init has to run
 * before pop, because it records the resting height from which the reward rises. Both tweens are
 * kept in fields so that a new filling can stop them.
 */
import type { RewardList } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { BaseAct343Entity, BaseAct343EntityVo } from '#client/module/activity/events/board/BaseAct343Entity';
import type { BoardLayout } from '#client/rules/events/ActVIew343Config';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { tween, type Tween } from '#engine/tween';

export class Act343RewardEntityVo extends BaseAct343EntityVo {
  /** The picture of a building; empty where a reward lies. */
  buildImgRes = '';
  name = '';
  rewardList: RewardList | null = null;
  /**
   * Does nothing until the owner of the board replaces it.
   */
  onTap: (entity: Act343RewardEntity) => void = () => {};
}

const RISE = 46;

/** What lies on a cell: a reward, or a shop. */
@RefClass
export class Act343RewardEntity extends BaseAct343Entity<Act343RewardEntityVo> {
  static readonly FadeinTime = 0.4;
  static readonly StayTime = 0;
  static readonly FadeoutTime = 0.4;
  /**
   * Comes to 0.8 seconds. It must stand after the three times it adds up, since static fields are
   * set in order of declaration. The 0.2 seconds in which pop brings the reward back are not part
   * of it.
   */
  static readonly MoveTime = this.FadeinTime + this.StayTime + this.FadeoutTime;
  @child(GameSprite) accessor build_img!: GameSprite;
  @child(Node) accessor special_txt_img!: Node;
  @child(GameLabel) accessor special_Label!: GameLabel;
  @child(Node) accessor reward_gp!: Node;
  @child(GameLabel) accessor num_lb!: GameLabel;
  @child(GameSprite) accessor item_icon!: GameSprite;
  @child(Node) accessor qipao_img!: Node;
  @child(GameSpine) accessor build_eff!: GameSpine;
  @child(GameSpine) accessor build_normal_eff!: GameSpine;
  @child(Node) accessor click_node!: Node;
  private _rewardOriginY: number | null = null;
  private _tw: Tween<Node> | null = null;
  private _iconFloatTw: Tween<Node> | null = null;

  protected override onLoad(): void {
    // The value object is read at the time of the tap, so a refilled cell calls the handler of its
    // present content.
    onTap(this.click_node, () => this.vo.onTap(this));
  }

  get isBuild(): boolean {
    return Boolean(this.vo.buildImgRes);
  }

  init({ isFloat, isShowNum, buildScale }: BoardLayout, node: Node): void {
    const { vo } = this;
    // Taken only the first time. A later init may come while the reward is still in the air, and
    // its height at that moment would be wrong as a resting place.
    this._rewardOriginY ??= this.reward_gp.y;
    this.#rest();
    this.reward_gp.y = this._rewardOriginY;
    this.build_img.node.active =
      this.reward_gp.active =
      this.build_eff.node.active =
      this.build_normal_eff.node.active =
        false;
    this.special_txt_img.opacity = 0;
    this.special_Label.node.active = false;
    // Undoes the scale of a building that stood here before; only the building branch sets another
    // one.
    node.scale = 1;
    if (this.isBuild) {
      this.build_img.node.active = this.build_normal_eff.node.active = this.special_Label.node.active = true;
      this.build_img.source = `activity/ui/343/ui/${vo.buildImgRes}`;
      this.special_Label.string = vo.name;
      this.special_txt_img.opacity = 255;
      node.scale = buildScale;
    } else if (vo.rewardList?.length) {
      const { type, code, num } = vo.rewardList.entites.get(0)!;
      this.reward_gp.active = true;
      this.num_lb.string = `X${num}`;
      this.item_icon.source = EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.icon ?? '';
      this.qipao_img.opacity = isFloat ? 255 : 0;
      // The icon drifts up by 5 and back within 1.8 seconds, without end, until the next init
      // stops it.
      if (isFloat) this._iconFloatTw = tween(this.item_icon.node).by(0.9, { y: 5 }).by(0.9, { y: -5 }).repeat(Infinity).start();
    }
    // The number is hidden by opacity, so its node stays active within the reward.
    this.num_lb.node.opacity = isShowNum ? 255 : 0;
  }

  /** Somebody has stopped here: what he gets rises, and lies there again for the next lap. */
  pop(): void {
    if (this.isBuild) {
      this.build_eff.node.active = true;
      this.build_eff.playThen(this.build_eff.animation, () => (this.build_eff.node.active = false));
      return;
    }
    const { FadeinTime, StayTime, FadeoutTime } = Act343RewardEntity;
    // A second stop during the animation starts it over from the resting height instead of letting
    // two tweens move the same node.
    this._tw?.stop();
    this.reward_gp.y = this._rewardOriginY!;
    // The reward rises by 46 while growing to 1.35, fades out, is put back while invisible, and
    // then appears again at its normal size.
    this._tw = tween(this.reward_gp)
      .to(FadeinTime, { y: this._rewardOriginY! + RISE, scale: 1.35 }).delay(StayTime)
      .to(FadeoutTime, { opacity: 0 })
      .call(() => this.reward_gp.setPosition(this.reward_gp.x, this._rewardOriginY!))
      .to(0.2, { opacity: 255, scale: 1 }).start();
  }

  /**
   * Tweens are stopped first, or they would go on changing the values set below. Stopping leaves a
   * node wherever it was, so opacity, scale and the icon's height are put back by hand; init
   * restores the height of the reward itself.
   */
  #rest(): void {
    this._tw?.stop();
    this._iconFloatTw?.stop();
    this._tw = this._iconFloatTw = null;
    this.reward_gp.opacity = 255;
    this.reward_gp.scale = 1;
    this.item_icon.node.y = 0;
  }
}
