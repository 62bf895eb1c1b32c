import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { child } from '#client/extension/prefab/child';
import { CanyonFormationHeroItemItem, type CanyonFormationHeroItemItemVo } from '#client/module/canyon/items/CanyonFormationHeroItemItem';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';

/** `after`: his life when the fight is over, from 0 to 1. */
export type MineProspectVo = CanyonFormationHeroItemItemVo & { after: number };

/** A hero with his life today, and below it what a fight would leave of it. */
@RefClass
export class MineProspectItem extends CanyonFormationHeroItemItem {
  @child(commonProgressBar) accessor after_bar!: commonProgressBar;
  @child(GameLabel) accessor lb_after!: GameLabel;

  override setData(data: MineProspectVo): void {
    super.setData(data);
    const { life = 1, after } = data;
    this.after_bar.init(after, 1);
    const change = Math.round((after - life) * 100);
    this.lb_after.string = change ? `${change}%` : '';
  }
}
