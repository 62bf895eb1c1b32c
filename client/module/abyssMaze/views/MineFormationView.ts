import { RefClass } from '#client/extension/basecore/RefDecorator';
import { AbyssMazeProxy } from '#client/module/abyssMaze/AbyssMazeProxy';
import { TravellerChoicePanel } from '#client/module/canyon/views/TravellerChoicePanel';
import { FORMATION_PLACES } from '#client/rules/battleFormation';

/** Who comes along into the maze: five, and nobody takes turns. */
@RefClass
export class MineFormationView extends TravellerChoicePanel {
  override skinName = 'maze/prefabs/mineFormationView';
  protected override readonly most = FORMATION_PLACES;

  protected override setOut(uuids: string[]): void {
    AbyssMazeProxy.Ins.SetOutRequest({ uuids });
  }
}
