import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { NodeObjectFactory, NodeObjectType } from '#client/extension/pool/NodeObjectFactory';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BattleUtils } from '#client/module/battle/BattleUtils';
import { BattleBaseModel } from '#client/module/battle/scene/BattleBaseModel';
import { BattleEntityModel } from '#client/module/battle/scene/BattleEntityModel';
import { EBattleSide_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { BattleEntityType, BattleUpdateFlowFlag } from '#client/rules/battle/BattleClientDef';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import { Node } from '#engine/Node';
import { instantiate } from '#prefab/instantiate';
import type { PrefabNode } from '#prefab/vocabulary';

/** The models of the fighters: made, used again, and taken away. */
export abstract class BattleCast extends BaseComponent {
  @child(Node) accessor objsLayer!: Node;
  @child(Node) accessor objUILayer!: Node;
  heroPerfab: PrefabNode | null = null;
  torchPerfab: PrefabNode | null = null;
  summonerPerfab: PrefabNode | null = null;
  /** Models of heroes are kept for the next battle. */
  cacheHero = true;
  readonly _entityObjs = new Dictionary<number, BattleBaseModel>();
  /** Enemies of the last wave that are still on their way out. */
  readonly _tmpObjs = new List<BattleEntityModel>();
  /** Life bars only for who is hurt, as while the campaign fights by itself. */
  protected isCalm = false;
  /** Levels are worth a badge where they differ. */
  protected hasLevels = true;
  /** How fast the battle plays. */
  protected pace = 1;
  _isBackground = false;

  getModel(entityId: number): BattleBaseModel | null {
    return this._entityObjs.getValue(entityId) ?? null;
  }

  /** The nearest of the enemies who still stand. */
  get nearestEnemy(): Node | null {
    const standing = this._entityObjs.getValues().filter((model) => {
      const data = model.getData();
      return data && !data.isDead && BattleUtils.GetCampByID(data.entityId) === EBattleSide_Battle_Enum.EBattleSideDefence;
    });
    return standing.reduce<Node | null>((nearest, { node }) => (nearest && nearest.x <= node.x ? nearest : node), null);
  }

  newEntity(kind: BattleEntityType): Node | null {
    if (kind === BattleEntityType.HERO) {
      const kept = this.cacheHero ? NodeObjectFactory.Ins.get(NodeObjectType.BattleHeroObj) : null;
      return kept ?? instantiate(this.heroPerfab!);
    }
    if (kind === BattleEntityType.TORCH) return instantiate(this.torchPerfab!);
    if (kind !== BattleEntityType.SUMMONER) return null;
    if (this.summonerPerfab) return instantiate(this.summonerPerfab);
    const node = new Node('summoner');
    node.addComponent(BattleBaseModel);
    return node;
  }

  deleteEntity(model: BattleBaseModel | null): void {
    if (!model?.isValid) return;
    model.recover();
    if (this.cacheHero && model instanceof BattleEntityModel) NodeObjectFactory.Ins.put(NodeObjectType.BattleHeroObj, model.node);
    else model.node.destroy();
  }

  /**
   * The enemies make room for the next wave; those who are still falling may finish that. Of the player's own team only
   * those who stand stay: whoever has fallen comes back whole, with a model that hasn't faded.
   */
  hangupEntity(): void {
    for (const model of [...this._tmpObjs]) {
      if (!model.isExpressionCompleted()) continue;
      this._tmpObjs.remove(model);
      this.deleteEntity(model);
    }
    for (const entityId of this._entityObjs.getKeys().reverse()) {
      const isEnemy = BattleUtils.GetCampByID(entityId) === EBattleSide_Battle_Enum.EBattleSideDefence;
      const hasFallen = this.getModel(entityId)!.getData()?.isDead;
      if (!isEnemy && !hasFallen) continue;
      const model = this._entityObjs.remove(entityId)!;
      if (isEnemy && hasFallen && model instanceof BattleEntityModel && !model.isExpressionCompleted()) this._tmpObjs.add(model);
      else this.deleteEntity(model);
    }
  }

  cleanHangupEntity(): void {
    for (const model of this._tmpObjs.splice(0)) this.deleteEntity(model);
  }

  protected showEntity(entity: BattleEntityData): BattleBaseModel {
    let model = this.getModel(entity.entityId);
    if (!model) {
      const node = this.newEntity(entity.entityType)!;
      model = node.getComponent(BattleBaseModel)!;
      model.initWithUILayer(this.objUILayer);
      model.isBackground = this._isBackground;
      model.timeScale = this.pace;
      this.objsLayer.addChild(node);
      this._entityObjs.add(entity.entityId, model);
    }
    if (model instanceof BattleEntityModel) Object.assign(model.getUIInfo()!, { isCalm: this.isCalm, hasLevel: this.hasLevels });
    entity.updateFlag = BattleUpdateFlowFlag.ALL;
    model.setData(entity);
    return model;
  }
}
