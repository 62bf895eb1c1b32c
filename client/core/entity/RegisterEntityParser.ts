/*
 * Keeps the registry from entity kind to parser class, filled by a decorator as each parser class
 * is defined.
 */
import type { BaseEntityParser } from '#client/core/entity/BaseEntityParser';
import { Dictionary } from '#client/extension/basecore/Dictionary';

/**
 * The class itself, so its static list builders can be called.
 */
export type ParserClass = typeof BaseEntityParser<any>;

export const entityParsers = new Dictionary<number, ParserClass>();

/** Makes the class book a kind of entity. */
export function RegisterEntityParser(type: number) {
  return (parser: ParserClass, _context: ClassDecoratorContext): void => entityParsers.setValue(type, parser);
}
