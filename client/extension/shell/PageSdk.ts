export type Answer = Record<string, any>;
type Callback = (answer: Answer) => void;

/** The platform's object on the page that the game runs in. */
export interface PageSdk {
  /** Set by the game: where the page pushes what it has to say by itself. */
  callJS?: (method: string, answers: Answer[]) => void;
  init(callback: Callback): void;
  login(callback: Callback): void;
  loginOut?(): void;
  goSwitchUser(): void;
  purchase(order: Answer, callback: Callback): void;
  gameReport(report: Answer, callback: Callback): void;
  share(content: Answer, callback: Callback): void;
  cmd(command: Answer, callback: Callback): void;
  loadAd(ad: { data: Answer; info: Answer }): void;
  upLoadPhoto(callback: Callback): void;
}
