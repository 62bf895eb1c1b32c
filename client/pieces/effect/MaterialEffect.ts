/*
 * Lends the sprite on the same node a material variant while the component is enabled. Enabling
 * loads the material the first time and later uses the variant it kept; values are pushed into it
 * before the sprite gets it. Disabling stops the loading and hands the sprite back its usual look,
 * and destroying gives up both variant and cached material. Subclasses supply the path and the
 * values.
 */
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { Material } from '#engine/material/Material';
import { MaterialVariant, type UniformValue } from '#engine/material/MaterialVariant';
import { Sprite } from '#engine/Sprite';

export type Uniforms = Record<string, UniformValue>;

/** While it is enabled, the sprite beside it is drawn by a material of its own. */
export abstract class MaterialEffect extends BaseComponent {
  protected abstract readonly materialPath: string;
  protected _originMaterial: Material | null = null;
  protected _material: MaterialVariant | null = null;
  protected _loadId = 0;
  /**
   * True from enabling to disabling, even while the material is still loading; `show` therefore
   * checks for the material as well.
   */
  protected _isMaterialValid = false;

  /** What the properties and the node's size make of the material. */
  protected abstract uniforms(): Uniforms;

  redraw(): void {
    // Before the material has come this does nothing; `#keep` pushes the values then.
    if (this._material) this.push(this.uniforms());
  }

  protected push(uniforms: Uniforms): void {
    for (const [name, value] of Object.entries(uniforms)) this._material?.set(name, value);
    this.getComponent(Sprite)?.redraw();
  }

  protected pushAll(): void {
    this.redraw();
  }

  /** Whether everything that the material draws with has come. */
  protected get isComplete(): boolean {
    return true;
  }

  protected show(): void {
    const sprite = this.getComponent(Sprite);
    // Null gives the sprite its usual look, also while loading, when `_material` is still null.
    if (sprite) sprite.material = this._isMaterialValid && this.isComplete ? this._material : null;
  }

  protected load(): void {
    this._loadId = ResourceManager.sInstance.load(this.materialPath, Material, (error, material) => this.#keep(error, material));
  }

  protected override onEnable(): void {
    // Must come before `show`, which reads it. After a failed load there is no variant, so
    // enabling again makes another attempt.
    this._isMaterialValid = true;
    if (this._material) this.pushAll();
    else this.load();
    this.show();
  }

  protected override onDisable(): void {
    this._isMaterialValid = false;
    // Keeps a load that is still under way from delivering to a disabled effect.
    ResourceManager.sInstance.stopLoad(this._loadId);
    this.show();
  }

  protected override onDestroy(): void {
    this._material?.destroy();
    if (this._originMaterial) ResourceManager.sInstance.uncacheAsset(this._originMaterial);
  }

  /** The sprite keeps its usual look. */
  protected onFailed(_error: unknown): void {}

  #keep(error: unknown, material: Material | null): void {
    if (!material) return this.onFailed(error);
    // Paired with `uncacheAsset` in `onDestroy`, which needs `_originMaterial` to know what to
    // release.
    ResourceManager.sInstance.cacheAsset(material);
    this._originMaterial = material;
    this._material = new MaterialVariant(material);
    this.pushAll();
    this.show();
  }
}
