export type ControlCommand = (values: any) => unknown;

/**
 * What tests and developers steer the host with: each part of the host registers its commands here.
 * Only a host in test mode carries them out, whether they come over HTTP or from its console.
 */
export class Control {
  readonly #commands = new Map<string, ControlCommand>();

  constructor(private readonly open: boolean) {}

  register(name: string, command: ControlCommand): void {
    this.#commands.set(name, command);
  }

  async run(name: string, values: unknown = {}): Promise<unknown> {
    if (!this.open) throw new Error('this host is not in test mode');
    const command = this.#commands.get(name);
    if (!command) throw new Error(`no command "${name}"; there are ${[...this.#commands.keys()].sort().join(', ')}`);
    return command(values);
  }

  /** A line of the console, such as `clock {"days": 1}`. */
  async runLine(line: string): Promise<unknown> {
    const [, name, values] = /^\s*(\S+)\s*(.*)$/s.exec(line) ?? [];
    return name ? this.run(name, values ? JSON.parse(values) : {}) : undefined;
  }
}
