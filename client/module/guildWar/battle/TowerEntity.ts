import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { GameSpine } from '#client/extension/display/GameSpine';
import { BaseGuildWarEntity, type Field } from '#client/module/guildWar/battle/BaseGuildWarEntity';
import type { TowerEntityVo } from '#client/module/guildWar/battle/entityVos';
import { BaseTowerState } from '#client/module/guildWar/battle/towerStates';
import type { GuildWarBattleStatus } from '#client/module/guildWar/GuildWarType';
import { Node } from '#engine/Node';

/** A route's tower, or a guild's crystal. */
export class TowerEntity extends BaseGuildWarEntity<TowerEntityVo> {
  #body!: GameSpine;
  #boom!: GameSpine;
  #state!: BaseTowerState;

  override init(layer: Node, vo: TowerEntityVo, field: Field): void {
    this.root = field.createNode(vo.name);
    this.#body = this.#add('body', 0);
    this.#boom = this.#add('boom', vo.effOffsetY);
    this.#state = new BaseTowerState(this, vo);
    super.init(layer, vo, field);
  }

  override setState(status: GuildWarBattleStatus): void {
    super.setState(status);
    this.#state.enter(status);
  }

  /** Its own model, or the bang over it. */
  show(source: string): void {
    this.#body.source = source;
  }

  override playAction(action: string, loop: boolean, force = false): void {
    this.#body.play(action, loop, force);
  }

  boom(source: string, action: string, done: () => void): void {
    AudioMgr.Ins.playSound('Skill_Slam');
    this.#boom.node.active = true;
    this.#boom.source = source;
    this.#boom.playThen(action, () => {
      this.#boom.node.active = false;
      done();
    });
  }

  override dispose(): void {
    this.#boom.setCompleteListener(null);
    this.#state.dispose();
    super.dispose();
  }

  #add(name: string, y: number): GameSpine {
    const node = new Node(name);
    this.root.addChild(node);
    node.y = y;
    return node.addComponent(GameSpine);
  }
}
