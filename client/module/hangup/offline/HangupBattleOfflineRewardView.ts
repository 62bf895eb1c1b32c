import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { TimerManager } from '#client/core/manager/TimerManager';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameRichText } from '#client/extension/display/GameRichText';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { CommonModule } from '#client/module/common/CommonModule';
import { OrderCommendType } from '#client/module/common/types';
import { HangUpSystemProxy } from '#client/module/hangup/HangUpSystemProxy';
import { bowlContents, isWorthTaking } from '#client/module/hangup/offline/bowl';
import { NightDrive } from '#client/module/hangup/offline/NightDrive';
import { receiveReward } from '#client/module/hangup/receiveReward';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { DealOfflineHangUpR_HangUpSystem_S2C } from '#client/proxy/proto/HangUpSystemProto';
import { addedUp } from '#client/rules/entries';
import { easing } from '#engine/easing';
import { DESIGN_WIDTH } from '#engine/screen';
import { stopTweens, tween } from '#engine/tween';

type Night = DealOfflineHangUpR_HangUpSystem_S2C;

/** The team has driven on through the night. What it has earned lies ready beside what has gathered in the bowl. */
@RefClass
export class HangupBattleOfflineRewardView extends BasePanel {
  override skinName = 'hangup/prefabs/view/hangupBattleOfflineRewardView';
  override useDefaultAnimation = false;
  override isClickMaskerToClose = false;
  @child(GameLabel) accessor lb_level1!: GameLabel;
  @child(GameLabel) accessor lb_level2!: GameLabel;
  @child(GameRichText) accessor lb_desc!: GameRichText;
  @child(GameRichText) accessor lb_desc2!: GameRichText;
  @child(GameLabel) accessor countdownLb!: GameLabel;
  @child(ScrollerListComponent) accessor ScrollView_reward!: ScrollerListComponent<BaseEntityDataLoader>;
  @child(BaseItem) accessor base_item_plus!: BaseItem;
  @child(CommonButtonComponent) accessor blueButton!: CommonButtonComponent;
  readonly #drive = this.part(NightDrive, 'gp_mid');
  #night!: Night;

  override addEvents(): void {
    this.needs.tap(this.blueButton, this.clickToClick);
  }

  override updateView(night: Night): void {
    this.#night = night;
    stopTweens(this.root);
    this.root.x = 0;
    const { oldSectionId, challengeInfo: { sectionId }, time } = night;
    this.lb_level1.string = i18n`第${oldSectionId}关`;
    this.lb_level2.string = i18n`第${sectionId}关`;
    this.lb_desc.string = i18n`你不在的时候，大家一路打过了<color=#FFE27A>${sectionId - oldSectionId}</color>关！`;
    this.lb_desc2.string = i18n`现在大家在<color=#FFE27A>第${sectionId}关</color>等你。`;
    this.countdownLb.string = TimerManager.Ins.getFormatBySecond1(time);
    const rewards = this.#rewards();
    this.ScrollView_reward.dataProvider = rewards;
    this.base_item_plus.node.active = false;
    this.#drive.start(() => this.showReward(rewards));
  }

  /** Whoever joined the team on the way introduces himself; all other news have waited as long. */
  override onClose(): void {
    receiveReward(new SClientReward_GameDef_S2C({ heros: this.#night.clientReward?.heros }));
    CommonModule.Ins.runOrderCommend(OrderCommendType.OnRewardGet);
  }

  /** The best of all is what made the bus stop. */
  showReward(rewards: readonly BaseEntityDataLoader[]): void {
    const best = rewards.reduce((finest, reward) => (reward.color > finest.color ? reward : finest), rewards[0]!);
    const { node } = this.base_item_plus;
    this.base_item_plus.loader = best;
    AudioMgr.Ins.playSound(AudioConfig.UI_Reward_Get);
    const { scale } = node;
    node.active = true;
    node.scale = 0;
    tween(node).to(0.35, { scale }, easing.backOut).start();
  }

  /** One tap takes everything, and the night drives off. */
  clickToClick(): void {
    this.blockTouches();
    if (isWorthTaking()) HangUpSystemProxy.Ins.GetHangUpRewardsRequest([undefined, true]);
    tween(this.root).to(0.6, { x: DESIGN_WIDTH }, easing.circIn).call(() => this.close()).start();
  }

  #rewards(): BaseEntityDataLoader[] {
    const paid = EntityDataParser.Ins.getRewardFromSClientReward(this.#night.clientReward).rewardList.triples;
    return addedUp([...paid, ...bowlContents()]).map(([type, code, num]) => EntityDataLoader.Ins.getDataLoader({ type, code, num })!);
  }
}
