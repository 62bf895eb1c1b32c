import type { GameButton } from '#client/extension/display/GameBtn/GameButton';
import type { GameLabel } from '#client/extension/display/GameLabel';
import type { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { FishingModule } from '#client/module/fishing/FishingModule';
import type { Node } from '#engine/Node';

interface Parts {
  readonly _btn_host: GameButton;
  readonly img_host: GameSprite;
  readonly lb_unlokc_tips: GameLabel;
  readonly _gp_host_work: Node;
}

/** Lets the rod work by itself, once the player has fished often enough. */
export class HostSwitch {
  constructor(private readonly parts: Parts) {}

  update(): void {
    const { hostFishing } = FishingModule.Ins;
    this.parts._gp_host_work.active = hostFishing;
    this.parts.img_host.source = `fishing/new_ui/dy_btn_tuoguan${hostFishing ? 2 : 1}`;
  }

  showLock(): void {
    const { isUnlocked, unlockTimes } = FishingModule.Ins.host;
    const { lb_unlokc_tips: hint, _btn_host: button } = this.parts;
    hint.node.active = !isUnlocked;
    hint.string = i18n`钓满${unlockTimes}次解锁`;
    button.grayEffect.enabled = !isUnlocked;
  }

  /** Answers why it can't be pressed yet; empty when it could. */
  press(): string {
    const fishing = FishingModule.Ins;
    if (!fishing.host.isUnlocked) return this.parts.lb_unlokc_tips.string;
    fishing.hostFishing = !fishing.hostFishing;
    return '';
  }
}
