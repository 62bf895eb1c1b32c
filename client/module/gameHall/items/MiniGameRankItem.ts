import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { useTime } from '#client/module/gameHall/useTime';
import type { RankInfo_MiniGame_S2C } from '#client/proxy/proto/MiniGameProto';

/** A player in the list of a game. */
@RefClass
export class MiniGameRankItem extends ListItemRenderComponent<RankInfo_MiniGame_S2C> {
  rankNum(): ChildState {
    const { rank } = this.data;
    return { string: rank ? String(rank) : '-', active: rank === 0 || rank > 3 };
  }

  rankImg(): ChildState {
    const { rank } = this.data;
    return { active: rank > 0 && rank <= 3, source: `rank/new_ui/rank/jingjichang_icon_paiming0${Math.min(3, Math.max(1, rank))}` };
  }

  nameLb(): ChildState {
    return { string: this.data.player.info.name };
  }

  severId(): ChildState {
    return { string: i18n`${this.data.player.info.serverId}服 第${this.data.level}关` };
  }

  useTimeLb(): ChildState {
    return { string: this.data.level ? useTime(this.data.time) : '-' };
  }

  HeadDataComponent(): ChildState {
    return { data: { baseInfo: this.data.player.info } };
  }
}
