import { StorySubLO } from '#client/config/lo/StorySubLO';
import { CompositeBtNodeVo } from '#client/core/behavior_tree/records';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { StoryRemarkBtNodeVo, StoryTalkBtNodeVo } from '#client/module/story/storyNodes';
import { firstLine, StorySide } from '#client/rules/stories';

/** Makes a story's tree of its lines: they follow each other, and onlookers put in a word. */
@RefClass
export class StoryBTDataLoader {
  static get Ins() { return single(this); }

  getTree(storyId: number): CompositeBtNodeVo {
    const tree = new CompositeBtNodeVo();
    for (let line = firstLine(storyId); StorySubLO.get(line); line++) {
      const node = StorySubLO.get(line)!.flipX === StorySide.Onlooker ? new StoryRemarkBtNodeVo() : new StoryTalkBtNodeVo();
      node.line = line;
      tree.children.push(node);
    }
    return tree;
  }
}
