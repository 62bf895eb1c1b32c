/*
 * On a tap it asks whether the chosen feature is unlocked and jumps there only if so.
 */
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { Component } from '#engine/Component';

/** Makes a button lead to a feature, or say when that opens. */
@RefClass
export class WayOn extends Component {
  module: MODULE_Common_Enum | 0 = 0;

  protected override onLoad(): void {
    // Needs a `GameButton` on the same node. The module is read at each tap, so it may be set
    // later; 0 does nothing.
    this.getComponent(GameButton)!.onTap(() => {
      if (this.module && UnlockMgr.Ins.checkPass(this.module, true).allow) JumpMgr.Ins.jumpTo(this.module);
    });
  }
}
