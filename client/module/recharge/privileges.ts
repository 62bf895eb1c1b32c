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
type Privilege = { type: Kind; string: string; rate: number; height: number };

const LINE = 40;
const number = (string: string, rate = 1): Privilege => ({ type: Kind.Number, string, rate, height: LINE });

const PRIVILEGES: Partial<Record<keyof VipLO, Privilege>> = {
  hangUpHours: number('饭盆容量（小时）'),
  hangUpGold: number('挂机金币', 100),
  touchGoldTimes: number('点金手次数'),
  shopRefreshTimes: number('黑市刷新次数'),
  friendMaxNum: number('好友人数'),
  fortressBuyTimes: number('远古遗迹购买次数'),
  canyonBuyTimes: number('狗神保卫战购买次数'),
  guildBossBuyTimes: number('联盟首领购买次数'),
  heroAttr: { type: Kind.Attributes, string: '全体宠物', rate: 100, height: LINE },
};
const SHOWN = 999999;

export type PrivilegeLine = { desc: string; height: number };

/** In the order of the table above, without those that the table's mask hides. */
export function privilegesOf(level: VipLO | null): PrivilegeLine[] {
  const mask = VipLO.get(SHOWN);
  if (!level || !mask) return [];
  return Object.entries(PRIVILEGES).flatMap(([column, privilege]) => {
    const key = column as keyof VipLO;
    const gain = Number(mask[key]) === 1 ? gainOf(privilege, level[key], VipLO.get(0)?.[key]) : null;
    const desc = `<outline color=#000000 width=3><color=#FFFFFF>${i18n(privilege.string)}</color>${gain ? ` <color=#FFD800>${gain}</color>` : ''}</outline>`;
    return gain === null ? [] : [{ desc, height: privilege.height }];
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
