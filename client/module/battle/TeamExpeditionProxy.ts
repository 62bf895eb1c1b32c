import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { TeamExpeditionDefine } from '#client/proxy/define/TeamExpeditionDefine';

/** Expeditions of several players: its messages are known, and nobody sends them. */
@RefClass
export class TeamExpeditionProxy extends BaseProxy(TeamExpeditionDefine) {
  static get Ins() {
    return single(this);
  }
}
