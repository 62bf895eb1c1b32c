import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { serverTime } from '#client/core/manager/TimerManager';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityModuleEventType as Event } from '#client/module/activity/ActivityModuleEventType';
import { ActivityProxy } from '#client/module/activity/ActivityProxy';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { listOf } from '#client/module/activity/base/listOf';
import { IceSeller } from '#client/module/activity/events/lanterns/IceSeller';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';

const CODE = Activity.LanternPray;
const SLOTS = 5;
/** On the picture of a boat, and on its name. */
const BADGES = [{ x: 67, y: -53 }, { x: 67, y: 22 }];
/** The festival's star, and the dress that she wears for it. */
const [STAR, DRESS] = [41000501, 10501];
/** Of the seller, beside whom everybody is smaller. */
const SIZE = 0.9;
/** How a boat lies on the water: seconds of a wave, how high it lifts, how far it leans. */
const [WAVE, LIFT, LEAN] = [1.3, 5, 1.2];

/** The lantern festival is a floating market: each of its activities is a boat. */
@RefClass
export class ActLanternEntrance extends ActivityBaseView<typeof CODE> {
  override skinName = 'activity/prefabs/views/lantern/ActLanternEntrance';
  override isOpaque = true;
  override code: number = CODE;
  @child(GameButton) accessor _btn_17!: GameButton;
  @child(GameButton) accessor _btn_18!: GameButton;
  @child(GameButton) accessor _btn_7010!: GameButton;
  @child(GameButton) accessor _btn_7006!: GameButton;
  @child(GameButton) accessor _btn_20!: GameButton;
  @child(GameButton) accessor _btn_19!: GameButton;
  @child(GameButton) accessor _btn_1016!: GameButton;
  @child(GameButton) accessor _btn_43!: GameButton;
  @child(GameButton) accessor _btn_68!: GameButton;
  @child(GameButton) accessor _gp_19_rewards!: GameButton;
  @child(GameLabel) accessor lb_more!: GameLabel;
  @child(Node) accessor gp_more!: Node;
  @child(Node) accessor gp_title!: Node;
  @child(GameLabel) accessor lb_time!: GameLabel;
  @child(HeroDynamicModel) accessor _heroDynamicModel!: HeroDynamicModel;
  @child(GameSpine) accessor _walk_spine!: GameSpine;
  #seller!: IceSeller;

  override init(): void {
    this.#seller = new IceSeller(this._walk_spine, SIZE);
    const boats = [this._btn_17, this._btn_18, this._btn_7010, this._btn_7006, this._btn_20, this._btn_19, this._btn_1016, this._btn_43, this._btn_68];
    boats.forEach(({ node }, place) => rock(node, WAVE + (place % 4) * 0.17));
    const { children } = this.gp_title;
    const title = i18n('清凉夏日');
    const letters = [...title.replaceAll(' ', '')];
    // Where the letters are too many each lantern carries a word.
    const parts = letters.length <= children.length ? letters : title.split(' ');
    children.forEach((lantern, index) => (lantern.find('lb_letter')!.getComponent(GameLabel)!.string = parts[index] ?? ''));
  }

  override initRunData(): void {
    const star = HeroDataLoader.of({ code: STAR });
    star.showAvatar = DRESS;
    this._heroDynamicModel.model = star.model;
    this.#seller.patrol();
  }

  override addEvents(): void {
    super.addEvents();
    const { needs } = this;
    this.#lead(this._btn_17, Activity.Activity6017, 1);
    this.#lead(this._btn_18, Activity.TangYuanEating);
    this.#lead(this._btn_7010, Activity.LanternCommonTask);
    this.#lead(this._btn_7006, Activity.LanternTimeLimitGift);
    this.#lead(this._btn_20, Activity.LanternDailyCommonTask);
    this.#lead(this._btn_43, Activity.LanternFestivalEnvoy);
    this.#lead(this._btn_68, Activity.LanternDailyLogin);
    needs.tap(this._btn_19, () => ActivityModule.Ins.openViewByCode(CODE));
    needs.tap(this._btn_1016, () => ActivityModule.Ins.openViewByCode(Activity.LanternNewRole));
    needs.tap(this._gp_19_rewards, this._onBtn19RewardTap);
    needs.listen(ActivityModule.Ins, Event.LANTERNPRAY_DATA_UPDATE, this._onDataChangeMoveSpine);
    needs.every(1, () => this.#look());
    needs.add(() => this.#seller.stop());
  }

  override updateView(): void {
    this._updateRewards();
    this._btn_1016.node.active = ActivityModule.Ins.isOpen(Activity.LanternNewRole);
    this.decorateTimer(this.lb_time);
  }

  _updateRewards(): void {
    const rewards = listOf(this.data?.rewards);
    for (let index = 0; index < SLOTS; index++) {
      const slot = this._gp_19_rewards.node.children[index];
      if (!slot) continue;
      const [icon, effect] = slot.children as [Node, Node];
      const reward = rewards[index];
      slot.active = icon.active = effect.active = reward !== undefined;
      const entity = reward && (GeneralConfig.getEntityConfigByCode(reward[0], reward[1]) as { icon?: string } | null);
      icon.getComponent(GameSprite)!.source = reward ? ResPathUtils.getShuzhiPath(entity?.icon ?? '') : '';
    }
    this.gp_more.active = rewards.length > SLOTS;
    this.lb_more.string = `+${rewards.length - SLOTS}`;
  }

  _onBtn19RewardTap(): void {
    if (!listOf(this.data?.rewards).length) return PopMgr.Ins.show(i18n('当前无雪糕奖励'));
    ActivityModule.Ins.getCommonReward({ code: CODE });
  }

  _onDataChangeMoveSpine(): void {
    this.#seller.deliver();
  }

  /** Each has a red point of its own, on one of the boat's parts. */
  #lead(button: GameButton, code: number, part = 0): void {
    redPoint(this.needs, NoticeType.makeActivityType(code), button.node.children[part]!, BADGES[part]);
    this.needs.tap(button, () => ActivityModule.Ins.openViewByCode(code));
  }

  /** The next reward is due: the host has put it into the box. */
  #look(): void {
    const next = this.data?.nextDt;
    if (next && serverTime() >= next) ActivityProxy.Ins.GetCommonActivityInfoRequest({ code: CODE }, [{ code: CODE }]);
  }
}

function rock(boat: Node, seconds: number): void {
  tween(boat).by(seconds, { y: LIFT, angle: LEAN }, easing.sineInOut).by(seconds, { y: -LIFT, angle: -LEAN }, easing.sineInOut).repeat(Infinity).start();
}
