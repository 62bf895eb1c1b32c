/*
 * Shows score tiers as sections of a bar and as a list of prizes. `ScorePrizes` decides for each
 * tier whether it is reached and passes that on as a flag; `ScorePrize` draws one tier, and both
 * its coin and its tick follow the flag.
 */
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { ListView } from '#client/extension/list/ListView';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UnequalProgressBar } from '#client/pieces/progressBar/UnequalProgressBar';
import type { ScoreTier } from '#client/rules/runs/eventRuns';

/** `best`: of all runs so far, whose prizes have been fetched. */
type Standing = { tiers: readonly ScoreTier[]; score: number; best: number };

/** What the scores pay, along a bar that fills while a run goes on. */
@RefClass
export class ScorePrizes extends BaseComponent<Standing> {
  @child(UnequalProgressBar) accessor score_bar!: UnequalProgressBar;
  @child(ListView) accessor list_prizes!: ListView<ScorePrize['data']>;

  override setData(standing: Standing): void {
    super.setData(standing);
    const { tiers, score, best } = standing;
    this.score_bar.sections = tiers.map(([mark]) => mark);
    this.score_bar.curValue = score;
    // The higher of the two scores counts. With a best of 300 and a running score of 50, a tier at
    // 200 stays reached although the bar stands at 50.
    this.list_prizes.dataProvider = tiers.map((tier) => ({ tier, isReached: tier[0] <= Math.max(score, best) }));
  }
}

@RefClass
export class ScorePrize extends ListItemRenderComponent<{ tier: ScoreTier; isReached: boolean }> {
  coin(): ChildState {
    return { source: this.data.isReached ? 'gameHall/ui/prize_reached' : 'gameHall/ui/prize' };
  }

  thing(): ChildState {
    // A tier is a pair of mark and rewards. Only the first reward is drawn, so each tier needs at
    // least one.
    const [type, code, num] = this.data.tier[1][0]!;
    return { source: EntityDataLoader.Ins.getDataLoader({ type, code, num })!.icon };
  }

  tick(): ChildState {
    return { active: this.data.isReached };
  }

  lb_mark(): ChildState {
    return { string: String(this.data.tier[0]) };
  }
}
