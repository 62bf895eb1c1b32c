import { Login } from '#host/game/modules/Login';
import { LoginGame } from '#host/game/modules/LoginGame';
import { PlayerInfo } from '#host/game/modules/PlayerInfo';

/** All that the game server answers. */
export const serverModules = [
  Login,
  LoginGame,
  PlayerInfo,
];
