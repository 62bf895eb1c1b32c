import { prefabs } from '#client/extension/ui/prefabs';
import { SubView } from '#client/extension/ui/SubView';
import { GuildWarModule } from '#client/module/guildWar/GuildWarModule';
import type { Node } from '#engine/Node';
import { instantiate } from '#prefab/instantiate';

/** A part of the war's main screen, built on its root. What it shows for each route comes from a small prefab of its own. */
export abstract class GuildWarSubView extends SubView {
  protected readonly war = GuildWarModule.Ins;
  readonly #loads = new Set<() => void>();

  /** One step of what it plays. */
  mainLoop(): void {}

  override onClose(): void {
    for (const stop of this.#loads) stop();
    this.#loads.clear();
  }

  protected load(name: string, show: (make: () => Node) => void): void {
    const stop = prefabs.load(`guild_war/prefabs/item/${name}`, (error, prefab) => {
      this.#loads.delete(stop);
      if (error || !prefab) this.logWarning(`${name}加载失败`);
      else show(() => instantiate(prefab));
    });
    this.#loads.add(stop);
  }
}
