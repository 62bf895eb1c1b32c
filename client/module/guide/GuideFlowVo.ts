import type { GuideFlowLO } from '#client/config/lo/GuideFlowLO';
import { GuideStepLO } from '#client/config/lo/GuideStepLO';
import type { ExpressionParser } from '#client/extension/basecore/ExpressionParser';
import { isReachable } from '#client/module/guide/isReachable';
import { StoryModule } from '#client/module/story/StoryModule';

/**
 * A flow that the player hasn't finished. Where he is in it follows from what he sees: the last of its steps whose target
 * he can touch right now. So he may leave, come back or begin anew wherever he likes.
 */
export class GuideFlowVo {
  isFinish = false;
  isValid = false;
  /** What to show; only while the flow is valid. */
  step: GuideStepLO | null = null;
  readonly #steps: readonly GuideStepLO[];

  constructor(private readonly row: GuideFlowLO) {
    this.#steps = (row.steps ?? []).map((id) => GuideStepLO.get(id)!);
  }

  get id(): number {
    return this.row.id;
  }

  check(parser: ExpressionParser): void {
    this.isFinish ||= this.row.finish !== '' && Boolean(parser.run(this.row.finish));
    this.step = this.isFinish || !parser.run(this.row.condition) ? null : this.#find(parser);
    this.isValid = this.step !== null;
  }

  /** The player did what the step asked for. Where no state tells that a flow is done, its last step does. */
  follow(step: GuideStepLO): void {
    if (!this.row.finish && step === this.#steps.at(-1)) this.isFinish = true;
  }

  #find(parser: ExpressionParser): GuideStepLO | null {
    const due = this.#steps.filter((step) => Boolean(parser.run(step.condition)));
    return due.find(isUntold) ?? due.findLast(({ target }) => target !== '' && isReachable(parser.run(target))) ?? null;
  }
}

const isUntold = ({ storyID }: GuideStepLO): boolean => storyID > 0 && !StoryModule.Ins.isKnown(storyID);
