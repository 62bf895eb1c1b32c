import { Blackboard } from '#client/core/behavior_tree/Blackboard';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { StoryDialogue } from '#client/module/story/StoryDialogue';
import type { StoryHUD } from '#client/module/story/StoryHUD';

/** What the nodes of a story find on their stage. */
@RefClass
export class StoryBlackboard extends Blackboard {
  dialogue!: StoryDialogue;
  hud!: StoryHUD;
}
