import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSpine } from '#client/extension/display/GameSpine';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { optionalChild } from '#client/extension/prefab/child';
import { Node } from '#engine/Node';

export interface SelectFilterItemData {
  iconSource?: string;
  /** A tick or a lock, shown while `chosen`. */
  choseSource?: string;
  chosen?: boolean;
  text?: string;
  vo?: EntityReference;
  setGrey?: boolean;
  setBlack?: boolean;
  /** Path of a glow that plays without end. */
  effect?: string;
  isPurchase?: boolean;
}

/** A reward in a grid, with what says whether it can be taken. */
@RefClass
export class SelectFilterItemDataComponent extends ListItemRenderComponent<SelectFilterItemData> {
  @optionalChild(Node) accessor img_got: Node | null = null;
  @optionalChild(GameSpine) accessor sp_effect: GameSpine | null = null;

  icon(): ChildState {
    return { source: this.data.iconSource ?? '' };
  }

  chosenImg(): ChildState {
    return { source: this.data.choseSource ?? '', active: this.data.chosen === true };
  }

  text(): ChildState {
    return { string: this.data.text ?? '' };
  }

  vo(): ChildState {
    return { data: this.data.vo ?? null };
  }

  setGrey(): ChildState {
    return { setGrey: this.data.setGrey === true };
  }

  setBlack(): ChildState {
    return { setBlack: this.data.setBlack === true };
  }

  override onUpdateComponentDone(): void {
    const { effect = '', isPurchase } = this.data;
    if (isPurchase) this.img_got?.setPosition(44, 43);
    else this.img_got?.setPosition(38, 35);
    if (!this.sp_effect) return;
    this.sp_effect.enabled = effect !== '';
    this.sp_effect.source = effect;
    if (effect) this.sp_effect.play(effect.split('/').at(-1)!, true);
  }
}
