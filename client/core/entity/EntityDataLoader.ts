/*
 * Picks the class that answers for an entity's kind and uses it to describe entities and to check
 * whether the player can pay. Loader classes enter a static registry through the decorator, and
 * each lookup creates a fresh loader and initialises it from the reference. Reward lists and cost
 * checks fall back to the base loader for unregistered kinds.
 */
import { RewardList, type Entity, type RewardTriple } from '#client/config/RewardList';
import { BaseEntityDataLoader, type EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';

type LoaderClass = new () => BaseEntityDataLoader;

/** Finds who can answer for an entity, by its kind. */
export class EntityDataLoader {
  static get Ins(): EntityDataLoader {
    return single(this);
  }

  static readonly _registerConfigs = new Dictionary<number, LoaderClass>();

  static registerConfig(type: number, loader: LoaderClass): void {
    this._registerConfigs.setValue(type, loader);
  }

  /** Null for a kind that has no class of its own. */
  getDataLoader(reference: EntityReference): BaseEntityDataLoader | null {
    const type = EntityDataLoader._registerConfigs.getValue(reference.type);
    return type ? initialised(new type(), reference) : null;
  }

  getDataLoaderByTypeCode(type: number, code: number): BaseEntityDataLoader | null {
    return this.getDataLoader({ type, code });
  }

  /**
   * Keeps the order given, and entities of unregistered kinds stay in the list.
   */
  getRewardList(entities: Iterable<EntityReference>): RewardList<BaseEntityDataLoader> {
    return new RewardList(List.fromValues([...entities].map((entity) => this.#loaderOf(entity))));
  }

  checkEnough(costs: readonly RewardTriple[], showTip = false, getWay = EntityGetWayType.Text): boolean {
    return this.checkEntities(costs.map(([type, code, num]) => ({ type, code, num })), showTip, getWay);
  }

  checkEntities(costs: readonly Entity[], showTip = false, getWay = EntityGetWayType.Text): boolean {
    // Owning exactly the cost is enough: 5 covers 5, 4 does not. An unregistered kind counts as 0
    // owned, so a positive cost of it is short. An empty list passes.
    const short = costs.map((cost) => this.#loaderOf(cost)).find(({ hasNum, num }) => hasNum < num);
    if (short && showTip) this.#tellShortage(short, getWay);
    return !short;
  }

  #tellShortage({ entity, name }: BaseEntityDataLoader, getWay: EntityGetWayType): void {
    // The floating message also stands in when `openView` gives a falsy result for the panel.
    const isShown = getWay === EntityGetWayType.Panel && openView('ItemDetailView', UILayerType.View, { entity, showsWays: true, needed: entity.num });
    if (!isShown) PopMgr.Ins.show(i18n`${name}不足`);
  }

  #loaderOf(reference: EntityReference): BaseEntityDataLoader {
    return this.getDataLoader(reference) ?? initialised(new BaseEntityDataLoader(), reference);
  }
}

function initialised(loader: BaseEntityDataLoader, reference: EntityReference): BaseEntityDataLoader {
  loader.init(reference);
  return loader;
}

/** Makes the class answer for a kind of entity. */
export function RegisterEntityLoader(type: number) {
  // Runs when the decorated class is defined, so its module must be loaded before the first lookup
  // of that kind.
  return (loader: LoaderClass, _context: ClassDecoratorContext): void => EntityDataLoader.registerConfig(type, loader);
}

// Set as a side effect of loading this module. No way of telling is passed on, so a shortage found
// through `RewardList` uses the floating message.
RewardList.check = (costs, showTip) => EntityDataLoader.Ins.checkEntities(costs, showTip);
