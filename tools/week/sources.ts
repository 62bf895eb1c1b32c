import type { RecordClass } from '#client/extension/stream/Message';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EMailType_Mail_Enum as Mail, ReadMail_Mail_C2S } from '#client/proxy/proto/MailProto';
import { GetTaskAllReward_Task_C2S, TaskType_Task_Enum } from '#client/proxy/proto/TaskProto';
import type { IncomeSource } from '#client/rules/income';
import { EVENTS } from '#content/tables/activity/calendar';
import type { Player } from '#host/game/Player';
import { RACES } from '#host/module/activity/races/races';
import { lettersOf } from '#host/module/mail/letters';

/** By the module of a message, or by its name where one module pays for several things. The rest goes by its module's name. */
const SOURCES: Record<string, IncomeSource | 'idling' | 'given back'> = {
  Task: 'tasks',
  SeasonArena: 'arenas',
  ServerArena: 'arenas',
  Qualifying: 'arenas',
  Champion: 'tower',
  Canyon: 'canyon',
  CrystalTower: 'crystals',
  UsePropBySort: 'crystals',
  DailyFortress: 'fortress',
  AbyssMaze: 'maze',
  TrialBoss: 'trialBoss',
  ServerBoss: 'serverBoss',
  Friend: 'friends',
  FriendPet: 'pets',
  Guild: 'guild',
  GuildTranscript: 'guild',
  GuildWar: 'guild',
  Activity: 'gifts',
  Mail: 'gifts',
  Fishing: 'fishing',
  FishTank: 'fishing',
  TouchGoldHand: 'paid',
  Shop: 'paid',
  GetHangUpRewards: 'idling',
  GetADHangUpRewards: 'idling',
  HangUpSystem: 'progress',
  GetSecondAchievementLevelReward: 'progress',
  Hero: 'progress',
  HeroRollback: 'given back',
  EquipRollback: 'given back',
};
/** They come with a player's first days, and never again. */
const ONCE = [Activity.SevenLoginDay, Activity.SevenDayCarnival, Activity.SevenDayCarnival2];
/** They belong to the events, whenever those are. */
const BESIDE_EVENTS = [Activity.LeftoverExchange, Activity.OverseasRecruit, Activity.HundredDaysLogin];
/** The prizes of races, and the thanks for flowers. */
const EVENT_LETTERS = [Mail.EMailTypeValentineSendFlowers, ...RACES.flatMap(({ letter, guilds }) => [letter, ...(guilds ? [guilds.letter] : [])])];
/** What the kind of a letter is called says who has sent it. */
const SENDERS: [name: string, source: IncomeSource][] = [
  ['ServerBoss', 'serverBoss'],
  ['TrialBoss', 'trialBoss'],
  ['Guild', 'guild'],
  ['Arena', 'arenas'],
  ['Qualifying', 'arenas'],
  ['Expedition', 'canyon'],
];

/** Who pays what a request brings. */
export function sourceOf(request: object, player: Player): string {
  if (request instanceof GetTaskAllReward_Task_C2S && request.type === TaskType_Task_Enum.SecondAchievement) return 'progress';
  if (request instanceof ReadMail_Mail_C2S) {
    const { key } = lettersOf(player).get(request.uuid)!;
    if (EVENT_LETTERS.includes(key)) return 'events';
    const kind = Mail[key]!;
    return SENDERS.find(([name]) => kind.includes(name))?.[1] ?? 'gifts';
  }
  if ('code' in request && ONCE.includes(request.code as Activity)) return 'progress';
  if ('code' in request && 'jsonArgs' in request && (EVENTS.has(request.code as number) || BESIDE_EVENTS.includes(request.code as Activity))) return 'events';
  // Such as `GetTaskReward_Task_C2S`.
  const [name, module] = (request.constructor as RecordClass).name.split('_') as [string, string];
  return SOURCES[name] ?? SOURCES[module] ?? module;
}
