import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/component/BaseComponent';
import { child } from '#client/extension/component/child';
import { GameLabel } from '#client/extension/components/GameLabel';
import { Node } from '#engine/Node';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    StoryTalkComponent: StoryTalkComponent;
  }
}

const MARGIN = 44;

/** A bubble that is as wide as what is said in it. */
@RefClass
export class StoryTalkComponent extends BaseComponent<string> {
  @child(Node) accessor bg!: Node;
  @child(GameLabel) accessor lb_content!: GameLabel;

  override setData(text: string): void {
    super.setData(text);
    this.lb_content.string = text;
    this.bg.width = this.lb_content.node.width + MARGIN;
  }
}
