import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { CanyonModule } from '#client/module/canyon/CanyonModule';
import { CanyonHeroDefine } from '#client/proxy/define/CanyonHeroDefine';
import type { ChangePlacesR_CanyonHero_S2C as State } from '#client/proxy/proto/CanyonHeroProto';

/** Who has come along into the canyon. */
@RefClass
export class CanyonHeroProxy extends BaseProxy(CanyonHeroDefine) {
  static get Ins() {
    return single(this);
  }

  ChangePlacesRResponse({ canyonInfo }: State): void {
    CanyonModule.Ins.update(canyonInfo);
  }

  InheritRResponse({ canyonInfo }: State): void {
    CanyonModule.Ins.update(canyonInfo);
  }

  PutDownRResponse({ canyonInfo }: State): void {
    CanyonModule.Ins.update(canyonInfo);
  }
}
