import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { BaseView } from '#client/extension/ui/BaseView';
import { nextPlace } from '#client/module/cinema/nextPlace';
import { seatTeam } from '#client/module/hangup/offline/seatTeam';
import { PlayerInfoProxy } from '#client/module/player/PlayerInfoProxy';
import { FILM_SECONDS, type ADV_FUNTION_NAME } from '#client/rules/advertisements';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';

type Film = { place: ADV_FUNTION_NAME; ended: (isSeen: boolean) => void };

/** The town's own advertisement: a film on the roof, and the team watches. */
@RefClass
export class AdFilmView extends BaseView {
  override skinName = 'cinema/prefabs/adFilmView';
  override isOpaque = true;
  override useDefaultAnimation = false;
  @child(Node) accessor gp_film!: Node;
  @child(Node) accessor gp_team!: Node;
  @child(Node) accessor scenery!: Node;
  @child(Node) accessor beam!: Node;
  @child(GameSprite) accessor img_place!: GameSprite;
  @child(GameLabel) accessor lb_place!: GameLabel;
  @child(GameLabel) accessor lb_line!: GameLabel;
  @child(GameLabel) accessor lb_left!: GameLabel;
  #end: Film['ended'] | null = null;

  override initRunData({ place, ended }: Film): void {
    this.#finish(false);
    this.#end = ended;
    // The host counts the seconds, too: the film runs only when it knows of it.
    this.needs.answer(() => PlayerInfoProxy.Ins.BeginAdRequest({ place }, [() => this.#end === ended && this.#run()]), this.close);
  }

  override updateView(): void {
    const { name, picture, line } = nextPlace();
    this.img_place.source = picture;
    this.lb_place.string = name;
    this.lb_line.string = line;
    this.lb_left.string = i18n('广告加载中...');
    this.gp_film.active = this.beam.active = false;
    seatTeam(this.gp_team);
  }

  override onClose(): void {
    this.#finish(false);
  }

  #run(): void {
    const end = TimeMgr.Ins.timestamp + FILM_SECONDS * 1000;
    const count = (): void => {
      const left = Math.ceil((end - TimeMgr.Ins.timestamp) / 1000);
      this.lb_left.string = i18n`${Math.max(left, 0)}秒后获得奖励`;
      if (left > 0) return;
      this.#finish(true);
      this.close();
    };
    count();
    this.needs.every(0.25, count);
    this.#play();
  }

  /** The camera moves over the place, then its name jumps out. */
  #play(): void {
    this.gp_film.active = this.beam.active = true;
    const { node } = this.img_place;
    const { node: name } = this.lb_place;
    Object.assign(node, { scale: 0.6, angle: -8 });
    Object.assign(name, { scale: 0 });
    this.scenery.x = -80;
    tween(this.scenery).to(FILM_SECONDS, { x: 80 }).start();
    tween(node).to(1.2, { scale: 1.7, angle: 0 }, easing.backOut).start();
    tween(name).delay(1).to(0.4, { scale: 1 }, easing.backOut).start();
    const sway = tween(node).delay(1.2);
    for (const angle of [6, -6, 6, -6, 0]) sway.to(1, { angle }, easing.sineInOut);
    sway.start();
    const flicker = tween(this.beam);
    for (let blink = 0; blink < FILM_SECONDS * 2; blink++) flicker.to(0.25, { opacity: 190 }).to(0.25, { opacity: 255 });
    flicker.start();
  }

  #finish(isSeen: boolean): void {
    const end = this.#end;
    this.#end = null;
    end?.(isSeen);
  }
}
