import { TaskLO } from '#client/config/lo/TaskLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { landedFor } from '#client/rules/fishing';

/** Something that a fisher has to have done; its data is the task's code. */
@RefClass
export class FishBreakThroughTaskItem extends ListItemRenderComponent<number> {
  lb_task(): ChildState {
    return { string: this.#task.desc };
  }

  lb_task_progress(): ChildState {
    return { string: `${Math.min(this.#done, this.#goal)}/${this.#goal}`, color: this.#done >= this.#goal ? '#8FF07A' : '#FFD9A0' };
  }

  task_bar(): ChildState {
    return { data: undefined, curValue: Math.min(this.#done / this.#goal, 1) } as ChildState;
  }

  img_task_done(): ChildState {
    return { active: this.#done >= this.#goal };
  }

  get #task(): TaskLO {
    return TaskLO.get(this.data)!;
  }

  get #goal(): number {
    return this.#task.target!.at(-1)!;
  }

  get #done(): number {
    return landedFor(this.#task, FishingModule.Ins.landed);
  }
}
