import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import type { ChildState } from '#client/extension/list/childStates';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { ActivityDataComponent } from '#client/module/activity/base/ActivityDataComponent';
import { shareRoom } from '#client/module/activity/hub/shareRoom';
import { Node } from '#engine/Node';

const KIT = 'resources/ui/kit';
/** Of the name below a dish, in front and further off. */
const [NAME, SMALL_NAME] = [1, 0.78];

/** The dish of a day: under glass until it is due, and empty afterwards. */
@RefClass
export class DayDish extends ActivityDataComponent {
  @child(ListView, 'list_rewards') accessor goods!: ListView;
  @child(Node) accessor gp_name!: Node;
  @child(GameSprite) accessor img_name!: GameSprite;

  gp_goods(): ChildState {
    return { active: !this.#isEaten };
  }

  img_eaten(): ChildState {
    return { active: this.#isEaten };
  }

  img_dome(): ChildState {
    return { active: !this.#isEaten && this.data.status !== Status.AVAILABLE };
  }

  override onUpdateComponentDone(): void {
    super.onUpdateComponentDone();
    shareRoom(this.goods);
  }

  /** `ahead`: 1 for the dish in front. Names stay readable at any distance. */
  stand(scale: number, ahead: number): void {
    this.gp_name.scale = (SMALL_NAME + (NAME - SMALL_NAME) * ahead) / scale;
    this.img_name.source = `${KIT}/btn_small_${ahead > 0.5 ? 'orange' : this.data?.status === Status.AVAILABLE ? 'brown' : 'dark'}`;
  }

  get #isEaten(): boolean {
    return this.data.status === Status.RECEIVED || this.data.status === Status.HASBUY;
  }
}
