import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BattleBaseWidget } from '#client/module/battle/widgets/BattleBaseWidget';
import { LifeLine } from '#client/module/battle/widgets/LifeLine';
import { lifeOf } from '#client/module/battle/widgets/lifeOf';
import { EBattleSide_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattleData } from '#client/rules/battle/BattleData';
import { Node } from '#engine/Node';

/** The summed life of the enemies, where the mode has given it a title. */
@RefClass
export class BattleSumHPLine extends BattleBaseWidget {
  @child(GameLabel) accessor boos_name!: GameLabel;
  @child(GameSprite) accessor icon!: GameSprite;
  @child(Node) accessor hpline!: Node;
  @child(Node) accessor hpline2!: Node;
  @child(GameLabel) accessor lb_leftRound!: GameLabel;
  @child(GameLabel) accessor lb_hp!: GameLabel;
  @child(GameLabel) accessor lb_rate!: GameLabel;
  hpWidth = 0;
  #line: LifeLine | null = null;

  override onBattleDataChanged({ boosName, bossIcon, round, maxRound }: BattleData): void {
    this.node.active = boosName !== '';
    this.boos_name.string = boosName;
    this.icon.source = bossIcon;
    this.lb_leftRound.string = maxRound > 0 ? i18n`剩余${Math.max(0, maxRound - round)}回合` : '';
  }

  override onEntitiesDataChanged(): void {
    if (!this.node.active) return;
    const { life, lifeMax } = lifeOf(this.entities, EBattleSide_Battle_Enum.EBattleSideDefence);
    const part = lifeMax > 0 ? life / lifeMax : 0;
    this.#line ??= new LifeLine(this.hpline, this.hpline2, this.hpWidth);
    this.#line.show(part, this.timeScale);
    this.lb_hp.string = NumberFormatUtils.formatNumStyle1(life);
    this.lb_rate.string = `${Math.ceil(part * 100)}%`;
  }
}
