import { SkillBTDataLoaderEventType } from '#client/core/behavior_tree/enums';
import type { BaseBtNodeVo } from '#client/core/behavior_tree/records';
import { findClass, RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { JsonAsset } from '#engine/assets/files';

/** A record as plain data: the name of its class, and the fields that differ from the usual. */
export type BtNodeData = { vo: string; children?: BtNodeData[]; [field: string]: unknown };

export type SkillBTData = {
  trees: BtNodeData[];
  /** The place of each skill's tree among them; many skills look alike. */
  skills: Record<number, number>;
};

type Events = { [SkillBTDataLoaderEventType.Loaded]: [] };

/** Knows how every skill looks. */
@RefClass
export class SkillBTDataLoader extends Listener<Events> {
  static get Ins() {
    return single(this);
  }

  #data: SkillBTData | null = null;
  readonly #trees = new Map<number, BaseBtNodeVo>();

  get isLoaded(): boolean {
    return this.#data !== null;
  }

  loadConfig(path: string): void {
    ResourceManager.sInstance.load(path, JsonAsset, (error, file) => {
      if (!file) return this.logError(`${path} can't be loaded`, error);
      this.#data = file.json as SkillBTData;
      this.#trees.clear();
      this.dispatchEvent(SkillBTDataLoaderEventType.Loaded);
    });
  }

  /** Null for a skill without a look of its own. */
  getTree(skillId: number): BaseBtNodeVo | null {
    const place = this.#data?.skills[skillId];
    if (place === undefined) return null;
    let tree = this.#trees.get(place);
    if (!tree) this.#trees.set(place, tree = recordOf(this.#data!.trees[place]!));
    return tree;
  }
}

function recordOf({ vo, children, ...fields }: BtNodeData): BaseBtNodeVo {
  const type = findClass<BaseBtNodeVo>(vo);
  if (!type) throw new Error(`there is no node record ${vo}`);
  return Object.assign(new type(), fields, children && { children: children.map(recordOf) });
}
