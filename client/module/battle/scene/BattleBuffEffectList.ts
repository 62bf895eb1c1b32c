import { BuffLO } from '#client/config/lo/BuffLO';
import { BuffResLO } from '#client/config/lo/BuffResLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSpine } from '#client/extension/display/GameSpine';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import type { BuffData } from '#client/rules/battle/BuffData';
import { Node } from '#engine/Node';

const ACTION = 'play';
/** From the feet to the head, just below the life bar. */
const HEIGHTS = [0, 0.5, 0.94];
/** Of what lasts for rounds before somebody's face. */
const SHEER = 120;

/** What a state does to its fighter, on himself: stars around the head of one who is stunned, fire on one who burns. */
@RefClass
export class BattleBuffEffectList extends BaseComponent {
  /** Behind the fighter, and before him. */
  @child(Node) accessor root_bottom!: Node;
  @child(Node) accessor top!: Node;
  readonly #effects = new Map<string, GameSpine>();
  #height = 0;

  set timeScale(scale: number) {
    for (const effect of this.#effects.values()) effect.timeScale = scale;
  }

  /** Of its fighter, as soon as that is known. */
  set height(height: number) {
    this.#height = height;
    for (const [model, { node }] of this.#effects) node.y = height * this.#placeOf(model);
  }

  updateList(buffs: readonly BuffData[]): void {
    const looks = buffs.map(({ code }) => BuffResLO.get(BuffLO.get(code)?.type ?? 0)).filter((look) => look?.modelId);
    for (const [model, effect] of this.#effects) {
      if (looks.some((look) => look!.modelId === model)) continue;
      effect.node.destroy();
      this.#effects.delete(model);
    }
    for (const look of looks) if (!this.#effects.has(look!.modelId)) this.#effects.set(look!.modelId, this.#begin(look!));
  }

  #placeOf(model: string): number {
    return HEIGHTS[BuffResLO.store.find(({ modelId }) => modelId === model)!.effectPosition]!;
  }

  #begin({ modelId, effectlayer }: BuffResLO): GameSpine {
    const node = new Node(modelId);
    node.y = this.#height * this.#placeOf(modelId);
    if (!effectlayer) node.opacity = SHEER;
    (effectlayer ? this.root_bottom : this.top).addChild(node);
    return node.addComponent(GameSpine, { source: modelId, defaultAnimation: ACTION });
  }
}
