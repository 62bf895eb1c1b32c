import { attempt } from '#client/extension/log/attempt';
import type { Connection } from '#client/extension/stream/Connection';
import { MAX_FRAME, MAX_REQUEST } from '#client/extension/stream/Frame';
import { ErrorCode } from '#client/rules/ErrorCode';
import { isWelcome } from '#host/doors';
import { registerCommands } from '#host/game/commands';
import { Desk } from '#host/game/Desk';
import { Game } from '#host/game/Game';
import { serverModules } from '#host/game/modules';
import { Pace } from '#host/game/Pace';
import { keepPulse } from '#host/game/pulse';
import type { ServerModule } from '#host/game/serverModule';
import { Visitor } from '#host/game/Visitor';
import type { HostParts } from '#host/HostParts';
import { forumOf } from '#host/module/community/forum';
import { tillOf } from '#host/module/recharge/till';
import type { Server } from 'node:http';
import { WebSocketServer } from 'ws';

const PATH = '/game';
/** In bytes. Who goes on asking but takes in no answer would fill the memory. */
const LONGEST_QUEUE = 8 * MAX_FRAME;

/** In ms, between the steps of a busy hour: the host answers all who ask for something. */
const SHORT_PAUSE = 40;
/** In ms, from one step of the game to the next. */
export const pauseAfter = ({ isBehind }: Game): number => (isBehind ? SHORT_PAUSE : 1000);

/** In ms. */
const TIME_TO_LOG_IN = 15_000;

/** The game itself, wherever its connections come from. */
export class GameServer {
  readonly game: Game;
  readonly #desk: Desk;

  constructor(parts: HostParts, modules: readonly ServerModule[] = serverModules) {
    this.game = new Game(parts, modules);
    this.#desk = new Desk(this.game);
    registerCommands(this.game);
    parts.till = tillOf(this.game);
    parts.forum = forumOf(this.game);
  }

  /** Takes a connection; tell the result what comes over it. */
  accept(connection: Connection): Visitor {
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
  // One message of each connection at a time: nobody waits for all that another one has sent.
  const sockets = new WebSocketServer({ noServer: true, maxPayload: MAX_REQUEST, allowSynchronousEvents: false });
  server.on('upgrade', (request, socket, head) => {
    if (request.url !== PATH || !isWelcome(request)) return void socket.destroy();
    sockets.handleUpgrade(request, socket, head, (webSocket) => {
      const visitor = gameServer.accept({
        send: (bytes) => (webSocket.bufferedAmount > LONGEST_QUEUE ? webSocket.terminate() : webSocket.send(bytes)),
        close: () => webSocket.close(),
      });
      const pace = new Pace(webSocket, (bytes) => visitor.receive(bytes));
      keepPulse(webSocket);
      const patience = setTimeout(() => visitor.isIn || webSocket.terminate(), TIME_TO_LOG_IN);
      webSocket.on('message', (data: Buffer) => pace.take(data));
      webSocket.on('close', () => {
        clearTimeout(patience);
        visitor.close();
      });
      // Too long or malformed frames: the connection closes by itself.
      webSocket.on('error', () => {});
    });
  });
  const { game } = gameServer;
  let next: NodeJS.Timeout;
  const tick = (): void => {
    attempt('a tick', () => game.tick());
    next = setTimeout(tick, pauseAfter(game));
  };
  next = setTimeout(tick, 1000);
  server.on('close', () => clearTimeout(next));
  return gameServer;
}
