import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { lowList } from '#client/extension/list/lowList';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { AnnouncementPanelItem, type AnnouncementEntry } from '#client/module/common/announcement/AnnouncementPanelItem';
import { AnnouncementPanelType } from '#client/module/common/announcement/AnnouncementPanelType';
import { stopKey } from '#client/module/common/announcement/stopKey';
import { CommonModule } from '#client/module/common/CommonModule';
import { Toggle } from '#engine/Toggle';

/** All entries of one kind of announcement. The player may stop it from opening by itself until it changes. */
@RefClass
export class AnnouncementPanel extends BasePanel {
  override skinName = 'resources/prefabs/common/announcementPanel';
  override ignoreWidgetTopAdjust = true;
  @child(GameLabel) accessor lb_allTitle!: GameLabel;
  @child(ListView) accessor list_content!: ListView<AnnouncementEntry>;
  @child(Toggle) accessor cb_tips!: Toggle;
  #type = AnnouncementPanelType.Channel;

  override init(): void {
    this.list_content.setItemComponent(AnnouncementPanelItem);
    lowList(this.list_content);
  }

  override initRunData({ type }: { type: AnnouncementPanelType }): void {
    this.#type = type;
    const isChannel = type === AnnouncementPanelType.Channel;
    const { titles = [], imgs = [], contents = [] } = CommonModule.Ins[isChannel ? 'channelAnnouncement' : 'gameAnnouncement'] ?? {};
    this.lb_allTitle.string = isChannel ? i18n('运营公告') : i18n('游戏公告');
    this.list_content.dataProvider = titles.map((titleSrc, index) => ({
      titleSrc,
      bgSrc: imgs[index] ?? '',
      desc: contents[index] ?? '',
    }));
    this.cb_tips.isChecked = Boolean(UserCacheMgr.Ins.getBaseTypeData<number>(stopKey(type)));
  }

  override onClose(): void {
    UserCacheMgr.Ins.saveBaseTypeData(stopKey(this.#type), this.cb_tips.isChecked ? 1 : 0);
  }
}
