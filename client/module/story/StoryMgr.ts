import { StorySubLO } from '#client/config/lo/StorySubLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { StoryModule } from '#client/module/story/StoryModule';
import { StoryView } from '#client/module/story/StoryView';
import { firstLine } from '#client/rules/story';

export enum StoryMgrEventType {
  Start,
  End,
}

type Story = { id: number; done: () => void };
type Events = Record<StoryMgrEventType, [story: number]>;

/** Plays stories, one after the other, each once for a player. */
@RefClass
export class StoryMgr extends Listener<Events> {
  static get Ins() {
    return single(this);
  }

  readonly #stories: Story[] = [];

  constructor() {
    super();
    // However the scene comes to its end, or when it can't be shown: whoever waits for it goes on.
    UIMgr.Ins.addListener(UIEventType.Close, (_type, [name]) => {
      if (name === 'StoryView') this.#ended();
    }, this);
  }

  isStroyPlaying(): boolean {
    return this.#stories.length > 0;
  }

  /** A story that the player knows already is over at once. */
  play(id: number, done: () => void): void {
    if (StoryModule.Ins.isKnown(id) || !StorySubLO.get(firstLine(id))) return done();
    this.#stories.push({ id, done });
    if (this.#stories.length === 1) this.#begin();
  }

  /** The player leaves the game: what he hasn't seen he sees next time. */
  clear(): void {
    this.#stories.length = 0;
    UIMgr.Ins.close(StoryView);
  }

  #begin(): void {
    const { id } = this.#stories[0]!;
    UIMgr.Ins.open(StoryView, UILayerType.ExtGame, { storyId: id });
    this.dispatchEvent(StoryMgrEventType.Start, id);
  }

  #ended(): void {
    const story = this.#stories.shift();
    if (!story) return;
    StoryModule.Ins.remember(story.id);
    this.dispatchEvent(StoryMgrEventType.End, story.id);
    if (this.#stories.length) this.#begin();
    story.done();
  }
}
