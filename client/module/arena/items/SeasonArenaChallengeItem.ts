import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import type { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** Somebody who can be challenged. */
export class SeasonArenaChallengeItemVo {
  baseInfo!: BaseInfo_GameDef_S2C;
  grade = 0;
  rank = 0;
  /** What beating him brings. */
  stake = 0;
  challenge!: () => void;
}

@RefClass
export class SeasonArenaChallengeItem extends ListItemRenderComponent<SeasonArenaChallengeItemVo> {
  lb_rank(): ChildState {
    return { string: this.data.rank ? String(this.data.rank) : '–' };
  }

  playerHead(): ChildState {
    return { data: { baseInfo: this.data.baseInfo } };
  }

  lb_name(): ChildState {
    return { string: this.data.baseInfo.name };
  }

  lb_power(): ChildState {
    return { string: NumberFormatUtils.formatNumStyle1(this.data.baseInfo.fightCap) };
  }

  lb_grade(): ChildState {
    return { string: String(this.data.grade) };
  }

  lb_stake(): ChildState {
    return { string: i18n`胜 +${this.data.stake}` };
  }

  onBtnFightTap(): void {
    this.data.challenge();
  }
}
