import { StorySubLO } from '#client/config/lo/StorySubLO';
import { CompositeBtNodeVo } from '#client/core/behavior_tree/records';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { StoryRemarkBtNodeVo, StoryTalkBtNodeVo } from '#client/module/story/storyNodes';
import { firstLine, StorySide } from '#client/rules/story';

const LAST_WORD = 2.4;

/** Makes a story's tree of its lines: they follow each other, and onlookers put in a word. */
@RefClass
export class StoryBTDataLoader {
  static get Ins() {
    return single(this);
  }

  getLines(storyId: number): StorySubLO[] {
    const lines: StorySubLO[] = [];
    for (let line = StorySubLO.get(firstLine(storyId)); line; line = StorySubLO.get(line.id + 1)) lines.push(line);
    return lines;
  }

  getTree(storyId: number): CompositeBtNodeVo {
    const tree = new CompositeBtNodeVo();
    const lines = this.getLines(storyId);
    for (const line of lines) {
      const node = line.flipX === StorySide.Onlooker ? new StoryRemarkBtNodeVo() : new StoryTalkBtNodeVo();
      node.line = line.id;
      // Nothing comes after it that would leave time to read it.
      if (node instanceof StoryRemarkBtNodeVo && line === lines.at(-1)) node.Duration = LAST_WORD;
      tree.children.push(node);
    }
    return tree;
  }
}
