import { ToyMakerEntryLO } from '#client/config/lo/ToyMakerEntryLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { openView } from '#client/extension/ui/openView';
import { BagModule } from '#client/module/bag/BagModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { ToyMakerProxy } from '#client/module/toyMaker/ToyMakerProxy';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { GetToyMakerInfoR_ToyMaker_S2C, ToyMaker_ToyMaker_S2C } from '#client/proxy/proto/ToyMakerProto';
import { starJar, ToyMakerType } from '#client/rules/toyMaker';

export enum ToyMakerEventType {
  /** The claw has brought something up. */
  toyMaker,
  /** The player's state has come, or he has taken a present. */
  InfoUpdate,
}

export type Grabbed = {
  code: ToyMakerType;
  clientReward: SClientReward_GameDef_S2C;
  clientCost: SClientCost_GameDef_S2C;
  /** The finest toy among it, 0 for none. */
  bingo: number;
};
type ToyMakerEvents = { [ToyMakerEventType.toyMaker]: [grabbed: Grabbed]; [ToyMakerEventType.InfoUpdate]: [] };

/** Whoever looks for toys is led to the machines, too. */
const MODULES = [Module.ToyMaker, Module.HeroArtifact];

/** The claw machines out of which toys come. */
@MVCRegister
export class ToyMakerModule extends BaseModule<ToyMakerEvents> {
  static get Ins() {
    return single(this);
  }

  private _toyMakerL1 = new List<ToyMaker_ToyMaker_S2C>();
  private _toyMakerL2 = new List<ToyMaker_ToyMaker_S2C>();
  #grade = 0;

  override onEnterGame(): void {
    ToyMakerProxy.Ins.GetToyMakerInfoRequest();
    const { toyMakerCommonRedpoint: notice, GashaponAndTormaker } = NoticeType;
    NoticeMgr.Ins.registerCB(notice, () => tokenOf(ToyMakerType.Normal).hasNum > 0, this, Module.ToyMaker);
    NoticeMgr.Ins.setChildType(GashaponAndTormaker, [notice]);
    this.needs.add(BagModule.Ins.addItemListen(tokenOf(ToyMakerType.Normal).code, this.updateRedPoint, this));
    for (const module of MODULES) this.needs.add(JumpMgr.Ins.addModuleJumpConfig(module, openMachine));
  }

  override onExitGame(): void {
    this._toyMakerL1.clear();
    this._toyMakerL2.clear();
  }

  initInfo({ toyMakerL1, toyMakerL2, grade }: GetToyMakerInfoR_ToyMaker_S2C): void {
    this._toyMakerL1 = toyMakerL1;
    this._toyMakerL2 = toyMakerL2;
    this.updateGrade(grade);
  }

  /** So many presents for full jars have been taken. */
  updateGrade(grade: number): void {
    this.#grade = grade;
    this.dispatchEvent(ToyMakerEventType.InfoUpdate);
  }

  /** Until the last grab has been answered, this does nothing. */
  grab(code: ToyMakerType, times: number): void {
    SocketMgr.Ins.once(this, () => ToyMakerProxy.Ins.MakeRequest({ code, times }));
  }

  /** Takes the present for a jar that is full of stars. */
  openJar(): void {
    ToyMakerProxy.Ins.ReceiveGradeRewardRequest();
  }

  toyMakerCallBack(info: ToyMaker_ToyMaker_S2C, event: ToyMakerEventType.toyMaker, grabbed: Grabbed): void {
    const list = info.code === ToyMakerType.Normal ? this._toyMakerL1 : this._toyMakerL2;
    list.clear();
    list.add(info);
    this.dispatchEvent(event, grabbed);
  }

  getCommonInfo(): ToyMaker_ToyMaker_S2C | null {
    return this._toyMakerL1[0] ?? null;
  }

  getSpecialInfo(): ToyMaker_ToyMaker_S2C | null {
    return this._toyMakerL2[0] ?? null;
  }

  /** The jar that grabs fill with stars. */
  get starJar() {
    return starJar(this.getCommonInfo()?.hTimes ?? 0, this.getSpecialInfo()?.hTimes ?? 0, this.#grade);
  }

  updateRedPoint(): void {
    NoticeMgr.Ins.updateNotice(NoticeType.toyMakerCommonRedpoint);
  }
}

/** What a grab is paid with. */
export function tokenOf(type: ToyMakerType) {
  return EntityDataLoader.Ins.getDataLoader(ToyMakerEntryLO.get(type)!.itemCosts.entites[0]!)!;
}

const openMachine = (): void => void openView('ToyMakerView');
