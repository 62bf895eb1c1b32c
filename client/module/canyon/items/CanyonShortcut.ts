import { CanyonLO } from '#client/config/lo/CanyonLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameRichText } from '#client/extension/display/GameRichText';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { CanyonEventType } from '#client/module/canyon/CanyonEventType';
import { CanyonModule } from '#client/module/canyon/CanyonModule';
import { SUNDAY, today } from '#client/module/entrance/openingPeriods';

/** On the home screen: the way back to a team that is waiting in the canyon. */
@RefClass
export class CanyonShortcut extends BaseComponent {
  @child(GameButton) accessor btn_canyon!: GameButton;
  @child(GameRichText) accessor lb_canyon_tip2!: GameRichText;

  updateCanyonBtn(): void {
    const { stageInfo, isOnTheWay } = CanyonModule.Ins;
    const stage = stageInfo?.stageId ?? 0;
    const isThere = isOnTheWay && !stageInfo!.isNewRound && today() !== SUNDAY && stage <= CanyonLO.store.length;
    this.btn_canyon.node.active = isThere;
    this.lb_canyon_tip2.string = isThere ? i18n`<outline color=#000000 width=3>第<color=#81ff70>${stage}</color>关</outline>` : '';
  }

  protected override onLoad(): void {
    this.btn_canyon.onTap(() => CanyonModule.Ins.openCanyonMainView());
  }

  protected override onEnable(): void {
    this.needs.listen(CanyonModule.Ins, CanyonEventType.StageInfoUpdate, this.updateCanyonBtn);
    this.updateCanyonBtn();
  }
}
