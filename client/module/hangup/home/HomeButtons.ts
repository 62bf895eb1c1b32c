import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { unfold } from '#client/extension/moments/unfold';
import { SubView } from '#client/extension/ui/SubView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { HANDUP_BTN_GROUP_CONFIG, type ButtonGroup } from '#client/module/hangup/HangUpToolsBtnConfig';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { MainBtnConfig } from '#client/module/main/MainBtnConfig';
import type { MainBtnRow } from '#client/module/main/MainBtnRow';
import { MainToolsButton } from '#client/module/main/MainToolsButton';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import type { Node } from '#engine/Node';
import { TouchType, type Touch } from '#engine/Touches';

/** A folded list is marked while one of its buttons is. */
const FOLDED: readonly (readonly [ButtonGroup, number])[] = [
  ['LEFT', NoticeType.HangupLeftBottomBtn],
  ['RIGHT', NoticeType.Entrance_Arrow],
  ['RIGHT2', NoticeType.Entrance_Arrow],
  ['LEFT_TOP', NoticeType.Entrance_Arrow_Left],
];
/** What never is folded away. */
const SHOWN: readonly ButtonGroup[] = ['LEFT_BOTTOM', 'LEFT_FIX'];
/** Seconds after which nobody remembers the open list. */
const MEMORY = 8;
/** Seconds for which nobody moves up where a button has gone: who taps there again meant that one. */
const VACANCY = 6;
/** Seconds until it looks again whether the guide still points into it. */
const POINTING = 1;

/** The groups of buttons around the battle. They are laid out anew whenever something may have opened or ended. */
export class HomeButtons extends SubView {
  private readonly _buttonIcons = new Dictionary<number, MainToolsButton>();
  /** The side lists are folded away. */
  private _putAwayRight = true;
  private _putAwayLeft = true;
  private _isbtnListOpen = false;
  /** The buttons of each group, as they stand. */
  readonly #rows = new Map<ButtonGroup, string>();
  readonly #forgotten = this.needs.timer();
  /** Who stands, or stood last, outside of the folded list on the right. */
  #first = 0;
  readonly #vacancy = this.needs.timer();

  override init(node: Node): void {
    super.init(node);
    // Between its buttons, too, the open list covers what lies behind.
    this.ResBase.getNode('LEFT').on(TouchType.Start, (touch: Touch) => touch.keep());
    for (const [group, notice] of FOLDED) {
      const children = HANDUP_BTN_GROUP_CONFIG()[group].map((id) => MainBtnConfig.BTN_CONFIG[id]?.noticeType ?? 0);
      NoticeMgr.Ins.setChildType(notice, children);
    }
  }

  override addEvents(): void {
    this.#tap('btn_left_bottom', NoticeType.HangupLeftBottomBtn, this.onClickBtnList);
    this.#tap('btn_right', NoticeType.Entrance_Arrow, this._onBtnRightTap);
    this.#tap('btn_left', NoticeType.Entrance_Arrow_Left, this._onBtnLeftTap);
    // What opens isn't mixed up with what was just shown here.
    this.needs.listen(UIMgr.Ins, UIEventType.Open, () => UIMgr.Ins.isLayerFree(UILayerType.View) || this.foldAll());
  }

  override removeEvents(): void {
    this.foldAll();
  }

  updateButtons(): void {
    for (const group of Object.keys(HANDUP_BTN_GROUP_CONFIG()) as ButtonGroup[]) this._updateButtonByGroupName(group);
    NoticeMgr.Ins.order.show();
  }

  getEntryIcon(id: number): Node | null {
    return this._buttonIcons.getValue(id)?.root ?? null;
  }

  _updateButtonByGroupName(group: ButtonGroup): void {
    const node = this.ResBase.getNode(group);
    if (group === 'RIGHT') this.#chooseFirst();
    const shown: number[] = [];
    for (const id of HANDUP_BTN_GROUP_CONFIG()[group]) {
      const row = MainBtnConfig.BTN_CONFIG[id];
      if (!isShown(row)) {
        this.#remove(id);
        continue;
      }
      row.showPLTView?.();
      const place = shown.push(id) - 1;
      const button = this.#buttonOf(id, row, SHOWN.includes(group) || id === this.#first);
      const first = id === this.#first ? this.ResBase.getNode('gp_right_first_one') : null;
      if (button.root.parent !== (first ?? node)) (first ?? node).addChild(button.root);
      if (first) first.y = -button.rootHeight / 2 + FIRST_TOP;
      else button.root.siblingIndex = place;
    }
    if (this.#rows.get(group) !== shown.join()) {
      UIMgr.Ins.stirs(node);
      if (group === 'RIGHT') UIMgr.Ins.stirs(this.ResBase.getNode('gp_right_first_one'));
    }
    this.#rows.set(group, shown.join());
    this.#arrange(group);
  }

