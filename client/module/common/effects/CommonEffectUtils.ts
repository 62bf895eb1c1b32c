import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonEffectView } from '#client/module/common/effects/CommonEffectView';

export class CommonEffectUtils {
  static playFightUpEffect(add: number, total: number): void {
    UIMgr.Ins.open(CommonEffectView, UILayerType.Post, { add, total });
  }
}
