import { findClass, forgetClass, RefClass, type Class } from '#client/extension/basecore/RefDecorator';
import { onTestFinished } from 'vitest';

/** Puts a class in the place of a feature that the game reaches by name, until the test has ended. */
export function standIn(name: string, type: Class = class {}): void {
  putBack(name);
  register(name, type);
}

/** As if the game had been built without these features, until the test has ended. */
export function leaveOut(...names: string[]): void {
  for (const name of names) {
    putBack(name);
    forgetClass(name);
  }
}

const register = (name: string, type: Class) => RefClass(type, { name } as ClassDecoratorContext);

function putBack(name: string): void {
  const replaced = findClass(name);
  onTestFinished(() => (replaced ? register(name, replaced) : forgetClass(name)));
}
