/*
 * Decides at login whether an account may enter a game server, and finds or creates its player
 * there. `logIn` checks the credentials and the server first, then the opening time and the free
 * places, and changes something only after that. The reply tells the client whether the player is
 * new.
 */
import { Json } from '#client/extension/stream/Json';
import { LoginDefine } from '#client/proxy/define/LoginDefine';
import { LoginR_Login_S2C, type Login_Login_C2S } from '#client/proxy/proto/LoginProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';

/** Its one request comes before there is a player, see `logIn`. */
export const Login = serverModule(LoginDefine, {});

/** The first word on each connection: whose account it is, and on which server he plays. */
export function logIn(game: Game, request: Partial<Login_Login_C2S>): { player: Player; reply: LoginR_Login_S2C } {
  const { username = '', token = '', clientPasswd, unitServerId = 0 } = request;
  const { accounts, servers, settings } = game.parts;
  const server = servers.find(unitServerId);
  // A wrong client password, a wrong token and an unknown server all give the same error, so the
  // reply doesn't tell which one it was.
  demand(clientPasswd === settings.clientPassword && accounts.isToken(username, token) && server, ErrorCode.BadValue);
  demand(server.openTime <= game.clock.now, ErrorCode.NotNow);

  const known = game.playerOf(username, unitServerId);
  // Whoever still has a session gets back in even when the server is full. A known player without
  // one needs a free place like a new one.
  const isBack = known && game.sessionOf(known);
  demand(isBack || !servers.isFull(unitServerId), ErrorCode.ServerFull);

  // Stands after all the demands, so a refused login doesn't move the account.
  accounts.move(username, unitServerId);
  // Only a player who isn't known on this server is created, and his language is read only then.
  const player = known ?? game.change(() => game.createPlayer(username, unitServerId, languageOf(request)));
  const { playerId, name, createDt } = player.state;
  return { player, reply: new LoginR_Login_S2C({ newRole: !known, role: { playerId, name, createDt } }) };
}

/** In which the game speaks to him. */
const languageOf = ({ ext = '' }: Partial<Login_Login_C2S>): number | undefined => {
  // `ext` comes from the client as text, so the field may be missing or of another type. Anything
  // but a number counts as no language.
  const language = Json.parse<{ language?: unknown }>(ext)?.language;
  return typeof language === 'number' ? language : undefined;
};
