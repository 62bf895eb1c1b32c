import { ModuleOpenLO } from '#client/config/lo/ModuleOpenLO';
import { UnlockLO } from '#client/config/lo/UnlockLO';
import { LoginGameProxy } from '#client/core/agent/LoginGameProxy';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import type { ViewName } from '#client/extension/ui/openView';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';

const Module = MODULE_Common_Enum;

/** Whoever has been there knows that it has opened. The screens of the menu go by their own numbers. */
const FOUND_AT: { readonly [view in ViewName]?: MODULE_Common_Enum } = {
  CanyonMainView: Module.Canyon,
  ChampionView: Module.Champion,
  DailyFortressMainView: Module.DailyFortress,
  FishingMainView: Module.Fishing,
  FriendHomelandMainView: Module.FriendHome,
  FriendView: Module.Friend,
  GameHallMainView: Module.MiniGameMgr,
  GashaponMainView: Module.Gashapon,
  GuildApplicationView: Module.Guild,
  GuildMainView: Module.Guild,
  HangupTorchView: Module.HangUpSystemTurret,
  MineClearanceView: Module.AbyssMaze,
  QualifyingMainView: Module.Qualifying,
  SeasonArenaMainView: Module.SeasonArena,
  ShopRefreshView: Module.Shop,
  SummonerMainPanel: Module.Summoner,
  TaskView: Module.Task,
  TouchGoldView: Module.TouchGoldHand,
  ToyMakerView: Module.ToyMaker,
  TransformMainView: Module.HeroTransform,
  TrialBossMainView: Module.TrialBoss,
};

export const foundAt = (view: string): MODULE_Common_Enum | undefined => FOUND_AT[view as ViewName];

/** A feature that has just opened, as it is announced. */
export type NewModule = Pick<ModuleOpenLO, 'id' | 'moduleId' | 'pic' | 'name'>;

/**
 * Features that have opened since the player came in, until he has been told. What was open before needs no
 * announcement, and a feature that nothing leads to gets none either.
 */
export class NewModules {
  private readonly waitToShowModule = new Dictionary<number, ModuleOpenLO>();
  /** Ids of those that were open already, or have been announced. */
  readonly #known = new Set<number>();
  #hasStarted = false;

  /** Is `isMenu` one of the main screens, which need no jump target? */
  constructor(private readonly isMenu: (module: number) => boolean) {}

  clear(): void {
    this.waitToShowModule.clear();
    this.#known.clear();
    this.#hasStarted = false;
  }

  /** What has been announced before: some of it needs more to be open than the first look can know, such as the guild's level. */
  updateKnown(ids: Iterable<number>): void {
    for (const id of ids) this.#known.add(id);
  }

  /** Looks what is open now. The first look, with the player's progress from the server, only takes note. */
  look(): void {
    for (const row of ModuleOpenLO.store.getValues()) {
      if (this.#known.has(row.id) || !UnlockLO.get(row.moduleId) || !UnlockMgr.Ins.checkPass(row.moduleId).allow) continue;
      this.#known.add(row.id);
      if (this.#hasStarted && (this.isMenu(row.moduleId) || JumpMgr.Ins.leadsTo(row.moduleId))) this.waitToShowModule.add(row.id, row);
    }
    this.#hasStarted = true;
  }

  /** Null when nothing waits for this screen. */
  getNextModuleIds(viewName: string): List<NewModule> | null {
    const rows = this.waitToShowModule.getValues().filter((row) => row.viewName === viewName);
    return rows.length ? List.fromValues(rows) : null;
  }

  /** The player has been there: nobody needs to tell him any more. */
  found(module: number): void {
    for (const row of this.waitToShowModule.getValues()) if (row.moduleId === module) this.addHasShowModule(row.id);
  }

  addHasShowModule(id: number): void {
    this.waitToShowModule.remove(id);
    LoginGameProxy.Ins.FinishGuideRequest({ featureId: id });
  }
}
