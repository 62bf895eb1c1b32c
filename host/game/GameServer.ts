import type { Server } from 'node:http';
import { WebSocket, WebSocketServer } from 'ws';
import type { Connection, ConnectionEvents } from '#client/extension/stream/Connection';
import { MAX_FRAME } from '#client/extension/stream/Frame';
import { ErrorCode } from '#client/rules/ErrorCode';
import { registerCommands } from '#host/game/commands';
import { Desk } from '#host/game/Desk';
import { Game } from '#host/game/Game';
import { serverModules } from '#host/game/modules';
import type { ServerModule } from '#host/game/serverModule';
import { Visitor } from '#host/game/Visitor';
import type { HostParts } from '#host/HostParts';

const PATH = '/game';
/** In bytes. Who goes on asking but takes in no answer would fill the memory. */
const LONGEST_QUEUE = 8 * MAX_FRAME;

/** The game itself, wherever its connections come from. */
export class GameServer {
  readonly game: Game;
  readonly #desk: Desk;

  constructor(parts: HostParts, modules: readonly ServerModule[] = serverModules) {
    this.game = new Game(parts, modules);
    this.#desk = new Desk(this.game);
    registerCommands(this.game);
  }

  /** Takes a connection; tell the result what comes over it. */
  accept(connection: Connection): ConnectionEvents {
    return new Visitor(this.game, this.#desk, connection);
  }

  /** Sends all players home. */
  async close(): Promise<void> {
    for (const session of this.game.sessions) this.game.end(session, ErrorCode.ServerStops);
  }
}

/** Lets the players of a web server in. */
export function startGameServer(server: Server, parts: HostParts): GameServer {
  const gameServer = new GameServer(parts);
  const sockets = new WebSocketServer({ noServer: true, maxPayload: MAX_FRAME });
  server.on('upgrade', (request, socket, head) => {
    if (request.url !== PATH) return void socket.destroy();
    sockets.handleUpgrade(request, socket, head, (webSocket) => {
      const visitor = gameServer.accept({
        send: (bytes) => (webSocket.bufferedAmount > LONGEST_QUEUE ? webSocket.terminate() : webSocket.send(bytes)),
        close: () => webSocket.close(),
      });
      // While it closes, the other end may still talk.
      webSocket.on('message', (data: Buffer) => webSocket.readyState === WebSocket.OPEN && visitor.receive(data));
      webSocket.on('close', () => visitor.close());
      // Too long or malformed frames: the connection closes by itself.
      webSocket.on('error', () => {});
    });
  });
  const ticks = setInterval(() => gameServer.game.tick(), 1000);
  server.on('close', () => clearInterval(ticks));
  return gameServer;
}
