import { GuildAvatarLO } from '#client/config/lo/GuildAvatarLO';
import { GuildIconLO } from '#client/config/lo/GuildIconLO';
import { TimerManager } from '#client/core/manager/TimerManager';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import type { GuildAvatarSelectItemVo } from '#client/module/guild/items/GuildAvatarSelectItem';
import '#client/module/guild/items/GuildAvatarSelectItem';
import { flagsSeen } from '#client/module/guild/flagNotices';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import { GuildBasePanel, showFlag } from '#client/module/guild/views/GuildBase';
import { NoticeType } from '#client/module/notice/NoticeType';
import { Node } from '#engine/Node';

export enum FlagTab {
  Condition,
  AvatarBg,
  Avatar,
  None = -1,
}

const common = ResPathUtils.getCommonTexturePath;
const LOOK = { background: common('tab/common_btn_yeqian2'), backgroundSelected: common('tab/common_btn_yeqian1') };

/** What a guild is like, and how its flag looks: chosen when it is founded, and later by its leaders. */
export abstract class FlagPanel extends GuildBasePanel {
  @child(TabBarComponent) accessor tabBar!: TabBarComponent;
  @child(Node) accessor gp_condition!: Node;
  @child(Node) accessor gp_flags!: Node;
  @child(ListView) accessor list_flags!: ListView<GuildAvatarSelectItemVo>;
  @child(GameSprite) accessor previewIcon!: GameSprite;
  @child(GameSprite) accessor previewBg!: GameSprite;
  @child(GameLabel) accessor lb_flagName!: GameLabel;
  @child(GameLabel) accessor lb_valid!: GameLabel;
  @child(GameLabel) accessor lb_tip!: GameLabel;
  @child(GameButton) accessor btn_confirm!: GameButton;
  protected tab = FlagTab.Condition;
  protected flag = { avatar: '', icon: '' };

  protected abstract confirm(): void;

  override init(): void {
    this.tabBar.onItemSelectCallback = (index) => this.#show(index as FlagTab);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_confirm, this.confirm);
    this.needs.listen(this.guild, Event.SelectGuildAvatar, (_type, [{ avatar }]) => this.#choose({ avatar }));
    this.needs.listen(this.guild, Event.SelectGuildAvatarBg, (_type, [{ icon }]) => this.#choose({ icon }));
  }

  /** The first tab, with this flag on the pole. `pointsAtNew`: the tabs call for a look at what has come since the last one. */
  protected begin(flag: { avatar: string; icon: string }, pointsAtNew = false): void {
    this.flag = { ...flag };
    this.tabBar.currentIndex = FlagTab.None;
    this.tabBar.setData([
      { index: FlagTab.Condition, text: '管理设置', ...LOOK },
      { index: FlagTab.AvatarBg, text: '旗帜背景', notice: pointsAtNew ? NoticeType.GuildIconCreationTab : 0, ...LOOK },
      { index: FlagTab.Avatar, text: '旗帜图标', notice: pointsAtNew ? NoticeType.GuildAvatarCreationTab : 0, ...LOOK },
    ]);
    this.tabBar.setIndex(FlagTab.Condition);
  }

  override onClose(): void {
    this.tab = FlagTab.None;
  }

  /** The player may use the sign that he has chosen. */
  protected get isOwned(): boolean {
    const sign = this.#sign;
    return sign !== null && this.guild.checkGuildAvatarUnlock(sign).isUnlock;
  }

  get #sign(): GuildAvatarLO | null {
    return GuildAvatarLO.store.find(({ avatar }) => avatar === this.flag.avatar) ?? null;
  }

  #choose(part: Partial<typeof this.flag>): void {
    Object.assign(this.flag, part);
    this.#show(this.tab);
  }

  #show(tab: FlagTab): void {
    this.tab = tab;
    this.gp_condition.active = tab === FlagTab.Condition;
    this.gp_flags.active = !this.gp_condition.active;
    showFlag(this.previewIcon, this.previewBg, this.flag);
    this.btn_confirm.grayEffect.enabled = !this.isOwned;
    if (tab === FlagTab.Condition) return;
    const { avatar, icon } = this.flag;
    this.list_flags.dataProvider = tab === FlagTab.Avatar
      ? GuildAvatarLO.store.getValues().map((guildAvatarCfg) => ({ guildAvatarCfg, isSelected: guildAvatarCfg.avatar === avatar }))
      : GuildIconLO.store.getValues().map((guildIconCfg) => ({ guildIconCfg, isSelected: guildIconCfg.icon === icon }));
    this.#describe(tab);
    flagsSeen(tab === FlagTab.Avatar ? NoticeType.GuildAvatarCreationTab : NoticeType.GuildIconCreationTab);
  }

  #describe(tab: FlagTab): void {
    const sign = this.#sign;
    const { isUnlock, dt, tip } = sign ? this.guild.checkGuildAvatarUnlock(sign) : { isUnlock: false, dt: 0, tip: '' };
    const isSign = tab === FlagTab.Avatar;
    this.lb_flagName.string = (isSign ? sign?.avatar_name : GuildIconLO.store.find(({ icon }) => icon === this.flag.icon)?.icon_name) ?? '';
    this.lb_valid.string = !isSign || (isUnlock && !dt) ? i18n('永久') : isUnlock ? TimerManager.Ins.getFormatBySecond4(dt) : i18n('未获得');
    this.lb_tip.string = isSign ? tip : '';
  }
}
