/** The HTTP services of the game. */
export enum HostType {
  Center,
  Login,
  GetServer,
  Recharge,
  GameCenter,
  ExchangeCode,
}
