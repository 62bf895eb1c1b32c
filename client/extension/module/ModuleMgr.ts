/*
 * Turns four phases of the game into hook calls on the classes that `MVCRegister` has put into
 * `moduleClasses`, in the order of their registration.
 */
import { single } from '#client/extension/basecore/Single';
import { BaseLog } from '#client/extension/log/BaseLog';
import { moduleClasses } from '#client/extension/module/MVCRegister';

type Hook = 'onLoad' | 'onEnterGame' | 'onUpdateData' | 'onExitGame';

/** Runs the hooks of all feature modules. One that fails doesn't keep the others from running. */
export class ModuleMgr extends BaseLog {
  static get Ins() {
    return single(this);
  }

  init(): void {
    this.#run('onLoad');
  }

  enterGame(): void {
    this.#run('onEnterGame');
  }

  updateData(): void {
    this.#run('onUpdateData');
  }

  exitGame(): void {
    // The needs of all modules end in a loop of their own, so no `onExitGame` runs while another
    // module's needs are still active.
    for (const type of moduleClasses) type.Ins.needs.release();
    this.#run('onExitGame');
  }

  #run(hook: Hook): void {
    for (const type of moduleClasses) {
      const module = type.Ins;
      try {
        module[hook]();
      } catch (error) {
        this.logError(`${hook} of ${module.moduleName} failed`, error);
      }
    }
  }
}
