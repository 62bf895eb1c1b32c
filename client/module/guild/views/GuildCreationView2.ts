import { ConstLO } from '#client/config/ConstLO';
import { GuildAvatarLO } from '#client/config/lo/GuildAvatarLO';
import { GuildIconLO } from '#client/config/lo/GuildIconLO';
import { GuildRandomNameLO } from '#client/config/lo/GuildRandomNameLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { ChatModule } from '#client/module/chat/ChatModule';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import { GuildProxy } from '#client/module/guild/GuildProxy';
import { FlagPanel } from '#client/module/guild/views/FlagPanel';
import { CreateGuild_Guild_C2S } from '#client/proxy/proto/GuildProto';
import { isShortEnough, LONGEST_GUILD_NAME, MOST_LETTERS } from '#client/rules/guild';
import { chosen } from '#client/rules/random';
import { TextInput } from '#engine/TextInput';

const costOf = () => ConstLO.json<RewardTriple[]>('GuildCreateCosts') ?? [];

/** A guild of one's own: a name, a few words, a flag. */
@RefClass
export class GuildCreationView2 extends FlagPanel {
  override skinName = 'guild/prefabs/view/guildCreationView2';
  override isOpenTo = () => true;
  @child(TextInput) accessor input_name!: TextInput;
  @child(TextInput) accessor input_notice!: TextInput;
  @child(GameButton) accessor btn_random!: GameButton;
  @child(GameSprite) accessor img_cost!: GameSprite;
  @child(GameLabel) accessor lb_cost!: GameLabel;
  /** Which of the two texts others may read. */
  #passed = { name: false, notice: false };
  #isAsking = false;

  override init(): void {
    super.init();
    this.input_name.maxLength = MOST_LETTERS;
    this.input_notice.maxLength = ConstLO.number('GuildNoticeWordCoutLimit');
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_random, () => (this.input_name.string = randomName()));
    this.needs.listen(this.guild, Event.CreateGuildRResponse, this.#created);
  }

  override updateView(): void {
    this.begin({ avatar: GuildAvatarLO.store.getValues()[0]!.avatar, icon: GuildIconLO.store.getValues()[0]!.icon }, true);
    this.input_name.string = randomName();
    this.input_notice.string = '';
    const [cost] = costOf();
    this.img_cost.source = cost ? EntityDataLoader.Ins.getDataLoaderByTypeCode(cost[0], cost[1])?.icon ?? '' : '';
    this.lb_cost.string = cost ? String(cost[2]) : '---';
    this.lb_cost.color = EntityDataLoader.Ins.checkEnough(costOf(), false) ? '#FFFFFF' : '#F64444';
  }

  override onClose(): void {
    super.onClose();
    this.#passed = { name: false, notice: false };
    this.#isAsking = false;
  }

  /** Each attempt has both texts looked at anew. */
  protected override confirm(): void {
    const [name, notice] = [this.input_name.string.trim(), this.input_notice.string];
    if (!name) return PopMgr.Ins.show(i18n('请输入联盟名称'));
    if (!isShortEnough(name)) return PopMgr.Ins.show(i18n`字数不得超过${LONGEST_GUILD_NAME}个`);
    if (!this.isOwned) return PopMgr.Ins.show(i18n('未获得'));
    if (this.#isAsking) return;
    this.#isAsking = true;
    this.#passed = { name: false, notice: notice === '' };
    const request = new CreateGuild_Guild_C2S({ name, notice, ...this.flag, requireFightCap: 0 });
    this.#screen(name, 'name', i18n('名称存在敏感词汇，修改失败'), request);
    if (notice) this.#screen(notice, 'notice', i18n('宣言存在敏感词汇，修改失败'), request);
  }

  #screen(text: string, which: 'name' | 'notice', refusal: string, request: CreateGuild_Guild_C2S): void {
    ChatModule.Ins.sensitiveCheck(text, (error, passed) => {
      if (!error && passed) {
        this.#passed[which] = true;
        return this.#send(request);
      }
      this.#isAsking = false;
      PopMgr.Ins.show(error ? i18n('请求失败，请重试') : refusal);
    }, [request]);
  }

  #send(request: CreateGuild_Guild_C2S): void {
    if (!this.#isAsking || !this.#passed.name || !this.#passed.notice) return;
    this.#isAsking = false;
    if (EntityDataLoader.Ins.checkEnough(costOf(), false)) GuildProxy.Ins.CreateGuildRequest(request);
    else PopMgr.Ins.show(i18n('道具不足'));
  }

  #created(): void {
    PopMgr.Ins.show(i18n('创建成功'));
    this.guild.getGuildBaseInfo();
    NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.CreateGangs);
    this.close();
  }
}

export function randomName(): string {
  const words = GuildRandomNameLO.store.getValues();
  return chosen(words, Math.random).adjective + chosen(words, Math.random).noun;
}
