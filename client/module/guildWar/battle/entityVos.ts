import type { GuildTowerType, GuildWarBattleStatus, GuildWarEntityWithdrawType } from '#client/module/guildWar/GuildWarType';

/** Whatever stands on the field. `team` 0 is the own guild, on the left. */
export type EntityVo = { name: string; x: number; y: number; status: GuildWarBattleStatus; isWin: boolean; team: number };
/** `effOffsetY`: how high its effects lie. */
export type TowerEntityVo = EntityVo & { effOffsetY: number; towerType: GuildTowerType };
export type SoldierEntityVo = EntityVo & { modelRes: string; isFlipX: boolean; route: number; withdraw: GuildWarEntityWithdrawType };
