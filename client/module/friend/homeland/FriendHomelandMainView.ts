import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { helpButton } from '#client/module/common/help/helpButton';
import { FriendEventType as Event } from '#client/module/friend/FriendEventType';
import { FriendModule } from '#client/module/friend/FriendModule';
import type { HomelandVisit } from '#client/module/friend/homeland/FriendHomelandDishes';
import { FriendHomelandPets } from '#client/module/friend/homeland/FriendHomelandPets';
import { PowerPurse } from '#client/module/friend/PowerPurse';
import { FriendHomelandMainViewOpenWay as OpenWay } from '#client/module/friend/types/FriendViewType';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { CopyCamera } from '#client/pieces/camera/CopyCamera';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';

const SLIDE = 0.3;

/** Somebody's home. Opened again while it is open, the next home slides in where this one was. */
@RefClass
export class FriendHomelandMainView extends FriendHomelandPets {
  override skinName = 'friend/prefabs/friendHomelandMainView';
  override isOpaque = true;
  @child(CopyCamera, 'content') accessor camera!: CopyCamera;
  @child(Node) accessor content!: Node;
  @child(Node) accessor snapshot!: Node;
  @child(CommonButtonComponent) accessor neighbour_btn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor go_home_btn!: CommonButtonComponent;
  @child(GameButton) accessor helpBtn!: GameButton;
  @child(GameButton) accessor btn_gamehall!: GameButton;
  #purse!: PowerPurse;

  override init(): void {
    super.init();
    this.camera.enabled = false;
    this.#purse = new PowerPurse(this.root);
  }

  override initRunData(visit: HomelandVisit): void {
    this.params = visit;
    this._initTrouble();
    this._isPopWelcome = false;
    this._otherCanInfo = null;
    this.#slide(visit.openWay);
    const { isOwnHome } = this;
    for (const { node } of [this.trouble_btn, this.go_home_btn]) node.active = !isOwnHome;
    for (const { node } of [this.gp_can0, this.gp_can1, this.gp_can2]) node.active = isOwnHome;
    this.btn_gamehall.node.active = isOwnHome && this.hasGameHall;
    this.updateArrows();
    AudioMgr.Ins.playBgm(AudioConfig.HomeBgm);
  }

  override addEvents(): void {
    const { needs } = this;
    needs.tap(this.neighbour_btn, () => openView('FriendHomelandListView'));
    needs.tap(this.go_home_btn, () => this.visit(this.ownId, OpenWay.R2L));
    helpButton(needs, this.helpBtn, Module.FriendHome);
    needs.tap(this.btn_gamehall, this.openGameHall);
    this.watchDishes();
    this.watchMess();
    this.watchPets();
    this.#purse.watch(needs);
    for (const event of [Event.INFO_UPDATE, Event.REQUEST_UPDATE, Event.CAN_UPDATE, Event.GIFT_UPDATE, Event.RECOMMEND_UPDATE, Event.PET_UPDATE] as const) {
      needs.listen(FriendModule.Ins, event, () => this.updateView());
    }
    needs.listen(FriendModule.Ins, Event.GetPlayerCanInfo, (_type, [, { petCanInfo }]) => {
      if (petCanInfo?.playerId !== this.params.playerId) return;
      this._otherCanInfo = petCanInfo;
      this.updateOtherCans(petCanInfo);
    });
    needs.listen(PlayerModule.Ins, PlayerModuleEventType.onPublicPlayerInfoR, this.onPublicPlayerInfoR);
    redPoint(needs, NoticeType.GameHallEntrance, this.btn_gamehall.node);
  }

  override updateView(): void {
    if (this.isOwnHome) this.updateMyCans();
    else this.#showOtherDish();
    this._updateOwnInfo();
    this.refreshPets();
    this.#purse.show();
  }

  override onClose(): void {
    this.restDishes();
    this.restMess();
    this.restPets();
    this.camera.enabled = false;
    AudioMgr.Ins.stopBgm(true);
  }

  #showOtherDish(): void {
    const { playerId } = this.params;
    const known = FriendModule.Ins.getCanByPlayerId(playerId);
    this.updateOtherCans(known ?? this._otherCanInfo);
    if (known) return;
    FriendModule.Ins.getOtherCanInfo(playerId, 0, (home) => {
      if (home?.playerId !== this.params.playerId || !this.visible) return;
      this._otherCanInfo = home;
      this.updateOtherCans(home);
    });
  }

  /** The old home leaves as a picture. */
  #slide(way: OpenWay): void {
    this.snapshot.active = way !== OpenWay.None;
    if (way === OpenWay.None) {
      this.content.x = 0;
      return;
    }
    const from = way === OpenWay.L2R ? -this.root.width : this.root.width;
    this.content.x = 0;
    this.camera.enabled = true;
    this.camera.renderToSpriteOnce();
    this.snapshot.x = 0;
    this.content.x = from;
    tween(this.snapshot).to(SLIDE, { x: -from }, easing.quadOut).start();
    tween(this.content).to(SLIDE, { x: 0 }, easing.quadOut).call(() => {
      this.camera.enabled = false;
      this.snapshot.active = false;
    }).start();
  }
}
