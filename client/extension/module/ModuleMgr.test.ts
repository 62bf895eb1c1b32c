/*
 * Checks the order of module hooks and that a throwing hook stops no other module. Two test
 * modules go through one whole game, each writing into `ran` or failing. The registry is shared,
 * so the real modules are set aside first and put back at the end.
 */
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { ModuleMgr } from '#client/extension/module/ModuleMgr';
import { MVCRegister, moduleClasses } from '#client/extension/module/MVCRegister';
import { expect, test, vi } from 'vitest';

test('all registered modules are driven, whatever one of them does', () => {
  const modulesOfTheGame = [...moduleClasses];
  moduleClasses.clear();
  const ran: string[] = [];

  @MVCRegister
  class BrokenModule extends BaseModule {
    static get Ins() {
      return single(this);
    }
    override onLoad(): void {
      throw new Error('on purpose');
    }
  }
  @MVCRegister
  class LampModule extends BaseModule {
    static get Ins() {
      return single(this);
    }
    override onLoad(): void {
      ran.push(`${this.moduleName} loaded`);
    }
    override onEnterGame(): void {
      // This runs on release, which `exitGame` does before the exit hooks, so its entry stands
      // before 'left'.
      this.needs.add(() => ran.push('hears nothing more'));
    }
    override onExitGame(): void {
      ran.push('left');
    }
  }
  // A `Set` keeps insertion order, so the failing module runs first.
  expect([...moduleClasses]).toEqual([BrokenModule, LampModule]);
  const errors = vi.spyOn(console, 'error').mockReturnValue();
  ModuleMgr.Ins.init();
  ModuleMgr.Ins.enterGame();
  ModuleMgr.Ins.updateData();
  ModuleMgr.Ins.exitGame();
  expect(ran).toEqual(['LampModule loaded', 'hears nothing more', 'left']);
  expect(errors.mock.calls[0]![0]).toContain('onLoad of BrokenModule');
  errors.mockRestore();
  moduleClasses.clear();
  for (const type of modulesOfTheGame) moduleClasses.add(type);
});
