import type { AttrPair } from '#client/config/lo/shapes';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { SummonerDestinyAttrPanel } from '#client/module/summoner/views/SummonerDestinyAttrPanel';

type Total = { attrDic: Dictionary<number, number> };

/** What several things add together: all runes of a hero, all skins of the summoner. */
@RefClass
export class HeroRuneAttrDetailView extends SummonerDestinyAttrPanel {
  override updateView({ attrs = [], attrDic = totalOf(attrs) }: Partial<Total> & { attrs?: readonly AttrPair[] }): void {
    super.updateView({ attrDic });
  }
}

function totalOf(attrs: readonly AttrPair[]): Dictionary<number, number> {
  const total = new Dictionary<number, number>();
  for (const [type, value] of attrs) total.setValue(type, (total.getValue(type) ?? 0) + value);
  return total;
}
