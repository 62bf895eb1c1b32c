import { Asset, type Loader } from '#engine/assets/Asset';
import { pictureKey, type ModelInfo, type SkeletonInfo } from '#engine/assets/Manifest';
import { closePictureFile, openPictureFile } from '#engine/assets/pictureFiles';
import { addBones, addParts, Puppet, removeBones, removeParts } from '#engine/skeleton/Puppet';

/** The movements that models of one build share, and the bones and places of their parts unless each has its own. */
class Bones extends Asset {
  private constructor(
    name: string,
    readonly atlas: object | null,
  ) {
    super(name);
  }

  static async load(name: string, loader: Loader): Promise<Bones> {
    const { file, atlas } = loader.manifest.skeletons[name]!;
    const [bones, parts] = (await Promise.all([loader.json(file), atlas ? loader.json(atlas) : null])) as [object, object | null];
    addBones(name, bones);
    return new Bones(name, parts);
  }

  override destroy(): void {
    removeBones(this.path);
  }
}

/** A living model: one skeleton, dressed in the pictures of one character. */
export class Model extends Asset {
  private constructor(
    path: string,
    private readonly info: ModelInfo,
    readonly skeleton: SkeletonInfo,
    private readonly bones: Bones | null,
  ) {
    super(path);
  }

  /** At rest, in design units. */
  get width(): number {
    return this.info.width;
  }

  get height(): number {
    return this.info.height;
  }

  static async load(path: string, loader: Loader): Promise<Model> {
    const info = loader.manifest.models[pictureKey(path)];
    const skeleton = info && loader.manifest.skeletons[info.skeleton];
    if (!skeleton) throw new Error('there is no such model');
    if (loader.blind) return new Model(path, info, skeleton, null);
    // Held from the first moment: nobody may throw them away while the picture is still on its way.
    const held = loader.load(Bones, info.skeleton).then((bones) => {
      bones.references++;
      return bones;
    });
    try {
      const [bones, body, source] = await Promise.all([
        held,
        info.body ? (loader.json(info.body) as Promise<{ bones: object; atlas: object }>) : null,
        openPictureFile(info.texture, info.density, loader),
      ]);
      if (body) addBones(pictureKey(path), body.bones);
      addParts(pictureKey(path), body ? body.atlas : bones.atlas!, source);
      return new Model(path, info, skeleton, bones);
    } catch (error) {
      held.then((bones) => bones.references--, () => {});
      throw error;
    }
  }

  /** Null where nothing is drawn. */
  makePuppet(skin: string): Puppet | null {
    if (!this.bones) return null;
    const { skeleton, body } = this.info;
    const key = pictureKey(this.path);
    return new Puppet(this.skeleton.armature, body ? key : skeleton, key, skin, skeleton);
  }

  override destroy(): void {
    if (!this.bones) return;
    removeParts(pictureKey(this.path));
    if (this.info.body) removeBones(pictureKey(this.path));
    closePictureFile(this.info.texture);
    this.bones.references--;
  }
}
