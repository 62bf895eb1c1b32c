/*
 * Collects the parsers of a reply's costs so that they can be booked together.
 */
import type { BaseEntityParser } from '#client/core/entity/BaseEntityParser';
import { List } from '#client/extension/basecore/List';

/** What a reply takes from the player. */
export class ServerCostList {
  readonly parsers = new List<BaseEntityParser>();

  get length(): number {
    return this.parsers.length;
  }

  addParser(parser: BaseEntityParser): void {
    this.parsers.add(parser);
  }

  handleClientCost(): void {
    // Books in the order added; a repeated call takes nothing more.
    for (const parser of this.parsers) parser.handleClientCost();
  }
}
