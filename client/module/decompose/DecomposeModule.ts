import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import type { SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

export enum DecomposeModuleEventType {
  DecomposeRResponse,
  DecomposePreviewResponse,
}

type DecomposeEvents = {
  [DecomposeModuleEventType.DecomposeRResponse]: [];
  [DecomposeModuleEventType.DecomposePreviewResponse]: [left: SClientReward_GameDef_S2C];
};

/** Tells the screens that something has been taken apart, or what would be left of it. */
@MVCRegister
export class DecomposeModule extends BaseModule<DecomposeEvents> {
  static get Ins() {
    return single(this);
  }
}
