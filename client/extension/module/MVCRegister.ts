import type { BaseModule } from '#client/extension/module/BaseModule';

type ModuleClass = { readonly Ins: BaseModule };

export const moduleClasses = new Set<ModuleClass>();

/** Has `ModuleMgr` drive the hooks of this module. */
export function MVCRegister(type: ModuleClass, _context: ClassDecoratorContext): void {
  moduleClasses.add(type);
}
