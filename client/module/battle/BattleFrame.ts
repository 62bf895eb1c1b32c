import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseLog } from '#client/extension/log/BaseLog';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { Needs } from '#client/extension/ui/Needs';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { announceBoss } from '#client/module/battle/announceBoss';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule, BattleModuleEventType } from '#client/module/battle/BattleModule';
import { BattleModuleConfig } from '#client/module/battle/BattleModuleConfig';
import type { BattleShellController } from '#client/module/battle/BattleShellController';
import { BattleMain } from '#client/module/battle/scene/BattleMain';
import { BattleStateEvents } from '#client/module/battle/scene/BattleStateEvents';
import { modelsOf } from '#client/module/battle/scene/modelsOf';
import { BattleResultView } from '#client/module/battle/views/BattleResultView';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { Model } from '#engine/assets/Model';
import { Prefab } from '#engine/assets/Prefab';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Node } from '#engine/Node';
import { instantiate } from '#prefab/instantiate';

/** The scene in which the client fights a battle itself. */
const PVE_PREFAB = 'battle/prefabs/view/battle_pve_view';
/** Seconds between the last blow and the result. */
const END_DELAY = 0.8;
/** Who is lost with the battle is seen falling first. */
const FALL = 1.1;

/** Plays the battles of one type, one after another, wherever a screen gives them room. */
@RefClass
export class BattleFrame extends BaseLog {
  battleType = EBattleType_Battle_Enum.EBattleTypeTest;
  readonly root = new Node('battle_frame');
  main: BattleMain | null = null;
  /** Of the present battle: loads, timers, listeners. */
  readonly #needs = new Needs(this);
  #parking!: Node;
  #prefab = '';
  #battle: BattleVo | null = null;
  /** Waits for the end of the present one. */
  #next: BattleVo | null = null;
  #controller: BattleShellController | null = null;

  /** `parking` is where battles go on that no screen shows. */
  init(battleType: EBattleType_Battle_Enum, parking: Node): void {
    this.battleType = battleType;
    this.#parking = parking;
    parking.addChild(this.root);
  }

  get config(): BattleModuleConfig {
    return BattleModule.Ins.getConfig(this.battleType) ?? new BattleModuleConfig();
  }

  get isBusy(): boolean {
    return this.#battle !== null;
  }

