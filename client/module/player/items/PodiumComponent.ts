import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { openPlayerCard } from '#client/module/player/openPlayerCard';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { onTap } from '#engine/tap';

/** One of the first three, with what he got there for. */
export interface Winner {
  baseInfo: { playerId: number; name: string; dermaCode: number };
  value: string;
}

/** The first three as living figures; where nobody stands yet, the place waits. */
@RefClass
export class PodiumComponent extends BaseComponent<readonly Winner[]> {
  /** Players get their card unless the screen has something else in mind. */
  onChoose: (winner: Winner) => void = ({ baseInfo }) => openPlayerCard(baseInfo.playerId);

  override setData(winners: readonly Winner[]): void {
    super.setData(winners);
    for (const place of [1, 2, 3]) {
      const winner = winners[place - 1];
      const step = this.node.find(`place${place}`)!;
      const figure = step.find('figure')!;
      figure.active = step.find('plate')!.active = winner !== undefined;
      if (winner) figure.getComponent(RoleSpine)!.source = SummonerUtils.getSummonerSkinPath(winner.baseInfo.dermaCode);
      step.find('lb_name')!.getComponent(GameLabel)!.string = winner?.baseInfo.name ?? i18n('虚位以待');
      step.find('lb_value')!.getComponent(GameLabel)!.string = winner?.value ?? '';
    }
  }

  protected override onLoad(): void {
    for (const place of [1, 2, 3]) {
      onTap(this.node.find(`place${place}`)!, () => this.onChoose(this.data[place - 1]!), () => this.data?.[place - 1] !== undefined);
    }
  }
}
