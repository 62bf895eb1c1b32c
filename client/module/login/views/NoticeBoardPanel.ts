/*
 * Shows one of several long texts in a scrolling list and, for the agreements, asks for consent.
 * The type in the data picks title, size and buttons from LAYOUTS; the text then comes either from
 * fetchNotice or from a JSON file under userProto, and both sources end in update. The flag
 * autoShowPrivacy changes what the buttons do: with it, agreeing is recorded and the login screen
 * goes on, while refusing leaves the panel open. Without it both buttons just close.
 */
import { PerformType } from '#client/core/constant/platform';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { RefClass, withClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { isPathPart } from '#client/extension/utils/outsideText';
import { agreement } from '#client/module/login/agreement';
import { fetchNotice } from '#client/module/login/serverNotice';
import type { LoginView } from '#client/module/login/views/LoginView';
import { ZoneSettingPanel } from '#client/module/login/views/ZoneSettingPanel';
import { JsonAsset } from '#engine/assets/files';
import { ScrollView } from '#engine/ScrollView';

export enum NoticeContentType {
  Notice,
  UserProto,
  UserAndPrivacy,
  PrivacyProto,
  Age16,
}

export interface NoticeBoardData {
  type: NoticeContentType;
  /** The player hasn't agreed yet: there is no way around it. */
  autoShowPrivacy?: boolean;
}

type Layout = { title: string; listHeight: number; height: number; asks: boolean };
/** What an agreement file holds; each kind shows the parts that it has. */
type Texts = Partial<Record<'user' | 'privacy' | 'age16', string>>;

/**
 * Texts that ask for nothing get 100 more in height, since they need no room for the two answer
 * buttons.
 */
const READING = { listHeight: 550, height: 800, asks: false };
const ASKING = { listHeight: 450, height: 700, asks: true };
const LAYOUTS: Record<NoticeContentType, Layout> = {
  [NoticeContentType.Notice]: { title: '公告', ...READING },
  [NoticeContentType.UserProto]: { title: '用户协议', ...ASKING },
  [NoticeContentType.UserAndPrivacy]: { title: '用户协议与隐私政策', ...ASKING },
  [NoticeContentType.PrivacyProto]: { title: '隐私政策', ...ASKING },
  [NoticeContentType.Age16]: { title: '适龄提示', ...READING },
};
/**
 * Notice has no entry because its text doesn't come from a file. The order of the names is the
 * order on screen.
 */
const PARTS: Partial<Record<NoticeContentType, (keyof Texts)[]>> = {
  [NoticeContentType.UserProto]: ['user'],
  [NoticeContentType.UserAndPrivacy]: ['user', 'privacy'],
  [NoticeContentType.PrivacyProto]: ['privacy'],
  [NoticeContentType.Age16]: ['age16'],
};
/**
 * Lines per row of the list. Splitting the text means that no single label has to hold all of it.
 */
const ROW_LINES = 10;

/** Shows long texts: what the servers have to say, and what the player agrees to. */
@RefClass
export class NoticeBoardPanel extends BasePanel {
  override skinName = 'login/prefabs/view/login/notice_board';
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(ScrollView) accessor ScrollListView!: ScrollView;
  @child(ListView) accessor list!: ListView;
  @child(GameButton) accessor btn_sure!: GameButton;
  @child(GameButton) accessor btn_reject!: GameButton;
  @child(GameButton) accessor btn_close!: GameButton;
  @child(GameButton) accessor btn_zone!: GameButton;
  #data: NoticeBoardData = { type: NoticeContentType.Notice };
  /**
   * The load in progress, or 0 when there is none.
   */
  #loadId = 0;

  override initRunData(data: NoticeBoardData): void {
    this.#data = data;
    const { title, listHeight, height, asks } = LAYOUTS[data.type];
    // A text that asks for an answer can't be dismissed by a tap beside it.
    this.isClickMaskerToClose = !asks;
    this.ScrollListView.node.height = listHeight;
    this.root.height = height;
    this.lb_title.string = i18n(title);
    this.btn_sure.node.active = this.btn_reject.node.active = asks;
    this.btn_close.node.active = !data.autoShowPrivacy;
    // Nobody should have to agree to what he can't read.
    this.btn_zone.node.active = data.autoShowPrivacy === true;
    // Clears what an earlier opening left behind, so an old text doesn't stand under the new title
    // while the load runs.
    this.update('');
    this.#load();
  }

  override addEvents(): void {
    this.needs.tap(this.btn_reject, this._onBtnRejectTap);
    this.needs.tap(this.btn_sure, this._onBtnSureTap);
    this.needs.tap(this.btn_zone, () => UIMgr.Ins.open(ZoneSettingPanel, UILayerType.View));
  }

  override removeEvents(): void {
    // Without this a file arriving late would still fill the list of a closed panel.
    ResourceManager.sInstance.stopLoad(this.#loadId);
    this.#loadId = 0;
  }

  /** A long text is translated line by line and goes into rows of some lines each. */
  update(text = ''): void {
    // Stops a scroll that is still moving before the jump to the top, so that the new text is read
    // from its beginning.
    this.ScrollListView.stop();
    this.ScrollListView.scrollToStart();
    const lines = text.split('\n').map((line) => i18n(line));
    const rows = Array.from({ length: Math.ceil(lines.length / ROW_LINES) }, (_, row) => lines.slice(row * ROW_LINES, (row + 1) * ROW_LINES).join('\n'));
    this.list.dataProvider = rows.map((row) => ({ vo: undefined, text: row, isCustom: false }));
  }

  phpCallback(notice: string | null): void {
    // The reply may come after the panel was closed or reopened with another type, and is dropped
    // then. Only null brings the placeholder; an empty string is shown as it is.
    if (this.visible && this.#data.type === NoticeContentType.Notice) this.update(notice ?? i18n('暂无公告'));
  }

  onJsonLoadDone(texts: Texts): void {
    // Parts that the file lacks are left out, and a blank line separates the others.
    this.update(PARTS[this.#data.type]!.flatMap((part) => texts[part] ?? []).join('\n\n'));
  }

  /** In the settings the player only reads what he has agreed to long ago. */
  _onBtnSureTap(): void {
    this.close();
    if (!this.#data.autoShowPrivacy) return;
    // Recorded before the login screen is told, because that one goes on to connect.
    agreement.accept();
    // The class is found by its name and imported only as a type: LoginView imports this panel,
    // and a real import would close the circle. The view may be gone by now, hence the optional
    // call.
    withClass<LoginView>('LoginView', (view) => UIMgr.Ins.getView(view)?.onAgreeProtocol());
  }

  _onBtnRejectTap(): void {
    // As long as consent is required, refusing only explains why it is needed and the panel stays.
    if (this.#data.autoShowPrivacy) PopMgr.Ins.show(i18n('同意用户协议与隐私政策后才能进入游戏'));
    else this.close();
  }

  #load(): void {
    const { type } = this.#data;
    if (type === NoticeContentType.Notice) return fetchNotice((notice) => this.phpCallback(notice));
    const name = SDKMgr.Ins.getPerformConfig<string>(PerformType.UserAndPrivacy, 'default');
    // The age notice is the same for every configuration. For the others the configured name
    // becomes part of a path, so one that isn't a plain path part gives way to 'default'.
    const file = type === NoticeContentType.Age16 ? 'age16' : isPathPart(name) ? name : 'default';
    ResourceManager.sInstance.stopLoad(this.#loadId);
    this.#loadId = ResourceManager.sInstance.load(`userProto/${file}`, JsonAsset, (_error, asset) => {
      // Reset on failure as well, before the retry a second later calls #load again.
      this.#loadId = 0;
      if (asset) this.onJsonLoadDone(asset.json as Texts);
      else this.needs.later(1, () => this.#load());
    });
  }
}
