import { RefClass } from '#client/extension/basecore/RefDecorator';
import { CanyonModule } from '#client/module/canyon/CanyonModule';
import { CanyonProxy } from '#client/module/canyon/CanyonProxy';
import { TravellerChoicePanel } from '#client/module/canyon/views/TravellerChoicePanel';
import { MOST_TRAVELLERS } from '#client/rules/party';

/** Who comes along into the canyon. */
@RefClass
export class CanyonConfirmFormationView extends TravellerChoicePanel {
  override skinName = 'canyon/prefabs/canyonConfirmFormationView';
  protected override readonly most = MOST_TRAVELLERS;

  protected override setOut(uuids: string[]): void {
    CanyonProxy.Ins.EnterIntoRequest({ uuids, purchaseNum: CanyonModule.Ins.stageInfo?.purchaseNum ?? 0 });
  }
}
