/** Where the pictures and models of the campaign lie. */
export class HangupPathUtils {
  static readonly bundleName = 'hangup';

  static getPath(path: string): string {
    return `${this.bundleName}/${path}`;
  }

  static getUIPath(picture: string): string {
    return this.getPath(`new_ui/${picture}`);
  }

  static getSpinePath(model: string): string {
    return this.getPath(`new_spine/${model}/${model}`);
  }
}
