import { ItemLO } from '#client/config/lo/ItemLO';
import { ItemTypeLO } from '#client/config/lo/ItemTypeLO';
import { HERO_QUALITY_CONFIG } from '#client/core/constant/quality';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';

/** What all panels about one entity tell: what it looks like, what it is, what it is good for. */
export abstract class EntityFacts extends BasePanel {
  @child(BaseItem) accessor base_item!: BaseItem;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_sub_name!: GameLabel;
  @child(GameLabel) accessor lb_num!: GameLabel;
  @child(GameLabel) accessor lb_desc!: GameLabel;
  @child(GameSprite) accessor img_tier_icon!: GameSprite;
  protected entity: BaseEntityDataLoader | null = null;

  protected showFacts(entity: BaseEntityDataLoader): void {
    this.entity = entity;
    this.base_item.loader = entity;
    this.lb_name.string = entity.name;
    this.img_tier_icon.source = HERO_QUALITY_CONFIG[entity.color]?.icon ?? '';
    const kind = kindOf(entity);
    this.lb_sub_name.string = kind;
    this.lb_sub_name.node.parent!.active = kind !== '';
    this.lb_desc.string = entity.desc;
    this.lb_desc.node.active = entity.desc !== '';
    this.showCount();
  }

  /** Again whenever the player has got or given some. */
  protected showCount(): void {
    const { entity, lb_num } = this;
    const isCounted = entity?.type === Kind.EEntityTypeItem || entity?.type === Kind.EEntityTypeMoney;
    lb_num.node.active = isCounted;
    if (isCounted) lb_num.string = i18n`拥有：${NumberFormatUtils.formatNumStyle1(entity.hasNum)}`;
  }
}

function kindOf({ type, code }: BaseEntityDataLoader): string {
  if (type === Kind.EEntityTypeMoney) return i18n('货币');
  return type === Kind.EEntityTypeItem ? (ItemTypeLO.get(ItemLO.get(code)?.type ?? 0)?.name ?? '') : '';
}
