/*
 * Keeps the history of fights for dishes, separately for each player. A fight is stored once for
 * the attacker and once for the defender, so either can read or delete his copy without touching
 * the other's. Records leave through forget alone, whether by number, age or request, because the
 * stored battle has to be released along with them. Records hold player ids, and sent turns them
 * into the client's form.
 */
import { ConstLO } from '#client/config/ConstLO';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { NewCanRecordP_Friend_S2C, type CanRecord_Friend_S2C } from '#client/proxy/proto/FriendProto';
import type { Hero_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import type { Sent } from '#host/game/serverModule';
import { forgetBattle, rememberBattle } from '#host/module/battle/battles';
import { baseInfo } from '#host/module/player/cards';

type Fighter = Sent<Hero_GameDef_S2C>;
/** One fight for a dish, as both sides remember it. */
type CanRecord = {
  uuid: string;
  isRead: boolean;
  dt: number;
  /**
   * The level of the dish, not of a hero.
   */
  level: number;
  result: Result;
  attacker: number;
  defender: number;
  lTeam: Fighter[];
  rTeam: Fighter[];
};

const recordsOf = (player: Player) => player.collection<CanRecord>('canRecords');

/** The battle's uuid serves as the record's own. */
export function rememberFight(attacker: Player, defender: Player, battle: BattleVo, level: number, dt: number): void {
  // Plain values are copied out of the battle, so a record doesn't hold on to its entities. The
  // position is the last two digits of the entity id: 203 gives 3.
  const [lTeam, rTeam] = battle.teams.map(({ entities }) =>
    entities.map(({ entityId, code, level: heroLevel, sectionLevel, dermaCode }) => ({
      uuid: String(entityId),
      code,
      level: heroLevel,
      sectionLevel,
      dermaCode,
      pos: entityId % 100,
    }))
  );
  const fight = { uuid: battle.uuid, dt, level, result: battle.result as Result, attacker: attacker.id, defender: defender.id, lTeam: lTeam!, rTeam: rTeam! };
  for (const player of [attacker, defender]) {
    const records = recordsOf(player);
    // Makes room before adding. With a limit of 20 and 20 records, slice(0, -19) yields just the
    // oldest id, leaving 19 and the new one. The slice is a copy, so deleting meanwhile is
    // harmless.
    for (const uuid of records.ids.slice(0, 1 - ConstLO.number('FriendCanRecordMaxCount'))) forget(player, uuid);
    // Called once for each side, to match the forgetBattle that each side's forget will make.
    rememberBattle(player.game, fight.uuid);
    // Whoever has attacked was there.
    const record = records.set(fight.uuid, { ...fight, isRead: player === attacker });
    player.push(NewCanRecordP_Friend_S2C, { records: [sent(player, record)] });
  }
}

/** The newest comes first. */
export function canRecords(player: Player): Sent<CanRecord_Friend_S2C>[] {
  const records = recordsOf(player);
  const oldest = player.game.clock.now - ConstLO.number('FriendCanRecordExpire');
  // A record exactly as old as the limit stays. Age is checked only here, so readRecord still
  // finds an old one until the list is next asked for.
  for (const { uuid, dt } of records.all) if (dt < oldest) forget(player, uuid);
  return records.all.reverse().map((record) => sent(player, record));
}

/** Without `uuid` all are read. */
export function readRecord(player: Player, uuid?: string): Sent<CanRecord_Friend_S2C> | undefined {
  const records = recordsOf(player);
  if (!uuid) {
    for (const record of records.all) record.isRead = true;
    return undefined;
  }
  const record = records.get(uuid);
  demand(record, ErrorCode.BadValue);
  record.isRead = true;
  return sent(player, record);
}

export function deleteRecords(player: Player): void {
  for (const uuid of recordsOf(player).ids) forget(player, uuid);
}

/** Its fight can be watched as long as one of both sides remembers it. */
function forget(player: Player, uuid: string): void {
  recordsOf(player).delete(uuid);
  forgetBattle(player.game, uuid);
}

/**
 * The two ids are replaced by the players' cards as they are at sending, or by an empty one if
 * there is none.
 */
function sent({ game }: Player, { attacker, defender, lTeam, rTeam, ...record }: CanRecord): Sent<CanRecord_Friend_S2C> {
  return {
    ...record,
    battleUuid: record.uuid,
    lTeam: { team: lTeam },
    rTeam: { team: rTeam },
    cBaseInfo: baseInfo(game, attacker) ?? {},
    bBaseInfo: baseInfo(game, defender) ?? {},
  };
}
