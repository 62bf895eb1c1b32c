import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import type { GameHallEntry } from '#client/module/gameHall/GameHallEntranceConfig';

/** A game on the screen of the console. */
@RefClass
export class GameHallItemComp extends ListItemRenderComponent<GameHallEntry> {
  GameSprite(): ChildState {
    return { source: `gameHall/ui/screen_${this.data.picture}` };
  }
}
