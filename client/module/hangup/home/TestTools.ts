import { PerformType } from '#client/core/constant/platform';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { openView } from '#client/extension/ui/openView';
import { SubView } from '#client/extension/ui/SubView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BattleModule } from '#client/module/battle/BattleModule';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { Toggle, TOGGLED } from '#engine/Toggle';

/** The first tap opens the window; the menu comes with the fourth of those that follow in time. */
const WINDOW = 1;
const TAPS = 3;
const isOn = (key: PerformType): boolean => Number(SDKMgr.Ins.getPerformConfig(key, 0)) === 1;

/** For testers: a battle that repeats itself, its record, and a hidden way to their menu. */
export class TestTools extends SubView {
  private readonly _gmClickSchel = this.needs.timer();
  private _gmClickTimes = 0;

  override addEvents(): void {
    const { needs } = this;
    const tools = this.ResBase.getNode('gp_test');
    tools.active = isOn(PerformType.OpenGM) && !isOn(PerformType.LockGM);
    const replay = this.ResBase.getComponent('btn_replay', Toggle);
    replay.isChecked = HangUpModule.Ins.debugReplay;
    needs.on(replay.node, TOGGLED, (isChecked: boolean) => void (HangUpModule.Ins.debugReplay = isChecked));
    needs.tap(this.ResBase.getComponent('btn_report', GameButton), () => this._onPrintBattleReport());
    const entry = this.ResBase.getComponent('NewNodeGM2', GameButton);
    entry.node.active = isOn(PerformType.OpenGM2);
    needs.tap(entry, () => this.openGm());
  }

  openGm(): void {
    if (!this._gmClickSchel.isSet) return this._gmClickSchel.later(WINDOW, () => (this._gmClickTimes = 0));
    if (this._gmClickTimes++ !== TAPS) return;
    if (UIMgr.Ins.isOpen('GMButton')) UIMgr.Ins.close('GMButton');
    else openView('GMButton', UILayerType.GM);
  }

  _onPrintBattleReport(): void {
    console.log(BattleModule.Ins.getBattleByUUID(HangUpModule.Ins.battleData.uuid));
  }
}
