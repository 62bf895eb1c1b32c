import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { PopMgr } from '#client/extension/pop/PopMgr';
import type { ActivityReply } from '#client/module/activity/ActivityModuleEventType';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule } from '#client/module/battle/BattleModule';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';

const BATTLE = EBattleType_Battle_Enum.EBattleTypeActivity;

/** The fights of events. What one has brought shows when it's over, not over its first blow. */
@MVCRegister
export class StageModule extends BaseModule {
  static get Ins() {
    return single(this);
  }

  #won: ActivityReply | null = null;

  override onEnterGame(): void {
    this.needs.add(BattleModule.Ins.setConfig(BATTLE, { openResultView: () => this.#end() }));
    this.needs.listen(BattleMgr.Ins, BATTLE, this.#fight);
  }

  override onExitGame(): void {
    this.#won = null;
  }

  /** Under whose name the next boss fights. */
  nameFight(activity: string): void {
    BattleModule.Ins.getConfig(BATTLE)!.name = activity;
  }

  /** The host's answer, which comes with the fight. */
  keep(reply: ActivityReply): void {
    this.#won = reply;
  }

  #fight(_type: unknown, [uuid]: string[]): void {
    const battle = BattleModule.Ins.getBattleByUUID(uuid!);
    if (battle) battle.bgPath = ResPathUtils.getShuzhiPath('bg_dojo');
    BattleMgr.Ins.startBattle(BATTLE);
  }

  #end(): void {
    const reply = this.#won;
    this.#won = null;
    if (reply?.clientReward?.items.length) EntityDataParser.Ins.handleClientRewardAndCost(reply.clientReward, reply.clientCost, true);
    else PopMgr.Ins.show(i18n('没打过。想想他吹的牛，换几个伙伴再来'));
  }
}
