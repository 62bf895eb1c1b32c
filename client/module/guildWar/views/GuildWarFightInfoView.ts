import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { GuildBasePanel } from '#client/module/guild/views/GuildBase';
import { GuildWarEventType as Event } from '#client/module/guildWar/GuildWarEventType';
import { GuildWarModule } from '#client/module/guildWar/GuildWarModule';
import { GuildWarFightInfoItem, type GuildWarFightInfoItemVo } from '#client/module/guildWar/items/GuildWarFightInfoItem';
import { warTab } from '#client/module/guildWar/views/warTab';
import '#client/module/guildWar/views/GuildWarMvpView';
import { GuildWarProxy } from '#client/module/guildWar/GuildWarProxy';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { GuildWarStatus_Guild_Enum as Status } from '#client/proxy/proto/GuildProto';
import type { GetRoundMatchesR_GuildWar_S2C as Matches } from '#client/proxy/proto/GuildWarProto';

enum Round {
  RouneOne,
  RouneTwo,
  RouneThree,
  RouneFour,
  RouneFive,
  RouneSix,
  RouneSeven,
}
const TEXTS = ['第1轮', '第2轮', '第3轮', '第4轮', '第5轮', '第6轮', '第7轮'];

/** Who meets whom in the rounds of the season, and how it went. */
@RefClass
export class GuildWarFightInfoView extends GuildBasePanel {
  override skinName = 'guild_war/prefabs/view/guild_war_fight_info_view';
  @child(GameButton) accessor btn_empty!: GameButton;
  @child(TabBarComponent) accessor round_tab_bar!: TabBarComponent;
  /** The player's own, where his guild takes part. */
  @child(GuildWarFightInfoItem) accessor first_match!: GuildWarFightInfoItem;
  /** All others. */
  @child(ScrollerListComponent) accessor match_list!: ScrollerListComponent<GuildWarFightInfoItemVo>;
  /** They stand on the line of the first match, and show how it goes. */
  @child(RoleSpine) accessor boxer_l!: RoleSpine;
  @child(RoleSpine) accessor boxer_r!: RoleSpine;
  #round = 0;

  override addEvents(): void {
    this.needs.tap(this.btn_empty, () => openView('HeroFormationView', UILayerType.View, { moduleId: Module.GuildWar }));
    this.needs.listen(GuildWarModule.Ins, Event.LookMvpBtn, (_type, [mvp]) => openView('GuildWarMvpView', UILayerType.View, mvp));
    this.needs.listen(GuildWarModule.Ins, Event.GuildWarStatusUpdate, () => this.#show(this.#round));
  }

  override updateView(): void {
    this.round_tab_bar.onItemSelectCallback = (index) => this.#show(index + 1);
    this.round_tab_bar.setData(TEXTS.map((text, index) => warTab(index, i18n(text))));
    this.round_tab_bar.setIndex(Round.RouneOne + GuildWarModule.Ins.curRoundPhaseTiemInfo.roundNum - 1);
  }

  #show(round: number): void {
    if (round !== this.#round) this.#list([]);
    this.boxer_l.node.active = this.boxer_r.node.active = false;
    this.#round = round;
    // Those of the rounds to come aren't drawn yet.
    if (round > GuildWarModule.Ins.curRoundPhaseTiemInfo.roundNum) return;
    GuildWarProxy.Ins.GetRoundMatchesRequest({ round }, [({ matches }: Matches) => {
      if (this.#round !== round || !this.visible) return;
      const shown = ownFirst(matches);
      this.#list(shown.map((info) => ({ info, round })));
      if (shown[0]) this.#box(shown[0], round);
    }]);
  }

  #list([first, ...others]: GuildWarFightInfoItemVo[]): void {
    this.first_match.node.active = first !== undefined;
    if (first) this.first_match.data = first;
    // An empty list says that nobody has been matched.
    this.match_list.node.active = !first || others.length > 0;
    this.match_list.dataProvider = others;
  }

  #box({ right, result }: Matches['matches'][number], round: number): void {
    const war = GuildWarModule.Ins;
    const { status } = war.getCurPhaseInfo();
    const isOpen = round === war.curRoundPhaseTiemInfo.roundNum && status < Status.Account;
    const ofOpen = status === Status.Battle ? ROLE_ACTION.GJ : ROLE_ACTION.DJ;
    const ofPast = (loss: Result): string => (result === loss ? ROLE_ACTION.JS : 'cheer');
    this.boxer_l.node.active = this.boxer_r.node.active = right !== undefined;
    this.boxer_l.playAction(isOpen ? ofOpen : ofPast(Result.EBattleResultLose), true);
    this.boxer_r.playAction(isOpen ? ofOpen : ofPast(Result.EBattleResultWin), true);
  }
}

function ownFirst(matches: Matches['matches']) {
  const war = GuildWarModule.Ins;
  const isOwn = ({ left, right }: Matches['matches'][number]): boolean => [left, right].some((side) => side && war.isOwnGuild(war.getGuildInfo(side.guildId)));
  return [...matches].sort((a, b) => Number(isOwn(b)) - Number(isOwn(a)));
}
