import { shell } from '#client/extension/shell/shell';
import type { Game } from '#tests/play';

/** The order that a payment page is for. */
export const orderIn = (address: string): string => new URL(address).pathname.split('/').at(-1)!;

/** Whatever the player buys for money from now on is paid as soon as the payment page opens. */
export function payAtOnce({ host }: Game): void {
  shell.showPage = (address, answered) => {
    host.till!.settle(orderIn(address), true);
    answered('paid');
  };
}
