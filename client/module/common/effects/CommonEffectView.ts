import { RefClass } from '#client/extension/basecore/RefDecorator';
import { jump } from '#client/extension/moments/jump';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { FightUpEffect, type FightUp } from '#client/module/common/effects/FightUpEffect';
import { Node } from '#engine/Node';

/** Seconds for which a celebration stays. */
const SHOWN = 2;
const SCREENS = [UILayerType.FullScreen, UILayerType.View];

/** Effects over the whole screen. They keep no touch to themselves, and the view closes when they have ended. */
@RefClass
export class CommonEffectView extends BaseView {
  override skinName = 'resources/prefabs/common/commonEffectView';
  override isPlayDefaultCloseSound = false;
  override isBlockInputEvents = false;
  @child(FightUpEffect, 'fightUpGroup') accessor fightUp!: FightUpEffect;
  @child(Node) accessor gp_parts!: Node;

  /** A screen that opens now has nothing to do with it. */
  override addEvents(): void {
    this.needs.listen(UIMgr.Ins, UIEventType.Open, (_type: UIEventType, [name]: string[]) => {
      if (SCREENS.some((layer) => UIMgr.Ins.getTopView(layer)?.name === name)) this.close();
    });
  }

  override updateView(data: FightUp | { parts: readonly string[] }): void {
    const parts = 'parts' in data ? data.parts : [];
    this.fightUp.node.active = !('parts' in data);
    for (const part of this.gp_parts.children) part.active = parts.includes(part.name);
    if (!('parts' in data)) return this.fightUp.playEffect(data, () => this.close());
    for (const part of this.gp_parts.children) jump(part, 1.3);
    this.needs.later(SHOWN, this.close);
  }
}
