import type { RewardTriple } from '#client/config/RewardList';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ActView352JumpView } from '#client/module/activity/bounties/ActView352JumpView';
import { bountyConfig } from '#client/module/activity/bounties/bountyState';

const WATCHER = 41000301;

/** The same with a single notice, which somebody holds up. */
@RefClass
export class ActView405JumpView extends ActView352JumpView {
  override updateView(code?: number): void {
    super.updateView(code);
    const look = code && bountyConfig(code)?.[1]?.[0];
    if (!look) return;
    this.heroDynamicModel.model = HeroDataLoader.of({ code: WATCHER }).model;
    this.gp_kindTips.active = false;
    this.gp_single.active = true;
    this.lb_title.string = i18n(look[7]);
    this.lb_kind.string = i18n(look[10]);
  }

  protected override prizes(): RewardTriple[] {
    return bountyConfig(this.code)?.[0][0]?.[1][0]?.[2] ?? [];
  }
}