  #chooseFirst(): void {
    const shown = HANDUP_BTN_GROUP_CONFIG().RIGHT.filter((id) => isShown(MainBtnConfig.BTN_CONFIG[id]));
    if (this.#vacancy.isSet) return;
    if (!this.#first || shown.includes(this.#first)) this.#first = shown[0] ?? 0;
    else {
      this.#vacancy.later(VACANCY, () => {
        this.#first = 0;
        this.updateButtons();
      });
    }
  }

  onClickBtnList(): void {
    this.#openList(!this._isbtnListOpen);
  }

  /** Whoever has chosen from it, or forgotten it, finds what it covers. */
  closeList(): void {
    if (this._isbtnListOpen) this.#openList(false);
  }

  /** Whoever comes back from what he has chosen finds everything folded. */
  foldAll(): void {
    this.closeList();
    if (!this._putAwayRight) this._onBtnRightTap();
    if (!this._putAwayLeft) this._onBtnLeftTap();
  }

  /** The list's mark has been followed: the next place calls. */
  #tap(button: string, notice: number, toggle: () => void): void {
    this.needs.tap(this.ResBase.getComponent(button, GameButton), () => {
      toggle.call(this);
      NoticeMgr.Ins.order.looked(notice);
    });
  }

  #openList(isOpen: boolean): void {
    this._isbtnListOpen = isOpen;
    UIMgr.Ins.stirs(this.ResBase.getNode('LEFT'));
    this.#arrange('LEFT');
    if (isOpen) {
      unfold(this.ResBase.getNode('gp_list'));
      this.#forgetLater(MEMORY);
    } else this.#forgotten.stop();
    // Nothing opens over it while he is choosing.
    if (isOpen) HomeMoments.Ins.hold(this);
    else HomeMoments.Ins.goOn(this);
  }

  #forgetLater(seconds: number): void {
    this.#forgotten.later(seconds, () => (UIMgr.Ins.isOpen('GuideView') ? this.#forgetLater(POINTING) : this.closeList()));
  }

  _onBtnRightTap(): void {
    this._putAwayRight = !this._putAwayRight;
    UIMgr.Ins.stirs(this.ResBase.getNode('sl_right'));
    this.#fold('right', this._putAwayRight);
    if (!this._putAwayRight) unfold(this.ResBase.getNode('sl_right'));
  }

  _onBtnLeftTap(): void {
    this._putAwayLeft = !this._putAwayLeft;
    UIMgr.Ins.stirs(this.ResBase.getNode('sl_left'));
    this.#fold('left', this._putAwayLeft);
    if (!this._putAwayLeft) unfold(this.ResBase.getNode('sl_left'));
  }

  #arrange(group: ButtonGroup): void {
    const hasButtons = this.ResBase.getNode(group).children.length > 0;
    if (group === 'RIGHT' || group === 'RIGHT2') this.#fold('right', this._putAwayRight);
    else if (group === 'LEFT_TOP') this.#fold('left', this._putAwayLeft);
    else if (group === 'LEFT_BOTTOM') this.ResBase.getNode('LEFT_BOTTOM_BG').active = hasButtons;
    else if (group === 'LEFT') {
      this.ResBase.getNode('btn_left_bottom').active = hasButtons;
      this.ResBase.getNode('gp_list').active = hasButtons && this._isbtnListOpen;
    }
  }

  /** Where nothing is folded away there is no arrow either. */
  #fold(side: 'left' | 'right', isPutAway: boolean): void {
    const groups: ButtonGroup[] = side === 'right' ? ['RIGHT', 'RIGHT2'] : ['LEFT_TOP'];
    const hasMore = groups.some((group) => this.ResBase.getNode(group).children.length > 0);
    const arrow = this.ResBase.getNode(`btn_${side}`);
    arrow.active = hasMore;
    arrow.find('img_arrow')!.scaleX = (side === 'right') === isPutAway ? 1 : -1;
    this.ResBase.getNode(`sl_${side}`).active = hasMore && !isPutAway;
  }

  #buttonOf(id: number, row: MainBtnRow, isShown: boolean): MainToolsButton {
    let button = this._buttonIcons.getValue(id);
    if (!button) this._buttonIcons.add(id, button = new MainToolsButton(isShown));
    button.data = row;
    return button;
  }

  #remove(id: number): void {
    this._buttonIcons.getValue(id)?.destroy();
    this._buttonIcons.remove(id);
  }
}

/** The upper rim of the first button on the right. */
const FIRST_TOP = 520;

function isShown(row: MainBtnRow | undefined): row is MainBtnRow {
  if (!row) return false;
  const { unlockModule, isShowWhenModuleLock = false } = row;
  const isUnlocked = unlockModule === undefined || UnlockMgr.Ins.checkPass(unlockModule).allow;
  return row.isOpenFunc() && (isUnlocked || isShowWhenModuleLock);
}
