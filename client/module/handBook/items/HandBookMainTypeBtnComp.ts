/*
 * Shows one bookmark in its chosen or unchosen look and keeps a red point on it. `setData` gives
 * up the listener of the former data, stores the new data, registers again and redraws.
 * `onDisable` gives the listener up as well.
 */
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { HandBook_Type, type TypeButton } from '#client/module/handBook/selectors/IHandBoolSelector';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';

const RED_POINT = { x: 70, y: 25 };

/** The bookmark of a type. */
@RefClass
export class HandBookMainTypeBtnComp extends BaseComponent<TypeButton> {
  @child(GameSprite) accessor icon!: GameSprite;
  @child(GameSprite) accessor iconBg!: GameSprite;
  @child(GameLabel) accessor text!: GameLabel;
  @child(Node) accessor noticeParent!: Node;
  index = 0;

  override setData(data: TypeButton): void {
    // This has to run before `super.setData`, because `#forget` reads the notice type from the
    // data still stored. Afterwards the former type would be lost and its listener would stay
    // behind.
    if (this._data) this.#forget();
    super.setData(data);
    if (data.noticeType) NoticeMgr.Ins.addNoticeListener(data.noticeType, this.noticeParent, RED_POINT);
    this.#draw(data);
  }

  #draw({ isChooseType = false, text, bg, bg_choose, icon, iconChoose, handBookType }: TypeButton): void {
    this.text.string = i18n(text);
    this.text.color = isChooseType ? '#ffffff' : '#fafafa';
    this.iconBg.source = isChooseType ? bg_choose : bg;
    this.icon.source = isChooseType ? iconChoose : icon;
    // The icon is visible on the chosen bookmark only.
    this.icon.node.active = isChooseType;
    // It is called for the other types too, with false, so a node that is given another type loses
    // its grey.
    UIUtils.setGrey(this.node, handBookType === HandBook_Type.Magic && !UnlockMgr.Ins.checkPass(Module.Magical, false).allow);
  }

  #forget(): void {
    NoticeMgr.Ins.removeNoticeListener(this._data.noticeType, this.noticeParent);
  }

  protected override onDisable(): void {
    if (this._data) this.#forget();
  }
}
