import { AgentEventType } from '#client/core/agent/AgentEventType';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { GameMgr } from '#client/core/manager/GameMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { shell } from '#client/extension/shell/shell';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { Node } from '#engine/Node';

const DOTS = 4;

/** The connection is gone. At first the game looks for it by itself, then the player decides. */
@RefClass
export class NetRecontentView extends BasePanel {
  override skinName = 'resources/prefabs/net_recontect';
  override isClickMaskerToClose = false;
  override useDefaultAnimation = false;
  @child(GameLabel) accessor lb!: GameLabel;
  @child(GameLabel) accessor lb_reason!: GameLabel;
  @child(GameButton) accessor btn_confirm!: GameButton;
  @child(Node) accessor tipNode!: Node;
  @child(Node) accessor dialogNode!: Node;
  @child(GameSpine) accessor tipSpine!: GameSpine;
  /** How many dots the waiting indicator shows. */
  _cryCount = 0;
  /** It is being tried right now. */
  _temp = false;
  /** After the first try nothing but the player's word may connect. */
  #isManual = false;

  /** Opened again while it tries: in vain, then. */
  override initRunData(data?: { manualConnect?: boolean; reason?: string }): void {
    this.#isManual = data?.manualConnect === true;
    this.lb_reason.string = data?.reason || i18n('网络连接失败，请确认您的网络环境良好后再重新连接');
    // Who has just come back wants to play on. Who was told a reason has to agree first.
    if (this._temp || data?.reason) this.#ask();
    else this.#connect();
  }

  override addEvents(): void {
    this.needs.tap(this.btn_confirm, this.#connect);
    this.needs.listen(AgentMgr.Ins, AgentEventType.LoginGameSuccess, () => this.close(true));
    this.needs.listen(AgentMgr.Ins, AgentEventType.LoginLoginError, this.#ask);
    // Who comes back to the game has waited long enough.
    this.needs.add(shell.onVisibility(() => {}, this.#tryAgain));
    this.needs.add(shell.onLine(this.#tryAgain));
    this.needs.every(0.4, () => {
      this._cryCount = (this._cryCount % DOTS) + 1;
      this.lb.string = '·'.repeat(this._cryCount);
    });
  }

  override onCloseTap(): void {
    GameMgr.Ins.restart();
  }

  readonly #tryAgain = (): void => {
    if (!this._temp && !this.#isManual) this.#connect();
  };

  #connect(): void {
    this._temp = true;
    this.#show();
    AgentMgr.Ins.connectLoginServer();
  }

  #ask(): void {
    this._temp = false;
    this.#show();
  }

  #show(): void {
    this.tipNode.active = this._temp;
    this.dialogNode.active = !this._temp;
  }
}
