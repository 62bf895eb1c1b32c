import { CommonButtonComponent } from '#client/component/button/CommonButtonComponent';
import { i18n } from '#client/core/i18n/i18n';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameLabel } from '#client/extension/components/GameLabel';
import { BaseView } from '#client/extension/ui/BaseView';
import { CanyonEventType } from '#client/module/canyon/CanyonEventType';
import { CanyonModule } from '#client/module/canyon/CanyonModule';
import { CanyonBuffItem } from '#client/module/canyon/items/CanyonBuffItem';
import { TeamPhotoComponent } from '#client/module/player/TeamPhotoComponent';
import { CanyonProxy } from '#client/proxy/proxy/CanyonProxy';
import { onTap } from '#engine/tap';

export interface CanyonSelectBuffViewVo {
  /** True unless given: somebody else may choose. */
  isShowQuickSelectBtn?: boolean;
}

/** By the number of the card. */
const PLACES: Record<number, readonly [x: number, y: number]> = { 1: [-236, 41], 2: [0, 158], 3: [236, 41] };

/** The canyon's people offer three gifts: one goes into the pot, and everybody eats of it. */
@RefClass
export class CanyonSelectBuffView extends BaseView {
  override skinName = 'canyon/prefabs/canyonSelectBuffView';
  override isOpaque = true;
  @child(CanyonBuffItem) accessor buff1!: CanyonBuffItem;
  @child(CanyonBuffItem) accessor buff2!: CanyonBuffItem;
  @child(CanyonBuffItem) accessor buff3!: CanyonBuffItem;
  @child(TeamPhotoComponent) accessor team!: TeamPhotoComponent;
  @child(GameLabel) accessor lb_stage!: GameLabel;
  @child(CommonButtonComponent) accessor btn_quick!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_ok!: CommonButtonComponent;
  #chosen = 0;

  override init(): void {
    this.#cards.forEach((card, index) => {
      card.node.setPosition(...PLACES[index + 1]!);
      onTap(card.node, () => this.#choose(index));
    });
  }

  override addEvents(): void {
    this.needs.tap(this.btn_ok, this.#take);
    this.needs.tap(this.btn_quick, () => CanyonProxy.Ins.ChooseBuffByOneKeyRequest([]));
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
    const { challenge, stageInfo } = CanyonModule.Ins;
    if (!challenge) return;
    this.lb_stage.string = challenge.choices > 1 ? i18n`还能选${challenge.choices}个` : i18n`第${stageInfo!.stageId}关`;
    this.team.data = CanyonModule.Ins.team;
    this.#choose(Math.min(1, challenge.offer.length - 1));
  }

  #choose(index: number): void {
    const offer = [...CanyonModule.Ins.challenge?.offer ?? []];
    if (!offer[index]) return;
    this.#chosen = index;
    this.#cards.forEach((card, place) => {
      card.node.active = offer[place] !== undefined;
      if (offer[place]) card.data = { id: offer[place], isChosen: place === index };
    });
  }

  #take(): void {
    const id = CanyonModule.Ins.challenge?.offer[this.#chosen];
    if (id) CanyonProxy.Ins.ChooseBuffRequest({ id }, []);
  }
}

declare module '#client/extension/basecore/ByName' { interface ByName { CanyonSelectBuffView: CanyonSelectBuffView } }
