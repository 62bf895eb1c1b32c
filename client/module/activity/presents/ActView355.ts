/*
 * Lets the player pick a hero and a present, gives it, and moves her along the bench in proportion
 * to her intimacy. The two indices hold the choice, and updateView rebuilds heroes, presents and
 * bench from the config and the activity's records. A present goes from the button through an
 * animation to #send, past a question if nothing more can be earned, and on to the operation;
 * commonOperationHandle closes the round. #giving is set all that time and locks the button, so a
 * round that ends early has to pass through #release as well.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { logger } from '#client/extension/log/logger';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityModuleEventType as Event, type ActivityReply, type ActivityRequest } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import type { GiftCard } from '#client/module/activity/presents/ActView355GiftItem';
import type { Guest } from '#client/module/activity/presents/ActView355HeroItem';
import type { Thanks } from '#client/module/activity/presents/ActView355StepItem';
import { CommonModule } from '#client/module/common/CommonModule';
import { TipsAnswer } from '#client/module/common/types';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { GuestRow, Intimacy } from '#client/rules/presents';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

type Look = { bigBgSource: string; isShowGiveBtnLb: boolean; roleModuleY: number; giveSpineSource: string; giveSpineAniName: string };
const CODE = Activity.IWD_IntimacyGift;
/**
 * Looks by activity code; a code without an entry falls back to the one of CODE.
 */
const LOOKS: Readonly<Record<number, Look>> = {
  [CODE]: {
    bigBgSource: 'activity/new_ui/355/quay',
    isShowGiveBtnLb: true,
    roleModuleY: -54,
    giveSpineSource: 'resources/spine/new_ui/ui_shengxing/ui_shengxing',
    giveSpineAniName: 'ui_shengxing_chuxian',
  },
};
/** Where a hero sits at first, and beside the captain. */
const [FAR, NEAR] = [-236, 92];
const HEROES_SAY = ['再坐近一点…', '今天的风真好。', '这个位置给你留着。', '你怎么知道我喜欢这个？'];

/** A bench is the measure: with each present she moves nearer to the captain. */
@RefClass
export class ActView355 extends ActivityBaseView<typeof CODE> {
  override skinName = 'activity/prefabs/views/ActView355';
  override readonly code = CODE;
  @child(GameSprite) accessor _BG!: GameSprite;
  @child(RoleSpine) accessor _role_model!: RoleSpine;
  @child(RoleSpine) accessor captain!: RoleSpine;
  @child(GameSpine) accessor _role_spine!: GameSpine;
  @child(GameButton) accessor _btn_give!: GameButton;
  @child(Node) accessor lb_give!: Node;
  @child(GameLabel) accessor _lb_desc!: GameLabel;
  @child(GameLabel) accessor lb_intimacy!: GameLabel;
  @child(GameLabel) accessor _showTipsNode!: GameLabel;
  @child(ListView) accessor list_heroes!: ListView<Guest>;
  @child(ListView) accessor list_gifts!: ListView<GiftCard>;
  @child(ListView) accessor list_steps!: ListView<Thanks>;
  @child(GameButton) accessor btn_help!: GameButton;
  heroArray: { code: number }[] = [];
  curHeroItemIndex = 0;
  giftArray: { reward: RewardTriple; initmacy: number }[] = [];
  /**
   * -1 means that no present is chosen: giftArray then yields undefined, which the give button and
   * the tip both check.
   */
  curGiftItemIndex = -1;
  maxIntimacy = 0;
  allFinishReceiveFlag = false;
  /** Her intimacy just before a present, and who she was. */
  preNum = 0;
  preCode = 0;
  private _tisTween: object | null = null;
  /** For whom a present is under way: it goes to her, whatever is tapped meanwhile. */
  #giving: { id: number; itemId: number; gift: number } | null = null;

