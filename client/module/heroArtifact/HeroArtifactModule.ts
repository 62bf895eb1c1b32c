import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import type { Entity } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import type { List } from '#client/extension/basecore/List';
import { named } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import type { HandBookEntry } from '#client/module/handBook/HandBookEntry';
import { HandBookModule } from '#client/module/handBook/HandBookModule';
import { HeroArtifactProxy } from '#client/module/heroArtifact/HeroArtifactProxy';
import { EColorType_Common_Enum as Color, EEntityType_Common_Enum as Kind, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { HeroArtifact_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type {
  HeroArtifactRollbackPreviewR_HeroArtifact_S2C,
  UpGradeHeroArtifactR_HeroArtifact_S2C,
  UpSectionHeroArtifactR_HeroArtifact_S2C,
} from '#client/proxy/proto/HeroArtifactProto';
import { spareToys, toysToRaise, toyStarCosts } from '#client/rules/heroArtifact';

export enum HeroArtifactEventType {
  ArtifactListUpdate,
  ArtifactPutOnAndDown,
  ArtifactStarPoint,
  ToyUpGrade,
  ToyUpSection,
  ToyResetPre,
  ToyResetSuccsee,
  ToyUpStar,
}
const { ArtifactListUpdate, ArtifactPutOnAndDown, ArtifactStarPoint, ToyUpGrade, ToyUpSection, ToyResetPre, ToyResetSuccsee, ToyUpStar } =
  HeroArtifactEventType;

type Events = {
  [ArtifactListUpdate]: [];
  [ArtifactPutOnAndDown]: [];
  [ArtifactStarPoint]: [];
  [ToyUpGrade]: [replies: [UpGradeHeroArtifactR_HeroArtifact_S2C]];
  [ToyUpSection]: [replies: [UpSectionHeroArtifactR_HeroArtifact_S2C]];
  [ToyResetPre]: [HeroArtifactRollbackPreviewR_HeroArtifact_S2C];
  [ToyResetSuccsee]: [];
  /** It has left its old record. */
  [ToyUpStar]: [before: string, after: string];
};

/** Kinds of toys that this device has shown to the player. */
const MET = 'heroArtifact/met';

/** The player's toys: one record for all that are alike, and one of its own for each that is worn or transformed. */
@MVCRegister
export class HeroArtifactModule extends BaseModule<Events> {
  static get Ins() {
    return single(this);
  }

  private readonly _infos = new Dictionary<string, HeroArtifact_GameDef_S2C>();
  /** The toy last chosen on the transform screen, which opens on it again. */
  curTransformToyUuid = '';

  override onLoad(): void {
    HandBookModule.Ins.addChapter(Kind.EEntityTypeHeroArtifact, {
      claim: (claim) => HeroArtifactProxy.Ins.ActivateHeroArtifactHandbookRequest(claim),
      onPagesUpdate: () => this.dispatchEvent(HeroArtifactEventType.ArtifactStarPoint),
    });
  }

  override onEnterGame(): void {
    HeroArtifactProxy.Ins.GetHeroArtifactInfoRequest();
  }

  override onExitGame(): void {
    this._infos.clear();
    this.curTransformToyUuid = '';
  }

  /** All that the player has when he comes in: nothing of it is news to him. */
  initArtifacts(toys: Iterable<HeroArtifact_GameDef_S2C>): void {
    this.updateArtifacts(toys);
    for (const { code } of this.artifactList) this.meet(code);
  }

  updateArtifacts(toys: Iterable<HeroArtifact_GameDef_S2C>): void {
    for (const toy of toys) {
      if (toy.num) this._infos.setValue(toy.uuid, toy);
      else this._infos.remove(toy.uuid);
    }
    this.dispatchEvent(ArtifactListUpdate);
  }

  get artifactList(): List<HeroArtifact_GameDef_S2C> {
    return this._infos.getValues();
  }

  getArtifact(uuid: string): HeroArtifact_GameDef_S2C | null {
    return this._infos.getValue(uuid) ?? null;
  }

  /** What the hero wears. */
  getHeroArtifact(heroUuid: string): HeroArtifact_GameDef_S2C | null {
    return this.artifactList.find((toy) => toy.heroUuid === heroUuid) ?? null;
  }

  /** What the player hasn't met yet, and the finest whenever they come, introduce themselves. */
  isWorthShowing(code: number): boolean {
    const toy = HeroArtifactLO.get(code);
    return toy !== null && (toy.color >= Color.EColorTypeOrange || !this.#met.includes(toy.subType));
  }

  meet(code: number): void {
    const { subType } = HeroArtifactLO.get(code)!;
    if (!this.#met.includes(subType)) UserCacheMgr.Ins.saveData(MET, [...this.#met, subType]);
  }

  get #met(): number[] {
    return UserCacheMgr.Ins.getData<number[]>(MET) ?? [];
  }

  get heroArtifactBookConfig(): HandBookEntry[] {
    return HandBookModule.Ins.entriesOf(Kind.EEntityTypeHeroArtifact);
  }

  checkArtifactHasPoint(code: number): boolean {
    const { reached, claimed } = HandBookModule.Ins.pageOf(Kind.EEntityTypeHeroArtifact, HeroArtifactLO.get(code)!.subType);
    return reached > claimed;
  }

  checkOneArtifactIsFirstGetPoint(subType: number): boolean {
    return HandBookModule.Ins.pageOf(Kind.EEntityTypeHeroArtifact, subType).claimed === 0;
  }

  getWearToyNumByCode(code: number): number {
    return this.artifactList.filter((toy) => toy.code === code && toy.heroUuid !== '').length;
  }

  /** Those that may be spent. */
  get spareToys(): HeroArtifact_GameDef_S2C[] {
    return spareToys(this.artifactList, keptToys);
  }

  toysToRaise(code: number, toy: HeroArtifact_GameDef_S2C): number {
    return toysToRaise(this.artifactList, keptToys, code, toy);
  }

  /** The toy can take its next star now. */
  isArtifactCanUpStar(toy: HeroArtifact_GameDef_S2C): boolean {
    return toyStarCosts(toy.code) !== null && UnlockMgr.Ins.checkPass(Module.HeroArtifactUpStar).allow && !this.missingToRaise(toy);
  }

  /** The first thing that its next star lacks, and how many the player needs to own; he can't spend all that he has. */
  missingToRaise(toy: HeroArtifact_GameDef_S2C): { entity: Entity; needed: number; showsWays: true } | null {
    for (const [type, code, num] of toyStarCosts(toy.code) ?? []) {
      const entity = { type, code, num };
      const owned = EntityDataLoader.Ins.getDataLoader(entity)?.hasNum ?? 0;
      const spendable = type === Kind.EEntityTypeHeroArtifact ? this.toysToRaise(code, toy) : owned;
      if (spendable < num) return { entity, needed: owned + num - spendable, showsWays: true };
    }
    return null;
  }
}

const keptToys = (uuid: string): number => named('BattleFormationModule')?.toysKept(uuid) ?? 0;
