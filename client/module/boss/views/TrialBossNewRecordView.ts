import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { countUp } from '#client/extension/moments/countUp';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { creatureOf, type BossRow } from '#client/module/boss/BossModule';
import { bossModuleOf } from '#client/module/boss/bossModuleOf';
import { bossRowOf } from '#client/module/boss/bossRowOf';
import type { TrialBossNewRecordViewVo } from '#client/module/boss/vos';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { onTap } from '#engine/tap';

/** In seconds. Then the fight is summed up, also when nobody taps. */
const GLANCE = 4;

/** Nobody has hit him harder today, at least not this player. */
@RefClass
export class TrialBossNewRecordView extends BasePanel {
  override skinName = 'trial_boss/prefabs/view/trial_boss_new_record_view';
  @child(GameLabel) accessor damage_lb!: GameLabel;
  @child(RoleSpine) accessor model!: RoleSpine;
  @child(GameSpine) accessor _eff_01!: GameSpine;
  @child(GameSpine) accessor _eff_02!: GameSpine;
  private _curBossCfg: BossRow | null = null;
  private _isClose = true;
  #module: Module = Module.TrialBoss;

  override initRunData({ module }: TrialBossNewRecordViewVo): void {
    this._isClose = false;
    this.#module = module || Module.TrialBoss;
    this._curBossCfg = bossRowOf(this.#module);
    const hero = this._curBossCfg && creatureOf(this._curBossCfg);
    this.model.source = hero ? HeroDataLoader.of({ code: hero.code }).model : '';
    this.model.playAction(ROLE_ACTION.DJ, true);
    countUp(this.damage_lb, 0, bossModuleOf(this.#module).info?.maxHurt ?? 0, (value) => NumberFormatUtils.formatNumStyle1(value));
    this.#shine();
    AudioMgr.Ins.playSound(AudioConfig.Battle_Win);
  }

  /** A tap anywhere goes on, not only beside it. */
  override addEvents(): void {
    this.needs.add(onTap(this.root, () => this.close()));
    this.needs.later(GLANCE, () => this.close());
  }

  override onClose(): void {
    if (this._isClose) return;
    this._isClose = true;
    openView('TrialBossChallSuccView', UILayerType.View, { module: this.#module });
  }

  /** Light bursts out, and turns from then on. */
  #shine(): void {
    const { _eff_01: burst, _eff_02: light } = this;
    burst.node.active = true;
    light.node.active = false;
    burst.playThen(burst.defaultAnimation, () => {
      light.node.active = true;
      light.play(light.defaultAnimation, true);
    });
  }
}
