import { RefClass, type Class } from '#client/extension/basecore/RefDecorator';
import type { BaseModule } from '#client/extension/module/BaseModule';

type ModuleClass = { readonly Ins: BaseModule };

export const moduleClasses = new Set<ModuleClass>();

/** Registers a module under its name, as `RefClass` does, and has `ModuleMgr` drive its hooks. */
export function MVCRegister(type: ModuleClass & Class, context: ClassDecoratorContext): void {
  RefClass(type, context);
  moduleClasses.add(type);
}
