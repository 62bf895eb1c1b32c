import { AgentConfig } from '#client/core/agent/AgentConfig';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { GameMgr } from '#client/core/manager/GameMgr';
import { shell } from '#client/extension/shell/shell';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { clock } from '#client/extension/time/clock';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';

/** In ms. After a longer one the connection begins anew. */
const LONG_ABSENCE = 300_000;

/** The game while the player looks at something else, and his return. */
export class Background {
  /** When he left, in ms; 0 while he is here. */
  since = 0;
  #endWatch = (): void => {};

  start(): void {
    this.since = 0;
    this.#endWatch = shell.onVisibility(() => (this.since = clock.now()), () => this._onGetFocus());
  }

  stop(): void {
    this.since = 0;
    this.#endWatch();
  }

  /** The connection goes on only with the newest version of the client. */
  private _onGetFocus(): void {
    const absence = this.since > 0 ? clock.now() - this.since : 0;
    this.since = 0;
    AgentConfig.Ins.checkJsVer(() => (absence < LONG_ABSENCE ? this.#goOn() : this.#comeBack()));
  }

  /** Where the player is being asked already whether to connect again, the answer is his. */
  #goOn(): void {
    if (UIMgr.Ins.isOpen('NetRecontentView')) return;
    SocketMgr.Ins.connect();
    GameMgr.Ins.startPingSche();
  }

  #comeBack(): void {
    AgentMgr.Ins.manualClose();
    openView('NetRecontentView', UILayerType.Post, { manualConnect: true });
  }
}
