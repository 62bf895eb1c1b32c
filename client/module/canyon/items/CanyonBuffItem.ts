import { CanyonBuffPoolLO } from '#client/config/lo/CanyonBuffPoolLO';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { PROFESSION_CONFIG } from '#client/core/constant/hero';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child, optionalChild } from '#client/extension/prefab/child';
import { Bearers, tradeOf } from '#client/rules/canyon';
import { Node } from '#engine/Node';

export interface CanyonBuffItemVo {
  id: number;
  isChosen: boolean;
}

export const giftPicture = (id: number): string => ResPathUtils.getShuzhiPath(SkillBaseLO.get(CanyonBuffPoolLO.get(id)!.skill)!.iconName);

function bearersText(bearers: number): string {
  const trade = tradeOf(bearers);
  if (trade) return i18n(PROFESSION_CONFIG[trade].name);
  return [i18n('全队'), i18n('前排'), i18n('后排')][bearers as Bearers]!;
}

/** A gift of the canyon's people: who can use it, and what for. */
@RefClass
export class CanyonBuffItem extends BaseComponent<CanyonBuffItemVo> {
  @child(GameSprite) accessor bg!: GameSprite;
  @child(GameSprite) accessor buff_icon!: GameSprite;
  @optionalChild(Node) accessor choose_eff: Node | null = null;
  @child(GameLabel) accessor buff_name_lb!: GameLabel;
  @child(GameLabel) accessor buff_desc_lb!: GameLabel;
  @child(GameLabel) accessor lb_bearers!: GameLabel;
  #isDirty = false;

  override setData(data: CanyonBuffItemVo): void {
    super.setData(data);
    this.#isDirty = true;
  }

  protected override onLoad(): void {
    if (this.choose_eff) this.choose_eff.active = false;
  }

  protected override update(): void {
    if (!this.#isDirty) return;
    this.#isDirty = false;
    const { id, isChosen } = this._data;
    const { skill: code, color, bearers } = CanyonBuffPoolLO.get(id)!;
    const skill = SkillBaseLO.get(code)!;
    this.bg.source = `canyon/new_ui/banner_${color}`;
    this.buff_icon.source = giftPicture(id);
    this.buff_name_lb.string = skill.name;
    this.buff_desc_lb.string = skill.desc;
    this.lb_bearers.string = bearersText(bearers);
    if (this.choose_eff) this.choose_eff.active = isChosen;
  }
}
