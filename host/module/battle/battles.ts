import { ConstLO } from '#client/config/ConstLO';
import { decode, encode } from '#client/extension/stream/codec';
import { SBattle_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';
import { EBattleSide_Battle_Enum, EBattleType_Battle_Enum, SBattleInfoP_Battle_S2C, SBattleResultP_Battle_S2C } from '#client/proxy/proto/BattleProto';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { BattlePosConfigType } from '#client/rules/battle/BattleClientDef';
import { BattleVo, type BattleTeamVo } from '#client/rules/battle/BattleVo';
import { fight } from '#client/rules/battle/fight';
import { arranged, contenderOf } from '#client/rules/battle/lineup';
import { readBattle, writeBattle } from '#client/rules/battle/record';
import { battleTeam, type Contender } from '#client/rules/battle/team';
import { summonerContender } from '#client/rules/summoner';
import type { Game } from '#host/game/Game';
import { newSeed } from '#host/game/luck';
import type { Player } from '#host/game/Player';
import { teamFor } from '#host/module/battleFormation/BattleFormation';
import { baseInfo, infoOf } from '#host/module/player/cards';
import { summonerOf } from '#host/module/summoner/Summoner';
import { randomUUID } from 'node:crypto';

/** Of each player; older ones can't be seen again, unless a feature remembers them. */
const MOST_KEPT = 30;

/** `record` is the whole battle as it travels, in base64. */
type Kept = { record: string };

const keptBy = (player: Player) => player.collection<Kept>('battles');
/** `records`: how many records of features name the battle. */
const rememberedBy = (player: Player) => player.collection<Kept & { records: number }>('remembered battles');

/** Whose battle it is stands in its uuid, so that anybody who knows it finds the record. */
function newBattleId({ id }: Player): string {
  return `${id}-${randomUUID()}`;
}

/** Fights a battle, keeps it and shows it to the player. The outcome stands in the record. */
function playBattle(player: Player, battle: BattleVo): BattleVo {
  showBattle(player, fightOut(player, battle));
  return battle;
}

/** Fights a battle that its owner need not see. */
export function fightOut(player: Player, battle: BattleVo): BattleVo {
  battle.uuid ||= newBattleId(player);
  battle.seed ||= newSeed(player.game);
  battle.maxRound ||= ConstLO.number('BattleRound');
  fight(battle);
  keepBattle(player, battle);
  return battle;
}

/** What `clientReward` holds is only displayed: the reply of the mode books it. */
export function showBattle(player: Player, battle: BattleVo): void {
  player.push(SBattleResultP_Battle_S2C, { battle: writeBattle(battle) });
}

/** Only battles that were kept can be seen again. */
export function keepBattle(player: Player, battle: BattleVo): void {
  const kept = keptBy(player);
  for (const uuid of kept.ids.slice(0, 1 - MOST_KEPT)) kept.delete(uuid);
  const record = Buffer.from(encode(SBattle_BattleDef_S2C, writeBattle(battle))).toString('base64');
  kept.set(battle.uuid, { record });
}

/** For a record that names the battle, such as that of a lost place: it can be seen again until `forgetBattle`. */
export function rememberBattle(game: Game, uuid: string): void {
  const owner = ownerOf(game, uuid);
  if (!owner) return;
  const remembered = rememberedBy(owner).get(uuid);
  const kept = remembered ?? keptBy(owner).get(uuid);
  if (kept) rememberedBy(owner).set(uuid, { record: kept.record, records: (remembered?.records ?? 0) + 1 });
}

/** Call it when the record that named the battle goes. */
export function forgetBattle(game: Game, uuid: string): void {
  const owner = ownerOf(game, uuid);
  const battle = owner && rememberedBy(owner).get(uuid);
  if (battle && --battle.records <= 0) rememberedBy(owner).delete(uuid);
}

const ownerOf = (game: Game, uuid: string): Player | null => game.player(Number(uuid.split('-')[0]));

/** The record as a replay; null for a battle that nobody keeps. Its rewards were given when it was fought. */
export function findBattle(game: Game, uuid: string): SBattle_BattleDef_S2C | null {
  for (const repeat of game.hooks('repeat')) {
    const repeated = repeat(game, uuid);
    if (repeated) return writeBattle(repeated);
  }
  const owner = ownerOf(game, uuid);
  const kept = owner && (keptBy(owner).get(uuid) ?? rememberedBy(owner).get(uuid));
  if (!kept) return null;
  const battle = readBattle(decode(SBattle_BattleDef_S2C, Buffer.from(kept.record, 'base64')));
  battle.battleType = EBattleType_Battle_Enum.EBattleTypeBattleBack;
  battle.clientReward = null;
  return writeBattle(battle);
}

/** The player's team for a game mode: the one that he has chosen for it, and his summoner. He attacks unless told. */
export function ownSide(
  player: Player,
  mode: MODULE_Common_Enum,
  side = EBattleSide_Battle_Enum.EBattleSideAttack,
  places: readonly number[] = [],
  prepare = (contender: Contender): Contender => contender,
): BattleTeamVo {
  const members = Object.entries(teamFor(player, mode)).map(([place, contender]) => [places[Number(place) - 1] ?? place, prepare(contender)] as const);
  const team = battleTeam(side, Object.fromEntries(members), summonerContender(summonerOf(player)));
  team.baseInfo = infoOf(player);
  return team;
}

/** Two players with the teams that they have chosen for a mode. `places`: where the attacker's 1, 2 … go, if he rearranges them. */
export function pairing(
  player: Player,
  other: Player,
  mode: MODULE_Common_Enum,
  battleType: EBattleType_Battle_Enum,
  places: readonly number[] = [],
): BattleVo {
  const battle = Object.assign(new BattleVo(), { battleType });
  battle.teams.add(ownSide(player, mode, EBattleSide_Battle_Enum.EBattleSideAttack, places)).add(
    ownSide(other, mode, EBattleSide_Battle_Enum.EBattleSideDefence),
  );
  return battle;
}

/** They fight, and the attacker sees it at once. */
export function duel(player: Player, other: Player, mode: MODULE_Common_Enum, battleType: EBattleType_Battle_Enum): BattleVo {
  return playBattle(player, pairing(player, other, mode, battleType));
}

const { EBattleTypeTest } = EBattleType_Battle_Enum;
/** The canyon knows ten defenders. */
const PLACES = [5, 10] as const;

/**
 * Fighters by name or code, with `@80` for a level of their own. In place of `attack`, `mode` sends the player's own team
 * for that game mode, by its module id.
 */
export type TrialBattle = { attack?: string[]; mode?: MODULE_Common_Enum; defence: string[]; level?: number; type?: EBattleType_Battle_Enum; live?: boolean };

/** A battle for trying out, beside everything that counts. With `live` the client fights it. */
export function startTrial(
  player: Player,
  { attack = [], mode, defence, level = 60, type = EBattleTypeTest, live = false }: TrialBattle,
): { uuid: string } {
  const battle = Object.assign(new BattleVo(), { uuid: newBattleId(player), battleType: type, seed: newSeed(player.game) });
  const named = (words: string[], places: number) => arranged(words.map((word) => contenderOf(word, level)), places);
  battle.teams.add(mode === undefined ? battleTeam(1, named(attack, PLACES[0])) : ownSide(player, mode));
  battle.teams.add(battleTeam(2, named(defence, PLACES[1])));
  if (defence.length > PLACES[0]) battle.posConfigType = BattlePosConfigType.Canyon;
  battle.teams[0]!.baseInfo = baseInfo(player.game, player.id);
  battle.maxRound = ConstLO.number('BattleRound');
  if (live) player.push(SBattleInfoP_Battle_S2C, { battle: writeBattle(battle) });
  else playBattle(player, battle);
  return { uuid: battle.uuid };
}
