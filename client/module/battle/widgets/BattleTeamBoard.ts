import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { BattleBaseWidget } from '#client/module/battle/widgets/BattleBaseWidget';
import { LifeLine } from '#client/module/battle/widgets/LifeLine';
import { lifeOf } from '#client/module/battle/widgets/lifeOf';
import { avatarPicture } from '#client/module/player/avatar';
import type { BattleTeamData } from '#client/rules/battle/BattleTeamData';
import { Node } from '#engine/Node';

/** Who fights on one side of the screen: head, name, and the life of the whole team. */
@RefClass
export class BattleTeamBoard extends BattleBaseWidget {
  /** On the left stands the first team, unless the camps are swapped. */
  isLeft = true;
  hpWidth = 0;
  @child(GameSprite) accessor avatar!: GameSprite;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(Node) accessor hpline!: Node;
  @child(Node) accessor hpline2!: Node;
  #team: BattleTeamData | null = null;
  #line: LifeLine | null = null;

  override onTeamsChanged(teams: readonly BattleTeamData[]): void {
    this.#team = teams.find(({ isLeft }) => isLeft === this.isLeft) ?? null;
    if (!this.#team) return;
    const { avatar, avatar2, name } = this.#team;
    this.avatar.source = avatar2 ? ResPathUtils.getShuzhiPath(avatar2) : avatarPicture(avatar);
    this.lb_name.string = name;
  }

  override onEntitiesDataChanged(): void {
    const { life, lifeMax } = lifeOf(this.entities, this.#team?.camp ?? null);
    if (this.#team) Object.assign(this.#team, { sumHp: life, sumMaxHp: lifeMax });
    this.#line ??= new LifeLine(this.hpline, this.hpline2, this.hpWidth);
    this.#line.show(lifeMax > 0 ? life / lifeMax : 0, this.timeScale);
  }
}
