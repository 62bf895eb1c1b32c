/*
 * Lets the members of a guild wear down its bosses one after another, with wounds that all of them
 * share. The progress keeps the id of the last boss beaten, and the one who is up has the next id.
 * A battle that a player really fights and the estimate for a member whom nobody plays both end in
 * the same booking of hurt. When no life is left, that booking moves the progress on, pays the
 * fighters by rank and spreads the news.
 */
import { GuildTranscriptLO } from '#client/config/lo/GuildTranscriptLO';
import { GuildTranscriptRankingLO } from '#client/config/lo/GuildTranscriptRankingLO';
import { EBattleSide_Battle_Enum, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { GuildTranscriptDetail_GuildTranscript_S2C, KillInfo_GuildTranscript_S2C } from '#client/proxy/proto/GuildTranscriptProto';
import { EMailType_Mail_Enum as Mail } from '#client/proxy/proto/MailProto';
import { BattleVo } from '#client/rules/battle/BattleVo';
import { battleTeam } from '#client/rules/battle/team';
import { News } from '#client/rules/chat';
import { bossContender, LIVES } from '#client/rules/guildBoss';
import { asItIs, entriesOf, inOwnWords, owe } from '#host/game/booking';
import type { Group } from '#host/game/Group';
import type { Player } from '#host/game/Player';
import { isRobot } from '#host/game/robots';
import { isUnlocked } from '#host/game/unlocks';
import { fightOut, ownSide } from '#host/module/battle/battles';
import { announce } from '#host/module/chat/news';
import { calledOf } from '#host/module/guild/guilds';
import { fights } from '#host/module/guild/life';
import { baseInfo } from '#host/module/player/cards';

/** `left` in the units that players see; `hurts`: who has done how much. */
type Wounded = { id: number; left: number; lifeMax: number; hurts: Record<number, number> };

const bossesOf = (guild: Group) => guild.collection<Wounded>('bosses');
/**
 * Bosses come in the order of their ids: at 0 boss 1 is up, and once 3 has fallen it is 4.
 */
export const progressOf = (guild: Group) => guild.part('Boss', () => ({ killedId: 0 }));

/** All members wound the same one, and he keeps his wounds. */
export function woundedOf(guild: Group, id: number): Wounded | null {
  const known = bossesOf(guild).get(id);
  const row = GuildTranscriptLO.get(id);
  if (known || !row) return known;
  // His life is read from a team built as for a battle, so that the record and the fight reckon it
  // alike.
  const lifeMax = battleTeam(EBattleSide_Battle_Enum.EBattleSideDefence, { 1: bossContender(row) }).entities[0]!.lifeMax;
  return bossesOf(guild).set(id, { id, left: lifeMax, lifeMax, hurts: {} });
}

/** He fights the boss who is up. The outcome counts at once, so that two who come together don't fight the same wound. */
export function fightBoss(guild: Group, player: Player): BattleVo {
  // The caller makes sure that another boss is left: beyond the last row woundedOf answers null.
  const boss = woundedOf(guild, progressOf(guild).killedId + 1)!;
  const contender = { ...bossContender(GuildTranscriptLO.get(boss.id)!), startLife: boss.left };
  const battle = Object.assign(new BattleVo(), { battleType: EBattleType_Battle_Enum.EBattleTypeGuildTranscript });
  battle.teams.add(ownSide(player, Module.GuildTranscript)).add(battleTeam(EBattleSide_Battle_Enum.EBattleSideDefence, { 1: contender }));
  const { entityId } = battle.teams[1]!.entities[0]!;
  fightOut(player, battle);
  // Part of a unit counts as a whole one: with 0.3 left he stands at 1. Without a result for him
  // his life stays as it was, and the hurt is 0.
  const left = Math.max(0, Math.ceil(battle.entityLifeResult.getValue(entityId) ?? boss.left));
  strike(guild, boss, player.id, boss.left - left);
  return battle;
}

function strike(guild: Group, boss: Wounded, playerId: number, hurt: number): void {
  // A blow never books more than he had left, nor less than nothing: 500 against 300 counts as
  // 300. So the hurts add up to the life he has lost.
  const done = Math.min(Math.max(0, hurt), boss.left);
  // Even a hurt of 0 makes an entry, and with it a place among those who are paid.
  boss.hurts[playerId] = (boss.hurts[playerId] ?? 0) + done;
  boss.left -= done;
  if (!boss.left) fall(guild, boss);
}

/** Everybody who has fought him is paid, whoever struck last. */
function fall(guild: Group, boss: Wounded): void {
  const { game } = guild;
  progressOf(guild).killedId = boss.id;
  const row = GuildTranscriptLO.get(boss.id)!;
  const prizes = GuildTranscriptRankingLO.store.getValues().filter(({ sectionId }) => sectionId === boss.id);
  ranksOf(boss).forEach(([playerId], place) => {
    const fighter = game.player(playerId);
    const prize = prizes.find(({ rankUpper, rankLower }) => place + 1 >= Math.min(rankUpper, rankLower) && place + 1 <= Math.max(rankUpper, rankLower));
    // Robots get no mail but keep their places: a player behind one robot is paid as second.
    if (!fighter || isRobot(playerId)) return;
    owe(fighter, Mail.EMailTypeGuildKillReward, entriesOf(row.killRewards), [inOwnWords(row.name)]);
    owe(fighter, Mail.EMailTypeGuildBossHurt, prize?.rewards ?? [], [inOwnWords(row.name), asItIs(place + 1)]);
  });
  announce(guild.realm, News.GuildBossBeaten, [calledOf(guild), [row.name]]);
}

/**
 * Object keys are strings, hence the conversion. Equal hurts stay in the order of the entries,
 * because the sort is stable.
 */
const ranksOf = ({ hurts }: Wounded): [playerId: number, hurt: number][] =>
  Object.entries(hurts).map(([id, hurt]): [number, number] => [Number(id), hurt]).sort((a, b) => b[1] - a[1]);

export function detailOf(guild: Group, id: number): GuildTranscriptDetail_GuildTranscript_S2C | null {
  const boss = woundedOf(guild, id);
  if (!boss) return null;
  const killInfo = ranksOf(boss).map(([playerId, hurt]) => new KillInfo_GuildTranscript_S2C({ baseInfo: baseInfo(guild.game, playerId)!, hurt }));
  return new GuildTranscriptDetail_GuildTranscript_S2C({ id, sectionId: id, life: boss.left, lifeMax: boss.lifeMax, killInfo });
}

fights.push((guild, member) => {
  const boss = isUnlocked(member, Module.GuildTranscript) && woundedOf(guild, progressOf(guild).killedId + 1);
  // Chance moves the usual hurt between 0.8 and 1.2 times its size. Once all bosses are beaten
  // there is none to strike.
  if (boss) strike(guild, boss, member.id, Math.ceil(usualHurt(member, boss) * (0.8 + 0.4 * guild.game.random())));
});

/** About what somebody of this power would do to him: nobody watches these fights, and a month of them passes in a moment. */
function usualHurt({ state: { fightCap } }: Player, { lifeMax }: Wounded): number {
  // The 1 keeps a power of 0 from dividing by zero. With lifeMax / LIVES at 100 and a power of
  // 999, might is 0.1 and the hurt 999 * 3.5; from a might of 0.32 on, the factor stays at 0.2.
  const might = lifeMax / LIVES / (fightCap + 1);
  return fightCap * Math.max(0.2, 5 * (1 - 3 * might));
}
