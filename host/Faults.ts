/** The replies that tests have ordered to go wrong. An order hits the next replies of its name, as often as it says. */
export class Faults<Fault> {
  #orders: { name: string; fault: Fault; times: number }[] = [];

  expect(name: string, fault: Fault, times = 1): void {
    this.#orders.push({ name, fault, times });
  }

  take(name: string): Fault | undefined {
    const order = this.#orders.find((other) => other.name === name);
    if (order && --order.times <= 0) this.#orders = this.#orders.filter((other) => other !== order);
    return order?.fault;
  }
}
