import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import type { SummonerDestinyLO } from '#client/config/lo/SummonerDestinyLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { HeroAttrItemComponent } from '#client/pieces/item/HeroAttrItemComponent';

export type DestinyNode = { cfg: SummonerDestinyLO; actived: boolean; selected: boolean };

const ART = 'summoner/new_ui/auto';
const FRAMES = 'summoner/ui/auto';
const SELECTION = 'summoner/new_spine/ui_xlsc_xz/ui_xlsc_xz';

/** A place of the training book: a sticker when it is learned, before that only its print. */
@RefClass
export class SummonerDestinyItem extends BaseComponent<DestinyNode> {
  @child(GameSprite) accessor skill_bg1!: GameSprite;
  @child(GameSprite) accessor skill_bg2!: GameSprite;
  @child(GameSprite) accessor attrIcon!: GameSprite;
  @child(GameSprite) accessor skillIcon!: GameSprite;
  @child(GameSprite) accessor selectImg!: GameSprite;
  @child(GameSpine) accessor selectEffect!: GameSpine;
  @child(HeroAttrItemComponent) accessor attrItem!: HeroAttrItemComponent;
  @child(GameLabel) accessor skillName!: GameLabel;

  override setData(node: DestinyNode): void {
    super.setData(node);
    this.selectImg.node.active = false;
    const skill = SkillBaseLO.get(node.cfg.desSkill?.[0] ?? 0);
    for (const part of [this.skillIcon, this.skillName, this.skill_bg1, this.skill_bg2]) part.node.active = skill !== null;
    this.attrItem.node.active = !skill;
    if (skill) this.#showSkill(skill, node.actived);
    else this.#showAttribute(node);
    this.selectEffect.source = SELECTION;
    this.selectEffect.play(skill ? 'ui_xlsc_xz2' : 'ui_xlsc_xz', true);
    this.selectEffect.node.active = node.selected;
  }

  #showSkill({ iconName, name }: SkillBaseLO, actived: boolean): void {
    this.attrIcon.source = `${ART}/zjpy_img_gongji`;
    UIUtils.setGrey(this.skillIcon.node, !actived);
    this.skill_bg1.source = `summoner/new_ui/skill_${actived ? 'sticker' : 'print'}`;
    this.skill_bg2.node.active = actived;
    this.skillIcon.source = ResPathUtils.getShuzhiPath(iconName);
    this.selectImg.source = `${FRAMES}/tm_img_xzk1`;
    this.skillName.string = name;
    this.skillName.color = '#FFFFFF';
  }

  #showAttribute({ cfg, actived }: DestinyNode): void {
    this.attrIcon.source = `${ART}/destinyAttrs/${cfg.icon}${actived ? '' : '2'}`;
    this.selectImg.source = `${FRAMES}/tm_img_xzk2`;
    const [type, value] = cfg.baseAttr[0]!;
    this.attrItem.data = { type, value, toFixed: 2, typeTxtColor: '#FFFFFF', valueTxtColor: '#FFFFFF', valuePrefix: '+' };
  }
}
