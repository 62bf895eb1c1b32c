import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import '#client/module/story/StoryTalkComponent';
import { StoryMain } from '#client/module/story/StoryMain';
import { onTap } from '#engine/tap';

/** The stage on which a story is told. */
@RefClass
export class StoryView extends BaseView {
  override skinName = 'guide/prefabs/story/story_view';
  override isPlayDefaultCloseSound = false;
  override isOpaque = true;
  @child(GameButton) accessor skip_text!: GameButton;
  #main!: StoryMain;

  override init(): void {
    this.#main = this.root.getComponent(StoryMain)!;
    onTap(this.ResBase.getNode('input_blocker'), () => this.#main.dialogue.goOn());
  }

  override initRunData({ storyId }: { storyId: number }): void {
    this.#main.play(storyId, () => this.close());
  }

  override addEvents(): void {
    this.needs.tap(this.skip_text, () => this.close());
  }
}
