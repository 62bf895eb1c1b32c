import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { TimerComponent, TimerFormat } from '#client/module/common/items/TimerComponent';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { MainBtnConfig } from '#client/module/main/MainBtnConfig';
import type { MainBtnRow } from '#client/module/main/MainBtnRow';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { assets } from '#engine/assets/assets';
import { Prefab } from '#engine/assets/Prefab';
import type { Node } from '#engine/Node';
import { instantiate } from '#prefab/instantiate';

const HEIGHT = 100;
const HEIGHT_WITH_TIME = 130;

/** One of the buttons around the home screen's battle. */
@RefClass
export class MainToolsButton {
  /** `done` is called when buttons can be made. */
  static prepare(done: () => void): void {
    ResourceManager.sInstance.preload([...new Set(Object.values(MainBtnConfig.BTN_PREFAB_BY_TYPE))], Prefab, done);
  }

  /** `queues`: it stands on the home screen itself, not in one of its lists. */
  constructor(private readonly queues: boolean) {}

  rootHeight = HEIGHT;
  #row!: MainBtnRow;
  #root: Node | null = null;

  get data(): MainBtnRow {
    return this.#row;
  }

  set data(row: MainBtnRow) {
    this.#row = row;
    if (!this.#root) {
      this.#root = instantiate(assets.find(Prefab, MainBtnConfig.BTN_PREFAB_BY_TYPE[row.buttonType])!.root);
      NoticeMgr.Ins.addNoticeListener(row.noticeType ?? 0, this.#root, { queues: this.queues });
    }
    this.updateIcon();
  }

  get root(): Node {
    return this.#root!;
  }

  updateIcon(): void {
    const { icon, iconScale = 1, iconFunc, label, labelFunc, effect, effectOffset, clickFunc, timerFunc } = this.#row;
    const { root } = this;
    const button = root.getComponent(CommonButtonComponent)!;
    root.setPosition(0, 0);
    const caption = labelFunc?.() ?? (label ? i18n(label) : '');
    const tapped = (): void => {
      clickFunc?.();
      NoticeMgr.Ins.order.looked(this.#row.noticeType ?? 0);
    };
    button.setData({ icon: iconFunc?.() ?? icon, label: caption, effect, effectOffset, clickFunc: tapped });
    button.icon!.node.scale = iconScale;
    button.label!.node.parent!.active = caption !== '';

    const timer = root.getComponent(TimerComponent);
    const seconds = timerFunc?.() ?? 0;
    if (timer && seconds > 0) {
      timer.showNode();
      timer.setLeftTime(seconds, this.#timeIsUp, this, TimerFormat.Short);
    } else timer?.hideNode();
    root.height = this.rootHeight = timer && seconds > 0 ? HEIGHT_WITH_TIME : HEIGHT;
  }

  destroy(): void {
    NoticeMgr.Ins.removeNoticeListener(this.#row.noticeType ?? 0, this.root);
    this.root.destroy();
  }

  /** What was offered for a time may be gone now. */
  #timeIsUp(): void {
    HangUpModule.Ins.dispatchEvent(HangUpModuleEventType.UpdateBtns);
  }
}
