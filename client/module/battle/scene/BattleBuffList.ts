import { BuffLO } from '#client/config/lo/BuffLO';
import { BuffResLO } from '#client/config/lo/BuffResLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import type { BuffData } from '#client/rules/battle/BuffData';

/** The signs of the newest buffs behind a fighter's back, one on each child, with the rounds that are left. */
@RefClass
export class BattleBuffList extends BaseComponent {
  updateList(buffs: readonly BuffData[]): void {
    const shown = buffs.slice(-this.node.children.length).reverse();
    this.node.children.forEach((node, index) => {
      const buff = shown[index];
      node.active = buff !== undefined;
      if (!buff) return;
      const icon = BuffResLO.get(BuffLO.get(buff.code)?.type ?? 0)?.icon;
      node.getComponent(GameSprite)!.source = icon ? ResPathUtils.getShuzhiPath(icon) : '';
      node.children[0]!.getComponent(GameLabel)!.string = buff.rounds > 0 ? String(buff.rounds) : '';
    });
  }
}
