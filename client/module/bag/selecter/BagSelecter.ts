import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { List } from '#client/extension/basecore/List';
import { BagModule } from '#client/module/bag/BagModule';
import { BAG_ITEM_TYPE, type BagEntry, type BagFilter, type BagSorter, type IBagSelecter } from '#client/module/bag/types/IBagSelecter';
import type { AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { EColorType_Common_Enum as Color, type EEntityType_Common_Enum, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

const COLORS = [
  Color.EColorTypeWhite,
  Color.EColorTypeGreen,
  Color.EColorTypeBlue,
  Color.EColorTypePurple,
  Color.EColorTypeOrange,
  Color.EColorTypeRed,
];
const BY_COLOR: BagFilter[] = [
  { icon: 'ui/common/btn/common_btn_all', chosenImg: 'ui/common/btn/common_img_allxz' },
  ...COLORS.map((key, index) => ({ key, icon: `ui/bag/beibao_btn_pinzhi_${index + 1}`, chosenImg: 'ui/bag/beibao_img_pinzhixz' })),
];

/** Higher colours first; of one colour, whatever there is more of. */
export const byColor = (a: BagEntry, b: BagEntry): number => b.color - a.color || b.num - a.num;
/** As the tables order them. */
const byKind = (a: BagEntry, b: BagEntry): number => a.code - b.code;

/** What most tabs have in common. */
export abstract class BagSelecter implements IBagSelecter {
  abstract readonly desc: string;
  abstract readonly barSource: { up: string; down: string };
  abstract readonly emptyText: string;
  readonly source: Module = Module.HangUpSystem;
  readonly itemType: BAG_ITEM_TYPE = BAG_ITEM_TYPE.ITEM;
  readonly sortScale: number = 1;
  readonly filterConfig = {
    data: BY_COLOR,
    filterFunc: (filter: BagFilter | null | undefined, entry: BagEntry): boolean => !filter?.key || filter.key === entry.color,
  };
  readonly sorters: readonly BagSorter[] = [{ data: '品质', sortFunc: byColor }, { data: '种类', sortFunc: byKind }];

  abstract getAllInfo(): List<BagEntry>;

  showUseBtn(): boolean {
    return true;
  }

  attributesOf(_entry: BagEntry): AttrRow[] {
    return [];
  }
}

/** The items of some kinds, by `EPropType_Prop_Enum`. */
export function itemsOf(isWanted: (kind: number) => boolean): List<BagEntry> {
  return List.fromValues(BagModule.Ins.allItems.filter(({ config }) => config !== null && isWanted(config.type)));
}

/** What stands in records of its own: toys, magicals, runes. */
export function gearOf(type: EEntityType_Common_Enum, records: Iterable<{ code: number; num: number; uuid: string }>): List<BagEntry> {
  return List.fromValues([...records].map((record) => EntityDataLoader.Ins.getDataLoader({ ...record, type, originData: record })!));
}

/** A picture of the tab, whether it is chosen or not. */
export const pictureOf = (source: string): { up: string; down: string } => ({ up: source, down: source });
