import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { MagicalUtil } from '#client/module/magical/MagicalUtil';
import type { MagicalEntryInfo } from '#client/module/magical/types/Magical';
import { mark } from '#client/module/notice/mark';
import { onTap } from '#engine/tap';

export type EntryBulb = {
  pos: number;
  info: MagicalEntryInfo;
  /** Nothing is left to do for this star. */
  actived: boolean;
  selected: boolean;
  canActive: boolean;
  onClickItem(pos: number): void;
};

const BLACK = 0.6;
const MARK = { x: 44, y: 44 };

/** One entry of a magical: a bulb that shines when it has done its part for the next star. */
@RefClass
export class MagicalUpStarSubViewAttrItem extends BaseComponent<EntryBulb | null> {
  @child(GameSprite) accessor activedLine!: GameSprite;
  @child(GameSprite) accessor attrBg!: GameSprite;
  @child(GameSprite) accessor selectImg!: GameSprite;
  @child(GameSprite) accessor lockImg!: GameSprite;
  @child(GameSprite) accessor attrIcon!: GameSprite;
  @child(GameLabel) accessor attrName!: GameLabel;
  @child(GameSpine) accessor canUpEffect!: GameSpine;

  protected override onLoad(): void {
    onTap(this.node, () => this._data!.onClickItem(this._data!.pos), () => Boolean(this._data));
  }

  override setData(data: EntryBulb | null): void {
    super.setData(data);
    this.node.active = data !== null;
    if (!data) return;
    const { actived, selected, canActive, info, pos } = data;
    this.activedLine.node.active = actived;
    this.selectImg.node.active = this.lockImg.node.active = false;
    this.attrBg.source = `magical/new_ui/bulb_${selected ? 'chosen' : actived ? 'lit' : 'dark'}`;
    const canRise = MagicalUtil.getMagicalUpStarPosCfg(pos, info.level + 1) !== null;
    this.canUpEffect.node.active = selected && canRise;
    if (selected && canRise) this.canUpEffect.play('ui_sx_xz', true);
    for (const { node } of [this.attrIcon, this.attrName]) {
      UIUtils.setBlack(node, !actived && selected, BLACK);
      UIUtils.setGrey(node, !actived && !selected);
    }
    this.#showEntry(info);
    mark(this.attrBg.node, canActive && !selected, MARK);
  }

  #showEntry({ id, level, isShow }: MagicalEntryInfo): void {
    const row = isShow ? MagicalUtil.getMagicalAttrUpStarCfg(id, level) : null;
    this.attrIcon.node.active = isShow;
    this.attrName.string = isShow ? '' : i18n('无');
    if (!row) return;
    const skill = row.skill ? SkillBaseLO.get(row.skill) : null;
    this.attrIcon.source = skill ? ResPathUtils.getShuzhiPath(skill.iconName) : GeneralConfig.getMagicalAttrIcon(row.attr[0]![0]);
  }
}
