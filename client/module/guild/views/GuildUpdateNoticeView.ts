import { ConstLO } from '#client/config/ConstLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { ChatModule } from '#client/module/chat/ChatModule';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import { GuildProxy } from '#client/module/guild/GuildProxy';
import { GuildBasePanel } from '#client/module/guild/views/GuildBase';
import { SetNotice_Guild_C2S } from '#client/proxy/proto/GuildProto';
import { isLeader } from '#client/rules/guild';
import { TextInput } from '#engine/TextInput';

@RefClass
export class GuildUpdateNoticeView extends GuildBasePanel {
  override skinName = 'guild/prefabs/view/guildUpdateNoticeView';
  override isOpenTo = isLeader;
  @child(TextInput) accessor input!: TextInput;
  @child(GameButton) accessor btn_confirm!: GameButton;

  override addEvents(): void {
    this.needs.tap(this.btn_confirm, this.#publish);
    this.needs.listen(this.guild, Event.SetNoticeRResponse, this.close);
  }

  override updateView(): void {
    this.input.string = this.guild.playerGuildDetail?.guild.notice ?? '';
  }

  #publish(): void {
    const notice = this.input.string;
    const limit = ConstLO.json<number>('GuildNoticeWordCoutLimit')!;
    if (notice.length > limit) return PopMgr.Ins.show(i18n`字数不得超过${limit}个`);
    if (!notice.trim()) return PopMgr.Ins.show(i18n('请输入联盟公告'));
    ChatModule.Ins.sensitiveCheck(notice, (error, _passed, text, [request]) => {
      if (error) return PopMgr.Ins.show(i18n('请求失败，请重试'));
      request.notice = text;
      GuildProxy.Ins.SetNoticeRequest(request);
    }, [new SetNotice_Guild_C2S({ notice })]);
  }
}
