import type { GuildSkillLO } from '#client/config/lo/GuildSkillLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { GuildModule } from '#client/module/guild/GuildModule';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import { canLearn, isLocked } from '#client/module/guild/guildSkills';
import { MOST_SKILL_LEVEL } from '#client/rules/guildSkill';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

export type GuildSkillPostVo = { skill: GuildSkillLO; isChosen: boolean };

const UI = 'guild/new_ui/guildSkill';

/** A post in the pond: lacquer rises on it with what has been learned. */
@RefClass
export class GuildSkillPost extends BaseComponent<GuildSkillPostVo> {
  @child(GameSprite) accessor img_post!: GameSprite;
  @child(GameSprite) accessor img_sign!: GameSprite;
  @child(GameLabel) accessor lb_level!: GameLabel;
  @child(Node) accessor img_red!: Node;

  override setData(data: GuildSkillPostVo): void {
    super.setData(data);
    const { skill, isChosen } = data;
    const isOpen = !isLocked(skill);
    const level = GuildModule.Ins.levelOf(skill.professionType, skill.type);
    this.img_post.source = isOpen ? `${UI}/post_${level}${isChosen ? '_on' : ''}` : `${UI}/post_locked`;
    this.img_sign.node.active = this.lb_level.node.active = isOpen;
    this.img_sign.source = ResPathUtils.getShuzhiPath(skill.icon);
    this.lb_level.string = `${level}/${MOST_SKILL_LEVEL}`;
    this.img_red.active = canLearn(skill);
  }

  protected override onLoad(): void {
    onTap(this.node, () => GuildModule.Ins.dispatchEvent(Event.SelectSkillItemForXLZX, this.data.skill));
  }
}
