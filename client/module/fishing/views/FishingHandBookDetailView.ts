import type { FishHandbookLO } from '#client/config/lo/FishHandbookLO';
import { FishingGroundLO } from '#client/config/lo/FishingGroundLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { FishingEventType as Event } from '#client/module/fishing/FishingEnum';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { FishingHandBookChapterItem } from '#client/module/fishing/items/FishingHandBookChapterItem';
import { FishingHandBookItemRenderComponent } from '#client/module/fishing/items/FishingHandBookItemRenderComponent';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

/** Who lives where, and what one has learnt from whom: a chapter for each ground. */
@RefClass
export class FishingHandBookDetailView extends BasePanel {
  override skinName = 'fishing/prefabs/fishingHandBookDetailView';
  @child(ScrollerListComponent, 'list_book') accessor content!: ScrollerListComponent<FishHandbookLO>;
  @child(ScrollerListComponent) accessor list_chapter!: ScrollerListComponent<FishingGroundLO>;
  @child(GameButton) accessor btn_list!: GameButton;
  @child(GameButton) accessor btn_next!: GameButton;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor progress_lb!: GameLabel;
  @child(commonProgressBar) accessor fish_progress_bar!: commonProgressBar;
  @child(Node) accessor block_click_node!: Node;
  @child(GameSpine) accessor active_effect!: GameSpine;
  @child(GameLabel) accessor lb_active_success!: GameLabel;
  _currentChapterId = 0;
  _activeTween: Tween<Node> | null = null;
  _boxShakeTw: Tween<Node> | null = null;

  override init(): void {
    this.content.setItemComponent(FishingHandBookItemRenderComponent);
    this.list_chapter.setItemComponent(FishingHandBookChapterItem);
    this.list_chapter.addItemTouchEvent((_node, index) => this.#turnTo(FishingGroundLO.store.getValues()[index]!.id), this);
    this._onShowChapter(false);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_next, this.#next);
    this.needs.tap(this.btn_list, () => this._onShowChapter(!this.block_click_node.active));
    this.needs.tap(this.block_click_node.getComponent(GameButton)!, this._onScaleNodeTouchEndHandler);
    this.needs.listen(FishingModule.Ins, Event.HandBookActive, this._onRefreshInfo);
    this.needs.listen(FishingModule.Ins, Event.HandBookLook, this._onFishLookOverFishUpdateHandler);
  }

  override updateView(): void {
    if (!FishingModule.Ins.fishHandBookMap.contains(this._currentChapterId)) this._currentChapterId = this.#firstChapter;
    this.lb_name.string = FishingGroundLO.get(this._currentChapterId)?.name ?? '';
    this._updateProgress();
    this._updateList();
    this._checkNotice();
    FishingModule.Ins.lookAtFish(this.#pages.map(({ code }) => code));
  }

  _onRefreshInfo(_type: unknown, [code]: readonly [code: number]): void {
    this._playActiveSuccess();
    const place = this.content.dataProvider.findIndex((page) => page.code === code);
    if (place <= 0) return this.updateView();
    this.content.updateItem(place, this.content.dataProvider[place]!);
    if (!FishingModule.Ins.fishHandBookMap.getValue(this._currentChapterId)) this._currentChapterId = 0;
    this._checkNotice();
    this._updateProgress();
    this._updateList();
  }

  _playActiveSuccess(): void {
    const { active_effect: effect, lb_active_success: caption } = this;
    effect.node.active = true;
    effect.setCompleteListener(() => {
      effect.setCompleteListener(null);
      effect.node.active = false;
      caption.node.opacity = 0;
    });
    effect.play('ui_jhcg', false, true);
    this._activeTween ??= tween(caption.node).to(0, { opacity: 0 }).delay(0.5).to(0.5, { opacity: 255 }).to(1, { opacity: 0 });
    this._activeTween.start();
  }

  _onScaleNodeTouchEndHandler(): void {
    this._onShowChapter(false);
  }

  _onFishLookOverFishUpdateHandler(): void {
    this._checkNotice();
  }

  _onShowChapter(isShown: boolean): void {
    this.list_chapter.node.parent!.active = this.block_click_node.active = isShown;
    if (isShown) this.list_chapter.dataProvider = FishingGroundLO.store.getValues();
  }

  /** Somebody waits in another chapter. */
  _checkNotice(): void {
    const { fishingHistoryInfoMap, fishCodeMapChapter } = FishingModule.Ins;
    const isElsewhere = fishingHistoryInfoMap.getValues().some(({ code, isActive }) =>
      !isActive && fishCodeMapChapter.getValue(code) !== this._currentChapterId
    );
    if (isElsewhere) NoticeMgr.Ins.addNoticeImg(this.btn_list.node);
    else NoticeMgr.Ins.removeNoticeImg(this.btn_list.node);
  }

  _updateProgress(): void {
    const { curValue, maxValue } = FishingModule.Ins.getHandBookProgressValueByChapterCode(this._currentChapterId);
    this.progress_lb.string = i18n`收集进度 ${curValue}/${maxValue}`;
    this.fish_progress_bar.curValue = maxValue ? curValue / maxValue : 0;
  }

  _updateList(): void {
    this.content.dataProvider = this.#pages;
  }

  /** Where somebody waits to be looked at, or else where the player fishes. */
  get #firstChapter(): number {
    const { fishingHistoryInfoMap, fishingHandBookLookFish, fishCodeMapChapter, fishingInfo } = FishingModule.Ins;
    const waiting = fishingHistoryInfoMap.getValues().find(({ code, isActive }) => !isActive || !fishingHandBookLookFish[code]);
    return (waiting && fishCodeMapChapter.getValue(waiting.code)) ?? fishingInfo?.sceneId ?? 1;
  }

  get #pages(): readonly FishHandbookLO[] {
    return FishingModule.Ins.fishHandBookMap.getValue(this._currentChapterId) ?? [];
  }

  #turnTo(chapter: number): void {
    this._currentChapterId = chapter;
    this._onShowChapter(false);
    this.content.hasPlayAnimation = false;
    this.updateView();
  }

  #next(): void {
    const chapters = [...FishingGroundLO.store.getKeys()];
    this._boxShakeTw ??= tween(this.btn_next.node).to(0.08, { angle: 10 }, easing.sineInOut).to(0.16, { angle: -10 }, easing.sineInOut).to(0.08, { angle: 0 });
    this._boxShakeTw.start();
    this.#turnTo(chapters[(chapters.indexOf(this._currentChapterId) + 1) % chapters.length]!);
  }
}
