type Value = unknown;
type Term = () => Value;
/** Gets the texts that the expression writes between its brackets. */
export type Condition = (values: string[]) => Value;

const TOKEN = /\s*(\|\||&&|[=!<>]=|[!<>(),]|'[^']*'|[^\s|&=!<>(),']+)/y;
const COMPARISONS: Record<string, (a: any, b: any) => boolean> = {
  '==': (a, b) => a === b,
  '!=': (a, b) => a !== b,
  '<': (a, b) => a < b,
  '>': (a, b) => a > b,
  '<=': (a, b) => a <= b,
  '>=': (a, b) => a >= b,
};

/**
 * Evaluates conditions that tables write as text: `championFloorId == 3 && !viewOpenAndShown(BagView)`. Names are
 * registered functions; texts to compare with stand in single quotes. An empty text is true.
 */
export class ExpressionParser {
  readonly #conditions = new Map<string, Condition>();
  readonly #parsed = new Map<string, Term>();
  #tokens: string[] = [];

  register(name: string, condition: Condition): void {
    this.#conditions.set(name, condition);
  }

  run(expression: string): Value {
    let term = this.#parsed.get(expression);
    if (!term) this.#parsed.set(expression, term = this.#parse(expression));
    return term();
  }

  #parse(expression: string): Term {
    this.#tokens = split(expression);
    if (!this.#tokens.length) return () => true;
    const term = this.#either();
    if (this.#tokens.length) throw new SyntaxError(`"${this.#tokens[0]}" is one too many in: ${expression}`);
    return term;
  }

  #either(): Term {
    const first = this.#both();
    if (!this.#accept('||')) return first;
    const second = this.#either();
    return () => first() || second();
  }

  #both(): Term {
    const first = this.#comparison();
    if (!this.#accept('&&')) return first;
    const second = this.#both();
    return () => first() && second();
  }

  #comparison(): Term {
    const first = this.#operand();
    const compare = COMPARISONS[this.#tokens[0] ?? ''];
    if (!compare) return first;
    this.#tokens.shift();
    const second = this.#operand();
    return () => compare(first(), second());
  }

  #operand(): Term {
    if (this.#accept('!')) {
      const denied = this.#operand();
      return () => !denied();
    }
    if (this.#accept('(')) {
      const inner = this.#either();
      this.#expect(')');
      return inner;
    }
    const word = this.#tokens.shift() ?? '';
    if (word.startsWith("'")) return () => word.slice(1, -1);
    if (word && !Number.isNaN(Number(word))) return () => Number(word);
    const condition = this.#conditions.get(word);
    if (!condition) throw new SyntaxError(`there is no condition "${word}"`);
    const values = this.#values();
    return () => condition(values);
  }

  #values(): string[] {
    const values: string[] = [];
    if (!this.#accept('(') || this.#accept(')')) return values;
    do values.push((this.#tokens.shift() ?? '').replaceAll("'", '')); while (this.#accept(','));
    this.#expect(')');
    return values;
  }

  #accept(token: string): boolean {
    if (this.#tokens[0] !== token) return false;
    this.#tokens.shift();
    return true;
  }

  #expect(token: string): void {
    if (!this.#accept(token)) throw new SyntaxError(`"${token}" is missing before "${this.#tokens[0] ?? 'the end'}"`);
  }
}

function split(expression: string): string[] {
  const text = expression.trimEnd();
  const tokens: string[] = [];
  TOKEN.lastIndex = 0;
  while (TOKEN.lastIndex < text.length) {
    const at = TOKEN.lastIndex;
    const match = TOKEN.exec(text);
    if (!match) throw new SyntaxError(`"${text.slice(at)}" can't be read`);
    tokens.push(match[1]!);
  }
  return tokens;
}
