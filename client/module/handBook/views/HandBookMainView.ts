/*
 * Runs the main page of the hand book: bookmarks for the types, filter tabs, cards and the score.
 * `#selector` is the type on show; a tap on a bookmark changes it, redraws bookmarks and tabs, and
 * resets the filter, through which the cards are filled. Changes reported by `HandBookModule` take
 * another path: `#pagesChanged` updates single cards in place and lets points fly to the score.
 * Animations register a cleanup in `needs`, so that they don't outlive the view.
 */
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { CommonModule } from '#client/module/common/CommonModule';
import { helpButton } from '#client/module/common/help/helpButton';
import { HandBookItemState, type HandBookEntry } from '#client/module/handBook/HandBookEntry';
import { HandBookEventType } from '#client/module/handBook/HandBookEventType';
import { HandBookModule } from '#client/module/handBook/HandBookModule';
import { HandBookItemComp } from '#client/module/handBook/items/HandBookItemComp';
import { HandBookMainTypeBtnComp } from '#client/module/handBook/items/HandBookMainTypeBtnComp';
import { HandBookUpPartComponent } from '#client/module/handBook/items/HandBookUpPartComponent';
import { HandBookArtifactSelector } from '#client/module/handBook/selectors/HandBookArtifactSelector';
import { HandbookHeroSelector } from '#client/module/handBook/selectors/HandbookHeroSelector';
import { HandBookMagicSelector } from '#client/module/handBook/selectors/HandBookMagicSelector';
import { HandBookSkinSelector } from '#client/module/handBook/selectors/HandBookSkinSelector';
import type { HandBook_Type, IHandBoolSelector, TypeButton } from '#client/module/handBook/selectors/IHandBoolSelector';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';
import { Widget } from '#engine/Widget';
import { clone } from '#prefab/instantiate';

/** In seconds: a page turns, points fly to the others. */
const [TURN, DRIFT] = [0.32, 0.55];
/** However many are collected at once, so many fly. */
const MOST_DRIFTING = 9;
/**
 * The distance of the cards from the top. A type with filters starts 70 lower, which leaves room
 * for the row of tabs.
 */
const [BELOW_SCORE, BELOW_FILTERS] = [322, 392];
/**
 * Where the red point sits on the reward button.
 */
const GIFT_MARK = { x: 34, y: 30 };

