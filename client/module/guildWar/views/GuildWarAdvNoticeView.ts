import { ConstLO } from '#client/config/ConstLO';
import { GameMgr } from '#client/core/manager/GameMgr';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { DateUtils } from '#client/extension/utils/DateUtils';
import { helpButton } from '#client/module/common/help/helpButton';
import { GuildBasePanel } from '#client/module/guild/views/GuildBase';
import { GuildWarEventType as Event } from '#client/module/guildWar/GuildWarEventType';
import { GuildWarModule, openGuildWar } from '#client/module/guildWar/GuildWarModule';
import { PhaseNameMap, zoneName } from '#client/module/guildWar/GuildWarType';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import '#client/module/guildWar/views/GuildWarMain2View';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { GuildWarStatus_Guild_Enum as Status } from '#client/proxy/proto/GuildProto';
import type { GuildWarPhaseInfo } from '#client/rules/guildWar';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { tween } from '#engine/tween';

/** Before the war: what the guild still lacks for it, and when it begins. */
@RefClass
export class GuildWarAdvNoticeView extends GuildBasePanel {
  override skinName = 'guild_war/prefabs/view/guild_war_adv_notice_view';
  @child(CommonButtonComponent) accessor help_btn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor status_btn!: CommonButtonComponent;
  @child(GameLabel) accessor war_zone_lb!: GameLabel;
  @child(GameLabel) accessor game_start_lb!: GameLabel;
  @child(GameLabel) accessor phase_name_lb!: GameLabel;
  @child(GameLabel) accessor matching_date_lb!: GameLabel;
  @child(GameLabel) accessor phase_count_down_lb_01!: GameLabel;
  @child(GameLabel) accessor phase_count_down_lb_02!: GameLabel;
  @child(Node) accessor di_01!: Node;
  @child(Node) accessor peakedness_icon!: Node;
  @child(Node) accessor noConditionLb!: Node;
  @child(Node) accessor card!: Node;
  readonly #war = GuildWarModule.Ins;
  #needs: readonly number[] = [];

  override initRunData(): void {
    this.#needs = ['GuildWarEnrollMemberNum', 'GuildWarEnrollFightCapNum', 'GuildWarEnrollActiveNum'].map((name) => ConstLO.number(name));
    this.#war.fetch();
  }

  override addEvents(): void {
    helpButton(this.needs, this.help_btn, Module.GuildWar);
    this.needs.tap(this.status_btn, () => {
      this.close();
      if (this.#isOpen()) openGuildWar();
    });
    this.needs.add(onTap(this.peakedness_icon, () => openView('GuildWarPeakednessView')));
    this.needs.listen(this.#war, Event.GetGuildWarInfoRResponse, this.#refresh);
    this.needs.every(1, this.#refresh);
  }

  override updateView(): void {
    this.#refresh();
    // Somebody has just closed the door.
    this.card.angle = 9;
    const swing = tween(this.card).to(0.35, { angle: -6 }, easing.sineInOut).to(0.35, { angle: 4 }, easing.sineInOut).to(0.35, { angle: -2 }, easing.sineInOut)
      .to(0.3, { angle: 0 }, easing.sineInOut).start();
    this.needs.add(() => swing.stop());
  }

  #isOpen(): boolean {
    return this.#war.self !== null && this.#war.getCurPhaseInfo().status > Status.ZoneMatch;
  }

  #refresh(): void {
    const { memberNum = 0, fightCap = 0, activeNum = 0 } = this.#war.enrollInfo ?? {};
    [memberNum, fightCap, activeNum].forEach((value, index) => {
      const wanted = this.#needs[index]!;
      this.root.find(`gou_cond_0${index + 1}`)!.active = value >= wanted;
      const [have, want] = [value, wanted].map((each) => NumberFormatUtils.formatNumStyle1(each));
      this.root.find(`achieve_cond_lb_0${index + 1}`)!.getComponent(GameLabel)!.string = `${have}/${want}`;
    });
    const isReady = this.#war.isAchieve();
    const phase = this.#war.getCurPhaseInfo();
    const matching = this.#nextMatching();
    const isRunning = this.#war.isGameStart();
    this.war_zone_lb.string = i18n(zoneName(this.#war.zoneInfo.warType));
    this.phase_name_lb.string = isRunning ? i18n(PhaseNameMap[phase.status]) : i18n('赛季还没有开始');
    this.phase_count_down_lb_01.string = TimerManager.Ins.getFormatBySecond1(Math.max(0, phase.endDt - serverTime()));
    this.matching_date_lb.string = isRunning ? DateUtils.formatTime(GameMgr.Ins.changeLocalTime(matching.startDt) * 1000, i18n('MM月dd日 hh:mm')) : '';
    this.phase_count_down_lb_02.string = TimerManager.Ins.getFormatBySecond1(Math.max(0, matching.startDt - serverTime()));
    this.game_start_lb.string = i18n(isReady ? '条件都满足了，下一次匹配自动参加' : '满足条件的联盟自动参加下一次匹配');
    this.noConditionLb.active = !isReady;
    this.di_01.active = isRunning;
    this.status_btn.string = i18n(this.#isOpen() ? '进入战场' : '知道了');
  }

  /** When guilds are matched the next time. */
  #nextMatching(): GuildWarPhaseInfo {
    let phase = this.#war.getCurPhaseInfo();
    do phase = this.#war.getCurPhaseInfoByTime(phase.endDt); while (this.#war.isGameStart() && phase.status !== Status.GuildMatch);
    return phase;
  }
}
