import { BaseEntityDataLoader, type EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';

/** Shows one entity: give it as `data`, or give its loader. */
export abstract class EntityComponent extends BaseComponent<EntityReference | null> {
  protected _loader: BaseEntityDataLoader | null = null;

  override get data(): EntityReference | null {
    return this._loader?.entity ?? null;
  }

  override set data(entity: EntityReference | null) {
    this.setData(entity);
  }

  override setData(entity: EntityReference | null): void {
    // Lists hand over loaders, which may have been told more than their entity says.
    this.loader = entity instanceof BaseEntityDataLoader ? entity : entity && EntityDataLoader.Ins.getDataLoader(entity);
  }

  get loader(): BaseEntityDataLoader | null {
    return this._loader;
  }

  set loader(loader: BaseEntityDataLoader | null) {
    this._loader = loader;
    this.draw();
  }

  override reset(): void {
    this.loader = null;
  }

  /** What the loader says, or nothing without one. */
  protected abstract draw(): void;
}
