/** What has to be there with the home screen: all modules, and the screens of the first minutes. The others stand in `screens.ts`. */
import '#client/core/manager/GameMgr';
import '#client/core/manager/JumpMgr';
import '#client/core/manager/UnlockMgr';
import '#client/core/manager/RGMgr';
import '#client/core/nodeRecord/NodeRecordMgr';
import '#client/core/manager/ProxyLauncher';
import '#client/components';

import.meta.glob([
  './module/**/*{Module,Mgr,Proxy}.ts',
  './core/agent/*Proxy.ts',
  '!**/*.test.ts',
  './module/{activity,battle,common,gm,guide,hangup,login,main,notice,player,story}/**/*.ts',
  // Pieces of other features on these screens.
  './module/canyon/items/CanyonShortcut.ts',
  './module/recharge/items/Privilege*Item.ts',
], { eager: true });