  play(battle: BattleVo): void {
    if (this.#battle && !this.config.keepOnlyOne) {
      this.#next = battle;
      return;
    }
    this.#needs.release();
    this.#battle = battle;
    // It was fought on the host, and has brought achievements and news already: they come after its result.
    if (!isFoughtHere(battle)) CommonEffectUtils.holdWhile(this.#needs);
    // In this frame the mode may still adjust the record.
    this.#needs.nextFrame(() => this.#load(battle));
  }

  show(controller: BattleShellController): void {
    const { node, shell } = controller;
    if (!node || this.#controller === controller) return;
    this.#controller = controller;
    node.addChild(this.root);
    this.root.setSize(UIMgr.Ins.canvasSize.x, UIMgr.Ins.canvasSize.y);
    if (this.main) this.main.isBackground = false;
    shell?.onBattleFrameShow();
  }

  hide(): void {
    if (!this.#controller) return;
    const { shell } = this.#controller;
    this.#controller = null;
    this.#parking.addChild(this.root);
    if (this.main) this.main.isBackground = true;
    shell?.onBattleFrameHide();
  }

  /** The player has seen how a battle ended. The next one may have begun behind its result: it goes on. */
  finish(battle = this.#battle): void {
    if (!battle) return;
    if (battle !== this.#battle) return void BattleModule.Ins.dispatchEvent(BattleModuleEventType.BattleViewClose, battle);
    this.#needs.release();
    this.#battle = null;
    this.config.closeView?.(battle);
    BattleModule.Ins.dispatchEvent(BattleModuleEventType.BattleViewClose, battle);
    const next = this.#next;
    this.#next = null;
    if (next) this.play(next);
    else if (this.config.autoNext) BattleMgr.Ins.startBattle(this.battleType);
  }

  destroy(): void {
    this.#next = null;
    this.finish();
    this.#needs.release();
    this.root.destroy();
  }

  #load(battle: BattleVo): void {
    this.#controller?.shell?.onStartLoadResources();
    const resources = ResourceManager.sInstance;
    const isCurrent = (): boolean => this.#battle === battle && this.root.isValid;
    const path = isFoughtHere(battle) ? PVE_PREFAB : this.config.viewPrefab;
    const show = (): void => {
      if (isCurrent()) this.#show(battle);
    };
    const { storyId = 0 } = BattleModule.Ins.getCustomParamsByBattleUUID(battle.uuid) ?? {};
    // While it was being loaded the player may have turned to something else.
    const meet = (): void => (storyId ? HomeMoments.Ins.tell(show) : show());
    const preload = (): void => {
      const ground = battle.bgPath || this.config.bgPath;
      resources.preload([ground], SpriteFrame, () => resources.preload(modelsOf(battle), Model, meet));
    };
    if (this.main && path === this.#prefab) return preload();
    const id = resources.load(path, Prefab, (error, prefab) => {
      if (!prefab) {
        this.logError(`the battle can't be shown: there is no scene ${path}`, error);
        return this.#end(battle);
      }
      this.#build(path, prefab);
      preload();
    });
    this.#needs.add(() => resources.stopLoad(id));
  }

  #build(path: string, { root }: Prefab): void {
    this.main?.node.destroy();
    const scene = instantiate(root!);
    this.#prefab = path;
    this.main = scene.getComponent(BattleMain)!;
    this.root.addChild(scene);
    this.main.isBackground = !this.#controller;
  }

  #show(battle: BattleVo): void {
    const main = this.main!;
    this.#controller?.shell?.onFinishLoadResources();
    main.procressBattle(battle);
    this.#needs.on(main.node, BattleStateEvents.End, () => {
      const { delayEnd = 0, ext } = BattleModule.Ins.getCustomParamsByBattleUUID(battle.uuid)?.args ?? {};
      const falling = main.fell(ext?.dyingEntityID) ? FALL : 0;
      this.#needs.later((falling + Math.max(0, END_DELAY + delayEnd)) / main.timeScale, () => this.#end(battle));
    });
    const params = BattleModule.Ins.getCustomParamsByBattleUUID(battle.uuid);
    if (params?.bossTips || params?.bossDescCode) this.#holdStage(main);
    this.#needs.add(announceBoss(params, main.isBackground, () => main.enterScene(battle, params?.enterType)));
  }

  /** Nothing opens over the entrance of a boss. */
  #holdStage(main: BattleMain): void {
    const goOn = (): void => {
      main.node.off(BattleStateEvents.Ready, goOn);
      HomeMoments.Ins.goOn(this);
    };
    HomeMoments.Ins.hold(this);
    main.node.on(BattleStateEvents.Ready, goOn);
    this.#needs.add(goOn);
  }

  #end(battle: BattleVo): void {
    const { openResultView } = this.config;
    if (openResultView) {
      // There is no result to close: the screen of the battle goes now, and the player is back where he came from.
      this.finish(battle);
      openResultView(battle.uuid);
    } else if (!BattleModule.Ins.hasDefaultResultView(this.battleType)) BattleModule.Ins.dispatchEvent(BattleModuleEventType.CustomResultView, battle);
    else {
      const show = (): void => UIMgr.Ins.open(BattleResultView, UILayerType.View, { uuid: battle.uuid });
      // Who skips a battle waits for its result; another may still be touching the fight.
      if (this.main?.isSkipped) show();
      else HomeMoments.Ins.open(show);
    }
  }
}

/** Only battles of the campaign, and those that nobody has fought yet. */
function isFoughtHere({ battleType, result }: BattleVo): boolean {
  return battleType === EBattleType_Battle_Enum.EBattleTypeHangUpSystem || !result;
}
