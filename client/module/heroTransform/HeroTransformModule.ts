import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroTransformEventType as Type } from '#client/module/heroTransform/HeroTransformEventType';
import { TransformHeroProxy } from '#client/module/heroTransform/TransformHeroProxy';
import { TransformNotices } from '#client/module/heroTransform/TransformNotices';
import { waitingStage } from '#client/module/heroTransform/utils/transformOffer';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TransformInfo_TransformHero_S2C as TransformInfo } from '#client/proxy/proto/TransformHeroProto';

type Events = {
  [Type.UpdateTransformHeroInfo]: [];
  [Type.RequestHeroTransformInfo]: [];
  [Type.ChooseTransformHero]: [];
  [Type.FinishTransformHero]: [before: TransformInfo];
  /** What the request was sent with. */
  [Type.GetCurTransformHeroInfo]: unknown[];
  [Type.TransformHeroInfoPush]: [];
};

const openTab = (subViewType: number): boolean => openView('TransformMainView', UILayerType.View, { subViewType });

/** Both features share a screen. Signposts lead to the cabin for its batteries: who stands there already is shown how to earn them. */
const JUMPS: [Module, () => void][] = [
  [Module.HeroTransform, () => void (UIMgr.Ins.isOpenAndShowed('TransformMainView') ? openView('HeroTransformTaskPanel') : openTab(0))],
  [Module.HeroArtifactUpSection, () => void openTab(1)],
];

/** How far each hero is rebuilt, and who is in the cabin. */
@MVCRegister
export class HeroTransformModule extends BaseModule<Events> {
  static get Ins() {
    return single(this);
  }

  readonly #infos = new Dictionary<string, TransformInfo>();
  #chosen = '';
  readonly #notices = new TransformNotices();

  override onEnterGame(): void {
    this.#notices.start(this.needs);
    for (const [module, open] of JUMPS) this.needs.add(JumpMgr.Ins.addModuleJumpConfig(module, open));
    TransformHeroProxy.Ins.GetTransformHeroInfoRequest();
    TransformHeroProxy.Ins.GetTransformingHeroInfoRequest();
  }

  override onExitGame(): void {
    this.#infos.clear();
    this.#chosen = '';
  }

  checkIsOpenTransform(): boolean {
    return UnlockMgr.Ins.checkPass(Module.HeroTransform).allow;
  }

  updateTransformInfos(infos: Iterable<TransformInfo>): void {
    for (const info of infos) this.#infos.setValue(info.uuid, info);
    this.dispatchEvent(Type.RequestHeroTransformInfo);
  }

  /** Who is in the cabin is also whom the player sees first. */
  updateTransformInfo(info: TransformInfo | null | undefined): void {
    if (!info) return;
    this.#infos.setValue(info.uuid, info);
    this.#chosen = info.uuid;
    this.dispatchEvent(Type.UpdateTransformHeroInfo);
  }

  /** The record of the hero whom the player has chosen; null while there is none. */
  get transformInfo(): TransformInfo | null {
    return this.#chosen ? this.infoOf(this.#chosen) : null;
  }

  infoOf(uuid: string): TransformInfo {
    const { transformLevel = 0 } = HeroModule.Ins.getHero(uuid) ?? {};
    return this.#infos.getValue(uuid) ?? new TransformInfo({ uuid, transformLevel, endDt: 0, buffs: [], adTimes: 0 });
  }

  /** Without a uuid nobody is chosen. */
  choose(uuid: string): void {
    this.#chosen = uuid;
    this.dispatchEvent(Type.ChooseTransformHero);
  }

  /** Somebody who hasn't chosen his skill yet, and the stage that it belongs to. */
  get undecided(): { uuid: string; stage: number } | null {
    const waiting = HeroModule.Ins.heroList.map(({ uuid }) => ({ uuid, stage: waitingStage(this.infoOf(uuid)) }));
    return waiting.find(({ stage }) => stage > 0) ?? null;
  }

  /** A break-through is on its way: nobody else fits in. */
  get isCabinBusy(): boolean {
    return this.#infos.getValues().some(({ endDt }) => endDt > 0);
  }
}
