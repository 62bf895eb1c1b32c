import type { ServerEntry } from '#client/core/entity/BaseEntityParser';
import { HeroEntityParser } from '#client/core/entity/HeroEntityParser';
import { ItemEntityParser } from '#client/core/entity/ItemEntityParser';
import '#client/core/entity/MoneyEntityParser';
import { entityParsers, type ParserClass } from '#client/core/entity/RegisterEntityParser';
import { ServerCostList } from '#client/core/entity/ServerCostList';
import { ServerRewardList } from '#client/core/entity/ServerRewardList';
import { single } from '#client/extension/basecore/Single';
import type { SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

type Given<T> = Partial<T> | null | undefined;

/** Books what the server's replies give and take. */
export class EntityDataParser {
  static get Ins(): EntityDataParser {
    return single(this);
  }

  static readonly _registerConfigs = entityParsers;

  static registerConfig(type: number, parser: ParserClass): void {
    this._registerConfigs.setValue(type, parser);
  }

  /** Nothing that was booked is kept on the device. */
  loadCacheData(): void {}

  /** Costs count at once, rewards when the reward view has closed, or at once where none opens. What has cost something waits there for a tap. */
  handleClientRewardAndCost(
    clientReward: Given<SClientReward_GameDef_S2C>,
    clientCost: Given<SClientCost_GameDef_S2C>,
    showView = true,
    _unused?: unknown,
    viewParameters?: object,
  ): void {
    const costs = new ServerCostList();
    for (const entry of clientCost?.items ?? []) parserOf(entry).getCostList([entry], costs);
    costs.handleClientCost();
    const rewards = this.getRewardFromSClientReward(clientReward);
    if (rewards.length) rewards.handleClientReward(showView, costs.length ? { waits: true, ...viewParameters } : viewParameters);
  }

  getRewardFromSClientReward(clientReward: Given<SClientReward_GameDef_S2C>): ServerRewardList {
    const rewards = HeroEntityParser.getRewardList(clientReward?.heros, new ServerRewardList());
    for (const entry of clientReward?.items ?? []) parserOf(entry).getRewardList([entry], rewards);
    const converted = new Set(clientReward?.converted);
    for (const { entity } of rewards.parsers) if (converted.has(entity.code)) entity.isConverted = true;
    return rewards;
  }
}

/** Kinds without a parser go the way of the items: the milestone is raised, and the bag keeps what belongs to it. */
function parserOf({ type = 0 }: ServerEntry): ParserClass {
  return entityParsers.getValue(type) ?? ItemEntityParser;
}
