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
}

/** A level: its rewards, and the way in. */
@RefClass
export class GameHallRewardItemComp extends ListItemRenderComponent<LevelRow> {
  title(): ChildState {
    return { string: i18n`突破第${MathUtils.formatNumToCharacter(this.data.level)}关` };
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

  onStartBtnTap(): void {
    const { type, level } = this.data;
    openView(entryOf(type).view, UILayerType.View, { level });
  }

  onRankBtnTap(): void {
    UIMgr.Ins.open(MiniGameRankView, UILayerType.View, { type: this.data.type });
  }
}
