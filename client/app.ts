/** The first page of an app. It is always that of the package, and leads to the newest version of the game. */
import { openNewestVersion } from '#client/core/hotUpdate/newestVersion';
import { attempt } from '#client/extension/log/attempt';
import { shell } from '#client/extension/shell/shell';

// Whatever is wrong on the device, the game of the package is there.
attempt('opening the newest version', () => openNewestVersion(shell.native!));
location.replace('index.html');
