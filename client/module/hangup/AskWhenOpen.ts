import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import type { Needs } from '#client/extension/ui/Needs';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';

/** Asks the host how things stand with a feature: once the player has got that far, and anew when that is out of date. */
export class AskWhenOpen {
  #isAsked = false;

  constructor(private readonly module: MODULE_Common_Enum, private readonly ask: () => void) {}

  begin(needs: Needs): void {
    needs.listen(HangUpModule.Ins, HangUpModuleEventType.ChallengeInfoUpdate, () => this.#look());
    this.renew();
  }

  renew(): void {
    this.#isAsked = false;
    this.#look();
  }

  #look(): void {
    if (this.#isAsked || !UnlockMgr.Ins.checkPass(this.module, false).allow) return;
    this.#isAsked = true;
    this.ask();
  }
}
