import { SDKMgr } from '#client/core/utils/SDKMgr';
import type { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { ChoiceItem } from '#client/module/setting/ChoiceItem';
import { SettingModule } from '#client/module/setting/SettingModule';

export interface ZoneSettingItemData {
  zone: ZoneType;
}

const RESTART_SECONDS = 1;
/** In their own words, for whoever can't read the language that he has ended up with. */
const SPOKEN: Record<ZoneType, string> = { GAT: '繁體中文', KR: '한국어', SEA: 'Tiếng Việt', JA: '日本語', GLOBAL: '简体中文' };

/** A region. Its choice takes effect with a new start, with the region's own language. */
@RefClass
export class ZoneSettingItem extends ChoiceItem<ZoneSettingItemData> {
  @child(GameLabel) accessor lan_name!: GameLabel;
  @child(GameLabel) accessor lb_languages!: GameLabel;
  @child(GameSprite) accessor cur_bg!: GameSprite;

  protected override show({ zone }: ZoneSettingItemData): void {
    this.lan_name.string = zone;
    this.lb_languages.string = SPOKEN[zone];
    this.cur_bg.node.active = zone === ZoneUtils.Ins.area;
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
