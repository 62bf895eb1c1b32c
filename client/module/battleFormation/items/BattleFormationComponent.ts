import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { BattleFormationModuleEventType } from '#client/module/battleFormation/BattleFormationModuleEventType';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';

/** On the screen of a game mode: which team fights, and the way to change it. Its data is the mode's id. */
@RefClass
export class BattleFormationComponent extends BaseComponent<MODULE_Common_Enum> {
  @child(GameButton) accessor formationBtn!: GameButton;
  @child(GameLabel) accessor teamName!: GameLabel;

  override setData(moduleId: MODULE_Common_Enum): void {
    super.setData(moduleId);
    this.teamName.string = BattleFormationModule.Ins.getTeamName(BattleFormationModule.Ins.getTeamId(moduleId));
  }

  protected override onLoad(): void {
    this.formationBtn.onTap(() => openView('HeroFormationView', UILayerType.View, { moduleId: this._data }));
  }

  protected override onEnable(): void {
    this.needs.listen(BattleFormationModule.Ins, BattleFormationModuleEventType.ModuleTeamInfoUpdate, this.#redraw);
  }

  #redraw(): void {
    this.setData(this._data);
  }
}
