import { BaseLog } from '#client/extension/log/BaseLog';
import type { EntityVo } from '#client/module/guildWar/battle/entityVos';
import type { GuildWarBattleStatus } from '#client/module/guildWar/GuildWarType';
import type { Node } from '#engine/Node';

/** Who gives an entity its place on the field. */
export interface Field {
  createNode(name: string): Node;
}

/** Something that stands on the field and changes with the battle. */
export abstract class BaseGuildWarEntity<Vo extends EntityVo = EntityVo> extends BaseLog {
  vo!: Vo;
  root!: Node;

  init(layer: Node, vo: Vo, field: Field): void {
    this.vo = vo;
    this.root ??= field.createNode(vo.name);
    layer.addChild(this.root);
    this.updatePosition();
    this.setState(vo.status);
  }

  setState(status: GuildWarBattleStatus): void {
    this.vo.status = status;
  }

  updatePosition(): void {
    this.root.setPosition(this.vo.x, this.vo.y);
  }

  abstract playAction(action: string, loop: boolean, force?: boolean): void;

  dispose(): void {
    if (this.root.isValid) this.root.destroy();
  }
}
