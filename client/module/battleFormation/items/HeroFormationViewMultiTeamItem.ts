import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { BattleFormationUtil } from '#client/module/battleFormation/BattleFormationUtil';
import { Node } from '#engine/Node';

export type TeamTab = {
  teamId: number;
  teamName: string;
  selected: boolean;
  /** The game mode uses it now. */
  isCurTeam: boolean;
  onClick(teamId: number): void;
};

@RefClass
export class HeroFormationViewMultiTeamItem extends BaseComponent<TeamTab> {
  @child(GameSprite) accessor background!: GameSprite;
  @child(GameLabel) accessor teamName!: GameLabel;
  @child(Node) accessor inUse!: Node;
  @child(Node) accessor lock!: Node;

  override setData(tab: TeamTab): void {
    super.setData(tab);
    const isLocked = !BattleFormationUtil.isTeamUnlock(tab.teamId, false);
    this.background.source = `hero/new_ui/formation/bz_btn_yeqian${tab.selected ? 1 : 2}`;
    this.teamName.string = tab.teamName;
    this.inUse.active = tab.isCurTeam;
    this.lock.active = isLocked;
    UIUtils.setGrey(this.node, isLocked);
  }

  protected override onLoad(): void {
    this.getComponent(GameButton)!.onTap(() => this._data.onClick(this._data.teamId));
  }
}
