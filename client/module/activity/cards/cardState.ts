import { VipUpgradeLO } from '#client/config/lo/VipUpgradeLO';
import type { RewardTriple } from '#client/config/RewardList';
import { BTN_COLOR } from '#client/core/constant/screen';
import { serverTime } from '#client/core/manager/TimerManager';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import type { Claim } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { buyGift, priceOf } from '#client/module/activity/base/buyGift';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { cardBonus, cardDaysLeft, cardRewards, cardRuns, isForLife, validityOf, type Card, type CardCode } from '#client/rules/cards';

const HOUR = 3600;

/** How the player stands with a card; null before the server has told. */
export function cardOf(code: CardCode) {
  const info = ActivityModule.Ins.getInfo(code);
  const data = ActivityModule.Ins.getData(code);
  if (!info || !data) return null;
  const { config } = info;
  const now = serverTime();
  const days = isForLife(config) ? 0 : validityOf(config);
  return {
    config,
    data,
    runs: cardRuns(config, data, now),
    isTaken: Boolean(isForLife(config) ? data.isGift : data.giftDt),
    /** How long it lasts, and still does; 0 for life. */
    days,
    daysLeft: cardDaysLeft(days, data.buyDt, now),
  };
}

/** What the card brings at once, and what every day; the lifelong one also sends letters, the richer the VIP. */
export function shownRewards(code: CardCode, card: Card | undefined): { atOnce: RewardTriple[]; daily: RewardTriple[] } {
  const { atOnce, daily } = card ? cardRewards(card) : { atOnce: [], daily: [] };
  return { atOnce, daily: code === Activity.WholeLifeCard ? [...lettersOfLifelongCard(), ...daily] : daily };
}

export function lettersOfLifelongCard(): RewardTriple[] {
  return VipUpgradeLO.get(PlayerModule.Ins.playerVip.vipLevel || 1)?.wholeLifeCardEmailRewards.triples ?? [];
}

/** Whoever has it sees no more of it. */
export const isCardOnOffer = (code: CardCode): boolean => ActivityModule.Ins.isOpen(code) && cardOf(code)?.runs === false;

/** Something of today waits. */
export function isCardDue(code: CardCode): boolean {
  const card = cardOf(code);
  return card !== null && card.runs && !card.isTaken;
}

export const dueCard = (code: CardCode): Claim[] => (isCardDue(code) ? [{ values: {} }] : []);

export function cardButton(code: CardCode): { string: string; color: BTN_COLOR } {
  const card = cardOf(code);
  if (card?.runs) return card.isTaken ? { string: i18n('已领取'), color: BTN_COLOR.GRAY } : { string: i18n('领 取'), color: BTN_COLOR.BLUE };
  return { string: (card && priceOf(card.config[0])) ?? i18n('购 买'), color: BTN_COLOR.YELLOW };
}

/** Buys the card, or takes what it pays today. */
export function useCard(code: CardCode): void {
  const card = cardOf(code);
  if (!card) return;
  if (!card.runs) buyGift(code, card.config[0], code, shownRewards(code, card.config).atOnce);
  else if (card.isTaken) PopMgr.Ins.show(i18n('已领取'));
  else ActivityModule.Ins.getCommonReward({ code, jsonArgs: '{}' });
}

/** What it adds to idling, line by line; what it doesn't is empty. */
export function bonusLines(card: Card): [time: string, income: string] {
  const { seconds, thousandths } = cardBonus(card);
  return [
    seconds > 0 ? i18n`挂机时间上限增加${seconds / HOUR}小时` : '',
    thousandths > 0 ? i18n`挂机狗粮收益增加${thousandths / 10}%` : '',
  ];
}
