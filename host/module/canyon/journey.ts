import { CanyonBuffPoolLO } from '#client/config/lo/CanyonBuffPoolLO';
import { CanyonLO } from '#client/config/lo/CanyonLO';
import { EBattleResult_Battle_Enum, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { CanyonStatusType_Canyon_Enum as Status } from '#client/proxy/proto/CanyonProto';
import { BattleVo } from '#client/rules/battle/BattleVo';
import { bringsGift, canBear, CANYON, isBossStage, stagePrizes } from '#client/rules/canyon';
import { enemiesFor } from '#client/rules/party';
import { drawn, type Random } from '#client/rules/random';
import type { Entry } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { ownedHero } from '#host/module/hero/heroes';
import { fightAlong, fillPlaces, gather, heal, type Party } from '#host/module/party/party';

export type Journey = Party & {
  status: Status;
  stageId: number;
  /** Where the player stood in the campaign when he set out: prizes keep to it. */
  section: number;
  /** Of enemies who are a match for him; that of his section unless told. */
  level?: number;
  gifts: number[];
  offer: number[];
  /** How many gifts are still to be chosen. */
  choices: number;
  prizes: Entry[];
};

const STAGES = (): number => CanyonLO.store.length;

export function setOut(section: number, level: number, uuids: readonly string[], formation: readonly string[]): Journey {
  return { ...gather(uuids, formation), status: Status.Challenging, stageId: 1, section, level, gifts: [], offer: [], choices: 0, prizes: [] };
}

export const levelOf = ({ level, section }: Journey): number => level ?? section;

/** Fights the stage. Wounds stay, and who falls is out; after a boss everybody has a rest. */
export function fightStage(player: Player, journey: Journey, random: Random): BattleVo {
  const stage = CanyonLO.get(journey.stageId)!;
  const battle = Object.assign(new BattleVo(), { battleType: EBattleType_Battle_Enum.EBattleTypeCanyon, maxRound: stage.battleRound });
  const gifts = journey.gifts.map((id) => CanyonBuffPoolLO.get(id)!);
  fightAlong(player, journey, battle, enemiesFor(stage.creeps, levelOf(journey)),
    (code, place) => gifts.filter(({ bearers }) => canBear(bearers, code, place)).map(({ skill }) => skill));
  if (battle.result === EBattleResult_Battle_Enum.EBattleResultWin) advance(journey, random);
  else journey.status = Status.Ended;
  return battle;
}

/** A stage has been won, or skipped. */
export function advance(journey: Journey, random: Random): void {
  const { stageId, section, prizes } = journey;
  prizes.push(...stagePrizes(CanyonLO.get(stageId)!, section));
  if (isBossStage(stageId)) heal(journey, 1);
  journey.stageId++;
  if (journey.stageId > STAGES()) journey.status = Status.Ended;
  else {
    if (bringsGift(stageId)) journey.choices++;
    fillPlaces(journey);
    offerGifts(journey, random);
  }
}

/** Three that he doesn't have yet, if there are any left. What has been offered stays until he chooses. */
export function offerGifts(journey: Journey, random: Random): void {
  const { gifts, offer } = journey;
  if (!journey.choices || offer.length) return;
  while (offer.length < CANYON.offered) {
    const rest = CanyonBuffPoolLO.store.getValues().filter(({ id }) => !gifts.includes(id) && !offer.includes(id));
    const gift = drawn(rest, ({ weight }) => weight, random);
    if (!gift) break;
    offer.push(gift.id);
  }
  if (!offer.length) journey.choices = 0;
}

export function takeGift(journey: Journey, id: number, random: Random): void {
  journey.gifts.push(id);
  journey.offer = [];
  journey.choices--;
  offerGifts(journey, random);
}

/** For those who don't want to choose: the most precious one that most of the five can use. */
export function usefulGift({ offer, places, heroes }: Journey, player: Player): number {
  const codes = places.map((uuid) => (heroes.some((hero) => hero.uuid === uuid) ? ownedHero(player, uuid).code : 0));
  const use = (id: number): number => {
    const { bearers, color } = CanyonBuffPoolLO.get(id)!;
    return color * codes.filter((code, index) => code && canBear(bearers, code, index + 1)).length;
  };
  return [...offer].sort((a, b) => use(b) - use(a))[0]!;
}
