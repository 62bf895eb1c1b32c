import { AbyssMazeEventLO } from '#client/config/lo/AbyssMazeEventLO';
import { CreepLO } from '#client/config/lo/CreepLO';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { isGuard, MazeEvent, TOOLS } from '#client/rules/abyssMaze/board';
import { enemiesFor } from '#client/rules/party';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** `none` where the board has a hole. */
export interface MineItemVo {
  at: number;
  state: 'none' | 'far' | 'near' | 'open';
  /** Of `AbyssMazeEventLO`; 0 while nobody knows. */
  event: number;
  isDone: boolean;
  shines: boolean;
  /** Rock hangs below it. */
  isRim: boolean;
  /** Keys that the player has: lamps over the gate. */
  keys: number;
  /** A tool could be used here. */
  isTarget: boolean;
}

const UI = 'maze/ui/';
const PICTURES: { [event in MazeEvent]?: string } = { [MazeEvent.Nothing]: `${UI}steps`, [MazeEvent.Fire]: `${UI}fire` };
/** What is taken away when somebody steps there. */
const TAKEN: readonly MazeEvent[] = [MazeEvent.Key, ...TOOLS];
const EMPTY_BOX = 'resources/new_ui/common/common/common_icon_pwsbxdk5';
const LIT = 150;

/** A stone of the maze, with all that is known to lie on it. */
@RefClass
export class MineItemComp extends BaseComponent<MineItemVo> {
  @child(GameSprite) accessor stone!: GameSprite;
  @child(Node) accessor cliff!: Node;
  @child(Node) accessor shine!: Node;
  @child(GameSprite) accessor gate!: GameSprite;
  @child(GameSprite) accessor thing!: GameSprite;
  @child(Node) accessor guard!: Node;
  @child(RoleSpine) accessor figure!: RoleSpine;
  @child(Node) accessor target!: Node;

  override setData(data: MineItemVo): void {
    const wasCovered = this._data?.at === data.at && this._data.state === 'near' && data.state === 'open';
    super.setData(data);
    const { state, event, isDone, shines, isRim, keys, isTarget } = data;
    const row = AbyssMazeEventLO.get(event);
    const type: MazeEvent = row?.type ?? 0;
    const isOpen = state === 'open';
    this.node.opacity = state === 'none' ? 0 : 255;
    this.stone.source = state === 'none' ? '' : `${UI}stone_${state}`;
    this.cliff.active = isRim;
    this.shine.active = shines;
    this.target.active = isTarget;
    this.gate.source = type === MazeEvent.Gate ? `${UI}gate_${Math.min(keys, 3)}` : '';
    const stands = isGuard(type) && !isDone;
    this.guard.active = stands && isOpen;
    if (this.guard.active) this.figure.source = guardModel(row!);
    this.thing.source = this.guard.active || type === MazeEvent.Gate ? '' : pictureOf(type, row?.icon ?? '', isDone);
    // By candle-light.
    this.thing.node.opacity = isOpen ? 255 : LIT;
    UIUtils.setGrey(this.thing.node, isDone && type === MazeEvent.Fire);
    if (wasCovered) this.#turn();
  }

  #turn(): void {
    stopTweens(this.node);
    tween(this.node).to(0.1, { scaleX: 0.1 }).to(0.22, { scaleX: 1 }, easing.backOut).start();
  }
}

function pictureOf(type: MazeEvent, icon: string, isDone: boolean): string {
  if (isDone && type === MazeEvent.Chest) return EMPTY_BOX;
  if (isDone && (isGuard(type) || TAKEN.includes(type))) return `${UI}steps`;
  return PICTURES[type] ?? (icon.includes('/') || !icon ? icon : ResPathUtils.getShuzhiPath(icon));
}

/** The first of them stands for all. */
function guardModel({ creeps }: AbyssMazeEventLO): string {
  const [[creep]] = enemiesFor(creeps, 1) as [[number, number]];
  return HeroDataLoader.of({ code: CreepLO.get(creep)!.heroId }).model;
}
