import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BattleUserCmdMgr } from '#client/module/battle/BattleUserCmdMgr';
import { BattleUserCmdVo } from '#client/module/battle/BattleUserCmdVo';
import { BattleUserCmdType } from '#client/rules/battle/BattleClientDef';
import { Component } from '#engine/Component';
import { TouchType, type Touch } from '#engine/Touches';

/** Every touch of its node is a blow of the tap attacker, as soon as the finger comes down. */
@RefClass
export class BattleTouchInput extends Component {
  protected override onEnable(): void {
    this.node.on(TouchType.Start, this.attack, this);
  }

  protected override onDisable(): void {
    this.node.off(TouchType.Start, this.attack, this);
  }

  attack(touch: Touch): void {
    const { x, y } = this.node.toLocal(touch);
    BattleUserCmdMgr.Ins.push(new BattleUserCmdVo(BattleUserCmdType.TORCH_ATTACK, { pos: { x, y, z: 0 } }));
  }
}
