import { RefClass } from '#client/extension/basecore/RefDecorator';
import { logger } from '#client/extension/log/logger';
import type { BaseView, ViewHost } from '#client/extension/ui/BaseView';
import { prefabs } from '#client/extension/ui/prefabs';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UIMgr, type ViewClass } from '#client/extension/ui/UIMgr';
import { Component } from '#engine/Component';
import { instantiate } from '#prefab/instantiate';

/** Shows one view at a time inside another view. */
@RefClass
export class ViewStackComponent extends Component implements ViewHost {
  #current: { type: ViewClass; view: BaseView; shown: boolean; data: unknown; stopLoad: () => void } | null = null;

  open(type: ViewClass, data?: unknown): void {
    if (this.#current?.type === type) {
      this.#current.data = data;
      if (this.#current.shown) this.#current.view.present(data);
      return;
    }
    this.closeCurrent();
    const view = new type();
    view.host = this;
    const current = { type, view, shown: false, data, stopLoad: () => {} };
    this.#current = current;
    current.stopLoad = prefabs.load(view.skinName, (error, prefab) => {
      if (this.#current !== current) return;
      try {
        if (error || !prefab) throw error ?? new Error(`no prefab "${view.skinName}"`);
        view.attach(instantiate(prefab), this.node);
      } catch (cause) {
        logger.error(`${view.name} could not open in ${this.node.path}`, cause);
        this.#current = null;
        view.discard();
        return;
      }
      current.shown = true;
      view.present(current.data);
      UIMgr.Ins.dispatchEvent(UIEventType.OpenAnimationDone, view.name);
    });
  }

  closeCurrent(): void {
    const current = this.#current;
    this.#current = null;
    if (!current) return;
    current.stopLoad();
    if (!current.shown) return;
    current.view.dismiss();
    current.view.discard();
  }

  closeView(view: BaseView): void {
    if (this.#current?.view === view) this.closeCurrent();
  }

  protected override onDestroy(): void {
    this.closeCurrent();
  }
}
