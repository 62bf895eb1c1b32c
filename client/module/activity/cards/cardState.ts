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
import { cardDaysLeft, cardRuns, termsOf, type CardCode, type CardTerms, type IdleBonus } from '#client/rules/cards';

const HOUR = 3600;

/** How the player stands with a card; null before the server has told. */
export function cardOf(code: CardCode) {
  const info = ActivityModule.Ins.getInfo(code);
  const data = ActivityModule.Ins.getData(code);
  if (!info || !data) return null;
  const terms = termsOf(code, info.config);
  const now = serverTime();
  return {
    ...terms,
    runs: cardRuns(terms, data, now),
    isTaken: Boolean(terms.days === null ? data.isGift : data.giftDt),
    daysLeft: cardDaysLeft(terms.days ?? 0, data.buyDt, now),
  };
}

/** What the card brings at once, and what every day; the lifelong one also sends letters, the richer the VIP. */
export function shownRewards(code: CardCode): Pick<CardTerms, 'atOnce' | 'daily'> {
  const { atOnce, daily } = cardOf(code) ?? { atOnce: [], daily: [] };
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
  return { string: (card && priceOf(card.goods)) ?? i18n('购 买'), color: BTN_COLOR.YELLOW };
}

/** Buys the card, or takes what it pays today. */
export function useCard(code: CardCode): void {
  const card = cardOf(code);
  if (!card) return;
  if (!card.runs) buyGift(code, card.goods, code, card.atOnce);
  else if (card.isTaken) PopMgr.Ins.show(i18n('已领取'));
  else ActivityModule.Ins.getCommonReward({ code, jsonArgs: '{}' });
}

/** What it adds to idling, line by line; what it doesn't is empty. */
export function bonusLines({ seconds, thousandths }: IdleBonus): [time: string, income: string] {
  return [
    seconds > 0 ? i18n`挂机时间上限增加${seconds / HOUR}小时` : '',
    thousandths > 0 ? i18n`挂机狗粮收益增加${thousandths / 10}%` : '',
  ];
}
