/** The first page of an app. It is always that of the package, and leads to the newest version of the game. */
import { openNewestVersion } from '#client/core/hotUpdate/newestVersion';
import { shell } from '#client/core/shell/shell';

if (shell.native) openNewestVersion(shell.native);
location.replace('index.html');
