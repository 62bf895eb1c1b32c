/*
 * Runs the machines that give prizes for tickets or, now and then, for nothing. A pull is checked
 * and paid, then all its prizes are drawn, and only then are they handed over one by one, noted in
 * the records and, for a new red hero, announced. Each player has one state for each machine, made
 * when it is first asked for; it carries the count towards the guarantee, the daily limit and the
 * presents for many draws. The odds come from the shared rules in gasha, the numbers from the
 * configuration.
 */
import { GashaponEntryLO } from '#client/config/lo/GashaponEntryLO';
import type { GashaponItemsLO } from '#client/config/lo/GashaponItemsLO';
import { GashaponTimesLO } from '#client/config/lo/GashaponTimesLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { GashaponDefine } from '#client/proxy/define/GashaponDefine';
import { EColorType_Common_Enum, EEntityType_Common_Enum, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { News } from '#client/rules/chat';
import { ErrorCode } from '#client/rules/ErrorCode';
import { draw, finest, isSure, prizesOf } from '#client/rules/gasha';
import { entriesOf, grant, pay } from '#host/game/booking';
import { did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand, unused } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { announce } from '#host/module/chat/news';
import { hasFamily } from '#host/module/hero/heroes';

type Drawn = { type: number; code: number; num: number; color: number; isNew: boolean };
/** `missed`: draws in a row without one of the finest; `timesRewards`: the presents that were taken. */
type Machine = { total: number; missed: number; freeDt: number; today: number; timesRewards: number[]; records: { item: Drawn; dt: number }[] };

const AT_ONCE = [1, 10];
const RECORDS = 100;

const machinesOf = (player: Player): Record<number, Machine> => player.part('Gashapon', () => ({}));

/**
 * An unknown entry is refused before anything is stored, which is why callers may read its
 * configuration with `!` afterwards.
 */
export function machineOf(player: Player, entry = 0): Machine {
  demand(GashaponEntryLO.get(entry), ErrorCode.BadValue);
  return (machinesOf(player)[entry] ??= { total: 0, missed: 0, freeDt: 0, today: 0, timesRewards: [], records: [] });
}

/** The machines out of which heroes come. */
export const Gashapon = serverModule(GashaponDefine, {
  GetUserGashaponInfo: (player, { entry }) => ({ info: infoOf(player, entry) }),
  GetUserGashaponInfos: (player) => ({ infos: GashaponEntryLO.store.getKeys().map((entry) => infoOf(player, entry)) }),
  GetGashaponRecord: (player, { entry }) => ({ records: machineOf(player, entry).records }),

  MakeGashapon(player, { entry = 0, times = 0, total }) {
    const machine = machineOf(player, entry);
    const { costs, freeCd, dayLimit } = GashaponEntryLO.get(entry)!;
    const { now } = player.game.clock;
    demandUnlocked(player, Module.HeroGaCha);
    demand(AT_ONCE.includes(times), ErrorCode.BadValue);
    // The client names the total it knows. If a request arrives twice, the first has raised the
    // total, say from 20 to 30, and the second still says 20 and costs nothing.
    demand(total === machine.total, ErrorCode.AlreadyDone);
    // Free draws count towards the day as well. With 95 of 100 used, ten at once are refused and a
    // single one goes through.
    demand(machine.today + times <= dayLimit, ErrorCode.LimitReached);
    // `freeDt` begins at 0, so the very first single draw is free. Ten at once are always paid in
    // full and leave the free draw untouched.
    const isFree = times === 1 && now >= machine.freeDt;
    const price = entriesOf(costs).map(([type, code, num]) => [type, code, num * times] as const);
    // Comes before the machine changes: whoever can't pay keeps his free time and his counters as
    // they were.
    const clientCost = pay(player, isFree ? [] : price);
    if (isFree) machine.freeDt = now + freeCd;

    const prizes = prizesOf(entry, player.state.riskLayer);
    const best = prizes.filter(({ row }) => row.color === finest(prizes));
    // Whoever draws for the very first time makes a friend.
    const strangers = machine.total ? [] : prizes.filter(({ row }) => unwrapped(player, row).isNew);
    const rows = Array.from({ length: times }, (_, place) => {
      const pool = place === 0 && strangers.length ? strangers : prizes;
      // Asked anew for each draw, as `missed` moves on within a pull: the guarantee can fall due
      // in the middle of ten. It also goes before the stranger of the first draw.
      const row = draw(isSure(entry, machine.missed) ? best : pool, player.game.random);
      // One of the finest sets the count back even if it came by luck: 7 becomes 0, and with any
      // other colour 8.
      machine.missed = row.color === best[0]!.row.color ? 0 : machine.missed + 1;
      return row;
    });
    machine.total += times;
    machine.today += times;
    did(player, Deed.HighGashaponTimes, times);
    const items: Drawn[] = [];
    const rewards = rows.map((row) => {
      // Looking and granting take turns, prize by prize. If the same hero comes twice in one pull,
      // only the first is new, and he is announced once.
      items.push(unwrapped(player, row));
      return grant(player, entriesOf(row.reward));
    });
    const met = items.filter(({ isNew, color }) => isNew && color === EColorType_Common_Enum.EColorTypeRed);
    for (const { code } of met) announce(player.realm, News.RedHero, [player.name, [HeroLO.get(code)!.name]]);
    // Newest first, also within a pull, hence the reversal; the oldest beyond the limit drop out.
    machine.records = [...items.map((item) => ({ item, dt: now })).reverse(), ...machine.records].slice(0, RECORDS);
    const clientReward = { items: rewards.flatMap((reward) => [...reward.items]), heros: rewards.flatMap((reward) => [...reward.heros]) };
    return { info: infoOf(player, entry), items, clientReward, clientCost };
  },

  GetTimesRewards(player, { id = 0 }) {
    const present = GashaponTimesLO.get(id);
    demand(present, ErrorCode.BadValue);
    const machine = machineOf(player, present.entry);
    demand(!machine.timesRewards.includes(id), ErrorCode.AlreadyDone);
    // `total` isn't reset with the day, so presents can be earned over any length of time.
    demand(machine.total >= present.times, ErrorCode.NotNow);
    // Noted before the reply is put together, so that its `info` already shows the present as
    // taken.
    machine.timesRewards.push(id);
    return { info: infoOf(player, present.entry), clientReward: grant(player, entriesOf(present.rewards)) };
  },

  /** No machine here fills up by itself. */
  MakeProgressGashapon: unused,
}, {
  newDay(player) {
    // Only the daily count begins anew; `total`, `missed` and the free time carry on.
    for (const machine of Object.values(machinesOf(player))) machine.today = 0;
  },
});

/** To be called before the prize is given: afterwards no hero is new. */
function unwrapped(player: Player, { reward, color }: GashaponItemsLO): Drawn {
  // Shows the first entry of a reward only, while `grant` gives all of them.
  const [type, code, num] = entriesOf(reward)[0]!;
  return { type, code, num, color, isNew: type === EEntityType_Common_Enum.EEntityTypeHero && !hasFamily(player, code) };
}

function infoOf(player: Player, entry = 0) {
  const { total, missed, freeDt, today, timesRewards } = machineOf(player, entry);
  const { guaranteeTimes, dayLimit } = GashaponEntryLO.get(entry)!;
  // `untilSure` shrinks with each miss: with a guarantee of 10 and 3 missed, it is 7.
  return { entry, freeDt, untilSure: guaranteeTimes - missed, leftToday: dayLimit - today, total, timesRewards };
}
