import type { RewardTriple } from '#client/config/RewardList';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { MathUtils } from '#client/core/utils/MathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { entryOf } from '#client/module/gameHall/GameHallEntranceConfig';
import { GameHallRewardItemStatus as Status } from '#client/module/gameHall/views/GameHallRewardView';
import { MiniGameRankView } from '#client/module/gameHall/views/MiniGameRankView';
import type { EMiniGameType_Common_Enum as Game } from '#client/proxy/proto/CommonProto';

export interface LevelRow {
  readonly type: Game;
  readonly level: number;
  readonly rewards: readonly RewardTriple[];
  readonly status: Status;
  /** Up to here the player has come: behind it somebody tears the stubs off. */
  readonly isLatest: boolean;
}

/** How a ticket looks, and where things lie on it. */
const TICKETS = {
  [Status.Passed]: {
    picture: 'passed',
    height: 92,
    ink: '#1F4A2A',
    title: { y: 0, scale: 0.9 },
    rewards: { x: 40, y: 0, scale: 0.8 },
    start: { x: 156, y: 0, scale: 0.74 },
    rank: 0,
  },
  [Status.Next]: {
    picture: 'next',
    height: 192,
    ink: '#6A2E08',
    title: { y: 50, scale: 1.25 },
    rewards: { x: -86, y: -28, scale: 1 },
    start: { x: 112, y: -28, scale: 1 },
    rank: -28,
  },
  [Status.Locked]: {
    picture: 'locked',
    height: 100,
    ink: '#33205C',
    title: { y: 0, scale: 1 },
    rewards: { x: 58, y: 0, scale: 0.86 },
    start: { x: 0, y: 0, scale: 1 },
    rank: 0,
  },
};
/** Of a number that isn't the next one. */
const SMALL = 0.66;

/** A level: its rewards, and the way in. */
@RefClass
export class GameHallRewardItemComp extends ListItemRenderComponent<LevelRow> {
  img_ticket(): ChildState {
    return { source: `gameHall/ui/levels/${TICKETS[this.data.status].picture}` };
  }

  img_mouse(): ChildState {
    return { active: this.data.isLatest };
  }

  lb_level(): ChildState {
    return { active: this.data.status !== Status.Passed, string: String(this.data.level) };
  }

  title(): ChildState {
    return { string: i18n`突破第${MathUtils.formatNumToCharacter(this.data.level)}关`, color: TICKETS[this.data.status].ink };
  }

  rewardList(): ChildState {
    return { dataProvider: GeneralConfig.convertRewardList(this.data.rewards) };
  }

  startBtn(): ChildState {
    return { active: this.data.status !== Status.Locked, string: this.data.status === Status.Next ? i18n('开始关卡') : i18n('再玩一次') };
  }

  locked(): ChildState {
    return { active: this.data.status === Status.Locked };
  }

  done(): ChildState {
    return { active: this.data.status === Status.Passed };
  }

  override onUpdateComponentDone(): void {
    const { height, title, rewards, start, rank } = TICKETS[this.data.status];
    const place = (name: string, values: object): void => void Object.assign(this.node.find(name)!, values);
    this.node.height = height;
    place('lb_level', { scale: this.data.status === Status.Next ? 1 : SMALL });
    place('title', title);
    place('rewardList', rewards);
    place('done', { x: rewards.x, y: rewards.y });
    place('startBtn', start);
    place('rankBtn', { y: rank });
  }

  onStartBtnTap(): void {
    const { type, level } = this.data;
    openView(entryOf(type).view, UILayerType.View, { level });
  }

  onRankBtnTap(): void {
    UIMgr.Ins.open(MiniGameRankView, UILayerType.View, { type: this.data.type });
  }
}
