import { RefClass } from '#client/extension/basecore/RefDecorator';
import { PoolMgr } from '#client/extension/pool/PoolMgr';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { BattleEffectPool } from '#client/module/battle/skill/BattleEffectPool';
import { effectsOfSkills } from '#client/module/battle/skill/effectsOfSkills';
import type { SkillEffect } from '#client/module/battle/skill/SkillEffect';
import { SpineEffect } from '#client/module/battle/skill/SpineEffect';
import { YellSkillEffect } from '#client/module/battle/skill/YellSkillEffect';
import type { Node } from '#engine/Node';

/** Puts effects on the layers of a battle, and takes them away when they have been seen. */
@RefClass
export class EffectManager extends BaseComponent {
  readonly #shown = new Set<SkillEffect>();

  /** Before a battle in which these skills occur. */
  prepare(skillIds: Iterable<number>): void {
    BattleEffectPool.Ins.prepare(effectsOfSkills(skillIds));
  }

  show(effect: SkillEffect, layer: Node, x: number, y: number): void {
    effect.node.setPosition(x, y);
    effect.manager = this;
    layer.addChild(effect.node);
    this.#shown.add(effect);
  }

  remove(effect: SkillEffect): void {
    if (!this.#shown.delete(effect)) return;
    if (effect instanceof SpineEffect) BattleEffectPool.Ins.recover(effect);
    else PoolMgr.Ins.recover(effect);
  }

  /** The skill is over: its banner makes room for what hung there before. */
  dismissBanners(): void {
    for (const effect of this.#shown) if (effect instanceof YellSkillEffect) effect.leave();
  }

  /** At the end of a battle nothing stays, neither seen nor kept for later. */
  clear(): void {
    for (const effect of [...this.#shown]) this.remove(effect);
    BattleEffectPool.Ins.clear();
  }

  protected override onDestroy(): void {
    this.clear();
  }
}
