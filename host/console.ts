import type { Control } from '#host/control';
import { createInterface } from 'node:readline';

/** Takes the commands of `Control` from the terminal that the host runs in. */
export function readConsole(control: Control): void {
  createInterface({ input: process.stdin }).on('line', (line) => {
    control.runLine(line).then(
      (result) => result !== undefined && console.log(result),
      (error: Error) => console.error(error.message),
    );
  });
}
