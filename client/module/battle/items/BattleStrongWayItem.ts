import { JumpMgr } from '#client/core/manager/JumpMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { UIMgr } from '#client/extension/ui/UIMgr';
import type { BattleStrongWayItemVo } from '#client/module/battle/views/strongWays';

/** One way to become stronger; the button leads there. */
@RefClass
export class BattleStrongWayItem extends ListItemRenderComponent<BattleStrongWayItemVo> {
  icon(): ChildState {
    return { source: this.data.icon };
  }

  awning(): ChildState {
    return { source: this.data.awning };
  }

  lb_name(): ChildState {
    return { string: this.data.name };
  }

  onGoBtnTap(): void {
    const { module } = this.data;
    // Whoever has made his team stronger wants to see it fight, not how it lost.
    for (const panel of ['BattleResultView', 'HangupBattleResultView']) UIMgr.Ins.close(panel);
    JumpMgr.Ins.jumpTo(module);
  }
}
