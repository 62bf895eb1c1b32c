import type { EntityActionType } from '#client/core/entity/EntityActionType';
import { EntityLO } from '#client/core/entity/EntityLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';

/** An entity as callers name it: a record, or one owned thing by its id or its own record. */
export type EntityReference = { type: number; code: number; num?: number; uuid?: string; originData?: unknown };

/** The place of a tapped icon in the world. */
export type IconRect = { x: number; y: number; width: number; height: number };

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
  _originData: O | null = null;

  init(reference: EntityReference): void {
    this.type = reference.type;
    this.code = reference.code;
    this.num = reference.num ?? 0;
    this.uuid = reference.uuid ?? '';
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

  showDetails(_action: EntityActionType, _rect: IconRect): void {}

  showBuyView(): void {}

  /** Why it can't be used now; empty when it can. */
  canUsedTips(): string {
    return '';
  }
}
