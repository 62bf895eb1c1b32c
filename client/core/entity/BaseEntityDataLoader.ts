import { ITEM_COLOR_2_FRAME, ITEM_COLOR_2_FRAME_PLUS } from '#client/core/constant/quality';
import { BaseItemType } from '#client/core/constant/screen';
import { BaseItemRenderData } from '#client/core/entity/BaseItemRenderData';
import type { EntityActionType } from '#client/core/entity/EntityActionType';
import { EntityLO } from '#client/core/entity/EntityLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { findClass } from '#client/extension/basecore/RefDecorator';
import { openView, type ViewName } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';

/** An entity as callers name it: a record, or one owned thing by its id or its own record. */
export type EntityReference = { type: number; code: number; num?: number; uuid?: string; originData?: unknown; isConverted?: boolean };

/** The place of a tapped icon in the world. */
export type IconRect = { x: number; y: number; width: number; height: number };

/** What the detail views of all kinds are opened with. */
export type EntityDetail = { entity: BaseEntityDataLoader; posInfo?: IconRect };

type Row = { readonly name: string; readonly desc: string; readonly icon: string; readonly color: number };
type Owned = { level?: number };

/**
 * Answers what a screen asks about one entity: its name, its picture, how many the player has. Each kind extends this
 * with its table and the module that owns it; a kind without a class of its own is listed without name and picture.
 */
export class BaseEntityDataLoader<R extends Partial<Row> = Partial<Row>, O extends Owned = Owned> {
  type = 0;
  code = 0;
  num = 0;
  uuid = '';
  /** Won in place of something that the player has already. */
  isConverted = false;
  _originData: O | null = null;

  init(reference: EntityReference): void {
    this.type = reference.type;
    this.code = reference.code;
    this.num = reference.num ?? 0;
    this.uuid = reference.uuid ?? '';
    this.isConverted = reference.isConverted === true;
    this._originData = (reference.originData as O | undefined) ?? (this.uuid ? this.findOwned(this.uuid) : null);
  }

  /** The owned thing of this id, from the module that keeps it. */
  protected findOwned(_uuid: string): O | null {
    return null;
  }

  get entity(): EntityLO {
    return new EntityLO(this.type, this.code, this.num);
  }

  get config(): R | null {
    return null;
  }

  get name(): string {
    return this.config?.name ?? '';
  }

  get desc(): string {
    return this.config?.desc ?? '';
  }

  get originIcon(): string {
    return this.config?.icon ?? '';
  }

  get icon(): string {
    return this.originIcon && ResPathUtils.getShuzhiPath(this.originIcon);
  }

  /** `EColorType_Common_Enum` */
  get color(): number {
    return this.config?.color ?? 0;
  }

  get hasNum(): number {
    return 0;
  }

  get level(): number {
    return this._originData?.level ?? 0;
  }

  get originData(): O | null {
    return this._originData;
  }

  getItemRenderData(itemType: BaseItemType): BaseItemRenderData {
    const data = new BaseItemRenderData();
    data.icon = this.icon;
    data.frame = (itemType === BaseItemType.Plus ? ITEM_COLOR_2_FRAME_PLUS : ITEM_COLOR_2_FRAME)[this.color] ?? '';
    data.name = this.name;
    if (this.num > 0) data.num = this.num;
    return data;
  }

  showDetails(_action: EntityActionType, posInfo: IconRect): void {
    this.openDetails('ItemSimpleDetailView', posInfo);
  }

  /** The view of its kind; as long as that isn't there, it is shown like an item. */
  protected openDetails(view: ViewName, posInfo: IconRect, data: object = { entity: this, posInfo } satisfies EntityDetail): void {
    if (findClass(view)) openView(view, UILayerType.View, data);
    else openView('ItemSimpleDetailView', UILayerType.View, { entity: this, posInfo } satisfies EntityDetail);
  }

  showBuyView(): void {}
}
