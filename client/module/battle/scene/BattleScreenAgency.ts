/*
 * Takes the calls of a battle simulation and turns them into something to see. The results of an
 * action gather in `results` until `executeRes` hands them to the player together, while shots
 * pass that queue by and start at once. The user's commands go the other way, into the AI. A
 * subclass must set the tree, the blackboard and the player before calls come in, and has to act
 * on `decided` itself, since `battleEnd` does no more than set it.
 */
import { HangUpTurretLO } from '#client/config/lo/HangUpTurretLO';
import { SummonerEmojiLO } from '#client/config/lo/SummonerEmojiLO';
import type { BaseBtNodeParser } from '#client/core/behavior_tree/BaseBtNodeParser';
import type { BehaviorTree } from '#client/core/behavior_tree/BehaviorTree';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import type { BattleAI } from '#client/module/battle/BattleAI';
import type { BattleUserCmdVo } from '#client/module/battle/BattleUserCmdVo';
import type { BattleBlackboard } from '#client/module/battle/scene/BattleBlackboard';
import type { SkillPlayer } from '#client/module/battle/scene/SkillPlayer';
import { BattleEffectPool } from '#client/module/battle/skill/BattleEffectPool';
import { EAttrType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattleAgency } from '#client/rules/battle/BattleAgency';
import { BATTLE_DEFAULT_TIME_SCALE, BattleUserCmdType } from '#client/rules/battle/BattleClientDef';
import type { BattleResVo } from '#client/rules/battle/BattleResVo';

const FREQUENCE_WITHOUT_TURRET = 10;

/** Shows what the simulation decides, action by action. */
export abstract class BattleScreenAgency extends BaseComponent implements BattleAgency {
  behaviorTree!: BehaviorTree;
  blackboard!: BattleBlackboard;
  player!: SkillPlayer;
  /** Only the scene of the campaign has one. */
  battleAI: BattleAI | null = null;
  /** A turret makes the whole battle faster. */
  protected turretScale = 1;
  /** They wait for the end of their action. */
  protected results: BattleResVo[] = [];
  /** Nothing more comes. */
  protected decided = false;

  pushBattleCmdRes(result: BattleResVo): void {
    this.player.playShot(result);
  }

  pushBattleRes(result: BattleResVo): void {
    this.results.push(result);
  }

  pushSyncBattleRes(result: BattleResVo): void {
    this.results.push(result);
  }

  pushSyncParser(parser: BaseBtNodeParser): void {
    this.behaviorTree.addSyncRun(parser);
  }

  executeRes(): void {
    // `splice(0)` empties the queue and passes on what was in it, so no result is played with two
    // actions.
    this.player.play(this.results.splice(0));
  }

  /** The simulation waits by itself for what `finishRes` tells it. */
  waitClient(): void {}

  startOneRound(round: number): void {
    this.blackboard.setBattleRound(round);
  }

  endEndRound(round: number): void {
    this.blackboard.setBattleRound(round);
  }

  battleEnd(): void {
    this.decided = true;
  }

  /** Without a turret the code is 0. */
  updateTorchInfo(turretCode: number, entityId: number, emoji = 0): void {
    const turret = turretCode > 0 ? HangUpTurretLO.get(turretCode) : null;
    const frequence = turret?.frequence ?? FREQUENCE_WITHOUT_TURRET;
    this.blackboard.setEntityEnable(entityId, turret !== null);
    // The turret's speed is in percent: 150 gives a scale of 1.5. It has to be set before
    // `applyTimeScale`, which works with it.
    this.turretScale = turret ? turret.speed / 100 : 1;
    this.applyTimeScale();
    this.battleAI?.autoAttack(turret !== null);
    // The higher the frequency, the shorter the interval; without a turret the divisor is 10.
    this.battleAI?.setTorchInterval(BATTLE_DEFAULT_TIME_SCALE / frequence);
    this.battleAI?.setEmoji(emoji);
    const pack = SummonerEmojiLO.get(emoji);
    if (pack) BattleEffectPool.Ins.prepare([pack.Bullet_effect, pack.Strike_effect]);
  }

  processUserCmds(commands: readonly BattleUserCmdVo[]): void {
    for (const command of commands) {
      // Without an AI a tap is dropped.
      if (command.is(BattleUserCmdType.TORCH_ATTACK)) this.battleAI?.attack(command.args.pos);
      else if (command.is(BattleUserCmdType.TORCH_ATTACK_CHANGED)) {
        const { entityID, attack, code, emoji } = command.args;
        this.battleAI?.resetEntityInitAttr(entityID, EAttrType_Battle_Enum.Atk, attack);
        // May change the pace of the whole battle in the middle of it, not only the turret's own.
        this.updateTorchInfo(code, entityID, emoji);
      }
    }
  }

  /**
   * Called after `turretScale` has been set; the subclass combines it with its own speed and
   * passes it on.
   */
  protected abstract applyTimeScale(): void;
}
