import { PlayerModuleEventType as Event } from '#client/core/constant/moduleEvents';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { jump } from '#client/extension/moments/jump';
import { SubView } from '#client/extension/ui/SubView';
import { intoPurse } from '#client/module/common/entites/intoPurse';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { PlayerModule } from '#client/module/player/PlayerModule';

const HOP = 1.3;

/** The captain's head with his level. When that rises the head hops, and throws into the purse what the level has paid. */
export class CaptainBadge extends SubView {
  override addEvents(): void {
    this.needs.listen(PlayerModule.Ins, Event.PlayerInfoUpdate, this.#update);
    this.needs.listen(PlayerModule.Ins, Event.LevelUp, this.#update);
    this.needs.listen(PlayerModule.Ins, Event.LevelUpRewardPush, (_type, [{ clientReward }]) => {
      const { entites } = EntityDataParser.Ins.getRewardFromSClientReward(clientReward).rewardList;
      HomeMoments.Ins.whenFree(() => {
        jump(this.root, HOP);
        intoPurse(entites, this.root);
      });
    });
    this.#update();
  }

  #update(): void {
    const { playerInfo } = PlayerModule.Ins;
    if (playerInfo) this.root.getComponent(PlayerHeadDataComponent)!.data = { baseInfo: playerInfo };
  }
}
