import type { BaseBtNodeParser } from '#client/core/behavior_tree/BaseBtNodeParser';
import type { BaseBtNodeVo } from '#client/core/behavior_tree/records';
import { List } from '#client/extension/basecore/List';
import { RefClass, type Class } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import type { BattleResVo } from '#client/rules/battle/BattleResVo';

type ParserClass = new () => BaseBtNodeParser<any, any>;

const parserClasses = new Map<unknown, ParserClass>();

/** Says which record a parser runs: `@parserOf(DelayBtNodeVo) class DelayBtNodeParser …`. */
export function parserOf(record: Class<BaseBtNodeVo>) {
  return (type: ParserClass, context: ClassDecoratorContext): void => {
    RefClass(type, context);
    parserClasses.set(record, type);
  };
}

/** Makes the running nodes of trees, and keeps those that have ended for the next ones. */
export class BehaviorTreeParserFactory {
  static get instance() {
    return single(this);
  }

  readonly #free = new Map<ParserClass, BaseBtNodeParser[]>();

  createParser(data: BaseBtNodeVo, results: BattleResVo | List<BattleResVo> | null = null): BaseBtNodeParser {
    const type = parserClasses.get(data.constructor);
    if (!type) throw new Error(`nobody runs the node ${data.constructor.name}`);
    const parser = this.#free.get(type)?.pop() ?? new type();
    parser.impl(data, !results || results instanceof List ? results : new List<BattleResVo>().add(results));
    return parser;
  }

  recover(parser: BaseBtNodeParser): void {
    parser.end();
    const type = parser.constructor as ParserClass;
    const free = this.#free.get(type);
    if (free) free.push(parser);
    else this.#free.set(type, [parser]);
  }
}
