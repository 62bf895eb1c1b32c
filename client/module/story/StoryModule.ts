import { LoginGameProxy } from '#client/core/agent/LoginGameProxy';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';

export enum StoryModuleEventType {
  /** The player has seen another story. */
  KnownUpdate,
}

/** Which stories the player has seen. */
@RefClass
export class StoryModule extends BaseModule<{ [StoryModuleEventType.KnownUpdate]: [story: number] }> {
  static get Ins() {
    return single(this);
  }

  readonly #known = new Set<number>();
  #isSilent = false;

  /** Null for a player who wants no stories: to him they are all known. */
  updateKnown(stories: Iterable<number> | null): void {
    this.#isSilent = stories === null;
    this.#known.clear();
    for (const story of stories ?? []) this.#known.add(story);
  }

  /** Nobody has to be told that there is none. */
  isKnown(story: number): boolean {
    return story === 0 || this.#isSilent || this.#known.has(story);
  }

  remember(storyId: number): void {
    if (this.isKnown(storyId)) return;
    this.#known.add(storyId);
    LoginGameProxy.Ins.FinishGuideRequest({ storyId });
    this.dispatchEvent(StoryModuleEventType.KnownUpdate, storyId);
  }
}
