/**
 * What is asked already of features that are still to come. The class itself takes the place of such an entry: as long
 * as it remains here, the compiler says that the two differ.
 */
import type { BaseView } from '#client/extension/ui/BaseView';

declare module '#client/extension/basecore/ByName' {
  interface ByName {
    ActMidAutumnEntrance: BaseView;
    GameLiveSteamEntrance: BaseView;
    MinGameFull: BaseView;
  }
}
