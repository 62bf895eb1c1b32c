import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { GuildModule } from '#client/module/guild/GuildModule';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { EGuildPositionType_Guild_Enum as Position, type GuildMember_Guild_S2C as Member } from '#client/proxy/proto/GuildProto';
import { DAY_SECONDS } from '#client/rules/serverDate';

const HOUSE = 'guild/new_ui/house';
const [MOST_DAYS, MONTH] = [3, 30];

const TITLES: { [position: number]: { title: string; badge: string } } = {
  [Position.EGuildPositionTypePresident]: { title: '盟主', badge: 'guild/new_ui/guild/julebu_img_jb1' },
  [Position.EGuildPositionTypeVicePresident]: { title: '副盟主', badge: 'guild/new_ui/guild/julebu_img_jb2' },
  [Position.EGuildPositionTypePresbyter]: { title: '长老', badge: 'guild/new_ui/guild/julebu_img_jb3' },
};

/** A member, and what an officer may do with him. */
@RefClass
export class MemberItemComp extends BaseComponent<Member> {
  @child(PlayerHeadDataComponent) accessor playerHead_node!: PlayerHeadDataComponent;
  @child(GameSprite) accessor badge_img!: GameSprite;
  @child(GameLabel) accessor titleLb!: GameLabel;
  @child(GameLabel) accessor nameLb!: GameLabel;
  @child(GameLabel) accessor fightCapLb!: GameLabel;
  @child(GameLabel) accessor stateLb!: GameLabel;
  @child(GameButton) accessor btn_operate!: GameButton;
  @child(GameSprite) accessor img_ground!: GameSprite;
  @child(GameSprite) accessor lantern!: GameSprite;
  @child(GameSprite) accessor rim!: GameSprite;

  override setData(member: Member): void {
    super.setData(member);
    const { baseInfo, position } = member;
    const { title = '', badge = '' } = TITLES[position] ?? {};
    this.playerHead_node.data = { baseInfo };
    this.badge_img.source = badge;
    this.titleLb.string = title && i18n(title);
    this.nameLb.string = baseInfo.name;
    this.fightCapLb.string = NumberFormatUtils.formatBrief(baseInfo.fightCap);
    this.stateLb.string = presenceOf(baseInfo.offlineTime);
    this.stateLb.color = baseInfo.offlineTime ? '#02B113' : '#3EFF11';
    const isOwn = baseInfo.playerId === PlayerModule.Ins.playerInfo?.playerId;
    const light = baseInfo.offlineTime ? 'off' : 'on';
    this.lantern.source = `${HOUSE}/lantern_${light}`;
    this.rim.source = `${HOUSE}/rim_${light}`;
    this.img_ground.source = `${HOUSE}/row_${isOwn ? 'own' : light}`;
    this.playerHead_node.node.opacity = baseInfo.offlineTime ? 120 : 255;
    this.btn_operate.node.active = !isOwn && GuildModule.Ins.playerGuild.position > Position.EGuildPositionTypeOridinary;
  }

  protected override onLoad(): void {
    this.btn_operate.onTap(() => GuildModule.Ins.dispatchEvent(Event.SelectGuildMemberOperateBtn, this));
  }
}

/** Nobody need know exactly how long somebody is away: beyond three days it is three, beyond a month one. */
function presenceOf(offlineTime: number | undefined): string {
  const seconds = offlineTime ? serverTime() - offlineTime : 0;
  const days = Math.floor(seconds / DAY_SECONDS);
  return TimerManager.Ins.getTimeLeftDescBySecond(days >= MONTH ? MONTH * DAY_SECONDS : days > MOST_DAYS ? MOST_DAYS * DAY_SECONDS : seconds);
}
