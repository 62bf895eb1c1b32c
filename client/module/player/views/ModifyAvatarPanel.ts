import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { UploadAvatarStatus } from '#client/core/constant/platform';
import { BTN_COLOR } from '#client/core/constant/screen';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroDermaModule } from '#client/module/heroDerma/HeroDermaModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { avatarPicture, defaultAvatar } from '#client/module/player/avatar';
import { HERO_AVATARS_SEEN } from '#client/module/player/avatarNotice';
import { avatarTiles, avatarType, ON_ITS_WAY, type AvatarInfo, type AvatarTile } from '#client/module/player/avatarTiles';
import { ModifyAvatarPanelItem, SILHOUETTE } from '#client/module/player/items/ModifyAvatarPanelItem';
import { PlayerInfoProxy } from '#client/module/player/PlayerInfoProxy';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { SummonerSkinModule } from '#client/module/summoner/SummonerSkinModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import type { Node } from '#engine/Node';

const AVATARS = 1;

/** The photo booth in which the player chooses the head that others see. */
@RefClass
export class ModifyAvatarPanel extends BasePanel {
  override skinName = 'player/prefabs/ModifyAvatarSkin';
  @child(ScrollerListComponent) accessor list_heads!: ScrollerListComponent<AvatarTile>;
  @child(CommonButtonComponent) accessor btn_ope!: CommonButtonComponent;
  @child(GameSprite) accessor img_avatar!: GameSprite;
  @child(GameLabel) accessor lb_heroName!: GameLabel;
  @child(GameLabel) accessor lb_condition!: GameLabel;
  array: AvatarTile[] = [];
  selectType = AVATARS;
  selectIndex = 1;

  override init(): void {
    this.list_heads.setItemComponent(ModifyAvatarPanelItem);
    // The wall is full from the start.
    this.list_heads.hasPlayAnimation = true;
  }

  /** The player sees what is new now. */
  override initRunData(): void {
    UserCacheMgr.Ins.saveData(HERO_AVATARS_SEEN, HeroModule.Ins.curAvatarHash);
    NoticeMgr.Ins.updateNotice(NoticeType.PLAYER_AVATAR_HERO);
    HeroDermaModule.Ins.cancelDermaHeadRed();
    SummonerSkinModule.Ins.rememberHeads();
  }

  override addEvents(): void {
    this.needs.tap(this.btn_ope, this.onBtnChangeTap);
    this.needs.tapItem(this.list_heads, this.onAvatarTap);
    this.needs.listen(PlayerModule.Ins, PlayerModuleEventType.uploadPhotoStatusUpdate, this.updateView);
    this.needs.listen(PlayerModule.Ins, PlayerModuleEventType.PlayerInfoUpdate, this.updateView);
  }

  override updateView(): void {
    this.onTabbarTap(this.selectType);
    this.updateTop();
  }

  override onClose(): void {
    this.array = [];
  }

  onTabbarTap(tab = AVATARS): void {
    this.selectType = tab;
    this.array = avatarTiles();
    const worn = PlayerModule.Ins.playerInfo?.avatar || defaultAvatar();
    this.array.forEach((tile, index) => {
      if (tile.vo?.baseInfo.avatar !== worn) return;
      tile.isChosen = true;
      this.selectIndex = index;
    });
    this.list_heads.dataProvider = this.array;
  }

  onAvatarTap(_item: Node, index: number): void {
    this.#choose(this.selectIndex, false);
    this.selectIndex = index;
    this.#choose(index, true);
    this.updateTop();
  }

  updateTop(): void {
    const { uploadPhotoStatus } = PlayerModule.Ins;
    const chosen = this.array[this.selectIndex];
    const info = chosen?.vo?.baseInfo;
    const isOnItsWay = chosen?.avatarType !== avatarType.NORMAL && ON_ITS_WAY.includes(uploadPhotoStatus);
    if (isOnItsWay) {
      this.img_avatar.source = SILHOUETTE;
      this.lb_heroName.string = uploadPhotoStatus === UploadAvatarStatus.isShenhe ? i18n('审核中') : i18n('上传中');
    } else {
      this.img_avatar.source = info ? avatarPicture(info.avatar) : '';
      this.lb_heroName.string = info?.name ?? i18n('自定义头像');
    }
    this.lb_condition.string = info && !isOnItsWay ? conditionOf(info) : '';
    this.btn_ope.color = this.#refusal ? BTN_COLOR.GRAY : BTN_COLOR.YELLOW;
  }

  onBtnChangeTap(): void {
    const refusal = this.#refusal;
    if (refusal) PopMgr.Ins.show(refusal);
    else PlayerInfoProxy.Ins.ChangeAvatarRequest({ avatar: this.array[this.selectIndex]!.vo!.baseInfo.avatar });
  }

  /** Why the chosen head can't be put on; empty when it can. */
  get #refusal(): string {
    const chosen = this.array[this.selectIndex];
    if (!chosen?.vo) return i18n('请选择一个头像');
    if (chosen.isUsed || chosen.vo.baseInfo.avatar === PlayerModule.Ins.playerInfo?.avatar) return i18n('正在使用该头像');
    return chosen.isLocked || chosen.avatarType === avatarType.CUSTOM ? '' : i18n('尚未获得该头像');
  }

  #choose(index: number, isChosen: boolean): void {
    const tile = this.array[index];
    if (!tile) return;
    tile.isChosen = isChosen;
    this.list_heads.updateItem(index, tile);
  }
}

function conditionOf({ type, isGet, initStar = 0, name = '', desc = '' }: AvatarInfo): string {
  if (type === Kind.EEntityTypeItem) return desc;
  if (type === undefined || isGet) return '';
  return type === Kind.EEntityTypeHero ? i18n`该角色达到${initStar}星可激活` : i18n`解锁${name}皮肤可激活`;
}
