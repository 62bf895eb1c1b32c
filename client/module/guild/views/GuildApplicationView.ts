import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import { limitOf, type GuildInfoItemVo } from '#client/module/guild/items/GuildInfoItemComp';
import { GuildBasePanel, showFlag } from '#client/module/guild/views/GuildBase';
import '#client/module/guild/views/GuildCreationView2';
import '#client/module/guild/views/GuildDetailView';
import { GuildProxy } from '#client/module/guild/GuildProxy';
import type { GuildInfo_Guild_S2C as GuildInfo } from '#client/proxy/proto/GuildProto';
import { Node } from '#engine/Node';
import { InputEvent, TextInput } from '#engine/TextInput';

/** The flags of the town: who wants to belong somewhere chooses one. */
@RefClass
export class GuildApplicationView extends GuildBasePanel {
  override skinName = 'guild/prefabs/view/guildApplicationView';
  override isOpenTo = () => true;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<GuildInfoItemVo>;
  @child(Node) accessor gp_desc!: Node;
  @child(GameSprite) accessor descIconImg!: GameSprite;
  @child(GameSprite) accessor descBgImg!: GameSprite;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_num!: GameLabel;
  @child(GameLabel) accessor lb_fightCap!: GameLabel;
  @child(GameLabel) accessor lb_notice!: GameLabel;
  @child(TextInput) accessor input_search!: TextInput;
  @child(GameButton) accessor btn_search!: GameButton;
  @child(GameButton) accessor btn_create!: GameButton;
  #selected = 0;

  override addEvents(): void {
    const { needs, guild } = this;
    needs.tap(this.btn_create, () => openView('GuildCreationView2'));
    needs.tap(this.btn_search, this.#search);
    needs.on(this.input_search.node, InputEvent.Ended, this.#ended);
    for (const event of [Event.GetGuildListRResponse, Event.GetApplyGuildRResponse, Event.SearchGuildRResponse]) needs.listen(guild, event, this.updateView);
    for (const event of [Event.GuildOperationJoin, Event.GuildOperationCancelJoin]) needs.listen(guild, event, (_type, [summary]) => this.#refresh(summary));
    needs.listen(guild, Event.SelectGuildInfoItem, (_type, [{ id }]) => this.#select(id));
    needs.listen(guild, Event.GetPlayerGuildRResponse, this.#enter);
  }

  override initRunData(): void {
    this.#selected = 0;
    this.input_search.string = '';
    GuildProxy.Ins.GetApplyGuildRequest();
    GuildProxy.Ins.GetGuildListRequest();
  }

  override updateView(): void {
    const { guilds } = this.guild;
    if (!guilds.some(({ id }) => id === this.#selected)) this.#selected = guilds[0]?.id ?? 0;
    this.list.hasPlayAnimation = true;
    this.list.dataProvider = guilds.map((guildInfo) => this.#rowOf(guildInfo));
    this.#describe(guilds.find(({ id }) => id === this.#selected));
  }

  #rowOf(guildInfo: GuildInfo): GuildInfoItemVo {
    return { guildInfo, applied: this.guild.isApplied(guildInfo.id), selectStatus: guildInfo.id === this.#selected };
  }

  #describe(guild: GuildInfo | undefined): void {
    this.gp_desc.active = guild !== undefined;
    if (!guild) return;
    showFlag(this.descIconImg, this.descBgImg, guild);
    this.lb_name.string = `${guild.name}  Lv.${guild.level}`;
    this.lb_num.string = `${guild.num}/${limitOf(guild)}`;
    this.lb_fightCap.string = NumberFormatUtils.formatNumStyle1(guild.fightCap);
    this.lb_notice.string = guild.notice || i18n('这个盟主很懒什么都没留下。');
  }

  #select(id: number): void {
    this.#selected = id;
    this.updateView();
  }

  /** Only the row that the answer is about. */
  #refresh(guildInfo: GuildInfo | undefined): void {
    const place = this.list.dataProvider.findIndex((row) => row.guildInfo.id === guildInfo?.id);
    if (place >= 0) this.list.updateItem(place, this.#rowOf(guildInfo!));
  }

  #ended(_text: string, confirmed: boolean): void {
    if (confirmed) this.#search();
  }

  #search(): void {
    const text = this.input_search.string.trim();
    if (text) GuildProxy.Ins.SearchGuildRequest({ text });
    else GuildProxy.Ins.GetGuildListRequest();
  }

  #enter(): void {
    if (!this.guild.isJoinGuild()) return;
    this.close();
    openView('GuildMainView');
  }
}
