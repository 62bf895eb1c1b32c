import type { ServerEntry } from '#client/core/entity/BaseEntityParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ListView } from '#client/extension/list/ListView';
import { jump } from '#client/extension/moments/jump';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import { levelOpenings } from '#client/module/player/levelOpenings';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import type { LevelUpRewardP_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { addedUp } from '#client/rules/entries';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

/** So many fit into the house; more are smaller. */
const WINDOWS = 2;

export type Rise = Pick<LevelUpRewardP_PlayerInfo_S2C, 'oldLevel' | 'newLevel'> & { clientReward?: { items: Iterable<ServerEntry> } | null };

/** The player's new level and what came with it: all of it is booked already. */
@RefClass
export class PlayerLevelUpPanel extends BasePanel {
  override skinName = 'resources/prefabs/view/playerLevelUpPanel';
  @child(GameSpine) accessor light!: GameSpine;
  @child(GameLabel) accessor lb_oldLevel!: GameLabel;
  @child(GameLabel) accessor lb_newLevel!: GameLabel;
  @child(ListView) accessor gp_rewards!: ListView;
  @child(Node) accessor gp_unlock!: Node;
  @child(GameSprite) accessor img_captain!: GameSprite;
  @child(GameLabel) accessor lb_module!: GameLabel;
  @child(GameLabel) accessor lb_unlock!: GameLabel;

  /** It fills the screen: any place closes it. */
  override init(): void {
    onTap(this.root, () => this.isSeen && this.close());
  }

  override addEvents(): void {
    jump(this.img_captain.node);
    CommonEffectUtils.holdWhile(this.needs);
  }

  override join(former: Rise, later: Rise): Rise {
    return levelsTogether(former, later);
  }

  override updateView({ oldLevel, newLevel, clientReward }: Rise): void {
    this.light.play('ui_shengxing_chuxian', false, true);
    this.light.setCompleteListener(() => this.light.play('ui_shengxing_xunhuan', true));
    this.img_captain.source = `resources/new_ui/levelUp/${SummonerUtils.getSummonerModel()}`;
    this.lb_oldLevel.string = String(oldLevel);
    this.lb_newLevel.string = String(newLevel);
    const rewards = [...(clientReward?.items ?? [])];
    this.gp_rewards.dataProvider = rewards;
    this.gp_rewards.node.scale = Math.min(1, WINDOWS / Math.max(1, rewards.length));
    const next = levelOpenings().find(({ level }) => level > newLevel);
    this.gp_unlock.active = next !== undefined;
    if (!next) return;
    this.lb_module.string = next.name;
    this.lb_unlock.string = String(next.level);
  }
}

/** Several rises that come at once are shown as one. */
export function levelsTogether(former: Rise, { newLevel, clientReward }: Rise): Rise {
  const items = [former.clientReward, clientReward].flatMap((reward) => [...(reward?.items ?? [])]);
  const sums = addedUp(items.map(({ type = 0, code = 0, num = 0 }) => [type, code, num] as const));
  return { oldLevel: former.oldLevel, newLevel, clientReward: { items: sums.map(([type, code, num]) => ({ type, code, num })) } };
}
