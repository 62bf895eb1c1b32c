import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { QualifyingStageItem } from '#client/module/qualifying/items/QualifyingStageItem';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { FORMATION_PLACES } from '#client/rules/battleFormation';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { stopTweens, tween } from '#engine/tween';

export interface Household {
  name: string;
  dermaCode: number;
  level: number;
  fightCap: number;
  heroes: readonly { code: number; dermaCode: number; pos: number }[];
}

const SHUTTER = { closed: 66, open: 206 };
const HOP = 26;

/** A window with its shutters: who lives there, and his team in the flower box before it. */
@RefClass
export class QualifyingHouse extends BaseComponent<Household> {
  @child(Node) accessor shutter_l!: Node;
  @child(Node) accessor shutter_r!: Node;
  @child(Node) accessor gp_people!: Node;
  /** Says who lives there. */
  @child(Node) accessor gp_plate!: Node;
  @child(RoleSpine) accessor owner!: RoleSpine;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_power!: GameLabel;
  @child(QualifyingStageItem) accessor stageNode!: QualifyingStageItem;
  /** Hears which place of the team is tapped. */
  onChoose: ((place: number) => void) | null = null;

  override setData(household: Household): void {
    super.setData(household);
    const { name, dermaCode, level, fightCap } = household;
    this.owner.source = SummonerUtils.getSummonerSkinPath(dermaCode);
    this.lb_name.string = name;
    this.lb_power.string = NumberFormatUtils.formatNumStyle1(fightCap);
    this.stageNode.data = level;
    this.drawTeam(household.heroes);
  }

  drawTeam(heroes: Household['heroes']): void {
    for (let place = 1; place <= FORMATION_PLACES; place++) {
      const hero = heroes.find(({ pos }) => pos === place);
      const figure = this.#figure(place);
      figure.node.active = hero !== undefined;
      if (!hero) continue;
      const loader = HeroDataLoader.of(hero);
      loader.showAvatar = hero.dermaCode;
      figure.source = loader.model;
    }
  }

  /** Whoever is picked stands a little higher than the others. */
  mark(chosen: number): void {
    for (let place = 1; place <= FORMATION_PLACES; place++) this.#figure(place).node.parent!.y = place === chosen ? HOP : 0;
  }

  shut(): void {
    for (const node of [this.shutter_l, this.shutter_r]) stopTweens(node);
    this.shutter_l.x = -SHUTTER.closed;
    this.shutter_r.x = SHUTTER.closed;
    this.gp_people.active = this.gp_plate.active = false;
  }

  /** The shutters fly aside, and everybody leans out. */
  throwOpen(): void {
    this.gp_people.active = this.gp_plate.active = true;
    this.gp_people.y = -60;
    tween(this.gp_people).to(0.35, { y: 0 }, easing.backOut).start();
    tween(this.shutter_l).to(0.28, { x: -SHUTTER.open }, easing.backOut).start();
    tween(this.shutter_r).to(0.28, { x: SHUTTER.open }, easing.backOut).start();
  }

  protected override onLoad(): void {
    for (let place = 1; place <= FORMATION_PLACES; place++) {
      onTap(this.#figure(place).node.parent!, () => this.onChoose!(place), () => this.onChoose !== null);
    }
  }

  #figure(place: number): RoleSpine {
    return this.node.find(`hero${place}`)!.getComponent(RoleSpine)!;
  }
}
