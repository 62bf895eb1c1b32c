import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import type { ChildState } from '#client/extension/list/childStates';
import { child } from '#client/extension/prefab/child';
import { ActivityDataComponent } from '#client/module/activity/base/ActivityDataComponent';
import type { Stop } from '#client/module/activity/hub/travel';
import { Node } from '#engine/Node';

const HUB = 'activity/new_ui/hub';
const REACHED = '#FFF0B8';
/** The button of what isn't done yet: smaller, and below the progress. */
const QUIET = { scale: 0.62, y: 2 };
const LOUD = { scale: 1, y: 18 };

/** A target on the railway: its prizes lie on a platform, and the rails lead on to the next one. */
@RefClass
export class RailwayStop extends ActivityDataComponent {
  /** All that changes sides from stop to stop. */
  @child(Node) accessor gp_way!: Node;
  @child(GameSprite) accessor img_climbed!: GameSprite;
  @child(Node, 'gp_bend') accessor bend!: Node;
  @child(Node, 'gp_end') accessor end!: Node;

  /** The way goes on behind the last stop. */
  set leadsOn(leadsOn: boolean) {
    this.bend.active = leadsOn;
    this.end.active = !leadsOn;
  }

  override lb_title(): ChildState {
    return { string: this.data.title, color: this.#stop.isReached ? REACHED : '#FFFFFF' };
  }

  img_platform(): ChildState {
    return { source: `${HUB}/platform${this.#lit}` };
  }

  img_rail(): ChildState {
    return { source: `${HUB}/rail${this.#lit}` };
  }

  img_entry(): ChildState {
    return { source: `${HUB}/rail_lit`, active: this.#stop.place === 0 };
  }

  img_exit(): ChildState {
    return { source: `${HUB}/rail${this.#lit}` };
  }

  img_lamp(): ChildState {
    return { source: `${HUB}/lamp${this.#lit}` };
  }

  gp_progress(): ChildState {
    return { active: this.data.status === Status.UNAVAILABLE };
  }

  img_due(): ChildState {
    return { active: this.data.status === Status.AVAILABLE };
  }

  override updateBtn(): void {
    super.updateBtn();
    const { btn_operate: button } = this;
    if (button) Object.assign(button.node, this.data.status === Status.UNAVAILABLE ? QUIET : LOUD);
    this.leadsOn = !this.#stop.isLast;
    this.gp_way.scaleX = this.#stop.place % 2 ? -1 : 1;
    this.img_climbed.fillRange = (1 - Math.sin((0.5 - this.#stop.climbed) * Math.PI)) / 2;
  }

  get #stop(): Stop {
    return this.data as Stop;
  }

  get #lit(): string {
    return this.#stop.isReached ? '_lit' : '';
  }
}
