import { StorySubLO } from '#client/config/lo/StorySubLO';
import { ActionBtNodeParser } from '#client/core/behavior_tree/ActionBtNodeParser';
import { BaseBtNodeParser } from '#client/core/behavior_tree/BaseBtNodeParser';
import { parserOf } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import { BaseActionBtNodeVo, BaseBtNodeVo } from '#client/core/behavior_tree/records';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { StoryBlackboard } from '#client/module/story/StoryBlackboard';

/** A line in the dialogue box; it lasts until the player goes on. */
@RefClass
export class StoryTalkBtNodeVo extends BaseBtNodeVo {
  line = 0;
}

@parserOf(StoryTalkBtNodeVo)
export class StoryTalkBtNodeParser extends BaseBtNodeParser<StoryTalkBtNodeVo, StoryBlackboard> {
  protected override onStart(): void {
    this.blackboard!.dialogue.say(StorySubLO.get(this._data.line)!, () => this.end());
  }

  protected override onUpdate(): void {}
}

/** Somebody who watches says what everybody thinks. The dialogue goes on while his bubble still hangs there. */
@RefClass
export class StoryRemarkBtNodeVo extends BaseActionBtNodeVo {
  override Duration = 0.9;
  line = 0;
}

@parserOf(StoryRemarkBtNodeVo)
export class StoryRemarkBtNodeParser extends ActionBtNodeParser<StoryRemarkBtNodeVo, StoryBlackboard> {
  protected override doActionOnce(): void {
    this.blackboard!.hud.remark(StorySubLO.get(this._data.line)!);
  }
}
