import { i18n } from '#client/extension/i18n/i18n';
import { TimerManager } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { EntranceTipColor, type EntranceConfigInterface, type EntranceOpenInfo } from '#client/module/entrance/EntranceConfigInterface';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import type { Node } from '#engine/Node';

type Line = { text: string; color: EntranceTipColor };

/** One mode of the list: its place, its name, and how things stand there. */
@RefClass
export class CommonEntranceComponent extends ListItemRenderComponent<EntranceConfigInterface> {
  /** Of the countdown, in seconds. */
  leftTime = 0;
  /** Its caption. */
  _nextStageDtPR = '';
  #interval = 0;
  #info: EntranceOpenInfo = { isOpen: false };

  override setData(mode: EntranceConfigInterface): void {
    this.recover();
    this.#look(mode);
    super.setData(mode);
    NoticeMgr.Ins.addNoticeListener(mode.noticeType, this.#mark);
    if (this.leftTime > 0) this.#interval = TimeMgr.Ins.callInterval(1, this.#tick, this);
  }

  override recover(): void {
    this.stopTips2Time();
    if (this.data) NoticeMgr.Ins.removeNoticeListener(this.data.noticeType, this.#mark);
    super.recover();
  }

  img_bg(): ChildState {
    return { source: this.data.bg, setGrey: !this.#info.isOpen && !this.#info.isForceOpen };
  }

  img_lock(): ChildState {
    return { active: !this.#info.isOpen };
  }

  name_lb(): ChildState {
    return { string: i18n(this.data.playName) };
  }

  tip1_lb(): ChildState {
    return lineState(this.#lines[0]);
  }

  tip2_lb(): ChildState {
    return lineState(this.#lines[1]);
  }

  onImgBgTap(): void {
    const { isOpen, forceShowTips2, tip1, tip2 } = this.data.getOpenInfo();
    // Between two periods the mode answers itself.
    if (isOpen || forceShowTips2) this.data.clickFun();
    else PopMgr.Ins.show(tip1 || tip2 || '');
  }

  stopTips2Time(): void {
    TimeMgr.Ins.remove(this.#interval);
    this.#interval = 0;
  }

  protected override onDestroy(): void {
    this.recover();
  }

  /** There is room for two lines; no mode has more at a time. */
  get #lines(): Line[] {
    const { tip1, tip1Color = EntranceTipColor.White, tip2, tip2Color = EntranceTipColor.White } = this.#info;
    const countdown = this.leftTime > 0 ? this._nextStageDtPR + TimerManager.Ins.getFormatBySecond3(this.leftTime) : '';
    return [
      { text: tip1 ?? '', color: tip1Color }, { text: countdown, color: EntranceTipColor.White }, { text: tip2 ?? '', color: tip2Color },
    ].filter(({ text }) => text);
  }

  get #mark(): Node {
    return this.node.find('img_bg')!;
  }

  #look(mode: EntranceConfigInterface): void {
    const info = mode.getOpenInfo();
    this.#info = info;
    this.leftTime = info.nextStageDt ?? info.tips2Dt ?? 0;
    this._nextStageDtPR = info.nextStageDtPR ?? info.tipsPreStr ?? '';
  }

  /** When the countdown is over the mode has something new to say. */
  #tick(): void {
    if (--this.leftTime > 0) this.dataChanged();
    else this.setData(this.data);
  }
}

const lineState = (line?: Line): ChildState => ({ string: line?.text ?? '', color: line?.color ?? EntranceTipColor.White });
