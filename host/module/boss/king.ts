import { CreepLO } from '#client/config/lo/CreepLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { ServerBossBossLO } from '#client/config/lo/ServerBossBossLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EMailType_Mail_Enum as Mail } from '#client/proxy/proto/MailProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { BossInfoP_ServerBoss_S2C } from '#client/proxy/proto/ServerBossProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { BOSS_TRIES, bossOf, usualHurt } from '#client/rules/boss';
import { News } from '#client/rules/chat';
import { DAY_SECONDS, serverDayStart, serverWeekday } from '#client/rules/serverDate';
import { asItIs, entriesOf, inOwnWords, owe, type Entry } from '#host/game/booking';
import { did } from '#host/game/deeds';
import { recurring } from '#host/game/events';
import type { Player } from '#host/game/Player';
import { rankingOf } from '#host/game/rankings';
import type { Realm } from '#host/game/Realm';
import { isRobot } from '#host/game/robots';
import { contestants } from '#host/module/arena/contestants';
import { prizeOf } from '#host/module/arena/seasons';
import { hourOf, luckOf } from '#host/module/boss/neighbours';
import { announce } from '#host/module/chat/news';
import { codeOf, guildOf } from '#host/module/guild/guilds';

/** He holds out about so many days against a whole server, and against nobody less than that. */
const [DAYS, LEAST_LIFE] = [2.5, 2_000_000];
const WEEK = 7 * DAY_SECONDS;

/** `fallen`: how many before him; `until`: up to when those have hit him whom nobody plays. */
type Reign = { code: number; life: number; lifeMax: number; fallen: number; until: number };
const reignOf = (realm: Realm): Reign => realm.part('ServerBoss', () => ({ code: 0, life: 0, lifeMax: 0, fallen: 0, until: 0 }));

export const hurtsOf = (realm: Realm) => rankingOf(realm, Ranking.RankingTypePlayerServerBossHurt);
export const guildHurtsOf = (realm: Realm) => rankingOf(realm, Ranking.RankingTypeGuildServerBossHurt);

/** The king of the moment, with all that the town has done to him by then. */
export function kingOf(realm: Realm, now = realm.game.clock.now): Reign {
  const reign = reignOf(realm);
  if (!reign.code) crown(realm, now);
  const from = reign.until;
  reign.until = Math.max(from, now);
  const blows = contestants(realm, Module.ServerBoss, isRobot)
    .flatMap((robot) => hoursBetween(robot.member, from, now).map((at) => ({ ...robot, at }))).sort((a, b) => a.at - b.at);
  for (const { member, score, at } of blows) {
    const hurt = Math.ceil(usualHurt(score) * luckOf(member, at));
    strike(realm.game.player(member)!, hurt, reign.life - hurt);
  }
  return reign;
}

/** When he comes between two moments: every day as often as everybody may. */
function hoursBetween(playerId: number, from: number, to: number): number[] {
  const hours: number[] = [];
  for (let day = serverDayStart(from); day <= to; day += DAY_SECONDS) {
    for (let turn = 0; turn < BOSS_TRIES.free; turn++) hours.push(day + Math.floor(hourOf(playerId, turn) * 3600));
  }
  return hours.filter((at) => at > from && at <= to);
}

/** `hurt` counts for the ranks, `left` is what the fight has left of him: he may have healed himself. */
export function strike(player: Player, hurt: number, left: number): void {
  const { realm } = player;
  const reign = reignOf(realm);
  const guild = guildOf(player);
  const boards = [[hurtsOf(realm), player.id] as const, ...(guild ? [[guildHurtsOf(realm), codeOf(guild)] as const] : [])];
  for (const [board, member] of boards) board.set(member, (board.scoreOf(member) ?? 0) + hurt);
  reign.life = Math.max(0, Math.min(reign.life, left));
  if (reign.life) return;
  announce(realm, News.KingBeaten, [player.name, [nameOf(reign)]]);
  reign.fallen++;
  for (const { member } of hurtsOf(realm).all()) if (!isRobot(member)) did(realm.game.player(member)!, Deed.ServerBossKillTimes);
  succeed(realm);
}

/** Everybody who has hit him is paid, and the next one takes the throne. */
function succeed(realm: Realm, now = realm.game.clock.now): void {
  const name = nameOf(reignOf(realm));
  const guilds = new Map(guildHurtsOf(realm).all().map(({ member }, index) => [member, index + 1]));
  hurtsOf(realm).all().forEach(({ member }, index) => {
    const player = isRobot(member) ? null : realm.game.player(member);
    if (!player) return;
    const pay = (kind: Mail, ranking: Ranking, place: number): void => owe(player, kind, prizeFor(ranking, place), [inOwnWords(name), asItIs(place)]);
    pay(Mail.EMailTypeServerBossPlayerHurt, Ranking.RankingTypePlayerServerBossHurt, index + 1);
    const guild = guildOf(player);
    const place = guild && guilds.get(codeOf(guild));
    if (place) pay(Mail.EMailTypeServerBossGuildHurt, Ranking.RankingTypeGuildServerBossHurt, place);
  });
  hurtsOf(realm).clear();
  guildHurtsOf(realm).clear();
  crown(realm, now);
}

/** He is as strong as the server is on that day. */
function crown(realm: Realm, now: number): void {
  const reign = reignOf(realm);
  const hurtOfDay = contestants(realm, Module.ServerBoss).reduce((sum, { score }) => sum + usualHurt(score) * BOSS_TRIES.free, 0);
  const lifeMax = Math.max(LEAST_LIFE, Math.ceil(hurtOfDay * DAYS));
  const code = (reign.code % ServerBossBossLO.store.length) + 1;
  Object.assign(reign, { code, life: lifeMax, lifeMax, until: Math.max(reign.until, now) });
}

const nameOf = ({ code }: Reign): string => HeroLO.get(CreepLO.get(bossOf(ServerBossBossLO.get(code)!)!.code)!.heroId)!.name;

function prizeFor(ranking: Ranking, place: number): Entry[] {
  const prize = prizeOf(ranking, place);
  return prize ? entriesOf(prize.rewards) : [];
}

/** Who looks at him sees him lose life while others fight. */
export function tellOfKing(player: Player): void {
  const { until: _until, ...bossInfo } = reignOf(player.realm);
  player.game.shout(player.realm.players.filter((other) => other !== player), BossInfoP_ServerBoss_S2C, { bossInfo });
}

/** Who hasn't fallen by Sunday night moves on, and pays for his stay. */
recurring('the king leaves the town', (after) => serverDayStart(after) - (serverWeekday(after) - 1) * DAY_SECONDS + WEEK, (game, at) => {
  for (const realm of game.realms) {
    if (!reignOf(realm).code) continue;
    kingOf(realm, at - 1);
    if (hurtsOf(realm).top(1).length) succeed(realm, at);
  }
});
