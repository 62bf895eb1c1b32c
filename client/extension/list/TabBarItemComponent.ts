/*
 * Turns a TabRecord into what one tab shows: icon, text, ground, spine animation, bobbing and red
 * point. New data and becoming visible both lead to `updateWhenDataChanged`, which redraws from
 * `_data` and does nothing without a record. The red point goes its own way: it is registered
 * after a delay while the tab is active, and withdrawn when the notice changes or the tab is
 * disabled. A tap only emits an event; the tab bar that hears it decides on the selection and
 * marks the records.
 */
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListEvent } from '#client/extension/list/ListEvent';
import type { TabRecord } from '#client/extension/list/TabRecord';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { optionalChild } from '#client/extension/prefab/child';
import { ColorUtils } from '#client/extension/utils/ColorUtils';
import { Label } from '#engine/Label';
import { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

const notices = () => named('NoticeMgr');

/** Tabs are often drawn several times in a row; only the last record's red point counts. */
const NOTICE_DELAY = 0.3;
const BOB = 15;

/** Draws one tab of a tab bar. */
@RefClass
export class TabBarItemComponent extends BaseComponent<TabRecord | null> {
  /** Colours as hexadecimal digits; empty keeps the prefab's. */
  textColorSelected = '0xffffff';
  textColorNormal = '0xffffff';
  textOutlineColorSelected = '';
  textOutlineColorNormal = '';
  /** The grounds of a tab whose record names none; empty keeps the prefab's. */
  groundSelected = '';
  groundNormal = '';
  touchEnableWhenSelected = true;
  @optionalChild(GameSprite, 'icon') accessor iconSprite: GameSprite | null = null;
  @optionalChild(Label, 'text') accessor textLabel: Label | null = null;
  @optionalChild(GameSprite, 'background') accessor backgroundSprite: GameSprite | null = null;
  @optionalChild(GameSprite, 'foreground') accessor foregroundSprite: GameSprite | null = null;
  /** Carries the red point, and is hidden without one. Some screens show and hide it themselves. */
  @optionalChild(Node) accessor noticeParent: Node | null = null;
  @optionalChild(GameSpine) accessor spine: GameSpine | null = null;
  private btnComp: GameButton | null = null;
  /** Where the icon rests; null while the tab isn't seen. */
  private originY: number | null = null;
  private readonly _noticeTimer = this.needs.timer();
  #bobbing: Tween<Node> | null = null;

  override setData(record: TabRecord | null): void {
    // Must come before `super.setData`, as `removeNotice` reads the old notice from `_data`. The
    // same notice in a new record keeps its registration.
    if (this._data?.notice !== record?.notice) this.removeNotice();
    super.setData(record);
    this.awaitNotice();
    this.updateWhenDataChanged();
  }

  updateWhenDataChanged(): void {
    const record = this._data;
    if (!record) return;
    const selected = record.isSelected === true;
    this.drawIcon(record, selected);
    this.drawText(record, selected);
    this.drawGround(record, selected);
    this.drawSpine(selected ? record.spineInfo : undefined);
    this.bob(selected && record.needFlowEffect === true);
    // Only a selected tab can go deaf, and then it can't be tapped to leave none selected either.
    if (this.btnComp) this.btnComp.enabled = !selected || this.touchEnableWhenSelected;
  }

  clearNoticeTimer(): void {
    this._noticeTimer.stop();
  }

  protected override onEnable(): void {
    // Read before the redraw below, which may start the bobbing and move the icon away from its
    // rest.
    this.originY = this.iconSprite?.node.y ?? 0;
    this.btnComp = this.getComponent(GameButton);
    if (this.btnComp) this.needs.tap(this.btnComp, this.tapped);
    this.awaitNotice();
    this.updateWhenDataChanged();
  }

  protected override onDisable(): void {
    this.removeNotice();
    // Needs `originY` to put the icon back, so that is cleared afterwards.
    this.bob(false);
    this.originY = null;
  }

  private tapped(): void {
    // Reports the state the tap asks for, the opposite of the present one; the record itself stays
    // as it is.
    if (this._data) this.node.emit(ListEvent.ListItemTouched, this._data.index, !this._data.isSelected);
  }

  private awaitNotice(): void {
    this.clearNoticeTimer();
    const { _data: record, noticeParent } = this;
    // A tab out of the active tree starts no wait; `onEnable` calls this again.
    if (!record?.notice || !noticeParent || !this.node.activeInTree) return;
    this._noticeTimer.later(NOTICE_DELAY, () => {
      noticeParent.active = true;
      notices()?.addNoticeListener(record.notice!, noticeParent, record.noticeParams);
    });
  }

  private removeNotice(): void {
    this.clearNoticeTimer();
    const { _data: record, noticeParent } = this;
    if (record?.notice && noticeParent) notices()?.removeNoticeListener(record.notice, noticeParent);
  }

  private drawIcon({ icon = '', iconSelect }: TabRecord, selected: boolean): void {
    if (!this.iconSprite) return;
    // A selected tab without `iconSelect` keeps `icon`. With neither, the sprite is switched off.
    const path = (selected && iconSelect) || icon;
    if (path) this.iconSprite.source = path;
    this.iconSprite.enabled = path !== '';
  }

  private drawText({ text, textSize, fontFixedColor }: TabRecord, selected: boolean): void {
    const label = this.textLabel;
    if (!label) return;
    label.enabled = Boolean(text);
    if (!text) return;
    label.string = i18n(text);
    if (textSize) label.fontSize = textSize;
    const color = selected ? this.textColorSelected : this.textColorNormal;
    const outline = selected ? this.textOutlineColorSelected : this.textOutlineColorNormal;
    if (fontFixedColor ?? color) label.color = fontFixedColor ?? ColorUtils.hexToCCColor(color);
    if (outline) label.outlineColor = ColorUtils.hexToCCColor(outline);
  }

  private drawGround({ background, backgroundSelected, foreground }: TabRecord, selected: boolean): void {
    const own = (selected ? this.groundSelected : this.groundNormal) || undefined;
    // An empty string counts as an answer here and is set as the source, while undefined falls
    // back on the tab's own ground. So a selected tab with only `background: 'a'` takes
    // `groundSelected`, but with `background: ''` it gets ''.
    const path = (selected ? (backgroundSelected ?? (background === '' ? '' : undefined)) : background) ?? own;
    if (this.backgroundSprite && path !== undefined) this.backgroundSprite.source = path;
    if (!this.foregroundSprite) return;
    if (foreground) this.foregroundSprite.source = foreground;
    this.foregroundSprite.node.active = selected;
  }

  private drawSpine(info: TabRecord['spineInfo']): void {
    if (!this.spine) return;
    this.spine.node.active = info !== undefined;
    if (!info) return;
    this.spine.source = info.path;
    this.spine.play(info.action, info.isLoop);
  }

  private bob(on: boolean): void {
    const { iconSprite, originY: y } = this;
    // A redraw in the same state returns here, so the movement goes on without a jerk.
    if (!iconSprite || y === null || on === (this.#bobbing !== null)) return;
    this.#bobbing?.stop();
    this.#bobbing = null;
    // A stopped tween leaves the icon wherever it was, so it is put back first.
    iconSprite.node.y = y;
    // One round takes a second: from a rest at 7 up to 22 and down to 7 again.
    if (on) this.#bobbing = tween(iconSprite.node).to(0.5, { y: y + BOB }).to(0.5, { y }).repeat(Infinity).start();
  }
}