  override addEvents(): void {
    super.addEvents();
    this.needs.tapItem(this.list_heroes, (_node, index) => this._onHeroListItemTap(index, true));
    this.needs.tapItem(this.list_gifts, (_node, index) => this.#chooseGift(index));
    this.needs.tap(this._btn_give, this._onClickGiveBtn);
    this.needs.tap(this.btn_help, this.showHelp);
  }

  /**
   * Clearing #giving here also stops a present whose animation is still playing, because #send
   * does nothing without it.
   */
  override removeEvents(): void {
    this._stopTipsTween();
    stopTweens(this._role_model.node);
    this.#release();
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    if (!this.info || !this.data) return logger.log('没有活动数据,code:', this.code);
    this._stopTipsTween();
    const look = LOOKS[this.code] ?? LOOKS[CODE]!;
    this._BG.source = look.bigBgSource;
    this.lb_give.active = look.isShowGiveBtnLb;
    this._role_spine.source = look.giveSpineSource;
    this._role_spine.node.active = false;
    // The sayings go round: with 4 of them, the hero at index 4 gets the first again.
    this._lb_desc.string = i18n(HEROES_SAY[this.curHeroItemIndex % HEROES_SAY.length]!);
    this.heroArray = this.#rows.map(([code]) => ({ code }));
    this.giftArray = this.#row[1].map(([reward, initmacy]) => ({ reward, initmacy }));
    this.maxIntimacy = Math.max(...this.#rows.flatMap(([, , steps]) => steps.map(([, need]) => need)));
    // An update drops the chosen present, since another hero may have other ones. That is why
    // #giving remembers the index for the time after the reply.
    this.curGiftItemIndex = -1;
    // True once the chosen hero has reached her last step; #send then asks before it spends
    // anything.
    this.allFinishReceiveFlag = this.#intimacyOf(this.#row[0]) >= this.#most;
    this.#drawHeroes();
    this.#drawGifts();
    this.#drawBench(look);
  }

  _onHeroListItemTap(index: number, selected: boolean): void {
    // A tap on the hero already chosen must not reach updateView, which would drop the chosen
    // present.
    if (!selected || index === this.curHeroItemIndex) return;
    this.curHeroItemIndex = index;
    this.updateView();
  }

  _onClickGiveBtn(): void {
    const gift = this.giftArray[this.curGiftItemIndex];
    if (!gift) return PopMgr.Ins.show(i18n('请先选择赠送道具'));
    // The lock is tested first, so a second tap during a round does not even check the stock.
    if (this.#giving || !EntityDataLoader.Ins.checkEnough([gift.reward], true)) return;
    const id = this.#row[0];
    // Set before the animation starts, so taps during it are already locked out and #send knows
    // the hero and item of this tap.
    this.#giving = { id, itemId: gift.reward[1], gift: this.curGiftItemIndex };
    UIUtils.setGrey(this._btn_give.node, true);
    this._role_spine.node.active = true;
    this._role_spine.playThen((LOOKS[this.code] ?? LOOKS[CODE]!).giveSpineAniName, () => {
      this._role_spine.node.active = false;
      this.#send(gift.reward);
    });
  }

  /** The gain rises from its present. */
  _showTips(): void {
    // A tip that is still rising is cut off, so the node starts again from its first position.
    this._stopTipsTween();
    const gift = this.giftArray[this.curGiftItemIndex];
    if (!gift) return;
    const { node } = this._showTipsNode;
    this._showTipsNode.string = `+${gift.initmacy}`;
    // The cards are 170 apart, so the tip starts at x = -251 for index 0, -81 for index 1 and 89
    // for index 2.
    Object.assign(node, { x: 170 * this.curGiftItemIndex - 251, y: -300, scale: 0, opacity: 255, active: true });
    this._tisTween = node;
    tween(node).to(1, { scale: 1 }, easing.backOut).start();
    // Runs beside the scaling on the same node, which works because they change different
    // properties. It climbs from -300 to -140 in 1.5 seconds, waits 0.1 and fades in 0.3, then
    // hides the node.
    tween(node).by(1.5, { y: 160 }, easing.sineOut).delay(0.1).to(0.3, { opacity: 0 }).call(() => this._stopTipsTween()).start();
  }

  _stopTipsTween(): void {
    // The node is the target of both tweens, so one call ends them together.
    if (this._tisTween) stopTweens(this._tisTween);
    this._tisTween = null;
    this._showTipsNode.node.active = false;
  }

  override commonOperationHandle(type: Event, values: [[ActivityRequest], ActivityReply]): void {
    super.commonOperationHandle(type, values);
    const given = this.#giving;
    // Replies for other activities pass by here, and so does a reply that comes when no present is
    // under way.
    if (values[0][0].code !== this.code || !given) return;
    this.#release();
    // The same present again is one tap away.
    this.#chooseGift(given.gift);
    // Comes after the choice is restored, because the tip takes its number and its place from the
    // chosen present.
    this._showTips();
  }

  #send(cost: RewardTriple): void {
    const given = this.#giving;
    // The view may have been closed or hidden during the animation; then the round ends and
    // nothing is sent.
    if (!given || !this.visible) return this.#release();
    const { id, itemId } = given;
    const record = this.#records.find((each) => each.id === id);
    // A hero without a record has had no present yet and counts as 0.
    this.preNum = record?.intimacy ?? 0;
    if (record) this.preCode = id;
    // Wrapped in a function so that it can run at once or wait for the player's answer. The second
    // callback lifts the lock where commonOperationHandle does not get to do it.
    const give = (): void => this.needs.answer(() => this.operate({ id, itemId }), () => this.#release());
    if (!this.allFinishReceiveFlag) return give();
    CommonModule.Ins.showCommonTip({
      costTips: (price) => i18n`花费${price}。此女神亲密度已达最大值，后续无奖励，是否继续赠送物品？`,
      cost: [cost],
      source: 'ActView355',
      // An answer other than Confirm gives up the present and frees the button.
      clickCB: ({ type }) => (type === TipsAnswer.Confirm ? give() : this.#release()),
    });
  }

  /**
   * Harmless when nothing is under way, so it can be called on any way out.
   */
  #release(): void {
    this.#giving = null;
    UIUtils.setGrey(this._btn_give.node, false);
  }

  #chooseGift(index: number): void {
    this.curGiftItemIndex = index;
    this.#drawGifts();
  }

  #drawHeroes(): void {
    this.list_heroes.dataProvider = this.heroArray.map(({ code }, index) => ({
      code,
      intimacy: this.#intimacyOf(code),
      isChosen: index === this.curHeroItemIndex,
    }));
  }

  #drawGifts(): void {
    this.list_gifts.dataProvider = this.giftArray.map((gift, index) => ({ ...gift, isChosen: index === this.curGiftItemIndex }));
  }

