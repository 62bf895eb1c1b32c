import { localStore } from '#client/core/userCache/localStore';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { logger } from '#client/extension/log/logger';
import type { Needs } from '#client/extension/ui/Needs';
import type { MiniGameSaveGoatViewComponent } from '#client/module/gameHall/goat/MiniGameSaveGoatViewComponent';
import { readThings, writeThings, type GoatMap, type Thing } from '#client/rules/runs/goat/GoatMap';
import { Node } from '#engine/Node';
import { TouchType, type Touch } from '#engine/Touches';
import { clone } from '#prefab/instantiate';

const SAVED = 'SaveGoatEditor';

/** Builds maps: a thing is added in the middle and pulled to its place. What is saved also stands in the console, as the table wants it. */
export class GoatEditor {
  #map!: GoatMap;

  constructor(private readonly game: MiniGameSaveGoatViewComponent, private readonly needs: Needs) {}

  begin(map: GoatMap): void {
    const { game, needs } = this;
    this.#map = map;
    game.editorToolsRoot.destroyAllChildren();
    game.entities.forEach((entity, index) => {
      const tool = clone(game.editorMapItemPrefab);
      tool.getComponentsInChildren(GameLabel)[0]!.string = game.entityNameById[entity]!;
      game.editorToolsRoot.addChild(tool);
      tool.getComponent(GameButton)!.onTap(() => {
        game.onEditorAddItem(null, [[index]]);
        this.#edit();
      });
    });
    needs.tap(game.buttonSave, () => this.#save());
    needs.tap(game.buttonLoad, () => this.#put(readThings(localStore.get(SAVED) ?? '')));
    needs.tap(game.buttonClear, () => this.#put([]));
    needs.tap(game.buttonTest, () => {
      game.debugRootNode.active = false;
      game.begin(this.#now);
    });
    this.#put(map.things);
  }

  get #now(): GoatMap {
    return { ...this.#map, things: [...this.game.editorItems.values()] };
  }

  #put(things: readonly Thing[]): void {
    this.game.editorItems.clear();
    things.forEach((thing, key) => this.game.editorItems.set(key, thing));
    this.#edit();
  }

  #save(): void {
    const text = writeThings(this.#now.things);
    localStore.set(SAVED, text);
    logger.log('mapData', text);
  }

  /** Each thing has a handle by which it is pulled. */
  #edit(): void {
    const { game } = this;
    game.begin(this.#now);
    game.debugRootNode.active = true;
    game.debugRootNode.destroyAllChildren();
    for (const [key, thing] of game.editorItems) {
      const handle = new Node('handle');
      handle.setSize(80, 80);
      handle.setPosition(thing.x, thing.y);
      game.debugRootNode.addChild(handle);
      handle.on(TouchType.Start, (touch: Touch) => touch.keep());
      handle.on(TouchType.End, (touch: Touch) => {
        const { x, y } = game.debugRootNode.toLocal(touch);
        game.editorItems.set(key, { ...thing, x: Math.round(x), y: Math.round(y) });
        this.#edit();
      });
    }
  }
}
