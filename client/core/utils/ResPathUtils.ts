/**
 * Builds asset paths by putting a fixed folder before a name. Most getters are functions made once
 * by under, which adds neither a slash nor an extension, so each folder has to end in a slash.
 */
const ROOT = 'resources/';

/** Paths of assets. Those without `resources/` lie outside the bundles. */
export class ResPathUtils {
  static readonly ViewPrefabPath = 'prefabs/view/';
  static readonly BgmPath = 'audio/bgm/';
  static readonly SoundPath = 'audio/sound/';
  static readonly ShuzhiPath = 'shuzhi/';
  static readonly HorsePath = 'model/horse/';
  static readonly FashionPath = 'fashion/';

  static getPrefabPath = under(`${ROOT}prefabs/`);
  static getConfigPath = under(`${ROOT}config/`);
  static geDataPath = under(`${ROOT}data/`);
  static getFontPath = under(`${ROOT}fonts/`);
  static getShaderPath = under(`${ROOT}shaders/`);
  static getSkillPath = under(`${ROOT}skills/`);
  static getMaterialPath = under(`${ROOT}materials/`);
  static getTexturePath = under(`${ROOT}ui/`);
  static getModelPath = under('model/');
  /**
   * Static fields are set from top to bottom, so BgmPath and SoundPath must stand above the two
   * lines that read them.
   */
  static getBgmPath = under(ROOT + ResPathUtils.BgmPath);
  static getSoundPath = under(ROOT + ResPathUtils.SoundPath);
  static getCommonTexturePath = under(`${ROOT}new_ui/common/`);
  static getStoriesPathPath = under(`${ROOT}stories/`);
  static getActivityEntranceIconPath = under('ext_ui/activity/entranceIcon/');

  /** Tables and servers name some icons with the folder, most without. */
  static getShuzhiPath(name: string): string {
    // Both "a" and "shuzhi/a" give "shuzhi/a", so a path that was already completed can be passed
    // again.
    return name.startsWith(ResPathUtils.ShuzhiPath) ? name : ResPathUtils.ShuzhiPath + name;
  }
}

function under(folder: string): (name: string) => string {
  return (name) => folder + name;
}