  #drawBench({ roleModuleY }: Look): void {
    const [code, , steps] = this.#row;
    const intimacy = this.#intimacyOf(code);
    const loader = new HeroDataLoader();
    loader.init({ type: 2, code, num: 1 });
    // Has to be compared before the next line overwrites the source.
    const isNew = this._role_model.source !== loader.model;
    this._role_model.source = loader.model;
    this.captain.source = SummonerUtils.getSummonerSkinPath();
    const { node } = this._role_model;
    // The share of the way is capped at 1, so she never passes NEAR. With 50 of 100 she sits at
    // -236 + 328 × 0.5 = -72, and from 100 on at 92.
    const x = FAR + (NEAR - FAR) * Math.min(1, intimacy / this.#most);
    // A slide still running, perhaps for the hero shown before, would otherwise go on changing x.
    stopTweens(node);
    node.y = roleModuleY;
    // Another hero appears at her place at once; the same one slides there, which shows the gain
    // of a present.
    if (isNew) node.x = x;
    else tween(node).to(0.6, { x }, easing.sineInOut).start();
    this.lb_intimacy.string = `${intimacy}/${this.#most}`;
    // A step shows just the last of its rewards, and it counts as taken when the need is met
    // exactly.
    this.list_steps.dataProvider = steps.map(([, need, rewards]) => ({ need, reward: rewards.at(-1)!, isTaken: intimacy >= need }));
  }

  get #rows(): readonly GuestRow[] {
    // Relies on info being loaded, so updateView checks it before it reads any row.
    return this.info!.config;
  }

  get #row(): GuestRow {
    // An index beyond the end falls back to the first row; the config needs at least one.
    return this.#rows[this.curHeroItemIndex] ?? this.#rows[0]!;
  }

  get #most(): number {
    // Takes the last step as the highest, so the steps must rise, and a row without steps would
    // fail here.
    return this.#row[2].at(-1)![1];
  }

  /** The list comes as an object when it is empty. */
  get #records(): Intimacy[] {
    // Object.values reads an array and an object alike, and the filter leaves out entries that are
    // not records, such as plain numbers.
    return Object.values(this.data ?? {}).filter((each): each is Intimacy => typeof each === 'object' && each !== null && 'intimacy' in each);
  }

  #intimacyOf(code: number): number {
    return this.#records.find(({ id }) => id === code)?.intimacy ?? 0;
  }
}

/** Somebody has presents that he can give. */
function hasPresent(code: typeof CODE): boolean {
  const rows = ActivityModule.Ins.getInfo(code)?.config ?? [];
  // Looks through the presents of the first row; one that is owned in its full number is enough.
  // Without a config the answer is false.
  return (rows[0]?.[1] ?? []).some(([[type, item, num]]) => (EntityDataLoader.Ins.getDataLoaderByTypeCode(type, item)?.hasNum ?? 0) >= num);
}

@RegisterActConfig(CODE)
export class ActConfig355 implements ActConfig {
  view = ActView355;
  moduleInfo = { noticeFunc: hasPresent };
}
