import type { GuildTranscriptLO } from '#client/config/lo/GuildTranscriptLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { bossHero, bossModel } from '#client/module/guild/bossModel';
import { openBossRewards } from '#client/module/guild/bossRewards';
import { GuildModule } from '#client/module/guild/GuildModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { Node } from '#engine/Node';

export type GuildTranscriptBossInfoItemVo = { cfg: GuildTranscriptLO };

/** A picture of a boss: beaten ones are crossed out, those to come are only shadows. */
@RefClass
export class GuildTranscriptBossInfoItem extends BaseComponent<GuildTranscriptBossInfoItemVo> {
  @child(CommonButtonComponent) accessor rank_btn!: CommonButtonComponent;
  @child(RoleSpine) accessor model!: RoleSpine;
  @child(Node) accessor death_img!: Node;
  @child(GameLabel) accessor level_lb!: GameLabel;
  @child(GameLabel) accessor boss_name_lb!: GameLabel;
  @child(GameSprite) accessor root_bg_img!: GameSprite;
  #isDirty = false;

  override setData(data: GuildTranscriptBossInfoItemVo): void {
    super.setData(data);
    this.#isDirty = true;
  }

  protected override onLoad(): void {
    this.rank_btn.onTap(() => openBossRewards(this.data.cfg));
  }

  protected override update(): void {
    if (!this.#isDirty) return;
    this.#isDirty = false;
    const { cfg } = this.data;
    const current = (GuildModule.Ins.guildTranscriptInfo?.killedId ?? 0) + 1;
    const hero = bossHero(cfg);
    const isAhead = cfg.id > current;
    const isBeaten = cfg.id < current;
    this.model.source = bossModel(cfg);
    this.model.paused = cfg.id !== current;
    this.level_lb.string = String(cfg.id);
    this.boss_name_lb.string = isAhead ? '? ? ? ? ? ?' : hero ? HeroModule.Ins.getHeroNameFromLo(hero) : '';
    this.root_bg_img.source = ResPathUtils.getCommonTexturePath('common_frame/common_img_denglukuang01');
    this.death_img.active = isBeaten;
    this.rank_btn.node.active = !isAhead;
    UIUtils.setBlack(this.model.node, isAhead || isBeaten, isAhead ? 1 : 0.7);
    UIUtils.setBlack(this.model.node.parent!, isBeaten);
  }
}
