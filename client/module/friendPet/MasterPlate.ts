import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import type { GameButton } from '#client/extension/display/GameBtn/GameButton';
import type { GameLabel } from '#client/extension/display/GameLabel';
import type { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { friendFigure } from '#client/module/friend/window/friendFigure';
import type { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { Node } from '#engine/Node';

interface Parts {
  readonly masterFigure: RoleSpine;
  readonly master_playerHead_mask: GameButton;
  readonly masterName: GameLabel;
  readonly masterFight: GameLabel;
  readonly title_tip_01: GameLabel;
  readonly noMasterTips: GameLabel;
  readonly gp_devote: Node;
  readonly leash_master: Node;
}

/** Who holds the leash, or that nobody does. */
export class MasterPlate {
  constructor(private readonly parts: Parts) {}

  show(master?: BaseInfo_GameDef_S2C): void {
    const { masterFigure, master_playerHead_mask, masterName, masterFight, title_tip_01, noMasterTips, gp_devote, leash_master } = this.parts;
    const hasMaster = master !== undefined;
    for (const { node } of [masterName, masterFight, masterFigure, master_playerHead_mask]) node.active = hasMaster;
    for (const node of [gp_devote, leash_master, title_tip_01.node.parent!]) node.active = hasMaster;
    noMasterTips.node.active = !hasMaster;
    if (!master) return;
    masterName.string = master.name;
    masterFight.string = i18n`战力:${NumberFormatUtils.formatNumStyle1(master.fightCap)}`;
    masterFigure.source = friendFigure(master);
  }
}
