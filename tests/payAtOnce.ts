import { shell } from '#client/extension/shell/shell';
import type { Game } from '#tests/play';

/** Whatever the player buys for money from now on is paid as soon as the payment page opens. */
export function payAtOnce({ host }: Game): void {
  shell.showPage = (address, answered) => {
    host.till!.settle(address.split('/').at(-1)!, true);
    answered('paid');
  };
}
