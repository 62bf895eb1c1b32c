import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { CanyonEventType } from '#client/module/canyon/CanyonEventType';
import { CanyonModule } from '#client/module/canyon/CanyonModule';
import { CanyonProxy } from '#client/module/canyon/CanyonProxy';
import { CampTeamComponent } from '#client/module/canyon/items/CampTeamComponent';
import { CanyonBuffItem, giftPicture } from '#client/module/canyon/items/CanyonBuffItem';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { stopTweens, tween } from '#engine/tween';

export interface CanyonSelectBuffViewVo {
  /** True unless given: somebody else may choose. */
  isShowQuickSelectBtn?: boolean;
}

/** By the number of the card. */
const PLACES: Record<number, readonly [x: number, y: number]> = { 1: [-236, 41], 2: [0, 158], 3: [236, 41] };

/** From the middle of a card to the tip of its banner. */
const BANNER = 170;
const POT = { x: 0, y: -262 };
const FALL = 1.1;
/** Seconds until what the player has tapped is in the pot. */
const POURING = 0.6;

/** The canyon's people offer three gifts: one goes into the pot, and everybody eats of it. */
@RefClass
export class CanyonSelectBuffView extends BaseView {
  override skinName = 'canyon/prefabs/canyonSelectBuffView';
  override isOpaque = true;
  @child(CanyonBuffItem) accessor buff1!: CanyonBuffItem;
  @child(CanyonBuffItem) accessor buff2!: CanyonBuffItem;
  @child(CanyonBuffItem) accessor buff3!: CanyonBuffItem;
  @child(CampTeamComponent) accessor team!: CampTeamComponent;
  /** Light between the chosen gift and the pot, and what falls through it. */
  @child(Node) accessor pour!: Node;
  @child(GameSprite) accessor drop!: GameSprite;
  @child(GameLabel) accessor lb_stage!: GameLabel;
  @child(Node) accessor gp_buttons!: Node;
  @child(CommonButtonComponent) accessor btn_quick!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_ok!: CommonButtonComponent;
  #chosen = 0;

  override init(): void {
    this.#cards.forEach((card, index) => {
      card.node.setPosition(...PLACES[index + 1]!);
      onTap(card.node, () => this.#serve(index));
    });
  }

  override addEvents(): void {
    this.needs.tap(this.btn_ok, this.#take);
    this.needs.add(() => stopTweens(this.drop.node));
    this.needs.tap(this.btn_quick, () => CanyonProxy.Ins.ChooseBuffByOneKeyRequest());
    this.needs.listen(CanyonModule.Ins, CanyonEventType.ChallengeInfoUpdate, () => (CanyonModule.Ins.challenge?.offer.length ? this.#renew() : this.close()));
  }

  override updateView(data: CanyonSelectBuffViewVo | null): void {
    this.btn_quick.node.active = data?.isShowQuickSelectBtn !== false;
    this.#renew();
  }

  get #cards(): CanyonBuffItem[] {
    return [this.buff1, this.buff2, this.buff3];
  }

  #renew(): void {
    this.unblockTouches();
    this.gp_buttons.active = true;
    const { challenge, stageInfo } = CanyonModule.Ins;
    if (!challenge) return;
    this.lb_stage.string = challenge.choices > 1 ? i18n`还能选${challenge.choices}个` : i18n`第${stageInfo!.stageId}关`;
    this.team.data = CanyonModule.Ins.team;
    this.#choose(Math.min(1, challenge.offer.length - 1));
  }

  /** Nothing is left to confirm: a finger after the button would hit what lies below this screen. */
  #serve(index: number): void {
    this.#choose(index);
    this.gp_buttons.active = false;
    this.blockTouches();
    this.needs.later(POURING, () => this.needs.answer(() => this.#take(), this.#renew));
  }

  #choose(index: number): void {
    const offer = [...CanyonModule.Ins.challenge?.offer ?? []];
    if (!offer[index]) return;
    this.#chosen = index;
    this.#cards.forEach((card, place) => {
      card.node.active = offer[place] !== undefined;
      if (offer[place]) card.data = { id: offer[place], isChosen: place === index };
    });
    this.#pourFrom(index + 1, offer[index]);
  }

  #pourFrom(number: number, gift: number): void {
    const [x, y] = [PLACES[number]![0], PLACES[number]![1] - BANNER];
    const { x: potX, y: potY } = POT;
    this.pour.setPosition(x, y);
    this.pour.height = Math.hypot(potX - x, potY - y);
    this.pour.angle = (Math.atan2(potX - x, y - potY) * 180) / Math.PI;
    this.drop.source = giftPicture(gift);
    const { node } = this.drop;
    stopTweens(node);
    tween(node).drive(FALL, (part) => {
      node.setPosition(x + (potX - x) * part, y + (potY - y) * part * part);
      node.angle = 360 * part;
      node.opacity = 255 * (1 - part ** 6);
    }).repeat(Infinity).start();
  }

  #take(): void {
    const id = CanyonModule.Ins.challenge?.offer[this.#chosen];
    if (id) CanyonProxy.Ins.ChooseBuffRequest({ id });
  }
}
