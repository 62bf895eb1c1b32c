import { AttributeDescLO } from '#client/config/lo/AttributeDescLO';
import { VipLO } from '#client/config/lo/VipLO';
import { i18n } from '#client/extension/i18n/i18n';
import { Json } from '#client/extension/stream/Json';

/** How a column of the VIP table is written. */
enum Kind {
  Number = 1,
  /** Pairs of attribute and amount. */
  Attributes = 2,
  Switch = 3,
}

/** `rate` divides the value; above 1 it makes a percentage. */
type Privilege = { type: Kind; string: string; rate: number; height: number; picture: string };

const LINE = 104;
/** How large a gain of a few letters is written, and one of many. */
const [SHORT, LONG] = [28, 26];
const number = (string: string, picture: string, rate = 1): Privilege => ({ type: Kind.Number, string, rate, height: LINE, picture });

const PRIVILEGES: Partial<Record<keyof VipLO, Privilege>> = {
  hangUpHours: number('饭盆容量（小时）', 'hours'),
  hangUpGold: number('挂机金币', 'gold', 100),
  touchGoldTimes: number('点金手次数', 'touch'),
  shopRefreshTimes: number('黑市刷新次数', 'shop'),
  friendMaxNum: number('好友人数', 'friends'),
  fortressBuyTimes: number('远古遗迹购买次数', 'ruins'),
  canyonBuyTimes: number('狗神保卫战购买次数', 'canyon'),
  guildBossBuyTimes: number('联盟首领购买次数', 'bosses'),
  heroAttr: { type: Kind.Attributes, string: '全体宠物', rate: 100, height: LINE, picture: 'heroes' },
};
const SHOWN = 999999;

/** Things on a shelf. */
export const PER_SHELF = 3;
/** `more`: beyond what the player has today. `places`: how many of a shelf's it takes, those in many words at least two. */
export type PrivilegeLine = { desc: string; height: number; picture: string; more: string; places: number };

/** In the order of the table above, without those that the table's mask hides. `today`: the player's own level. */
export function privilegesOf(level: VipLO | null, today: VipLO | null = null): PrivilegeLine[] {
  const mask = VipLO.get(SHOWN);
  if (!level || !mask) return [];
  let taken = 0;
  return Object.entries(PRIVILEGES).flatMap(([column, privilege]) => {
    const key = column as keyof VipLO;
    const gain = Number(mask[key]) === 1 ? gainOf(privilege, level[key], VipLO.get(0)?.[key]) : null;
    if (gain === null) return [];
    const { type, string, height, picture } = privilege;
    const desc = `<outline color=#000000 width=3><color=#FFFFFF>${i18n(string)}</color>${
      gain ? `<br/><size=${type === Kind.Attributes ? LONG : SHORT}><color=#FFD800>${gain}</color></size>` : ''
    }</outline>`;
    const more = (today && type === Kind.Number && gainOf(privilege, level[key], today[key])) || '';
    const free = PER_SHELF - (taken % PER_SHELF);
    const places = type !== Kind.Attributes ? 1 : free > 1 ? free : PER_SHELF;
    taken += places;
    return [{ desc, height, picture, more, places }];
  });
}

/** Beyond what everybody has. Null when the level doesn't have it. */
function gainOf({ type, rate }: Privilege, value: number | string, usual: number | string = 0): string | null {
  if (type === Kind.Number) {
    const gain = Number(value) - Number(usual);
    return gain > 0 ? `+${gain / rate}${rate > 1 ? '%' : ''}` : null;
  }
  if (type === Kind.Switch) return value ? '' : null;
  const pairs = Json.parse<[type: number, num: number][]>(String(value)) ?? [];
  const gains = pairs.flatMap((
    [attribute, num],
    place,
  ) => (num > 0 ? `${AttributeDescLO.get(attribute)?.shortDesc ?? ''}+${num / rate}${place ? '%' : ''}` : []));
  return gains.length ? gains.join(i18n('，')) : null;
}
