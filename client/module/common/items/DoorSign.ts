/*
 * Shows a sign with a short text while a module is locked. It asks UnlockMgr when it is enabled
 * and again at each UnlockTypeUpdate, so the sign goes away once the module opens.
 */
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { CommonModule } from '#client/module/common/CommonModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { Need } from '#client/rules/unlock';
import { Node } from '#engine/Node';

/**
 * Undefined for other needs, or for none, makes #show fall back to the tips of the check. A level
 * need of 30 gives "Lv.30".
 */
function shortly(need: Need | undefined): string | undefined {
  if (need?.requirement === 'section') return i18n`第${need.value}关`;
  if (need?.requirement === 'guildLevel') return i18n`联盟${need.value}级`;
  return need?.requirement === 'level' ? `Lv.${need.value}` : undefined;
}

/** Says beside a door when it opens, as long as it is locked. */
@RefClass
export class DoorSign extends BaseComponent {
  /** By its name. */
  module: keyof typeof Module | '' = '';
  @child(Node) accessor gp_sign!: Node;
  @child(GameLabel) accessor lb_opens!: GameLabel;

  protected override onEnable(): void {
    this.needs.listen(CommonModule.Ins, CommonModuleEventType.UnlockTypeUpdate, this.#show);
    // The event tells of later changes alone, so the present state is read here. A module name set
    // after this shows at the next event or enabling.
    this.#show();
  }

  #show(): void {
    const { allow, ext } = UnlockMgr.Ins.checkPass(this.module ? Module[this.module] : 0);
    // Where several needs are open, the sign names the first.
    const [need] = ext.needOpen ?? [];
    this.gp_sign.active = !allow;
    this.lb_opens.string = shortly(need) ?? ext.tips ?? '';
  }
}
