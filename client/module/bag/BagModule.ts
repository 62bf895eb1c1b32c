import { Holdings } from '#client/core/entity/Holdings';
import { ItemDataLoader } from '#client/core/entity/loaders/ItemDataLoader';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import { ListenerRegistry, type EventHandler } from '#client/extension/eventListener/Listener';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { BagModuleEventType as Event } from '#client/module/bag/BagModuleEventType';
import { BagProxy } from '#client/module/bag/BagProxy';
import { isDue } from '#client/module/bag/isDue';
import { CommonModule } from '#client/module/common/CommonModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import type { CompoundR_Bag_S2C, UsePropR_Bag_S2C } from '#client/proxy/proto/BagProto';
import { EEntityType_Common_Enum, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

const ITEM = EEntityType_Common_Enum.EEntityTypeItem;
type BagEvents = {
  [Event.Add]: [code: number, num: number];
  [Event.Remove]: [code: number, num: number];
  [Event.Update]: [];
  [Event.Refresh]: [];
  [Event.UseBagItem]: [reply: UsePropR_Bag_S2C];
  [Event.CompoundBagItem]: [reply: CompoundR_Bag_S2C];
};
type ItemCount = { type?: number; code?: number; num?: number };

/** The player's items. Rewards and costs reach it through the entity parser of items. */
@MVCRegister
export class BagModule extends BaseModule<BagEvents> {
  static get Ins() {
    return single(this);
  }

  /** By code; nothing that there is none of. Below 0 while the player pays with what he hasn't been shown yet. */
  readonly #counts = new Map<number, number>();
  readonly #watchers = new ListenerRegistry();

  override onEnterGame(): void {
    BagProxy.Ins.GetPlayerItemRequest();
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.Bag, openBag));
    NoticeMgr.Ins.registerCB(NoticeType.bagItemRedpoint, () => this.allItems.some(isDue), this, Module.Bag);
    NoticeMgr.Ins.setChildType(NoticeType.bagEntryRedpoint, [NoticeType.bagItemRedpoint]);
  }

  override onExitGame(): void {
    this.#counts.clear();
  }

  /** All there is, as the server has it. */
  initItems(items: Iterable<ItemCount>): void {
    const before = [...this.#counts.keys()];
    this.#counts.clear();
    for (const { code = 0, num = 0 } of items) this.#counts.set(code, num);
    for (const code of new Set([...before, ...this.#counts.keys()])) this.#watchers.dispatch(code, [this.getItemNumByID(code)]);
    this.dispatchEvent(Event.Refresh);
    this.#tellUpdate();
  }

  get allItems(): List<ItemDataLoader> {
    return List.fromValues([...this.#counts].filter(([, num]) => num > 0).map(([code, num]) => {
      const item = new ItemDataLoader();
      item.init({ type: ITEM, code, num });
      return item;
    }));
  }

  getItemNumByID(code: number): number {
    return Math.max(this.#counts.get(code) ?? 0, 0);
  }

  addItem({ type, code = 0, num = 0 }: ItemCount): void {
    if (type !== ITEM) return;
    this.#change(code, num);
    this.dispatchEvent(Event.Add, code, num);
  }

  removeItem({ type, code = 0, num = 0 }: ItemCount): void {
    if (type !== ITEM) return;
    this.#change(code, -num);
    this.dispatchEvent(Event.Remove, code, num);
  }

  /** The handler hears of each change of one item's count, with the new one. Gives back what ends it. */
  addItemListen(code: number, handler: EventHandler, owner: unknown): () => void {
    this.#watchers.add(code, handler, owner);
    return () => this.removeItemListen(code, handler, owner);
  }

  removeItemListen(code: number, handler: EventHandler, owner: unknown): void {
    this.#watchers.remove(code, handler, owner);
  }

  #change(code: number, by: number): void {
    const num = (this.#counts.get(code) ?? 0) + by;
    if (num) this.#counts.set(code, num);
    else this.#counts.delete(code);
    this.#watchers.dispatch(code, [this.getItemNumByID(code)]);
    this.#tellUpdate();
  }

  #tellUpdate(): void {
    this.dispatchEvent(Event.Update);
    Holdings.Ins.dispatchEvent('changed');
    NoticeMgr.Ins.updateNotice(NoticeType.bagItemRedpoint);
  }
}

const openBag = (): void => CommonModule.Ins.switchMainState(Module.Bag, true);
