import { SummonerDestinyLO } from '#client/config/lo/SummonerDestinyLO';
import { SummonerUpGradeLO } from '#client/config/lo/SummonerUpGradeLO';
import { SummonerUpSectionLO } from '#client/config/lo/SummonerUpSectionLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { named } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { openView } from '#client/extension/ui/openView';
import { SummonerModuleEventType } from '#client/module/summoner/SummonerModuleEventType';
import { SummonerNotices } from '#client/module/summoner/SummonerNotices';
import { SummonerProxy } from '#client/module/summoner/SummonerProxy';
import { SummonerSkinModule } from '#client/module/summoner/SummonerSkinModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { SummonerInfo_Summoner_S2C } from '#client/proxy/proto/SummonerProto';
import { destinySkills, isSummonerSectionDue, summonerMaxLevel, tapDamage } from '#client/rules/summoner';

type SummonerEvents = { [SummonerModuleEventType.SummonerInfoUpdate]: [] };

/** The player's own character: who taps in the campaign, and never stands in a formation. */
@MVCRegister
export class SummonerModule extends BaseModule<SummonerEvents> {
  static get Ins() {
    return single(this);
  }

  private _info: SummonerInfo_Summoner_S2C | null = null;
  readonly #notices = new SummonerNotices();

  override onEnterGame(): void {
    SummonerProxy.Ins.GetSummonerInfoRequest();
    this.#notices.start(this.needs);
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.Summoner, openSummoner));
  }

  override onExitGame(): void {
    this._info = null;
  }

  /** Null until the server has told. */
  get info(): SummonerInfo_Summoner_S2C | null {
    return this._info;
  }

  updateInfo(info: SummonerInfo_Summoner_S2C): void {
    this._info = info;
    this.dispatchEvent(SummonerModuleEventType.SummonerInfoUpdate);
  }

  get level(): number {
    return this._info?.level ?? 0;
  }

  /** What a tap in the campaign takes from an enemy; the emoji packs add theirs. */
  get clickAttack(): number {
    return (this._info ? tapDamage(this._info) : 0) + (named('HangUpModule')?.clickAttackAdd ?? 0);
  }

  /** The skills that he casts in battle, in their order. */
  get battleSkillMap(): readonly number[] {
    return this._info?.battleSkills ?? [];
  }

  /** Another one as soon as there is a portrait more to choose from. */
  get curAvatarHash(): number {
    return SummonerSkinModule.Ins.getHisToryList.length;
  }

  /** What his training has taught him so far. */
  learnedSkills(destiny = 0): number[] {
    return destinySkills(destiny);
  }

  /** The next step of growth is open, and the player can pay for it. */
  checkCanUpLevelOrUpSection(): boolean {
    if (!this._info) return false;
    const { level, sectionLevel } = this._info;
    if (isSummonerSectionDue(this._info)) return isOpen(Module.SummonerUpSection) && canPay(SummonerUpSectionLO.get(sectionLevel));
    return level < summonerMaxLevel(sectionLevel) && isOpen(Module.SummonerUpGrade) && canPay(SummonerUpGradeLO.get(level));
  }

  checkDestinyActive(): boolean {
    const next = SummonerDestinyLO.get((this._info?.destiny ?? 0) + 1);
    return this._info !== null && isOpen(Module.SummonerDestiny) && canPay(next);
  }
}

const openSummoner = (): unknown => openView('SummonerMainPanel');
const isOpen = (module: Module): boolean => UnlockMgr.Ins.checkPass(module).allow;

const canPay = (step: Pick<SummonerDestinyLO, 'costs'> | null): boolean => step !== null && EntityDataLoader.Ins.checkEntities(step.costs.entites);
