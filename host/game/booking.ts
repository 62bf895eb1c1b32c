import { PropertyColorLO } from '#client/config/lo/PropertyColorLO';
import type { RewardList } from '#client/config/RewardList';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { SClientCost_GameDef_S2C, SClientReward_GameDef_S2C, type Hero_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { EMailValueType_Mail_Enum } from '#client/proxy/proto/MailProto';
import { redeemRewardP_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { did } from '#host/game/deeds';
import type { LetterValue } from '#host/game/Hooks';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { isRobot } from '#host/game/robots';

/** As the tables write rewards and costs. */
export type Entry = readonly [type: number, code: number, num: number];

/** How one kind of entity is kept. The server module that owns it says so in its hooks. */
export type Holding = {
  owned(player: Player, code: number): number;
  /** Less than nothing takes away. Returns what the client is told instead of the entry itself. */
  add(player: Player, code: number, num: number): Given | void;
};
type Given = { items?: readonly Entry[]; heros?: readonly Hero_GameDef_S2C[] };

/** No message carries more. */
const sum = (owned: number, more: number) => Math.min(owned + more, Number.MAX_SAFE_INTEGER);

function amountOf({ state }: Player, currency: number): number {
  const amount = state.money[currency - 1];
  demand(amount !== undefined, ErrorCode.BadValue);
  return amount;
}

/** Another currency that counts as this one: bound diamonds as diamonds. */
const twinOf = (currency: number): number => PropertyColorLO.find(EEntityType_Common_Enum.EEntityTypeMoney, currency)?.re_code ?? 0;

const money: Holding = {
  owned(player, code) {
    const twin = twinOf(code);
    return amountOf(player, code) + (twin ? amountOf(player, twin) : 0);
  },
  add(player, code, num) {
    player.state.money[code - 1] = sum(amountOf(player, code), num);
  },
};

/** The currencies in which a cost is really paid: the twin goes first. */
function inCash(player: Player, [type, code, num]: Entry): Entry[] {
  const twin = type === EEntityType_Common_Enum.EEntityTypeMoney ? twinOf(code) : 0;
  if (!twin) return [[type, code, num]];
  const first = Math.min(num, amountOf(player, twin));
  return [[type, twin, first] as const, [type, code, num - first] as const].filter(([, , part]) => part > 0);
}

/** How many of each item a player has, by its code. */
export const itemsOf = (player: Player): Record<string, number> => player.part('Items', () => ({}));

const items: Holding = {
  owned: (player, code) => itemsOf(player)[code] ?? 0,
  add(player, code, num) {
    const owned = itemsOf(player);
    owned[code] = sum(owned[code] ?? 0, num);
    if (!owned[code]) delete owned[code];
  },
};

/** What a player lacks of these costs. */
export function missing(player: Player, costs: readonly Entry[]): Entry[] {
  return addedUp(costs).flatMap(([type, code, num]): Entry[] => {
    const owned = holdingOf(player, type).owned(player, code);
    return owned < num ? [[type, code, num - owned]] : [];
  });
}

/** Takes the costs, or refuses when one of them isn't covered. The result belongs into the reply. */
export function pay(player: Player, costs: readonly Entry[]): SClientCost_GameDef_S2C {
  for (const [, , num] of costs) demand(Number.isInteger(num) && num >= 0, ErrorCode.BadValue);
  demand(missing(player, costs).length === 0, ErrorCode.NotEnough);
  const paid = addedUp(costs).flatMap((cost) => inCash(player, cost));
  for (const [type, code, num] of paid) holdingOf(player, type).add(player, code, -num);
  const spent = addedUp(costs).find(([type, code]) => type === EEntityType_Common_Enum.EEntityTypeMoney && code === Currency.EPropertyTypeDiamond);
  if (spent?.[2]) did(player, Deed.ConsumeDiamond, spent[2]);
  return new SClientCost_GameDef_S2C({ items: records(paid) });
}

/** Gives the rewards. The result belongs into the reply: the client books what it finds there. */
export function grant(player: Player, rewards: readonly Entry[]): SClientReward_GameDef_S2C {
  const converted: number[] = [];
  const given = rewards.map((entry): Given => {
    const [type, code, num] = entry;
    demand(Number.isInteger(num) && num > 0, ErrorCode.BadValue);
    const instead = holdingOf(player, type).add(player, code, num);
    converted.push(...(instead?.items ?? []).map(([, item]) => item));
    return instead ?? { items: [entry] };
  });
  return new SClientReward_GameDef_S2C({
    converted,
    items: records(given.flatMap(({ items = [] }) => items)),
    heros: given.flatMap(({ heros = [] }) => heros),
  });
}

/** Gives rewards that no request asked for, now or when the player is in the game the next time. */
export function present(player: Player, rewards: readonly Entry[]): void {
  player.state.gifts.push([...rewards]);
  if (player.game.sessionOf(player)?.inGame) handOver(player);
}

/**
 * Gives rewards to somebody who may be away, such as those of a season: they come as a letter. `mailKind` says what for, by its
 * row in `mails.ts`, whose gaps `values` fill. What answers a request comes with its reply instead.
 */
export function owe(player: Player, mailKind: number, rewards: readonly Entry[], values: readonly LetterValue[] = []): void {
  if (!rewards.length) return;
  if (isRobot(player.id)) grant(player, rewards);
  else for (const send of player.game.hooks('letter')) send(player, mailKind, rewards, values);
}

/** Fills a gap of a letter with a number or a name, the same for every reader. */
export const asItIs = (value: string | number): LetterValue => [EMailValueType_Mail_Enum.EMailValueTypeText, String(value)];

/** Fills a gap of a letter with what the game has named itself: everybody reads it in his language. */
export const inOwnWords = (source: string): LetterValue => [EMailValueType_Mail_Enum.EMailValueTypeCommon, [source, 0]];

/** Books what has waited for the player, and shows it. What can't be booked goes on waiting, and keeps nobody out. */
export function handOver(player: Player): void {
  for (const gift of player.state.gifts.splice(0)) {
    const done = player.game.isolated(`handing over ${JSON.stringify(gift)}`,
      () => player.push(redeemRewardP_PlayerInfo_S2C, { clientReward: grant(player, gift) }));
    if (!done) player.state.gifts.push(gift);
  }
}

/** What a column of a table holds. */
export function entriesOf({ entites }: RewardList): Entry[] {
  return [...entites].map(({ type, code, num }) => [type, code, num]);
}

function holdingOf({ game }: Player, type: number): Holding {
  if (type === EEntityType_Common_Enum.EEntityTypeMoney) return money;
  if (type === EEntityType_Common_Enum.EEntityTypeItem) return items;
  const holding = game.hooks('owns').find((owns) => owns[type])?.[type];
  demand(holding, ErrorCode.BadValue);
  return holding;
}

function records(entries: readonly Entry[]) {
  return entries.map(([type, code, num]) => ({ type, code, num }));
}
