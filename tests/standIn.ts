import { findClass, forgetClass, RefClass, type Class } from '#client/extension/basecore/RefDecorator';
import { onTestFinished } from 'vitest';

/** Puts a class in the place of a feature that the game reaches by name, until the test has ended. */
export function standIn(name: string, type: Class = class {}): void {
  const register = (other: Class) => RefClass(other, { name } as ClassDecoratorContext);
  const replaced = findClass(name);
  register(type);
  onTestFinished(() => (replaced ? register(replaced) : forgetClass(name)));
}
