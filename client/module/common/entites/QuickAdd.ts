import { PerformType } from '#client/core/constant/platform';
import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import type { GameButton } from '#client/extension/display/GameBtn/GameButton';
import type { Needs } from '#client/extension/ui/Needs';
import { TestProxy } from '#client/module/gm/TestProxy';

const GIFT = 10_000;

/** Testers get more of what they look at. */
export function offerQuickAdd(needs: Needs, button: GameButton, { type, code }: EntityReference): void {
  const isOffered = Boolean(SDKMgr.Ins.getPerformConfig(PerformType.AddResQuickly, 0)) && !SDKMgr.Ins.getPerformConfig(PerformType.LockGM, 0);
  button.node.active = isOffered;
  const extra = JSON.stringify({ rewards: `[[${type}, ${code}, ${GIFT}]]` });
  if (isOffered) needs.tap(button, () => TestProxy.Ins.MakeTestOperRequest({ cmd: 'AddRewards', extra }));
}
