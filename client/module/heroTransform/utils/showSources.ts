import type { RewardTriple } from '#client/config/RewardList';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';

/** Where more of a thing comes from, also for those who have enough for now. */
export function showSources([type, code, num]: RewardTriple): void {
  openView('ItemDetailView', UILayerType.View, { entity: { type, code, num }, needed: num, showsWays: true });
}
