/*
 * Draws the board from a layout whose `posArr` has one entry for each cell: the grid point of its
 * tile and, if it has one, that of its content. `build` must come first, as it picks the layout,
 * fits the board into its room and creates the nodes. After that `fill` renews the rewards for a
 * given number of laps and `taste` changes the pictures of the tiles. Both leave the nodes in
 * place, so they can be called during a walk.
 */
import { RewardList } from '#client/config/RewardList';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { Act343RewardEntity, Act343RewardEntityVo } from '#client/module/activity/events/board/Act343RewardEntity';
import { ActVIew343Config, getPostion, type BoardLayout, type GridPoint } from '#client/rules/events/ActVIew343Config';
import { isShopOpen, rewardsOn, type BoardConfig, type Cell } from '#client/rules/events/board';
import type { Node, Point } from '#engine/Node';
import { clone } from '#prefab/instantiate';

const UI = 'activity/ui/343/ui/';
/** The chocolates come in so many kinds. */
const KINDS = 4;
/** The room for the board, half a cell, and what the rim of the box adds to each side. */
const [ROOM, HALF, RIM] = [{ width: 706, height: 486 }, { x: 65, y: 47 }, 24];

interface Parts {
  readonly board: Node;
  readonly bg_img: GameSprite;
  readonly tile_layer: Node;
  readonly reward_show_layer: Node;
  /** Templates. */
  readonly tile: Node;
  readonly cell: Node;
}

/** The box of chocolates: what somebody has walked over is bitten into until he comes round again. */
export class Board {
  /**
   * Keyed by cell number. Cells without content have no entry, so a lookup may come back empty.
   */
  readonly rewardEntityStore = new Dictionary<number, Act343RewardEntity>();
  layout: BoardLayout = ActVIew343Config.qrjhd_bg_lqxy;
  #tiles: Node[] = [];

  constructor(private readonly parts: Parts, private readonly onTap: (cell: number) => void) {}

  get length(): number {
    return this.layout.posArr.length;
  }

  /**
   * The middle of the cell's tile, not of its content. The cell must lie in the layout, from 0 to
   * `length` - 1.
   */
  at(cell: number): Point {
    return getPostion(this.layout, this.layout.posArr[cell]![0]);
  }

  build({ board, cells }: BoardConfig, laps: number): void {
    this.layout = ActVIew343Config[board];
    this.parts.bg_img.source = UI + board;
    this.#fit();
    // Goes through a copy of the children, because destroying nodes while walking the live list
    // could skip some.
    for (const layer of [this.parts.tile_layer, this.parts.reward_show_layer]) for (const node of [...layer.children]) node.destroy();
    this.rewardEntityStore.clear();
    const spots = this.layout.posArr.map(([piece, content], cell) => ({ cell, piece, content }));
    // Whoever is nearer covers what lies behind.
    spots.sort((one, other) => other.piece[1] - one.piece[1]);
    this.#tiles = [];
    // The nodes are created in drawing order but stored by cell number, which `taste` relies on.
    for (const { cell, piece } of spots) this.#tiles[cell] = this.#place(this.parts.tile, this.parts.tile_layer, piece);
    for (const { cell, content } of spots) {
      if (content) this.rewardEntityStore.add(cell, this.#place(this.parts.cell, this.parts.reward_show_layer, content).getComponent(Act343RewardEntity)!);
    }
    this.fill(cells, laps);
  }

  /** Shops open as the laps go by. */
  fill(cells: readonly Cell[], laps: number): void {
    // Each entity gets a fresh vo, so a shop's picture and name appear only if the shop is open at
    // this count of laps.
    this.rewardEntityStore.foreach((index, entity) => {
      const cell = cells[index]!;
      const vo = new Act343RewardEntityVo();
      vo.rewardList = new RewardList(GeneralConfig.convertRewardListToList(rewardsOn(cell, laps)));
      if (isShopOpen(cell, laps)) Object.assign(vo, { buildImgRes: cell.shop, name: i18n(cell.name ?? '') });
      vo.onTap = () => this.onTap(index);
      entity.vo = vo;
      entity.init(this.layout, entity.node);
    });
  }

  /** All that lies between the start and the piece has been tasted. */
  taste(place: number): void {
    this.#tiles.forEach((tile, cell) => {
      // With the piece on cell 3, cells 1 and 2 are bitten. The start never is, nor the cell he
      // stands on.
      const isBitten = cell > 0 && cell < place;
      // The kinds repeat along the path: cell 5 gives 5 % 4 + 1 = 2, hence praline_2.
      tile.getComponent(GameSprite)!.source = `${UI}praline_${(cell % KINDS) + 1}${isBitten ? '_bitten' : ''}`;
    });
  }

  /**
   * The clone is switched on by itself, so the template may stay hidden.
   */
  #place(template: Node, layer: Node, point: GridPoint): Node {
    const node = clone(template);
    const { x, y } = getPostion(this.layout, point);
    node.active = true;
    node.setPosition(x, y);
    layer.addChild(node);
    return node;
  }

  /** In the middle of its room, as large as that allows. */
  #fit(): void {
    const points = this.layout.posArr.flatMap(([piece, content]) => (content ? [piece, content] : [piece])).map((point) => getPostion(this.layout, point));
    const [xs, ys] = [points.map(({ x }) => x), points.map(({ y }) => y)];
    const [left, right, bottom, top] = [Math.min(...xs) - HALF.x, Math.max(...xs) + HALF.x, Math.min(...ys) - HALF.y, Math.max(...ys) + HALF.y];
    const { board } = this.parts;
    // Shrinks but never enlarges. Middles from -300 to 400 across make 700 + 130 + 48 = 878 units,
    // and 706 / 878 gives about 0.80 unless the height asks for less.
    board.scale = Math.min(1, ROOM.width / (right - left + RIM * 2), ROOM.height / (top - bottom + RIM * 2));
    // Shifts the scaled board so that the middle of its bounds falls on the parent's origin.
    board.setPosition((-board.scale * (left + right)) / 2, (-board.scale * (top + bottom)) / 2);
  }
}
