export class BattlePathUtils {
  static readonly bundleName = 'battle';

  static getBuffIcon(name: string): string {
    return `${this.bundleName}/dynamic/buff/${name}`;
  }

  static getUIPath(name: string): string {
    return `${this.bundleName}/ui3/${name}`;
  }

  static getNewUIPath(name: string): string {
    return `${this.bundleName}/new_ui/${name}`;
  }

  static getSpinePath(name: string): string {
    return `${this.bundleName}/spine/${name}`;
  }

  static getMsgIcon(name: string): string {
    return `${this.bundleName}/dynamic/msg_icon/${name}`;
  }

  static getSkillEffectPath(name: string): string {
    return `battleSkillRes/prefabs/${name}`;
  }

  static getSkillConfigPath(): string {
    return 'resources/skills/data';
  }
}
