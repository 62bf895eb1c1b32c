import { SDKMgr } from '#client/core/utils/SDKMgr';
import type { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/component/BaseComponent';
import { child } from '#client/extension/component/child';
import { GameLabel } from '#client/extension/components/GameLabel';
import { GameSprite } from '#client/extension/components/GameSprite';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { SettingModule } from '#client/module/setting/SettingModule';
import { onTap } from '#engine/tap';

export interface ZoneSettingItemData {
  zone: ZoneType;
}

const RESTART_SECONDS = 1;

/** A region. Its choice takes effect with a new start, with the region's own language. */
@RefClass
export class ZoneSettingItem extends BaseComponent<ZoneSettingItemData> {
  @child(GameLabel) accessor lan_name!: GameLabel;
  @child(GameSprite) accessor cur_bg!: GameSprite;
  #isDirty = false;
  #endTap = (): void => {};

  override setData(data: ZoneSettingItemData): void {
    super.setData(data);
    this.#isDirty = true;
  }

  protected override onEnable(): void {
    this.#endTap = onTap(this.node, () => this._onClick());
  }

  protected override onDisable(): void {
    this.#endTap();
  }

  protected override update(): void {
    if (!this.#isDirty) return;
    this.#isDirty = false;
    this.lan_name.string = this.data.zone;
    this.cur_bg.node.active = this.data.zone === ZoneUtils.Ins.area;
  }

  _onClick(): void {
    ZoneUtils.Ins.saveLocalZone(this.data.zone);
    ZoneUtils.Ins._area = this.data.zone;
    const [{ lan, voice }] = ZoneUtils.Ins.getSupportLanguageList() as [{ lan: number; voice: number }];
    SettingModule.Ins.language = lan;
    SettingModule.Ins.languageVoice = voice;
    TimeMgr.Ins.callLater(RESTART_SECONDS, () => SDKMgr.Ins.sdk.restart());
  }
}
