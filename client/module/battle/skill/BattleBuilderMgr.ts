import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import type { BaseBtNodeParser } from '#client/core/behavior_tree/BaseBtNodeParser';
import { BehaviorTreeParserFactory } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import { CompositeBtNodeParser } from '#client/core/behavior_tree/CompositeBtNodeParser';
import { CompositeType } from '#client/core/behavior_tree/enums';
import { CompositeBtNodeVo, DelayBtNodeVo } from '#client/core/behavior_tree/records';
import { SkillBTDataLoader } from '#client/core/behavior_tree/SkillBTDataLoader';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import type { BattleBuilderContext } from '#client/module/battle/skill/BattleBuilderContext';
import '#client/module/battle/skill/nodes';
import { BaseBulletBtNodeVo } from '#client/module/battle/skill/records';
import { ESkillActionType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { deedsOf, type BattleDeed } from '#client/rules/battle/BattleDeed';
import { BattleResVo } from '#client/rules/battle/BattleResVo';
import type { BattleRoundVo } from '#client/rules/battle/BattleVo';

/** Passive skills that follow each other are seen together: each fighter so much later, all within so many seconds. */
const BETWEEN_PASSIVES = 0.16;
const ALL_PASSIVES = 1.4;

/** What happens without a look of its own: poison at work, a skill that the data doesn't know. */
const PLAIN = Object.assign(new BaseBulletBtNodeVo(), { Duration: 0.2 });
const TOGETHER = Object.assign(new CompositeBtNodeVo(), { compositeType: CompositeType.Parallel });
const IN_TURN = new CompositeBtNodeVo();

/** Turns what happened in a battle into the trees that show it. */
export class BattleBuilderMgr {
  static get getInstance() {
    return single(this);
  }

  /** A recorded round. */
  buildWithCommand({ steps }: BattleRoundVo, context: BattleBuilderContext): BaseBtNodeParser[] {
    return this.buildResults([...steps].map((step) => new BattleResVo(step)), context);
  }

  /** What a tap causes; null for one that nobody can show. */
  buildWithSingleCommand(result: BattleResVo, _round: number, context: BattleBuilderContext): BaseBtNodeParser | null {
    return result.sourceId ? this.#treeOf(context, result.sourceId, result.skillId, [result]) : null;
  }

  /** The trees of an action or of a whole round, to be run in turn. */
  buildResults(results: readonly BattleResVo[], context: BattleBuilderContext): BaseBtNodeParser[] {
    const parsers: BaseBtNodeParser[] = [];
    let passives: BattleDeed[] = [];
    const flush = (): void => {
      if (passives.length) parsers.push(this.#together(passives, context));
      passives = [];
    };
    for (const deed of deedsOf(results)) {
      if (isPassive(deed)) passives.push(deed);
      else {
        flush();
        parsers.push(this.#treeOf(context, deed.sourceId, deed.skillId, deed.steps));
      }
    }
    flush();
    return parsers;
  }

  #treeOf(context: BattleBuilderContext, actor: number, skill: number, steps: readonly BattleResVo[]): BaseBtNodeParser {
    const tree = skill ? SkillBTDataLoader.Ins.getTree(context.shownSkill(actor, skill)) : null;
    return BehaviorTreeParserFactory.instance.createParser(tree ?? PLAIN, List.fromValues(steps));
  }

  /** Each fighter does his one after the other, beside the others. */
  #together(deeds: readonly BattleDeed[], context: BattleBuilderContext): BaseBtNodeParser {
    const all = group(TOGETHER, deeds.flatMap(({ steps }) => steps));
    const actors = [...new Set(deeds.map(({ sourceId }) => sourceId))];
    const later = Math.min(BETWEEN_PASSIVES, ALL_PASSIVES / actors.length);
    for (const [index, actor] of actors.entries()) {
      const own = deeds.filter(({ sourceId }) => sourceId === actor);
      const lane = group(IN_TURN, own.flatMap(({ steps }) => steps));
      lane.children.push(waiting(index * later), ...own.map(({ skillId, steps }) => this.#treeOf(context, actor, skillId, steps)));
      all.children.push(lane);
    }
    return all;
  }
}

function isPassive({ skillId }: BattleDeed): boolean {
  return SkillBaseLO.get(skillId)?.action === ESkillActionType_Battle_Enum.Passive;
}

function group(record: CompositeBtNodeVo, steps: readonly BattleResVo[]): CompositeBtNodeParser {
  return BehaviorTreeParserFactory.instance.createParser(record, List.fromValues(steps)) as CompositeBtNodeParser;
}

function waiting(seconds: number): BaseBtNodeParser {
  return BehaviorTreeParserFactory.instance.createParser(Object.assign(new DelayBtNodeVo(), { Duration: seconds }));
}
