import { AgentConfig } from '#client/core/agent/AgentConfig';
import { CLIENT_TYPE, UploadAvatarStatus as Status } from '#client/core/constant/platform';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { Mathf } from '#client/extension/basecore/Mathf';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { avatarPicture } from '#client/module/player/avatar';
import { avatarType, ON_ITS_WAY, type AvatarTile } from '#client/module/player/avatarTiles';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { easing } from '#engine/easing';
import { onTap } from '#engine/tap';

export const SILHOUETTE = 'friend/new_ui/jy_img_jianying';
const CAMERA = 'player/new_ui/gerenxinxi_img_xj';
const START = { _progress: 0, _toEndTime: 0, _toEndProgress: 0.1, _completeDelayTime: 0.5 };
/** An upload creeps towards this part until its end is told. */
const NEARLY = 0.85;

/** A photo on the wall of the booth. */
@RefClass
export class ModifyAvatarPanelItem extends ListItemRenderComponent<AvatarTile> {
  @child(commonProgressBar) accessor upload_bar!: commonProgressBar;
  private _progress = START._progress;
  private _toEndTime = START._toEndTime;
  private _toEndProgress = START._toEndProgress;
  private _completeDelayTime = START._completeDelayTime;

  img_gou(): ChildState {
    return { active: this.data.isChosen };
  }

  img_use(): ChildState {
    return { active: this.data.isUsed && this.data.avatarType !== avatarType.PHOTO };
  }

  img_lock(): ChildState {
    return { active: this.#isMissing };
  }

  img_avatar(): ChildState {
    return { source: this.#picture, setGrey: this.#isMissing };
  }

  override onUpdateComponentDone(): void {
    const isPhoto = this.data.avatarType === avatarType.PHOTO;
    this.node.find('img_avatar')!.setSize(isPhoto ? 92 : 110, isPhoto ? 67 : 110);
    this.upload_bar.node.active = false;
  }

  protected override onEnable(): void {
    this.needs.add(onTap(this.node, () => this.clickAvatar()));
  }

  protected override update(dt: number): void {
    if (!this.#showsProgress) return;
    const { uploadPhotoStatus: status } = PlayerModule.Ins;
    this.upload_bar.node.active = [Status.UploadDone, Status.Uploading, Status.isShenhe].includes(status);
    if (status === Status.UploadDone) this.#finish(dt);
    else if (this.upload_bar.node.active) {
      this.updateProcessBar(this._progress + Mathf.clamp(0.35 * dt * Mathf.clamp(NEARLY - this._progress, 0, 1), 0, 1));
    }
  }

  updateProcessBar(part: number): void {
    this._progress = Math.min(part, 1);
    this.upload_bar.curValue = this._progress;
  }

  /** The list selects the tile as well. */
  clickAvatar(): void {
    if (this.data?.avatarType !== avatarType.PHOTO) return;
    const { uploadPhotoStatus: status } = PlayerModule.Ins;
    if (status === Status.isShenhe) PopMgr.Ins.show(i18n('头像审核中'));
    else if (ON_ITS_WAY.includes(status)) PopMgr.Ins.show(i18n('上传头像中'));
    else {
      SDKMgr.Ins.sdk.upLoadPhoto();
      if (AgentConfig.Ins.clientType !== CLIENT_TYPE.H5) PlayerModule.Ins.uploadPhotoStatus = Status.Choosing;
    }
  }

  get #isMissing(): boolean {
    return this.data.avatarType === avatarType.NORMAL && !this.data.isLocked;
  }

  get #picture(): string {
    const { avatarType: type, vo } = this.data;
    if (type === avatarType.PHOTO) return CAMERA;
    return vo ? avatarPicture(vo.baseInfo.avatar) : SILHOUETTE;
  }

  get #showsProgress(): boolean {
    const { avatarType: type, vo, uploadPhotoStatus = Status.None } = this.data ?? {};
    return type === avatarType.CUSTOM && (uploadPhotoStatus === Status.UploadDone || (!vo && ON_ITS_WAY.includes(uploadPhotoStatus)));
  }

  /** The bar runs full, stays so for a moment, and the upload is over. */
  #finish(dt: number): void {
    if (this._progress < 1) {
      this._toEndTime += dt;
      return this.updateProcessBar(this._progress + easing.circIn(Mathf.clamp(this._toEndTime / 0.25, 0, 1)) * this._toEndProgress);
    }
    this._completeDelayTime -= dt;
    if (this._completeDelayTime >= 0) return;
    Object.assign(this, START);
    this.upload_bar.node.active = false;
    PlayerModule.Ins.uploadPhotoStatus = Status.None;
  }
}
