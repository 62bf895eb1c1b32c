/** How often an address may do something within a time, in ms. */
export class Allowance {
  readonly #taken = new Map<string, number>();
  #since = 0;

  constructor(
    private readonly times: number,
    private readonly within: number,
  ) {}

  isLeft(address: string): boolean {
    if (Math.abs(Date.now() - this.#since) > this.within) {
      this.#taken.clear();
      this.#since = Date.now();
    }
    return (this.#taken.get(address) ?? 0) < this.times;
  }

  take(address: string): void {
    this.#taken.set(address, (this.#taken.get(address) ?? 0) + 1);
  }
}
