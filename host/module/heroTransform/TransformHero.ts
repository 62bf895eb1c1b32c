/*
 * Moves heroes up the transform levels, lets them choose a skill for each completed stage, and
 * supplies the resulting attributes and skills. An ordinary step raises the level within the
 * request, while a break-through only sets an end time in the cabin and leaves the level to a
 * scheduled event. The cabin state belongs to the player and the level to the hero, so other
 * heroes keep their progress when one takes the place. Requests check everything they can before
 * they pay.
 */
import { ConstLO } from '#client/config/ConstLO';
import { HeroTransformLO } from '#client/config/lo/HeroTransformLO';
import type { RewardTriple } from '#client/config/RewardList';
import { TransformHeroDefine } from '#client/proxy/define/TransformHeroDefine';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TaskType_Task_Enum } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { buffsOfStage, isBreakThrough, nextTransform, transformCosts, transformStages, transformWaitsFor } from '#client/rules/heroTransform';
import { watchAd } from '#host/game/advertisements';
import { pay } from '#host/game/booking';
import { updatePower } from '#host/game/power';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { heroesOf, heroRecord, ownedHero } from '#host/module/hero/heroes';
import { tellWearers } from '#host/module/hero/wearers';
import { beginBreakThrough, cabinOf, chooseBuff, chosenBuffs, shortenBreakThrough, transformInfo } from '#host/module/heroTransform/cabin';
import { taskRecords } from '#host/module/task/tasks';

/** One hero at a time is rebuilt in the cabin, stage by stage. A break-through takes its time, whether the player is there or not. */
export const TransformHero = serverModule(TransformHeroDefine, {
  // Heroes at level 0 are left out, so a missing entry means that no step has been completed.
  GetTransformHeroInfo: (player) => ({
    infos: heroesOf(player).all.filter(({ transformLevel }) => transformLevel > 0).map(({ uuid }) => transformInfo(player, uuid)),
    tasks: taskRecords(player, TaskType_Task_Enum.HeroTransform),
  }),
  GetTransformingHeroInfo(player) {
    const { uuid } = cabinOf(player);
    return uuid ? { transformInfo: transformInfo(player, uuid) } : {};
  },

  TransformHero(player, { uuid, transformLevel }) {
    const hero = ownedHero(player, uuid);
    const cabin = cabinOf(player);
    // A repeated request names the old level and stops here, before it could pay for the next
    // step.
    demand(transformLevel === hero.transformLevel, ErrorCode.AlreadyDone);
    demandUnlocked(player, Module.HeroTransform);
    // Only a running break-through blocks the cabin. A hero between two steps gives way to whoever
    // comes next.
    demand(!cabin.endDt, ErrorCode.NotNow);
    // There is no next step after the last level.
    const step = nextTransform(hero.transformLevel);
    demand(step, ErrorCode.LimitReached);
    demand(!transformWaitsFor(step, player.state.riskLayer), ErrorCode.Locked);
    const clientCost = pay(player, transformCosts(hero.code, step));
    // Must be set before the break-through ends, because the scheduled event raises whoever is
    // named here.
    cabin.uuid = hero.uuid;
    // The level stays as it is until the time is over, so a second request from the same level is
    // held back by `endDt`.
    if (isBreakThrough(step)) beginBreakThrough(player, step.time);
    else hero.transformLevel++;
    updatePower(player);
    return { transformInfo: transformInfo(player, hero.uuid), hero: heroRecord(player, hero), clientCost };
  },
  FinishTransformHero(player, { uuid }) {
    const hero = ownedHero(player, uuid);
    const cabin = cabinOf(player);
    demand(!nextTransform(hero.transformLevel), ErrorCode.NotNow);
    // Who is done may be shown again; by then somebody else can be inside.
    if (cabin.uuid === uuid) cabin.uuid = '';
    return { hero: heroRecord(player, hero) };
  },

  ChooseTransformBuff(player, { uuid, section = 0, buff = 0 }) {
    const hero = ownedHero(player, uuid);
    // The skill has to belong to the very stage that is named; one from another stage is refused
    // even if that stage is complete.
    demand(buffsOfStage(section).includes(buff), ErrorCode.BadValue);
    demand(section <= transformStages(hero.transformLevel), ErrorCode.NotNow);
    // Stages count from 1, the list from 0. A missing entry and a 0 both mean that the choice is
    // open.
    demand(!chosenBuffs(player, hero.uuid)[section - 1], ErrorCode.AlreadyDone);
    chooseBuff(player, hero.uuid, section, buff);
    tellWearers(player, [hero.uuid]);
    return { transformInfo: transformInfo(player, hero.uuid) };
  },
  ResetTransformHeroBuff(player, { uuid, section = 0 }) {
    const hero = ownedHero(player, uuid);
    // Refuses a stage without a choice before anything is paid.
    demand(chosenBuffs(player, hero.uuid)[section - 1], ErrorCode.BadValue);
    const clientCost = pay(player, ConstLO.json<RewardTriple[]>('HeroTransformResetCosts')!);
    // Writing 0 opens the choice again and keeps the skills of later stages in their places.
    chooseBuff(player, hero.uuid, section, 0);
    tellWearers(player, [hero.uuid]);
    return { transformInfo: transformInfo(player, hero.uuid), clientCost };
  },

  ReduceTransformingTimeByAD(player) {
    const [times, seconds] = ConstLO.json<[times: number, seconds: number]>('HeroTransformAdTimes')!;
    const cabin = cabinOf(player);
    demand(cabin.adTimes < times, ErrorCode.LimitReached);
    watchAd(player, 'HeroTransformReward');
    // Counted before `shortenBreakThrough` may refuse because none runs. A refused request leaves
    // the count as it was.
    cabin.adTimes++;
    shortenBreakThrough(player, seconds);
  },
}, {
  // Makes the limit of advertisements a daily one; a running break-through isn't touched.
  newDay: (player) => void (cabinOf(player).adTimes = 0),
  // Takes the table entry of the present level alone, without adding those below it. Where there
  // is no entry the bonus is empty.
  heroBonus(player, uuid) {
    const { transformLevel } = ownedHero(player, uuid);
    return Object.fromEntries(HeroTransformLO.get(transformLevel)?.attr ?? []);
  },
  // Drops the zeros that stand for open choices, so that they don't pass for skills.
  heroSkills: (player, uuid) => chosenBuffs(player, uuid).filter((skill) => skill > 0),
});
