import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { GuildRider } from '#client/module/activity/races/ActView23GuildRankItem';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { GuildShares } from '#client/rules/races';

type Opening = { code: number; info: GuildShares | null; titleName: string; titleValue: string };

/** All who help a guild ride one omnibus; beside each window stands what he has given. */
@RefClass
export class ActView23GuildRankView extends BasePanel {
  override skinName = 'activity/prefabs/views/ActView23GuildRankView';
  @child(GameSprite) accessor img_bus!: GameSprite;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_value!: GameLabel;
  @child(GameLabel) accessor lb_rank!: GameLabel;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<GuildRider>;

  override updateView({ code, info, titleName, titleValue }: Opening): void {
    this.img_bus.source = `activity/new_ui/race/${code === Activity.BeachDiaoBao ? 'ice_van' : 'omnibus'}`;
    const { name = '', rank = 0, members = [] } = info ?? {};
    this.lb_title.string = name || i18n('还没有联盟');
    this.lb_name.string = titleName;
    this.lb_value.string = titleValue;
    this.lb_rank.string = rank ? i18n`第${rank}名` : i18n('未上榜');
    const playerId = PlayerModule.Ins.playerInfo?.playerId;
    this.list.dataProvider = members.map((member) => ({ ...member, isOwn: member.info.playerId === playerId }));
  }
}
