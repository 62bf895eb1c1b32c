/** The remote switches of this host. It takes no pictures from players. With `IsGameHallAdvPass: 1` the hall of games asks for no advertisements. */
export const SWITCHES: { readonly [name: string]: number } = { LogOpen: 1, HideCustomAvatar: 1 };
