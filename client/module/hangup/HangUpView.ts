import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameLabel } from '#client/extension/components/GameLabel';
import { GameSpine } from '#client/extension/components/GameSpine';
import { BaseView } from '#client/extension/ui/BaseView';
import { ResourceBarComponent } from '#client/module/common/component/ResourceBarComponent';
import { PlayerHeadDataComponent } from '#client/module/player/PlayerHeadDataComponent';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { onTap } from '#engine/tap';

const CURRENCIES = [Currency.EPropertyTypeGold, Currency.EPropertyTypeDiamond] as const;

/** The home screen. */
@RefClass
export class HangUpView extends BaseView {
  override skinName = 'hangup/prefabs/view/hangupView';
  override alwaysCache = true;
  override isPlayDefaultCloseSound = false;
  override isOpaque = true;
  @child(PlayerHeadDataComponent) accessor playerHead!: PlayerHeadDataComponent;
  @child(GameLabel) accessor playerName!: GameLabel;
  @child(GameLabel) accessor lb_fightcap!: GameLabel;
  @child(GameSpine) accessor summoner!: GameSpine;
  @child(ResourceBarComponent) accessor resourceBar!: ResourceBarComponent;

  /** The player's own figure is glad to see him, and answers when it is touched. */
  override init(): void {
    const jump = (): unknown => this.summoner.play('jineng', false, false, 0.1);
    this.summoner.setCompleteListener(() => this.summoner.play(this.summoner.defaultAnimation, true, false, 0.2));
    onTap(this.summoner.node, jump);
    jump();
  }

  override addEvents(): void {
    this.needs.listen(PlayerModule.Ins, PlayerModuleEventType.PlayerInfoUpdate, this.updateView);
    for (const currency of CURRENCIES) this.needs.listen(WalletModule.Ins, currency, this.updateMoney);
  }

  override updateView(): void {
    const { playerInfo } = PlayerModule.Ins;
    if (!playerInfo) return;
    this.playerHead.data = { baseInfo: playerInfo };
    this.playerName.string = playerInfo.name;
    this.lb_fightcap.string = NumberFormatUtils.formatNumStyle1(playerInfo.fightCap);
    this.updateMoney();
  }

  updateMoney(): void {
    this.resourceBar.setData({ data: CURRENCIES.map((code) => [Kind.EEntityTypeMoney, code]) });
  }

  /** The way home is always open: only who leaves the game closes it, through `UIMgr`. */
  override close(): void {}
}

declare module '#client/extension/basecore/ByName' { interface ByName { HangUpView: HangUpView } }
