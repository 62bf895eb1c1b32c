import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { RewardList } from '#client/config/RewardList';
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { UnseenRewards } from '#client/core/entity/UnseenRewards';
import { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameSpine } from '#client/extension/components/GameSpine';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { CommonModule } from '#client/module/common/CommonModule';

/** The rewards are only shown: to have them booked too, give them to `ServerRewardList.handleClientReward(true, …)`. */
export type RewardViewData = { entityList: RewardList<BaseEntityDataLoader> };

const COLUMNS = 3;
const ROWS = 3;
const FRAME = 50;

/** What the player has just received. It counts from the moment in which he has seen it. */
@RefClass
export class CommonRewardView extends BasePanel {
  override skinName = 'resources/prefabs/view/entites/common_reward_view';
  override ignoreWidgetTopAdjust = true;
  override ignoreWidgetBottomAdjust = true;
  @child(Node) accessor background!: Node;
  @child(Node) accessor gp_title!: Node;
  @child(GameSpine) accessor titleEffect!: GameSpine;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<BaseEntityDataLoader>;

  /** Beside the rewards a tap closes the view, wherever it falls. */
  override addEvents(): void {
    this.needs.add(onTap(this.root, () => this.close()));
  }

  /** What comes while the player hasn't closed the last rewards yet joins them. */
  override join(former: RewardViewData, data: RewardViewData): RewardViewData {
    return { ...former, ...data, entityList: new RewardList(List.fromValues([...former.entityList.entites, ...data.entityList.entites])) };
  }

  override updateView({ entityList }: RewardViewData): void {
    this.titleEffect.play('ui_gongxihuode_chuxian', false, true);
    this.titleEffect.setCompleteListener(() => this.titleEffect.play('ui_gongxihuode_xingxing', true));
    this.#makeRoom(entityList.length);
    this.list.hasPlayAnimation = false;
    this.list.dataProvider = [...entityList.entites];
  }

  override onClose(): void {
    UnseenRewards.Ins.book();
    CommonModule.Ins.dispatchEvent(CommonModuleEventType.CloseCommonRewardView);
  }

  /** Few rewards stand in the middle; many scroll. */
  #makeRoom(count: number): void {
    const { item, node, layout } = this.list;
    const rows = Math.min(ROWS, Math.ceil(count / COLUMNS));
    node.width = Math.min(COLUMNS, count) * (item.width * item.scale + layout!.gapX);
    node.height = rows * (item.height * item.scale + layout!.gapY) + layout!.paddingTop;
    this.background.height = node.height + FRAME;
    this.gp_title.y = this.background.height / 2 + FRAME;
  }
}

declare module '#client/extension/basecore/ByName' { interface ByName { CommonRewardView: CommonRewardView } }
