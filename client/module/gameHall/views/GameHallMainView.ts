import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { GameHallEntranceConfig, type GameHallEntry } from '#client/module/gameHall/GameHallEntranceConfig';
import { GameHallRewardView } from '#client/module/gameHall/views/GameHallRewardView';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { ScrollEvent } from '#engine/ScrollView';
import { TouchType, type Touch } from '#engine/Touches';
import { tween, type Tween } from '#engine/tween';

const TURN = 0.32;
const LEAP = 0.17;
const HIGH = 58;

/** A console as large as a house. One turns to the next game by jumping on its keys. */
@RefClass
export class GameHallMainView extends BaseView {
  override skinName = 'gameHall/prefabs/gameHallMainView';
  override isOpaque = true;
  @child(ScrollerListComponent) accessor ScrollView!: ScrollerListComponent<GameHallEntry>;
  @child(GameButton) accessor preBtn!: GameButton;
  @child(GameButton) accessor nextBtn!: GameButton;
  @child(Node) accessor leftFake!: Node;
  @child(Node) accessor rightFake!: Node;
  @child(GameButton) accessor levelBtnEn!: GameButton;
  @child(GameLabel) accessor midLb!: GameLabel;
  /** Who jumps on the two keys and on the button, and the games before and after. */
  @child(Node) accessor act_1!: Node;
  @child(Node) accessor act_2!: Node;
  @child(Node) accessor act_3!: Node;
  @child(Node) accessor act_4!: Node;
  @child(Node) accessor act_5!: Node;
  @child(GameLabel) accessor act_name!: GameLabel;
  @child(Node) accessor gp_marks!: Node;
  _curIndex = 0;
  _preIndex = 0;
  _tween1: Tween<Node> | null = null;
  _tween2: Tween<Node> | null = null;
  _tween3: Tween<Node> | null = null;
  _tween4: Tween<Node> | null = null;
  _tween5: Tween<Node> | null = null;

  get _isActEnd(): boolean {
    return !this._tween1 && !this._tween2 && !this._tween3 && !this._tween4 && !this._tween5;
  }

  protected get entries(): readonly GameHallEntry[] {
    return GameHallEntranceConfig;
  }

  override addEvents(): void {
    const scroller = this.ScrollView.node;
    this.needs.tap(this.preBtn, () => this.#turn(-1));
    this.needs.tap(this.nextBtn, () => this.#turn(1));
    this.needs.on(this.leftFake, TouchType.Start, (touch: Touch) => touch.keep());
    this.needs.on(this.rightFake, TouchType.Start, (touch: Touch) => touch.keep());
    this.needs.on(this.leftFake, TouchType.End, () => this.#turn(-1));
    this.needs.on(this.rightFake, TouchType.End, () => this.#turn(1));
    this.needs.tap(this.levelBtnEn, () => this.#openLevels());
    this.needs.on(scroller, ScrollEvent.Began, () => this._onScrollBegan());
    this.needs.on(scroller, ScrollEvent.Ended, () => this._onScrollEnded());
  }

  override updateView(): void {
    this.ScrollView.replaceAll(this.entries);
    this.ScrollView.scrollToIndex(this._curIndex);
    this.updateBtns();
  }

  override removeEvents(): void {
    for (const place of [1, 2, 3, 4, 5] as const) {
      this[`_tween${place}`]?.stop();
      this[`_tween${place}`] = null;
    }
    for (const index of [this._preIndex, this._curIndex]) this.#unbind(index);
  }

  _onScrollBegan(): void {
    this.levelBtnEn.node.opacity = 160;
  }

  /** Let go between two games, it comes to rest on the nearer one. */
  _onScrollEnded(): void {
    this.levelBtnEn.node.opacity = 255;
    const { scrollerView, item } = this.ScrollView;
    const index = Math.max(0, Math.min(this.entries.length - 1, Math.round(scrollerView.offset.x / item.width)));
    if (Math.abs(scrollerView.offset.x - index * item.width) > 1) this.ScrollView.scrollToIndex(index, TURN / 2);
    if (index !== this._curIndex) this.#show(index);
  }

  updateBtns(): void {
    const { _curIndex: index, entries } = this;
    const entry = entries[index];
    this.nextBtn.node.active = this.rightFake.active = index < entries.length - 1;
    this.preBtn.node.active = this.leftFake.active = index > 0;
    this.midLb.string = i18n(entry?.btnString ?? '关卡列表');
    this.act_name.string = i18n(entry?.name ?? '');
    this.#peek(this.leftFake, entries[index - 1]);
    this.#peek(this.rightFake, entries[index + 1]);
    this.gp_marks.children.forEach((mark, place) => {
      mark.active = place < entries.length;
      mark.getComponent(GameSprite)!.source = `gameHall/ui/${place === index ? 'paw_on' : 'paw'}`;
    });
    this.#unbind(this._preIndex);
    this.#unbind(index);
    if (entry) NoticeMgr.Ins.addNoticeListener(entry.noticeType, this.levelBtnEn.node, { x: 166, y: 52 });
  }

  #unbind(index: number): void {
    const entry = this.entries[index];
    if (entry) NoticeMgr.Ins.removeNoticeListener(entry.noticeType, this.levelBtnEn.node);
  }

  #peek(node: Node, entry: GameHallEntry | undefined): void {
    if (entry) node.getComponent(GameSprite)!.source = `gameHall/ui/cartridge_${entry.picture}`;
  }

  #turn(side: 1 | -1): void {
    const index = this._curIndex + side;
    if (!this._isActEnd || !this.entries[index]) return;
    this.ScrollView.scrollToIndex(index, TURN);
    this.#leap(side < 0 ? 1 : 2);
    this.#show(index);
  }

  #show(index: number): void {
    this._preIndex = this._curIndex;
    this._curIndex = index;
    this.updateBtns();
    AudioMgr.Ins.playSound(AudioConfig.UI_Switch);
    for (const place of [4, 5] as const) {
      const act = this[`act_${place}`];
      const { y } = act;
      act.y = y - 30;
      this[`_tween${place}`] = tween(act).to(TURN, { y }, easing.backOut).call(() => (this[`_tween${place}`] = null)).start();
    }
  }

  /** Up and down on the key; whoever stands on the button cheers along. */
  #leap(place: 1 | 2): void {
    for (const who of [place, 3] as const) {
      const act = this[`act_${who}`];
      const { y } = act;
      const high = who === 3 ? HIGH / 3 : HIGH;
      this[`_tween${who}`] = tween(act)
        .to(LEAP, { y: y + high }, easing.quadOut)
        .to(LEAP, { y }, easing.quadIn)
        .call(() => (this[`_tween${who}`] = null))
        .start();
    }
  }

  #openLevels(): void {
    const entry = this.entries[this._curIndex];
    if (entry) UIMgr.Ins.open(GameHallRewardView, UILayerType.View, { type: entry.type });
  }
}