/** The stamp collection: all that there is in the game, and what of it the player has had. */
@RefClass
export class HandBookMainView extends BaseView {
  override skinName = 'handBook/prefabs/handBookMainView';
  override isOpaque = true;
  @child(HandBookUpPartComponent) accessor upPart!: HandBookUpPartComponent;
  @child(GameLabel) accessor lb_score!: GameLabel;
  @child(GameLabel) accessor lb_tip!: GameLabel;
  @child(commonProgressBar) accessor bonus_points_pro_bar!: commonProgressBar;
  @child(GameButton) accessor btn_reward!: GameButton;
  @child(ListView, 'ScrollViewNew_MainBtn') accessor types!: ListView<TypeButton>;
  @child(TabBarComponent) accessor list_filter!: TabBarComponent;
  @child(ScrollerListComponent, 'ScrollViewNew') accessor cards!: ScrollerListComponent<HandBookEntry>;
  @child(Node) accessor leaf!: Node;
  @child(Node) accessor driftAnimContent!: Node;
  @child(Node) accessor driftNode!: Node;
  @child(GameSpine) accessor collectEffect!: GameSpine;
  @child(GameButton) accessor btn_help!: GameButton;
  /**
   * The order counts three times: it is the order of the bookmarks, it turns a tapped index into a
   * selector, and it decides which type is looked at first when the page opens.
   */
  readonly #selectors: readonly IHandBoolSelector[] = [
    new HandbookHeroSelector(),
    new HandBookArtifactSelector(),
    new HandBookMagicSelector(),
    new HandBookSkinSelector(),
  ];
  #selector = this.#selectors[0]!;

  override init(): void {
    this.cards.setItemComponent(HandBookItemComp);
    this.types.setItemComponent(HandBookMainTypeBtnComp);
    // The index fits because the bookmarks are mapped from `#selectors` one to one.
    this.types.addItemTouchEvent((_node, index) => this.#choose(this.#selectors[index]!), this);
    // A filter can be taken off again. The index then belongs to no filter, and `#filterBy` shows
    // the whole type.
    this.list_filter.canDisselect = true;
    this.list_filter.onItemSelectCallback = (index) => this.#filterBy(index);
    // The leaf is seen only while a page turns, and `driftNode` is just the pattern from which the
    // flying points are cloned.
    this.leaf.active = this.driftNode.active = false;
  }

  /** It opens on the first type where something waits. */
  override initRunData(data?: { handBookType?: HandBook_Type }): void {
    // `getAllInfo` is taken out of its selector and called without it, so the selectors mustn't
    // use `this` in that method.
    const isDue = ({ getAllInfo }: IHandBoolSelector) => getAllInfo().some(({ handBookState }) => handBookState === HandBookItemState.CanCollect);
    // A type that was asked for comes first, then one where something waits, then the first of
    // all. The type is compared with `===` because `Hero` is 0 and a test for truth would miss it.
    this.#selector = this.#selectors.find(({ handBookType }) => handBookType === data?.handBookType) ?? this.#selectors.find(isDue) ?? this.#selectors[0]!;
  }

  override addEvents(): void {
    helpButton(this.needs, this.btn_help, Module.Hero);
    this.needs.tap(this.btn_reward, () => openView('HandBookScoreRewardView'));
    // The button collects from all four types, not just from the one on show, and the filter plays
    // no part.
    this.needs.tap(this.upPart.btnGet, () => HandBookModule.Ins.collectAll(this.#selectors.flatMap((selector) => selector.getAllInfo())));
    this.needs.listen(CommonModule.Ins, CommonModuleEventType.ItemAccessJump, this.close);
    this.needs.listen(HandBookModule.Ins, HandBookEventType.PagesUpdate, this.#pagesChanged);
    this.needs.listen(HandBookModule.Ins, HandBookEventType.RewardTaken, this.#showScore);
    redPoint(this.needs, NoticeType.Handbook_Hero_Reward, this.btn_reward.node, GIFT_MARK);
  }

  override updateView(): void {
    this.#showScore();
    this.updateCurViewByHandBookType();
  }

  updateCurViewByHandBookType(): void {
    // The data is copied for each drawing, so the mark of the chosen type never gets into the
    // selectors' own `btnData`.
    this.types.dataProvider = this.#selectors.map((selector) => ({ ...selector.btnData, isChooseType: selector === this.#selector }));
    // A type without filters gives an empty list, which also clears the tabs of the type shown
    // before.
    const filters = this.#selector.filterConfig?.data ?? [];
    this.list_filter.setData(filters.map(({ icon, name }, index) => ({ index, icon, text: name })));
    const place = this.cards.node.getComponent(Widget)!;
    place.top = filters.length ? BELOW_FILTERS : BELOW_SCORE;
    // The new distance is applied at once, before the cards are filled.
    place.align();
    // The cards are filled in `#filterBy` alone, which is reached through the callback of the tab
    // bar. This reset is therefore needed for a type without filters too.
    this.list_filter.setIndex(TabBarComponent.NONE);
  }

  #choose(selector: IHandBoolSelector): void {
    // A tap on the current bookmark changes nothing, so the filter and the scroll position stay.
    if (selector === this.#selector) return;
    this.#selector = selector;
    // The new page is drawn before the leaf turns, since it can be seen as soon as the leaf
    // narrows.
    this.updateCurViewByHandBookType();
    this.#turnPage();
  }

  /** The old page swings aside; the new one lies beneath it already. */
  #turnPage(): void {
    this.leaf.active = true;
    const lie = (): void => void (this.leaf.active = false);
    // The first step takes no time and restores the full width, because the turn before left the
    // leaf at 0.
    const turning = tween(this.leaf).to(0, { scaleX: 1 }).to(TURN, { scaleX: 0 }, easing.sineInOut).call(lie).start();
    // If the view goes away in the middle of a turn, the tween is stopped and the leaf hidden, so
    // it can't cover the page later.
    this.needs.add(() => {
      turning.stop();
      lie();
    });
  }

  #filterBy(index: number): void {
    const { filterConfig, sortConfig } = this.#selector;
    const filter = filterConfig?.data[index];
    // `filter` makes a new array before `sort` orders it in place, so a list owned by a module is
    // never reordered.
    this.cards.dataProvider = this.#selector.getAllInfo()
      .filter((entry) => !filter || filterConfig!.filterFunc(filter, entry))
      .sort(sortConfig.defaultSortFunc);
    // Another selection starts at the top, unlike an update in `#pagesChanged`, which leaves the
    // position alone.
    this.cards.scrollerView.scrollToStart();
  }

  /** The cards stay in their places: the next one to collect mustn't run away from the finger. */
  #pagesChanged(): void {
    const stamped: Node[] = [];
    // The list still holds the entries as they were last drawn. Comparing them with the current
    // ones shows which cards have changed.
    this.cards.dataProvider.forEach((former, index) => {
      const entry = HandBookModule.Ins.entry(former.type, former.family);
      // An unchanged card is left alone, so it is neither redrawn nor stamped.
      if (entry.claimed === former.claimed && entry.handBookState === former.handBookState) return;
      this.cards.updateItem(index, entry);
      // A card may have no node at the moment. Its data is then up to date, but it gets no stamp
      // and sends no point.
      const card = this.cards.getItemByIndex(index)?.getComponent(HandBookItemComp);
      // If only the state has changed and nothing was claimed, the new drawing is enough.
      if (!card || entry.claimed === former.claimed) return;
      card.stampDown();
      stamped.push(card.animStartPos);
    });
    // With 12 cards stamped, 9 points fly; the other three cards still get their stamp.
    for (const start of stamped.slice(0, MOST_DRIFTING)) this.#drift(start);
    // One sound serves for the whole batch.
    if (stamped.length) AudioMgr.Ins.playSound(AudioConfig.UI_Equip);
    // The score is refreshed even if no card in this list has changed, because `collectAll` also
    // reaches the other types.
    this.#showScore();
  }

  /** The points fly from the stamp to the others. */
  #drift(start: Node): void {
    // The stamp and the score label live in different parents. Both positions go through world
    // coordinates into `driftAnimContent`, where the flying point is placed.
    const point = this.driftAnimContent.toLocal(start.toWorld({ x: 0, y: 0 }));
    const goal = this.driftAnimContent.toLocal(this.lb_score.node.toWorld({ x: 0, y: 0 }));
    const drop = clone(this.driftNode);
    drop.active = true;
    drop.setPosition(point.x, point.y);
    this.driftAnimContent.addChild(drop);
    const flight = tween(drop).to(DRIFT, { x: goal.x, y: goal.y, scale: 0.6 }, easing.quadIn).call(() => {
      // The point is removed on arrival, and the effect then plays at the place of the score.
      drop.destroy();
      this.collectEffect.node.setPosition(goal.x, goal.y);
      this.collectEffect.play('ui_tujian_01', false, true);
    }).start();
    // If the view goes away first, the flight is stopped and its point destroyed, so the arrival
    // effect isn't played any more.
    this.needs.add(() => {
      flight.stop();
      drop.destroy();
    });
  }

  #showScore(): void {
    const { score, nextReward } = HandBookModule.Ins;
    this.upPart.refresh();
    this.lb_score.string = String(score);
    // When no reward is left the bar gets the score as its own goal and is drawn as score out of
    // score.
    this.bonus_points_pro_bar.init(score, nextReward?.starPoint ?? score);
    // With 80 points and the next reward at 100, 20 are missing. At 100 or more the result is 0 or
    // less, and the tip says that the reward can be fetched. Without a next reward the number is
    // meaningless, so the tip tests for that case first.
    const missing = (nextReward?.starPoint ?? 0) - score;
    this.lb_tip.string = !nextReward ? i18n('奖励全部领完') : missing > 0 ? i18n`再得${missing}分领奖` : i18n('可以领奖了');
  }
}
