import type { Dictionary } from '#client/extension/basecore/Dictionary';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { LongTouchEventType } from '#client/extension/display/GameBtn/LongTouchEventType';
import { LongTouchButtonComponent } from '#client/extension/display/LongTouchButtonComponent';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { HeroFormationViewHeroFormationItemComponent as Place } from '#client/module/battleFormation/items/HeroFormationViewHeroFormationItemComponent';
import type { IFormationSelecter } from '#client/module/battleFormation/selecters/IFormationSelecter';
import type { Hero } from '#client/module/hero/types/Hero';
import { FORMATION_PLACES } from '#client/rules/battleFormation';
import type { Point } from '#engine/Node';
import { TouchType, type Touch } from '#engine/Touches';

/** A finger that moves this far carries the hero; less is a tap. */
const CARRY = 14;

/** The stage with its five places. A hero is carried to another place, or off the stage; a tap sends him home. */
@RefClass
export class HeroFormationChangePosItemComp extends BaseComponent<IFormationSelecter> {
  /** The team can only be looked at. */
  blockTouch = false;
  #places: Place[] = [];
  /** Whom the finger carries, and where it took hold of him. */
  #carried: { place: Place; hold: Point } | null = null;

  /** Another team: everybody stands there at once. */
  override setData(selecter: IFormationSelecter): void {
    super.setData(selecter);
    for (const [place, hero] of this.#team()) {
      place.stand();
      place.data = { hero };
    }
  }

  /** Whoever has another place goes there, new ones land. */
  updateModels(): void {
    const former = new Map(this.#places.flatMap((place) => {
      const uuid = place.data.hero?.uuid;
      return uuid ? [[uuid, { place, point: place.heroNode.node.toWorld({ x: 0, y: 0 }) }] as const] : [];
    }));
    for (const [place, hero] of this.#team()) {
      const before = hero && former.get(hero.uuid);
      if (before?.place !== place) place.stand();
      place.data = { hero };
      if (!hero || before?.place === place) continue;
      if (before) place.comeFrom(before.point);
      else place.land();
    }
  }

  /** Puts him on, or takes him off if he is there. */
  operateHero(hero: Hero): void {
    this.#change((team) => (team.formation.contains(hero.uuid) ? team.tryPutDownHero(hero) : team.tryPutOnHero(hero)));
  }

  getCurFormationState(): { formation: Dictionary<string, number> } {
    return { formation: this._data.formation };
  }

  setModelFlipX(flip: boolean): void {
    for (const place of this.#places) {
      place.flipX = flip;
      place.stand();
    }
  }

  protected override onLoad(): void {
    this.#places = Array.from({ length: FORMATION_PLACES }, (_, index) => this.node.find(`pos${index + 1}`)!.getComponent(Place)!);
    for (const place of this.#places) {
      const { node } = place;
      const long = node.getComponent(LongTouchButtonComponent)!;
      long.addListener(LongTouchEventType.OnLongTouchStart, () => {
        if (!this.blockTouch && !this.#carried && place.hasHero) this._data.onHeroHeld(place.data.hero!.uuid);
      }, this);
      node.on(TouchType.Move, (touch: Touch) => this.#carry(place, touch));
      node.on(TouchType.End, (touch: Touch) => {
        if (this.#carried) this.#drop(touch);
        else if (!this.blockTouch && !long.wasLong && place.hasHero && node.reaches(touch)) this.#change((team) => team.tryPutDownHero(place.data.hero!));
      });
      node.on(TouchType.Cancel, () => this.#letGo());
    }
  }

  #team(): [Place, Hero | null][] {
    const { formation } = this._data;
    const uuids = formation.getKeys();
    return this.#places.map((place, index) => {
      const uuid = uuids.find((each) => formation.getValue(each) === index + 1);
      return [place, uuid === undefined ? null : this._data.getHero(uuid)];
    });
  }

  #carry(place: Place, touch: Touch): void {
    if (!this.#carried) {
      if (this.blockTouch || !place.hasHero || Math.hypot(touch.x - touch.start.x, touch.y - touch.start.y) < CARRY) return;
      this.#carried = { place, hold: place.node.toLocal(touch.start) };
      place.hideModel();
      place.node.siblingIndex = -1;
    }
    const { x, y } = place.node.toLocal(touch);
    const { hold } = this.#carried;
    place.heroNode.node.setPosition(x - hold.x, y - hold.y);
  }

  #drop(touch: Touch): void {
    const { place } = this.#carried!;
    const { uuid } = place.data.hero!;
    const target = this.#places.find((other) => other !== place && other.node.reaches(touch));
    // Until the answer comes he is on his way back: it stays true if the server refuses.
    this.#letGo();
    if (target) this.#change((team) => team.tryMoveHero(uuid, this.#places.indexOf(target) + 1));
    else if (!this.node.contains(touch)) this.#change((team) => team.onHeroPutDown(uuid, this.#places.indexOf(place) + 1));
  }

  /** The next change stands on the last one, so it has to wait for it. */
  #change(step: (team: IFormationSelecter) => void): void {
    SocketMgr.Ins.once(this, () => step(this._data));
  }

  #letGo(): void {
    const place = this.#carried?.place;
    this.#carried = null;
    if (!place) return;
    this.#places.forEach(({ node }) => (node.siblingIndex = -1));
    const point = place.heroNode.node.toWorld({ x: 0, y: 0 });
    place.returnToNormal();
    place.comeFrom(point);
  }
}
