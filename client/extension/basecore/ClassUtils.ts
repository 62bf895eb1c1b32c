import { registeredName } from '#client/extension/basecore/RefDecorator';

export class ClassUtils {
  static getClassName(type: abstract new (...args: never[]) => unknown): string {
    return registeredName(type) ?? type.name;
  }
}
