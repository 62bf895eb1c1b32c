import { TimerManager } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { Timer } from '#client/extension/time/Timer';
import { EntranceTipColor, type EntranceConfigInterface, type EntranceOpenInfo } from '#client/module/entrance/EntranceConfigInterface';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { Node } from '#engine/Node';

type Line = { text: string; color: EntranceTipColor };

type Look = { sign: string; texts?: { x: number; y: number } };
const SIGNS: { readonly [module: number]: Look } = {
  // The tower has its texts beside the second storey.
  [Module.Champion]: { sign: 'orange', texts: { x: 86, y: 205 } },
  [Module.SeasonArena]: { sign: 'yellow' },
  [Module.TrialBoss]: { sign: 'brown' },
  [Module.DailyFortress]: { sign: 'grey' },
  [Module.Canyon]: { sign: 'red' },
  [Module.AbyssMaze]: { sign: 'dark' },
};
/** A line of so many characters has room in one row. */
const SHORT = 9;
const BESIDE_THE_DOOR = { x: 74, y: 0 };

/** A mode is a house: its resident at the door, its name, and how things stand there. */
@RefClass
export class CommonEntranceComponent extends ListItemRenderComponent<EntranceConfigInterface> {
  /** Of the countdown, in seconds. */
  leftTime = 0;
  /** Its caption. */
  _nextStageDtPR = '';
  readonly #interval = new Timer(this);
  #info: EntranceOpenInfo = { isOpen: false };

  override setData(mode: EntranceConfigInterface): void {
    this.recover();
    this.#look(mode);
    super.setData(mode);
    NoticeMgr.Ins.addNoticeListener(mode.noticeType, this.#mark);
    if (this.leftTime > 0) this.#interval.every(1, this.#tick);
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

  img_sign(): ChildState {
    return { source: `resources/ui/kit/btn_small_${SIGNS[this.data.moduleId]?.sign ?? 'orange'}` };
  }

  img_slate(): ChildState {
    return { active: this.#lines.length > 0 };
  }

  img_plate(): ChildState {
    return { active: this.#lines.length > 1 };
  }

  override onUpdateComponentDone(): void {
    const { x, y } = SIGNS[this.data.moduleId]?.texts ?? BESIDE_THE_DOOR;
    this.node.find('gp_texts')!.setPosition(x, y);
    this.node.find('img_plate')!.height = (this.#lines[1]?.text.length ?? 0) > SHORT ? 60 : 40;
  }

  name_lb(): ChildState {
    return { string: i18n(this.data.playName) };
  }

  tip1_lb(): ChildState {
    const [line] = this.#lines;
    return lineState(line && inTwo(line));
  }

  tip2_lb(): ChildState {
    const [, line] = this.#lines;
    return lineState(line && line.text.length > SHORT ? inTwo(line) : line);
  }

  onImgBgTap(): void {
    const { isOpen, forceShowTips2, tip1, tip2 } = this.data.getOpenInfo();
    // Between two periods the mode answers itself.
    if (isOpen || forceShowTips2) this.data.clickFun();
    else PopMgr.Ins.show(tip1 || tip2 || '');
  }

  stopTips2Time(): void {
    this.#interval.stop();
  }

  protected override onDestroy(): void {
    this.recover();
  }

  /** There is room for two lines; no mode has more at a time. */
  get #lines(): Line[] {
    const { tip1, tip1Color = EntranceTipColor.White, tip2, tip2Color = EntranceTipColor.White } = this.#info;
    const countdown = this.leftTime > 0 ? this._nextStageDtPR + TimerManager.Ins.getFormatBySecond3(this.leftTime) : '';
    return [
      { text: tip1 ?? '', color: tip1Color },
      { text: countdown, color: EntranceTipColor.White },
      { text: tip2 ?? '', color: tip2Color },
    ].filter(({ text }) => text);
  }

  get #mark(): Node {
    return this.node.find('gp_mark')!;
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

/** What it is stands above how much of it. */
const inTwo = (line: Line): Line => ({ ...line, text: line.text.replace(/([：:])(?=.)/, '$1\n') });
const lineState = (line?: Line): ChildState => ({ string: line?.text ?? '', color: line?.color ?? EntranceTipColor.White });
