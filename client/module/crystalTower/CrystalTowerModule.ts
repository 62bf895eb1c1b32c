import { CrystalTowerLO } from '#client/config/lo/CrystalTowerLO';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { BagModule } from '#client/module/bag/BagModule';
import { CommonModule } from '#client/module/common/CommonModule';
import { CrystalTowerEventType as Event } from '#client/module/crystalTower/CrystalTowerEventType';
import { CrystalTowerProxy } from '#client/module/crystalTower/CrystalTowerProxy';
import { AskWhenOpen } from '#client/module/hangup/AskWhenOpen';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { CrystalTowerInfo_CrystalTower_S2C as Info } from '#client/proxy/proto/CrystalTowerProto';
import { CHOIR, targetAfter } from '#client/rules/crystalTower';

type Events = { [Event.InfoUpdate]: []; [Event.ClickSmallBox]: []; [Event.ClickGrid]: [grid: { index: number }] };

/** The item of a crystal. */
export const crystalItem = ({ costs }: CrystalTowerLO): number => costs.triples[0]![1];

/** Crystals that sing, and what their stars are good for. */
@MVCRegister
export class CrystalTowerModule extends BaseModule<Events> {
  static get Ins() {
    return single(this);
  }

  info: Info | null = null;
  readonly #state = new AskWhenOpen(Module.CrystalTower, () => CrystalTowerProxy.Ins.GetCrystalTowerInfoRequest());

  override onEnterGame(): void {
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.CrystalTower, openTower));
    NoticeMgr.Ins.registerCB(NoticeType.CrystalTower, this.canClaim, this, Module.CrystalTower);
    NoticeMgr.Ins.registerCB(NoticeType.CrystalMenu, () => this.canClaim() || this.#hasChoir, this, Module.CrystalTower);
    for (const crystal of CrystalTowerLO.store.getValues()) this.needs.add(BagModule.Ins.addItemListen(crystalItem(crystal), this.#look, this));
    this.#state.begin(this.needs);
  }

  override onExitGame(): void {
    this.info = null;
  }

  updateInfo(info: Info): void {
    this.info = info;
    this.dispatchEvent(Event.InfoUpdate);
    this.#look();
  }

  /** The stars are enough for the next target. */
  canClaim(): boolean {
    return this.info !== null && targetAfter(this.info.targeted).costs.checkEnough();
  }

  claim(): void {
    CrystalTowerProxy.Ins.ClaimTargetRequest({ target: targetAfter(this.info?.targeted).id });
  }

  /** A few crystals call nobody: the player would never come to an end. */
  get #hasChoir(): boolean {
    return CrystalTowerLO.store.getValues().some((crystal) => BagModule.Ins.getItemNumByID(crystalItem(crystal)) >= CHOIR);
  }

  #look(): void {
    for (const notice of [NoticeType.CrystalTower, NoticeType.CrystalMenu]) NoticeMgr.Ins.updateNotice(notice);
  }
}

const openTower = (): void => CommonModule.Ins.switchMainState(Module.CrystalTower, true);
