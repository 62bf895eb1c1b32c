import { countdownText } from '#client/core/utils/durationText';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { MineClearanceEventType } from '#client/module/abyssMaze/MineClearanceEventType';
import { MineClearanceModule } from '#client/module/abyssMaze/MineClearanceModule';
import { helpButton } from '#client/module/common/help/helpButton';
import { openingPeriods, periodOfToday, untilLastMidnight } from '#client/module/entrance/openingPeriods';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

const TIP_SECONDS = 5;
const tips = (): string[] => [
  i18n('下面有三把钥匙，两把就能开门。'),
  i18n('会发光的石板底下，一定有好东西。'),
  i18n('守卫要花多少力气，先看清楚再动手。'),
  i18n('睡一觉，大家都会好起来。'),
];

/** The hatch that leads down, before anybody has climbed in. */
@RefClass
export class MinePreView extends BaseView {
  override skinName = 'maze/prefabs/minePreView';
  override isOpaque = true;
  @child(GameButton) accessor btn_help!: GameButton;
  @child(CommonButtonComponent) accessor btn_start!: CommonButtonComponent;
  @child(RoleSpine) accessor hero_model!: RoleSpine;
  @child(GameLabel) accessor lb_tip!: GameLabel;
  @child(GameLabel) accessor lb_time!: GameLabel;
  private readonly _tipsTimeOut = this.needs.timer();
  #tip = 0;

  override addEvents(): void {
    helpButton(this.needs, this.btn_help, Module.AbyssMaze);
    this.needs.tap(this.btn_start, () => openView('MineFormationView'));
    this.needs.listen(MineClearanceModule.Ins, MineClearanceEventType.InfoUpdate, this.#goDown);
    this.needs.every(1, this.#drawTime);
  }

  override updateView(): void {
    this.hero_model.source = SummonerUtils.getSummonerSkinPath();
    this.#drawTime();
    this.#nextTip();
    this._tipsTimeOut.every(TIP_SECONDS, this.#nextTip);
  }

  #nextTip(): void {
    const all = tips();
    this.lb_tip.string = all[this.#tip++ % all.length]!;
  }

  #drawTime(): void {
    const period = periodOfToday(openingPeriods(Module.AbyssMaze));
    this.lb_time.string = period ? countdownText(untilLastMidnight(period)) : '';
  }

  #goDown(): void {
    if (!MineClearanceModule.Ins.getModuleData()?.status) return;
    openView('MineClearanceView', UILayerType.FullScreen);
    this.close();
  }
}
