import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import type { List } from '#client/extension/basecore/List';
import type { AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import type { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

/** What kind of entry a pocket holds. */
export enum BAG_ITEM_TYPE {
  ITEM,
  ARTIFACT,
  MAGICAL,
  RUNE,
}

export type BagEntry = BaseEntityDataLoader<any, any>;
/** `key`: the colour that it lets through; without one everything passes. */
export type BagFilter = { key?: number; icon: string; chosenImg: string };
export type BagSorter = { data: string; sortFunc(a: BagEntry, b: BagEntry): number };

/** A tab of the bag: what belongs to it, and how it can be looked through. */
export interface IBagSelecter {
  readonly desc: string;
  readonly barSource: { up: string; down: string };
  readonly itemType: BAG_ITEM_TYPE;
  readonly sortScale: number;
  readonly filterConfig: { data: readonly BagFilter[]; filterFunc(filter: BagFilter | null | undefined, entry: BagEntry): boolean };
  readonly sorters: readonly BagSorter[];
  readonly emptyText: string;
  /** The feature that brings most of it. */
  readonly source: Module;
  getAllInfo(): List<BagEntry>;
  showUseBtn(): boolean;
  /** What it adds to whoever wears it. */
  attributesOf(entry: BagEntry): AttrRow[];
}
