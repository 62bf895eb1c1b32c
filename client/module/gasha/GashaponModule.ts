import { GashaponEntryLO } from '#client/config/lo/GashaponEntryLO';
import { GashaponTimesLO } from '#client/config/lo/GashaponTimesLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { serverTime } from '#client/core/manager/TimerManager';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import { GashaponProxy } from '#client/module/gasha/GashaponProxy';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { DrawnItem_Gashapon_S2C, GashaponInfo_Gashapon_S2C } from '#client/proxy/proto/GashaponProto';

export enum GashaponModuleEventType {
  /** A machine stands differently: counts, the free draw, the guarantee. */
  InfoUpdate,
  /** A draw has brought something. */
  Drawn,
}
type GashaponEvents = { [GashaponModuleEventType.InfoUpdate]: []; [GashaponModuleEventType.Drawn]: [draw: Draw] };

/** The machine out of which pets come. */
export const PET_SHOP = 1;
/** Both names lead there. */
const MODULES = [Module.HeroGaCha, Module.Gashapon];
const SKIPPING = 'gashapon/skip';

/** The result of a draw, until it has been shown. */
export type Draw = { entry: number; items: readonly DrawnItem_Gashapon_S2C[]; effectPlayDone: boolean };

/** Machines out of which heroes come. */
@MVCRegister
export class GashaponModule extends BaseModule<GashaponEvents> {
  static get Ins() {
    return single(this);
  }

  temData: Draw | null = null;
  readonly #infos = new Map<number, GashaponInfo_Gashapon_S2C>();
  readonly #nextFree = this.needs.timer();

  override onEnterGame(): void {
    GashaponProxy.Ins.GetUserGashaponInfosRequest();
    const hasPresent = (entry: number): boolean => this.isFree(entry) || this.nextPresent(entry)?.isReached === true;
    NoticeMgr.Ins.registerCB(NoticeType.gashapon1, () => [...this.#infos.keys()].some(hasPresent), this, Module.HeroGaCha);
    NoticeMgr.Ins.setChildType(NoticeType.gashapon, [NoticeType.gashapon1]);
    NoticeMgr.Ins.setChildType(NoticeType.GashaponAndTormaker, [NoticeType.gashapon]);
    for (const module of MODULES) this.needs.add(JumpMgr.Ins.addModuleJumpConfig(module, openMachine));
  }

  override onExitGame(): void {
    this.#infos.clear();
    this.temData = null;
  }

  /** A new day brings new draws. */
  override onUpdateData(): void {
    GashaponProxy.Ins.GetUserGashaponInfosRequest();
  }

  getInfo(entry: number): GashaponInfo_Gashapon_S2C | null {
    return this.#infos.get(entry) ?? null;
  }

  drawn(draw: Draw): void {
    this.temData = draw;
    const isInShop = UIMgr.Ins.isOpen('GashaponMainView');
    if (isInShop) CommonEffectUtils.hold(this);
    this.dispatchEvent(GashaponModuleEventType.Drawn, draw);
    if (!isInShop) this.#bringHome(draw);
  }

  updateInfos(infos: Iterable<GashaponInfo_Gashapon_S2C>): void {
    for (const info of infos) this.#infos.set(info.entry, info);
    this.#awaitFree();
    this.dispatchEvent(GashaponModuleEventType.InfoUpdate);
    NoticeMgr.Ins.updateNotice(NoticeType.gashapon1);
  }

  isFree(entry: number): boolean {
    return this.secondsToFree(entry) === 0;
  }

  secondsToFree(entry: number): number {
    const info = this.#infos.get(entry);
    return info ? Math.max(0, info.freeDt - serverTime()) : Infinity;
  }

  /** Whether the player could draw so often right now; with `showTip` he is told what is missing, and where it is to be had. */
  canPay(entry: number, times: number, showTip = false): boolean {
    if (times === 1 && this.isFree(entry)) return true;
    const costs = GashaponEntryLO.get(entry)!.costs.triples.map(([type, code, num]) => [type, code, num * times] as const);
    return EntityDataLoader.Ins.checkEnough(costs, showTip, EntityGetWayType.Panel);
  }

  /** Until the last draw has been answered, this does nothing. */
  draw(entry: number, times: number): void {
    const info = this.#infos.get(entry);
    if (!info) return;
    if (info.leftToday < times) return void PopMgr.Ins.show(i18n('今日次数已用完'));
    if (!this.canPay(entry, times, true)) return;
    SocketMgr.Ins.once(this, () => GashaponProxy.Ins.MakeGashaponRequest({ entry, times, total: info.total }));
  }

  /** The present for many draws that comes next, and whether it can be taken. */
  nextPresent(entry: number): { row: GashaponTimesLO; isReached: boolean } | null {
    const info = this.#infos.get(entry);
    const row = info && GashaponTimesLO.store.find((each) => each.entry === entry && !info.timesRewards.includes(each.id));
    return row ? { row, isReached: info.total >= row.times } : null;
  }

  /** Who has seen the show often enough gets his heroes at once. */
  get isSkipping(): boolean {
    return UserCacheMgr.Ins.getData<boolean>(SKIPPING) ?? false;
  }

  set isSkipping(isSkipping: boolean) {
    UserCacheMgr.Ins.saveData(SKIPPING, isSkipping);
  }

  get hasResultNotShow(): boolean {
    return this.temData?.effectPlayDone === true;
  }

  /** Whoever left the shop before the lanterns came opens them at home, or when he is back there. */
  #bringHome(draw: Draw): void {
    draw.effectPlayDone = true;
    HomeMoments.Ins.whenFree(() => this.temData === draw && openView('GashaponResultView', UILayerType.View, draw));
  }

  /** The red point of the next free draw comes by itself. */
  #awaitFree(): void {
    const next = Math.min(...[...this.#infos.keys()].map((entry) => this.secondsToFree(entry)).filter((seconds) => seconds > 0));
    if (next < Infinity) this.#nextFree.later(next + 1, () => NoticeMgr.Ins.updateNotice(NoticeType.gashapon1));
    else this.#nextFree.stop();
  }
}

const openMachine = (): void => void openView('GashaponMainView');
