import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child, optionalChild } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { CanyonFormationHeroItemItemVo } from '#client/module/canyon/items/CanyonFormationHeroItemItem';
import { HeroModule } from '#client/module/hero/HeroModule';
import type { Hero } from '#client/module/hero/types/Hero';
import { TeamPhotoComponent } from '#client/module/player/items/TeamPhotoComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';

/** Who comes along on a journey: the strongest, unless the player wants others. */
export abstract class TravellerChoicePanel extends BasePanel {
  protected abstract readonly most: number;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<CanyonFormationHeroItemItemVo>;
  @child(GameLabel) accessor lb_count!: GameLabel;
  /** Those who are chosen, where the panel has room for them. */
  @optionalChild(TeamPhotoComponent) accessor team: TeamPhotoComponent | null = null;
  @child(CommonButtonComponent) accessor btn_go!: CommonButtonComponent;
  #heroes: Hero[] = [];
  #chosen = new Set<string>();
  /** As high as the list may become. */
  #room = 0;

  override init(): void {
    this.#room = this.list.node.height;
    this.list.addItemTouchEvent((_node, index) => this.#toggle(this.#heroes[index]!.uuid), this);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_go, this.#go);
  }

  override updateView(): void {
    this.#heroes = [...HeroModule.Ins.heroList].sort((a, b) => b.fightCap - a.fightCap);
    this.#chosen = new Set(this.#heroes.slice(0, this.most).map(({ uuid }) => uuid));
    this.#draw();
    // Who has few heroes gets a low panel, not an empty one.
    if (this.#heroes.length) this.list.node.height = Math.min(this.#room, this.list.scrollerView.content.height);
  }

  #toggle(uuid: string): void {
    if (this.#chosen.has(uuid)) this.#chosen.delete(uuid);
    else if (this.#chosen.size < this.most) this.#chosen.add(uuid);
    else return PopMgr.Ins.show(i18n`最多带${this.most}位`);
    this.#draw();
  }

  #draw(): void {
    this.list.dataProvider = this.#heroes.map((hero) => ({ hero, isChosen: this.#chosen.has(hero.uuid) }));
    if (this.team) this.team.data = this.#heroes.filter(({ uuid }) => this.#chosen.has(uuid)).map((hero, index) => ({ ...hero, pos: index + 1 }));
    this.lb_count.string = i18n`同行 ${this.#chosen.size}/${this.most}`;
  }

  #go(): void {
    if (!this.#chosen.size) return PopMgr.Ins.show(i18n('至少带一位'));
    this.setOut([...this.#chosen]);
    this.close();
  }

  protected abstract setOut(uuids: string[]): void;
}
