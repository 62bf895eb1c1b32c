import type { BaseBtNodeParser } from '#client/core/behavior_tree/BaseBtNodeParser';
import { BehaviorTree } from '#client/core/behavior_tree/BehaviorTree';
import { BehaviorTreeParserFactory } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import { List } from '#client/extension/basecore/List';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { fighterRecord } from '#client/module/battle/debug/fighterRecord';
import { stepOf } from '#client/module/battle/debug/stepOf';
import { BattleBlackboard } from '#client/module/battle/scene/BattleBlackboard';
import { BattleStateEvents } from '#client/module/battle/scene/BattleStateEvents';
import { BattleBuilderContext } from '#client/module/battle/skill/BattleBuilderContext';
import { BattleBuilderMgr } from '#client/module/battle/skill/BattleBuilderMgr';
import { EntityEndBtNodeVo, EntityStartBtNodeVo, MOVE_BACK_SPEED, MoveBackBtNodeVo } from '#client/module/battle/skill/records';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { BattleResTypes } from '#client/proxy/proto/BattleDefProto';
import { AI_TORCH_ENTITY_ID, AI_TORCH_ENTITY_SKILL_ID, BattleCampPosType, BattleEntityType } from '#client/rules/battle/BattleClientDef';
import { BattleData } from '#client/rules/battle/BattleData';
import { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import { BattleResVo, BattleUserCmdResVo } from '#client/rules/battle/BattleResVo';
import type { BattleTeamData } from '#client/rules/battle/BattleTeamData';
import type { BattleRoundVo } from '#client/rules/battle/BattleVo';
import { directionOf } from '#client/rules/battle/positions';

const UUID = 'debug';
const TORCH = 1101;
const ENEMY = 2101;
const TARGET_CODE = 41000989;
/** How far from the middle both stand. */
const DISTANCE = 130;
const GROUND = -120;

/** A small stage on which the tap attacker shows the effects of an emoji pack on one enemy. */
@RefClass
export class HangupTorchBattleDebug extends BaseComponent {
  battleUUID = UUID;
  readonly battleStatus = new BattleData();
  readonly teams = new List<BattleTeamData>();
  readonly entities = new List<BattleEntityData>();
  hasRound = false;
  _resId = 0;
  readonly _context = new BattleBuilderContext();

  get render(): BattleBlackboard {
    return this.getComponent(BattleBlackboard)!;
  }

  get behaviorTree(): BehaviorTree {
    return this.getComponent(BehaviorTree)!;
  }

  procressBattle(): void {
    const enemy = fighterRecord(TARGET_CODE, { entityId: ENEMY, playerId: 101, x: DISTANCE, y: GROUND });
    this.entities.splice(0, Infinity, this.#torch());
    if (enemy) this.entities.add(enemy);
    this.battleStatus.reset();
    this.battleStatus.uuid = UUID;
    this.render.setData(this.battleStatus, this.teams, this.entities);
  }

  /** One tap with these effects; empty names show the plain ones. */
  attack(bulletEffect: string, hitEffect: string): void {
    const result = new BattleResVo(stepOf(ENEMY, TORCH, { skillId: AI_TORCH_ENTITY_SKILL_ID, effectId: AI_TORCH_ENTITY_SKILL_ID, life: 100 }), this._resId++);
    result.resType = BattleResTypes.Cmd;
    result.isEventRes = false;
    result.cmdVo = new BattleUserCmdResVo({ x: 0, y: 0, z: 0 }, bulletEffect, hitEffect);
    result.battleUUID = UUID;
    result.isSham = true;
    const parser = BattleBuilderMgr.getInstance.buildWithSingleCommand(result, this.render.getBattleRound(), this._context);
    if (parser) this.behaviorTree.addCmdRun(parser);
  }

  /** Takes the first round and plays it, between the start of one fighter and the end of the other. */
  pushBattleRound(rounds: List<BattleRoundVo>): void {
    const round = rounds.shift();
    this.hasRound = round !== undefined;
    if (!round) return;
    const { instance } = BehaviorTreeParserFactory;
    const parsers: BaseBtNodeParser[] = [
      instance.createParser(Object.assign(new EntityStartBtNodeVo(), { entityID: AI_TORCH_ENTITY_ID })),
      ...BattleBuilderMgr.getInstance.buildWithCommand(round, this._context),
      instance.createParser(Object.assign(new EntityEndBtNodeVo(), { entityID: ENEMY })),
      ...this.entities.map(({ entityId }) =>
        instance.createParser(
          Object.assign(new MoveBackBtNodeVo(), { Speed: MOVE_BACK_SPEED }),
          new BattleResVo(stepOf(entityId, entityId, { skillId: 1 })),
        )
      ),
    ];
    for (const parser of parsers) this.behaviorTree.add(parser);
  }

  clear(): void {
    this.behaviorTree.clear();
    this.render.clear();
  }

  protected override onEnable(): void {
    this.needs.on(this.node, BattleStateEvents.Ready, this.onRenderReady);
  }

  protected onRenderReady(): void {
    this.onWillPlay();
  }

  /** The stage waits for its first tap. */
  protected onWillPlay(): void {}

  #torch(): BattleEntityData {
    const { Ins } = SummonerModule;
    const place = { x: -DISTANCE, y: GROUND, z: 0 };
    return Object.assign(new BattleEntityData(), {
      entityType: BattleEntityType.TORCH,
      entityId: TORCH,
      camp: 1,
      campPosType: BattleCampPosType.Left,
      playerId: PlayerModule.Ins.playerInfo?.playerId ?? 0,
      code: named('HangUpModule')?.torochEnableCode ?? 0,
      level: 1,
      life: 100,
      lifeMax: 100,
      anger: 0,
      angerMax: 100,
      pos: place,
      initPos: { ...place },
      direction: directionOf(BattleCampPosType.Left),
      dermaCode: Ins.info?.dermaCode ?? 0,
      emoji: named('HangUpModule')?.hangupInfo?.emoji ?? 0,
      model: SummonerUtils.getSummonerModel(),
      isModelMulTex: true,
    });
  }
}
