import { ConstLO } from '#client/config/ConstLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { ChatModule } from '#client/module/chat/ChatModule';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import { GuildProxy } from '#client/module/guild/GuildProxy';
import { GuildBasePanel } from '#client/module/guild/views/GuildBase';
import { randomName } from '#client/module/guild/views/GuildCreationView2';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { ChangeName_Guild_C2S } from '#client/proxy/proto/GuildProto';
import { isLeader, isShortEnough, LONGEST_GUILD_NAME, MOST_LETTERS } from '#client/rules/guild';
import { TextInput } from '#engine/TextInput';

const costOf = () => ConstLO.json<RewardTriple[]>('GuildChangeNameCosts')!;

@RefClass
export class GuildUpdateNameView extends GuildBasePanel {
  override skinName = 'guild/prefabs/view/guildUpdateNameView';
  override isOpenTo = isLeader;
  @child(TextInput) accessor input!: TextInput;
  @child(GameButton) accessor btn_random!: GameButton;
  @child(ColorCostBtnComponent) accessor btn_confirm!: ColorCostBtnComponent;

  override init(): void {
    this.input.maxLength = MOST_LETTERS;
  }

  override addEvents(): void {
    this.needs.tap(this.btn_random, () => (this.input.string = randomName()));
    this.needs.tap(this.btn_confirm, this.#rename);
    this.needs.listen(this.guild, Event.ChangeNameRResponse, this.close);
  }

  override updateView(): void {
    const [type, code, num] = costOf()[0]!;
    this.input.string = this.guild.playerGuildDetail?.guild.name ?? '';
    this.btn_confirm.cost = { type, code, num };
  }

  #rename(): void {
    const name = this.input.string.trim();
    if (!EntityDataLoader.Ins.checkEnough(costOf(), false)) return PopMgr.Ins.show(i18n('材料不足'));
    if (!name) return PopMgr.Ins.show(i18n('请输入联盟名称'));
    if (!isShortEnough(name)) return PopMgr.Ins.show(i18n`字数不得超过${LONGEST_GUILD_NAME}个`);
    ChatModule.Ins.sensitiveCheck(name, (error, passed, _text, [request]) => {
      if (error) PopMgr.Ins.show(i18n('请求失败，请重试'));
      else if (!passed) PopMgr.Ins.show(i18n('存在敏感词汇，修改失败'));
      else GuildProxy.Ins.ChangeNameRequest(request);
    }, [new ChangeName_Guild_C2S({ name })]);
  }
}
