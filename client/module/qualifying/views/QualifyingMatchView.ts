import { serverTime } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { avatarPicture } from '#client/module/player/avatar';
import { QualifyingHouse, type Household } from '#client/module/qualifying/items/QualifyingHouse';
import { ownHousehold } from '#client/module/qualifying/ownHousehold';
import { QualifyingModuleEventType } from '#client/module/qualifying/QualifyingEnum';
import { QualifyingModule } from '#client/module/qualifying/QualifyingModule';
import { QualifyingProxy } from '#client/module/qualifying/QualifyingProxy';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { QualifyingMatch_Qualifying_S2C } from '#client/proxy/proto/QualifyingProto';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';

/** Seconds of looking up and down the street, so that somebody can be surprised. */
const SEARCH = 1.6;
const NEIGHBOURS = 4;
const SPOTS = [1, 2, 3, 4, 5];

/** Across the street the shutters fly open: the rival, his team, and 15 seconds to answer it. */
@RefClass
export class QualifyingMatchView extends BaseView {
  override skinName = 'qualifying/prefabs/qualifyingMatchView';
  override isOpaque = true;
  @child(QualifyingHouse, 'house_rival') accessor rival!: QualifyingHouse;
  @child(QualifyingHouse, 'house_own') accessor own!: QualifyingHouse;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(Node) accessor gp_hint!: Node;
  @child(GameLabel) accessor lb_count!: GameLabel;
  @child(Node) accessor gp_count!: Node;
  @child(Node) accessor gp_versus!: Node;
  @child(CommonButtonComponent) accessor btn_fight!: CommonButtonComponent;
  #heroes: Household['heroes'] = [];
  /** Where whoever stood on place 1, 2 … stands now. */
  #places = [...SPOTS];
  #chosen = 0;
  #end = 0;
  #isFighting = false;

  override addEvents(): void {
    this.needs.tap(this.btn_fight, this.#fight);
    this.needs.listen(QualifyingModule.Ins, QualifyingModuleEventType.Matched, (_type, [match]) => this.needs.later(SEARCH, () => this.#meet(match)));
    this.needs.listen(QualifyingModule.Ins, QualifyingModuleEventType.InfoUpdate, () => this.#isFighting && this.close());
    this.needs.every(0.2, this.#count);
  }

  override updateView(): void {
    this.#places = [...SPOTS];
    this.#chosen = this.#end = 0;
    this.#isFighting = false;
    this.lb_title.string = i18n('正在寻找对手');
    for (const node of [this.gp_count, this.gp_versus, this.btn_fight.node, this.gp_hint]) node.active = false;
    this.rival.shut();
    this.own.onChoose = null;
    this.own.data = ownHousehold();
    this.own.throwOpen();
    QualifyingProxy.Ins.GetPublicRobotRequest({ num: NEIGHBOURS }, [(people: readonly { avatar: string }[]) => {
      if (!this.visible) return;
      people.forEach(({ avatar }, index) => (this.root.find(`neighbour${index + 1}`)!.getComponent(GameSprite)!.source = avatarPicture(avatar)));
    }]);
    this.needs.answer(() => QualifyingProxy.Ins.StartMatchRequest(), this.close);
  }

  #meet({ baseInfo, level, heroList, ownHeroList, endDt }: QualifyingMatch_Qualifying_S2C): void {
    this.lb_title.string = i18n('找到对手');
    this.rival.data = { ...baseInfo, level, heroes: heroList };
    this.rival.throwOpen();
    this.#heroes = [...ownHeroList];
    this.own.data = ownHousehold(this.#heroes);
    this.own.onChoose = (place) => this.#choose(place);
    for (const node of [this.gp_count, this.gp_versus, this.btn_fight.node, this.gp_hint]) node.active = true;
    this.gp_versus.scale = 0.2;
    tween(this.gp_versus).to(0.3, { scale: 1 }, easing.backOut).start();
    this.#end = endDt;
    this.#count();
  }

  /** Two taps exchange two places. */
  #choose(place: number): void {
    if (!this.#chosen) this.#chosen = place;
    else {
      const other = this.#chosen;
      this.#chosen = 0;
      this.#places = this.#places.map((spot) => (spot === place ? other : spot === other ? place : spot));
      this.own.drawTeam(this.#heroes.map((hero) => ({ ...hero, pos: this.#places[hero.pos - 1]! })));
    }
    this.own.mark(this.#chosen);
  }

  #count(): void {
    if (!this.#end) return;
    const left = this.#end - serverTime();
    this.lb_count.string = String(Math.max(0, left));
    if (left <= 0) this.#fight();
  }

  #fight(): void {
    if (!this.#end) return;
    this.#end = 0;
    this.#isFighting = true;
    this.needs.answer(() => QualifyingProxy.Ins.FightRequest({ places: this.#places }), this.close);
  }
}
