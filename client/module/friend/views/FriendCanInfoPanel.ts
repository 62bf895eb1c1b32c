import { ConstLO } from '#client/config/ConstLO';
import { FriendCansLO } from '#client/config/lo/FriendCansLO';
import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { CAN_LEVEL_TO_MODULEID } from '#client/core/constant/social';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { CommonModule } from '#client/module/common/CommonModule';
import { TipsAnswer } from '#client/module/common/types';
import { cleanHome } from '#client/module/friend/cleanHome';
import { FriendModule } from '#client/module/friend/FriendModule';
import { FriendProxy } from '#client/module/friend/FriendProxy';
import { dishPicture } from '#client/module/friend/homeland/dishPicture';
import { PowerPurse } from '#client/module/friend/PowerPurse';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { TeamPhotoComponent } from '#client/module/player/items/TeamPhotoComponent';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import type { CanInfo_Friend_S2C } from '#client/proxy/proto/FriendProto';
import type { PublicPlayerInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { dishRewards, HAM, holdingTime } from '#client/rules/friend';
import { Node } from '#engine/Node';

/** A dish, and the home where it is cooked. */
export type DishAt = { canInfo: CanInfo_Friend_S2C; ownerId: number };

const FRESH = 10;

/** What a dish is worth, who holds it, and what the player can do about it. */
@RefClass
export class FriendCanInfoPanel extends BasePanel {
  override skinName = 'friend/prefabs/friendCanInfoPanel';
  @child(Node) accessor shine!: Node;
  @child(GameSprite) accessor img_dish!: GameSprite;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_state!: GameLabel;
  @child(GameLabel) accessor lb_time!: GameLabel;
  @child(ListView) accessor rewardList!: ListView;
  @child(Node) accessor gp_holder!: Node;
  @child(TeamPhotoComponent) accessor formation!: TeamPhotoComponent;
  @child(GameLabel) accessor lb_power!: GameLabel;
  @child(PlayerHeadDataComponent) accessor holderHead!: PlayerHeadDataComponent;
  @child(GameLabel) accessor lb_holder!: GameLabel;
  @child(GameLabel) accessor lb_guard!: GameLabel;
  @child(Node) accessor gp_free!: Node;
  @child(GameLabel) accessor lb_free!: GameLabel;
  @child(CommonButtonComponent) accessor btn_giveup!: CommonButtonComponent;
  @child(ColorCostBtnComponent) accessor btn_speedUp!: ColorCostBtnComponent;
  @child(ColorCostBtnComponent) accessor btn_capture!: ColorCostBtnComponent;
  #purse!: PowerPurse;
  #data!: DishAt;

  override init(): void {
    this.#purse = new PowerPurse(this.root);
    // It costs power, not the ham that stands for it.
    this.btn_capture.notEnoughColor = '#ffffff';
    this.rewardList.setItemComponent(BaseItem);
  }

  override addEvents(): void {
    const { needs } = this;
    needs.tap(this.btn_capture, this.onBtnCaptureCanTap);
    needs.tap(this.btn_giveup, this.onBtnGiveupTap);
    needs.tap(this.btn_speedUp, this.onBtnSpeedUpTap);
    needs.listen(PlayerModule.Ins, PlayerModuleEventType.onPublicPlayerInfoR,
      (_type, [card]) => this.onPublicPlayerDataCome(card as PublicPlayerInfo_PlayerInfo_S2C));
    needs.every(1, () => this.#tick());
    this.#purse.watch(needs);
  }

  override updateView(data: DishAt): void {
    this.#data = data;
    const { canInfo: { level, playerId } } = data;
    const { name, quickCap } = FriendCansLO.get(level)!;
    const isMine = playerId === PlayerModule.Ins.playerInfo?.playerId;
    const section = HangUpModule.Ins.challengeInfo?.sectionId ?? 1;
    this.lb_name.string = name;
    this.img_dish.source = dishPicture(level);
    this.shine.active = !playerId;
    this.lb_state.string = isMine ? i18n('是您的，出锅还要') : playerId ? i18n('已被占领，出锅还要') : i18n('占领后出锅需要');
    this.rewardList.dataProvider = dishRewards(level, section).map(([type, code, num]) => ({ type, code, num }));
    this.gp_free.active = !playerId || isMine;
    this.lb_free.string = isMine ? i18n('别人也会惦记这锅料理，出锅后快来享用！') : i18n('还没有人占着，先到先得！');
    this.gp_holder.active = !this.gp_free.active;
    for (const button of [this.btn_giveup, this.btn_speedUp]) button.node.active = isMine;
    this.btn_capture.node.active = !isMine;
    this.btn_capture.string = playerId ? i18n('抢 夺') : i18n('占 领');
    this.btn_capture.cost = { type: HAM[0], code: HAM[1], num: ConstLO.number('FriendRobCansPower') };
    const [type, code, num] = JSON.parse(quickCap) as [number, number, number];
    this.btn_speedUp.cost = { type, code, num };
    if (this.gp_holder.active) this.#showGuard();
    this.#tick();
  }

  #tick(): void {
    const { level, playerId, openDt } = this.#data.canInfo;
    const left = playerId ? Math.max(openDt - serverTime(), 0) : holdingTime(level);
    this.lb_time.string = left > 0 ? TimerManager.Ins.getFormatBySecond1(left) : i18n('已出锅');
    if (this.btn_speedUp.node.active && left === 0) this.close();
  }

  /** The team that the holder has chosen for dishes of this level. */
  #showGuard(): void {
    const { playerId, level } = this.#data.canInfo;
    this.formation.data = [];
    this.lb_holder.string = '';
    const known = PlayerModule.Ins.getPublicPlayerData(playerId, CAN_LEVEL_TO_MODULEID[level], FRESH, null, this);
    if (known) this.onPublicPlayerDataCome(known);
  }

  onPublicPlayerDataCome({ baseInfo, heroList }: PublicPlayerInfo_PlayerInfo_S2C): void {
    if (baseInfo.playerId !== this.#data.canInfo.playerId || !this.gp_holder.active) return;
    this.holderHead.data = { baseInfo };
    this.lb_holder.string = baseInfo.name;
    this.formation.data = [...heroList];
    this.lb_power.string = NumberFormatUtils.formatNumStyle1(heroList.reduce((sum, { fightCap }) => sum + fightCap, 0));
    this.lb_guard.string = heroList.length ? i18n('打赢守卫，料理就是您的') : i18n('没有守卫，快下手吧');
  }

  /** A free dish is taken at once; whoever holds one is challenged with a team. */
  onBtnCaptureCanTap(): void {
    if (!FriendModule.Ins.isPowerEnough(ConstLO.number('FriendRobCansPower'))) return;
    const { canInfo: { playerId: holderId, level }, ownerId } = this.#data;
    if (holderId) openView('FriendCanFormationView', UILayerType.View, this.#data);
    else FriendProxy.Ins.CaptureCanRequest({ playerId: ownerId, holderId, level }, [{ playerId: ownerId }]);
    this.close();
  }

  onBtnGiveupTap(): void {
    const { level } = this.#data.canInfo;
    CommonModule.Ins.showCommonTip({
      commonTips: i18n('放弃后料理归还主人，消耗的体力不退还。确定放弃吗？'),
      clickCB: ({ type }) => {
        if (type !== TipsAnswer.Confirm) return;
        FriendProxy.Ins.GiveUpCanRequest({ level });
        this.close();
      },
    });
  }

  /** Nobody eats in a messy home. */
  onBtnSpeedUpTap(): void {
    const { level } = this.#data.canInfo;
    const mess = FriendModule.Ins.getMyDisturbInfo();
    if (!mess || mess.beDisturbFlagDic.length) return cleanHome();
    const { type, code, num = 0 } = this.btn_speedUp.cost!;
    CommonModule.Ins.showCommonTip({
      cost: [[type, code, num]],
      costTips: (price) => i18n`花费${price}立即享用该料理`,
      clickCB: (answer) => {
        if (answer.type !== TipsAnswer.Confirm) return;
        FriendProxy.Ins.OpenCanRequest({ level });
        this.close();
      },
    });
  }
}
