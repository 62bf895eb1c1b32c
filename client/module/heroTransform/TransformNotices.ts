import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import type { Needs } from '#client/extension/ui/Needs';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroArtifactEventType, HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { HeroTransformEventType } from '#client/module/heroTransform/HeroTransformEventType';
import { HeroTransformModule } from '#client/module/heroTransform/HeroTransformModule';
import { DueNotices } from '#client/module/notice/DueNotices';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { isBreakThroughDue, isFood, nextBreakThrough, toyUpgrade, type ToyRecord } from '#client/rules/heroArtifact';
import { nextTransform, transformCosts, transformWaitsFor } from '#client/rules/heroTransform';

const { HeroTransform, HeroTransformStep, ToyTransform, Hero_Bag_Entrance, HeroMenu } = NoticeType;
const STEPS = [HeroTransformStep, ToyTransform];

/** The red points of the cabin and the workshop. */
export class TransformNotices extends DueNotices {
  constructor() {
    super(STEPS);
  }

  start(needs: Needs): void {
    NoticeMgr.Ins.registerCB(HeroTransformStep, canTransformHero, this, Module.HeroTransform);
    NoticeMgr.Ins.registerCB(ToyTransform, canTransformToy, this, Module.HeroArtifactUpSection);
    NoticeMgr.Ins.setChildType(HeroTransform, STEPS);
    for (const parent of [Hero_Bag_Entrance, HeroMenu]) NoticeMgr.Ins.setChildType(parent, HeroTransform);
    this.follow(needs, HeroTransformModule.Ins, HeroTransformEventType.UpdateTransformHeroInfo);
    this.follow(needs, HeroArtifactModule.Ins, HeroArtifactEventType.ArtifactListUpdate);
    this.follow(needs, BagModule.Ins, BagModuleEventType.Update);
  }
}

/** A skill waits to be chosen, or the hero in the cabin can take his next step. */
function canTransformHero(): boolean {
  const { Ins } = HeroTransformModule;
  if (Ins.undecided) return true;
  const info = Ins.transformInfo;
  const hero = HeroModule.Ins.getHero(info?.uuid ?? '');
  const step = info?.endDt ? null : nextTransform(info?.transformLevel ?? 0);
  const isOpen = step !== null && !transformWaitsFor(step, HangUpModule.Ins.challengeInfo?.sectionId ?? 0);
  return hero !== null && isOpen && EntityDataLoader.Ins.checkEnough(transformCosts(hero.code, step));
}

/** Toys that nobody wears can wait. */
function canTransformToy(): boolean {
  const toys = HeroArtifactModule.Ins.artifactList;
  const canGrow = (toy: ToyRecord): boolean => {
    const step = nextBreakThrough(toy);
    if (!step) return false;
    if (!isBreakThroughDue(toy)) return EntityDataLoader.Ins.checkEnough(toyUpgrade(toy.code, toy.level + 1)!.costs);
    const food = HeroArtifactModule.Ins.spareToys.filter((other) => isFood(other.code, step));
    return food.reduce((sum, { num }) => sum + num, 0) >= step.costs[0]![2];
  };
  return toys.some((toy) => toy.heroUuid !== '' && canGrow(toy));
}
