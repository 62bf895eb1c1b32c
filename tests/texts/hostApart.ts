import { vi } from 'vitest';

// The first import of its file: what comes behind it gets modules of its own. So the host keeps its tables in Chinese,
// as in a process of its own, and what it says reaches the player's language only where the client translates it.
const { GameServer } = await import('#host/game/GameServer');
const { gameServices } = await import('#host/http/gameServices');
const { lead } = await import('#host/module/guild/life');
const { loadContent } = await import('#tools/content/load');
loadContent();
vi.resetModules();

export const hostApart = { GameServer, gameServices };
export { lead };
