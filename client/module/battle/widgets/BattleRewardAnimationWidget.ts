import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BattlePathUtils } from '#client/module/battle/BattlePathUtils';
import { BattleUtils } from '#client/module/battle/BattleUtils';
import { BattleBaseWidget } from '#client/module/battle/widgets/BattleBaseWidget';
import { BattleCoinTweener } from '#client/module/battle/widgets/BattleCoinTweener';
import { EBattleSide_Battle_Enum, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { BattleData } from '#client/rules/battle/BattleData';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import { easing } from '#engine/easing';
import { Node, type Point } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';
import { clone } from '#prefab/instantiate';

const COINS = 4;
/** Where the coins go: the player's purse, above the scene. */
const PURSE = { x: 80, y: 560 };
const COLLECT_DELAY = 0.5;
const COLLECT_SECONDS = 0.45;
/** Where crystals go, from the lower rim: the bag. */
const BAG = { x: 70, y: 70 };

/** What beaten enemies of the campaign leave behind: coins on the ground, and crystals that fly into the bag. */
@RefClass
export class BattleRewardAnimationWidget extends BattleBaseWidget {
  @child(Node) accessor layer!: Node;
  @child(Node) accessor item!: Node;
  readonly _icons: BattleCoinTweener[] = [];
  readonly _crystals: Node[] = [];
  private readonly pool: Node[] = [];
  #isCampaign = false;

  /** Coins lie on the street, behind everybody who still fights there. */
  get #ground(): Node {
    return this.node.parent?.find('coinsOnStreet') ?? this.layer;
  }

  override onBattleDataChanged({ battleType }: BattleData): void {
    this.#isCampaign = battleType === EBattleType_Battle_Enum.EBattleTypeHangUpSystem;
  }

  override onEntityDie({ camp, code, pos }: BattleEntityData): void {
    if (!this.#isCampaign || camp !== EBattleSide_Battle_Enum.EBattleSideDefence) return;
    this.playCoin(pos, COINS);
    this.playCrystal(UIMgr.Ins.getLayer(UILayerType.Menu).toLocal(this.layer.toWorld(pos)), code);
  }

  playCoin({ x, y }: Point, count: number): void {
    for (let i = 0; i < count; i++) {
      const node = this.getObj(BattlePathUtils.getNewUIPath('common_img_diaoluo'), 1.5);
      node.setPosition(x, y);
      this.#ground.addChild(node);
      const coin = new BattleCoinTweener(node, 50 + Math.floor(Math.random() * 121), 0.9 + Math.random() * 0.4);
      this._icons.push(coin);
      tween(coin as { t: number }).to((0.5 + Math.random() * 0.4) / this.timeScale, { t: 1 }, easing.bounceOut).start();
    }
  }

  /** The place is one of the menu's layer. */
  playCrystal({ x, y }: Point, code: number): void {
    const item = BattleUtils.getAvatarCfg(code, EBattleType_Battle_Enum.EBattleTypeHangUpSystem)?.subtype ?? 0;
    if (item <= 0) return;
    const icon = EntityDataLoader.Ins.getDataLoaderByTypeCode(EEntityType_Common_Enum.EEntityTypeItem, item)?.icon ?? '';
    const node = this.getObj(icon, 0.6);
    const from = { x, y: y + 80 };
    const to = { x: BAG.x, y: BAG.y - UIMgr.Ins.canvasSize.y / 2 };
    node.opacity = 0;
    node.setPosition(from.x, from.y);
    this._crystals.push(node);
    UIMgr.Ins.getLayer(UILayerType.Menu).addChild(node);
    tween(node)
      .delay(0.5 / this.timeScale)
      .call(() => (node.opacity = 255))
      .drive(1 / this.timeScale, (part) => {
        const at = bezier(part, from, from, { x: from.x - 100, y: from.y + 200 }, to);
        node.setPosition(at.x, at.y);
      })
      .call(() => this.removeCrystalObj(node))
      .start();
  }

  override onBattleEnd(): void {
    this.collectCoin(COLLECT_DELAY);
  }

  /** All coins fly into the purse. */
  collectCoin(delay: number): void {
    for (const coin of this._icons.splice(0)) {
      const { node } = coin;
      tween(node)
        .delay(delay / this.timeScale)
        .call(() => {
          stopTweens(coin);
          this.layer.addChild(node);
        })
        .to(COLLECT_SECONDS / this.timeScale, { ...PURSE, scale: 0.7 }, easing.quadIn)
        .call(() => this.putObj(node))
        .start();
    }
  }

  removeCrystalObj(node: Node): void {
    this._crystals.splice(this._crystals.indexOf(node), 1);
    this.putObj(node);
  }

  override onExit(): void {
    this.clear();
  }

  override clear(): void {
    for (const coin of this._icons.splice(0)) stopTweens(coin);
    const all = new Set([...this._crystals.splice(0), ...this.#ground.children, ...this.layer.children]);
    for (const node of all) {
      stopTweens(node);
      this.putObj(node);
    }
  }

  protected override onDestroy(): void {
    this.clear();
    for (const node of this.pool.splice(0)) node.destroy();
  }

  private getObj(source: string, scale: number): Node {
    const node = this.pool.pop() ?? clone(this.item);
    const sprite = node.getComponent(GameSprite)!;
    sprite.source = '';
    sprite.source = source;
    Object.assign(node, { active: true, scale, angle: 0, opacity: 255 });
    return node;
  }

  private putObj(node: Node): void {
    node.removeFromParent();
    this.pool.push(node);
  }
}

function bezier(t: number, a: Point, b: Point, c: Point, d: Point): Point {
  const [u, v] = [1 - t, 3 * t * (1 - t)];
  const along = (axis: 'x' | 'y'): number => u ** 3 * a[axis] + v * u * b[axis] + v * t * c[axis] + t ** 3 * d[axis];
  return { x: along('x'), y: along('y') };
}
