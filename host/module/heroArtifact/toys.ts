import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { HeroArtifactInfoP_HeroArtifact_S2C } from '#client/proxy/proto/HeroArtifactProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { isPlainToy, type KeptToys, type ToyRecord } from '#client/rules/heroArtifact';
import { achieved } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { teamsOf } from '#host/module/battleFormation/savedTeams';
import { met } from '#host/module/handBook/book';

/** Plain toys of a kind share one record; each that is worn or transformed has its own. */
export const toysOf = (player: Player) => player.collection<ToyRecord>('Toys');
const countOf = (player: Player) => player.part('HeroArtifact', () => ({ separated: 0 }));
const stackId = (player: Player, code: number): string => `${player.id}-toy-${code}`;

export function ownedToy(player: Player, uuid = ''): ToyRecord {
  const toy = toysOf(player).get(uuid);
  demand(toy, ErrorCode.BadValue);
  return toy;
}

/** That toy; if it has joined others, left them or gained a star since, the finest of its kind. */
export function findToy(player: Player, uuid: string): ToyRecord | null {
  const kindOf = (code: number) => HeroArtifactLO.get(code)?.subType;
  const kind = kindOf(Number(uuid.split('-')[2]));
  return toysOf(player).get(uuid) ?? toysOf(player).all.filter(({ code }) => kindOf(code) === kind).sort((a, b) => b.code - a.code)[0] ?? null;
}

export function wornToy(player: Player, heroUuid: string): ToyRecord | null {
  return toysOf(player).all.find((toy) => toy.heroUuid === heroUuid) ?? null;
}

/** How many of a record the saved teams take along: each of them needs its own. */
export function keptToys(player: Player): KeptToys {
  const chosen = teamsOf(player).teams.map(({ members }) => members.flatMap(({ outfit }) => (outfit?.toy && findToy(player, outfit.toy)?.uuid) || []));
  return (uuid) => Math.max(...chosen.map((toys) => toys.filter((toy) => toy === uuid).length));
}

export function plainToys(player: Player, code: number): number {
  return toysOf(player).get(stackId(player, code))?.num ?? 0;
}

/** Adds plain toys to those of their kind; less than nothing takes away. The record has the number 0 when none is left. */
export function addToys(player: Player, code: number, num: number): ToyRecord {
  demand(HeroArtifactLO.get(code), ErrorCode.BadValue);
  const uuid = stackId(player, code);
  const stack = { uuid, code, level: 0, sectionLevel: 0, heroUuid: '', num: plainToys(player, code) + num };
  demand(stack.num >= 0, ErrorCode.NotEnough);
  if (!stack.num) toysOf(player).delete(uuid);
  else toysOf(player).set(uuid, stack);
  if (num > 0) {
    achieved(player, Deed.HeroArtifactStarNums, starsOf(player));
    met(player, EEntityType_Common_Enum.EEntityTypeHeroArtifact, code);
  }
  return stack;
}

function starsOf(player: Player): number {
  return toysOf(player).all.reduce((sum, { code, num }) => sum + num * HeroArtifactLO.get(code)!.sectionLevel, 0);
}

/** Changes a single toy of a record. Returns all records that this has changed, the toy's own first. */
export function changeToy(player: Player, uuid: string | undefined, change: (toy: ToyRecord) => void): ToyRecord[] {
  const former = ownedToy(player, uuid);
  const toy = { ...former, num: 1 };
  change(toy);
  met(player, EEntityType_Common_Enum.EEntityTypeHeroArtifact, toy.code);
  const rest = takeOne(player, former);
  if (isPlainToy(toy)) return newest([addToys(player, toy.code, 1), rest]);
  if (isPlainToy(former)) toy.uuid = `${stackId(player, former.code)}-${++countOf(player).separated}`;
  return newest([toysOf(player).set(toy.uuid, toy), rest]);
}

function takeOne(player: Player, toy: ToyRecord): ToyRecord {
  if (isPlainToy(toy)) return addToys(player, toy.code, -1);
  toysOf(player).delete(toy.uuid);
  return { ...toy, num: 0 };
}

/** Of several states of a record the first, where the latest change stands first. */
export function newest(toys: readonly ToyRecord[]): ToyRecord[] {
  return toys.filter(({ uuid }, index) => toys.findIndex((toy) => toy.uuid === uuid) === index);
}

export function tellToys(player: Player, toys: readonly ToyRecord[]): void {
  player.push(HeroArtifactInfoP_HeroArtifact_S2C, { heroArtifactList: toys });
}
