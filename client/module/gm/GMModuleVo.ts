/** What the tester has typed, for as long as the game runs. */
export class GMModuleVo {
  readonly _commandData = new Map<string, string>();
}
