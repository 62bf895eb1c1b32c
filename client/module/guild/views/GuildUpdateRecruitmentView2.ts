import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import { GuildProxy } from '#client/module/guild/GuildProxy';
import { FlagPanel, FlagTab } from '#client/module/guild/views/FlagPanel';
import { isLeader } from '#client/rules/guild';
import { TextInput } from '#engine/TextInput';

/** Whom the guild takes, and how its flag looks. */
@RefClass
export class GuildUpdateRecruitmentView2 extends FlagPanel {
  override skinName = 'guild/prefabs/view/guildUpdateRecruitmentView2';
  override isOpenTo = isLeader;
  @child(TextInput) accessor input_require!: TextInput;
  @child(GameLabel) accessor lb_notice!: GameLabel;
  @child(GameButton) accessor btn_notice!: GameButton;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_notice, () => openView('GuildUpdateNoticeView'));
    for (const event of [Event.ChangeAvatarRResponse, Event.ModifyRequireRResponse])
      this.needs.listen(this.guild, event, () => PopMgr.Ins.show(i18n('修改成功')));
    this.needs.listen(this.guild, Event.GuildDetailUpdate, this.#describeGuild);
  }

  override updateView(): void {
    const { guild } = this.guild.playerGuildDetail ?? {};
    this.begin({ avatar: guild?.avatar ?? '', icon: guild?.icon ?? '' });
    this.input_require.string = String(guild?.requireInfo.requireFightCap ?? 0);
    this.#describeGuild();
  }

  #describeGuild(): void {
    this.lb_notice.string = this.guild.playerGuildDetail?.guild.notice || i18n('这个盟主很懒什么都没留下。');
  }

  protected override confirm(): void {
    const requireFightCap = Number(this.input_require.string.trim() || 0);
    if (this.tab !== FlagTab.Condition) {
      if (this.isOwned) GuildProxy.Ins.ChangeAvatarRequest(this.flag);
      else PopMgr.Ins.show(i18n('未获得'));
    } else if (Number.isSafeInteger(requireFightCap) && requireFightCap >= 0) GuildProxy.Ins.ModifyRequireRequest({ requireFightCap });
    else PopMgr.Ins.show(i18n('请输入战力数值'));
  }
}
