import { GuidePlotLO } from '#client/config/lo/GuidePlotLO';
import { LoginGameProxy } from '#client/core/agent/LoginGameProxy';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import type { EventsOf } from '#client/extension/eventListener/Listener';
import { BaseModule } from '#client/extension/module/BaseModule';
import { shell } from '#client/extension/shell/shell';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { GuideCacheInfo } from '#client/module/guide/GuideCacheInfo';
import { openingModel } from '#client/module/guide/openingModel';
import { GuideOpenView } from '#client/module/guide/views/GuideOpenView';

/** Plays the opening scenes, each once for a player. */
export abstract class OpeningScenes<Events extends EventsOf<Events>> extends BaseModule<Events> {
  /** In the address of the page it leaves all guidance out, as `isSkip` does. */
  static readonly SKIP_FLAG = 'GUIDE_SKIP_ALL';

  isSkip = false;
  private _cache = new GuideCacheInfo();
  readonly #timer = this.needs.timer();

  /** Nobody explains or tells anything. */
  get isSkipping(): boolean {
    return this.isSkip || OpeningScenes.SKIP_FLAG in shell.urlKV;
  }

  /** What the player has seen, here or on another device. */
  protected updateOpenScenes(scenes: Iterable<number>): void {
    this._cache = UserCacheMgr.Ins.getData<GuideCacheInfo>(this.moduleName) ?? new GuideCacheInfo();
    for (const scene of scenes) if (!this.hasPlayOpenScene(scene)) this._cache.openSceneRecord.add(scene);
  }

  hasPlayOpenScene(scene: number): boolean {
    return this._cache.openSceneRecord.contains(scene);
  }

  getOpenSceneResPath(scene: number): string[] {
    return sceneNames(scene).map(openingModel);
  }

  /** Once for each player; calls back when the way is free. */
  playOpenScene(scene: number, delay: number, callback: (played?: boolean) => void): void {
    const names = sceneNames(scene);
    if (this.isSkipping || this.hasPlayOpenScene(scene) || !names.length) return callback();
    this.#timer.later(delay, () => UIMgr.Ins.open(GuideOpenView, UILayerType.ExtGame, {
      names,
      callback: () => {
        this._cache.openSceneRecord.add(scene);
        this.saveCacheData();
        LoginGameProxy.Ins.FinishGuideRequest({ sceneId: scene });
        callback(false);
      },
    }));
  }

  saveCacheData(): void {
    UserCacheMgr.Ins.saveData(this.moduleName, this._cache);
  }

  protected stopOpenScene(): void {
    this.#timer.stop();
    UIMgr.Ins.close(GuideOpenView);
  }
}

/** Of the animations that make up a scene. Its rows stand together. */
function sceneNames(scene: number): string[] {
  const rows = GuidePlotLO.store.getValues();
  const first = rows.findIndex((row) => row.scene === scene);
  if (first < 0) return [];
  const end = rows.findIndex((row, index) => index > first && row.scene !== scene);
  return [...new Set(rows.slice(first, end < 0 ? undefined : end).map(({ name }) => name))];
}
