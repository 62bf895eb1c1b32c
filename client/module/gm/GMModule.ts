import { AgentConfig } from '#client/core/agent/AgentConfig';
import { PerformType } from '#client/core/constant/platform';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { GMModuleVo } from '#client/module/gm/GMModuleVo';

/** The testers' tools. What they ask for, the host refuses outside its test mode. */
@MVCRegister
export class GMModule extends BaseModule {
  static get Ins() {
    return single(this);
  }

  readonly moduleVo = new GMModuleVo();

  checkOpen(): boolean {
    const isOpen = SDKMgr.Ins.getPerformConfig(PerformType.OpenGM, AgentConfig.Ins.AGENT_CODE === 'test');
    return Boolean(isOpen) && SDKMgr.Ins.getPerformConfig<number>(PerformType.LockGM, 0) === 0;
  }

  getCommandCache(a: string, b: string, c: string): string {
    return this.moduleVo._commandData.get(keyOf(a, b, c)) ?? '';
  }

  setCommandCache(a: string, b: string, c: string, value: string): void {
    this.moduleVo._commandData.set(keyOf(a, b, c), value);
  }

  toDic<T>(object: Record<string, T> | null | undefined): Dictionary<string, T> | null {
    if (!object) return null;
    const dictionary = new Dictionary<string, T>();
    for (const [key, value] of Object.entries(object)) dictionary.add(key, value);
    return dictionary;
  }
}

const keyOf = (...parts: string[]): string => parts.join('_');
