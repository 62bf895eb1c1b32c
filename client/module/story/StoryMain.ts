import { BehaviorTree } from '#client/core/behavior_tree/BehaviorTree';
import { BehaviorTreeParserFactory } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import { BehaviorTreeEventType } from '#client/core/behavior_tree/enums';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { StoryBlackboard } from '#client/module/story/StoryBlackboard';
import { StoryBTDataLoader } from '#client/module/story/StoryBTDataLoader';
import { StoryDialogue } from '#client/module/story/StoryDialogue';
import { StoryHUD } from '#client/module/story/StoryHUD';
import '#client/module/story/storyNodes';
import { StorySide } from '#client/rules/story';
import { Node } from '#engine/Node';

/** Runs a story's tree on the stage around it. */
@RefClass
export class StoryMain extends BaseComponent {
  @child(BehaviorTree, 'behaviorTree') accessor tree!: BehaviorTree;
  @child(StoryBlackboard, 'behaviorTree') accessor blackboard!: StoryBlackboard;
  @child(StoryDialogue, 'dialogue') accessor dialogue!: StoryDialogue;
  @child(StoryHUD, 'hud') accessor hud!: StoryHUD;
  @child(Node) accessor msgLayer!: Node;

  play(storyId: number, done: () => void): void {
    Object.assign(this.blackboard, { dialogue: this.dialogue, hud: this.hud });
    this.hud.msgLayer = this.msgLayer;
    this.hud.setStage(StoryBTDataLoader.Ins.getLines(storyId).every(({ flipX }) => flipX !== StorySide.Right));
    this.tree.addListener(BehaviorTreeEventType.Complete, done, this);
    this.tree.add(BehaviorTreeParserFactory.instance.createParser(StoryBTDataLoader.Ins.getTree(storyId)));
  }
}
