import { AbyssMazeEventLO } from '#client/config/lo/AbyssMazeEventLO';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { AbyssMazeProxy } from '#client/module/abyssMaze/AbyssMazeProxy';
import { MineClearanceEventType as Event } from '#client/module/abyssMaze/MineClearanceEventType';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule, BattleModuleEventType } from '#client/module/battle/BattleModule';
import type { CanyonFormationHeroItemItemVo } from '#client/module/canyon/items/CanyonFormationHeroItemItem';
import { travellerRows } from '#client/module/canyon/travellers';
import { openingPeriods, periodOfToday } from '#client/module/entrance/openingPeriods';
import { enterMaze } from '#client/module/entrance/PveEntranceConfig';
import { AskWhenOpen } from '#client/module/hangup/AskWhenOpen';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import {
  AbyssMazeGameStatus_AbyssMaze_Enum as Status,
  type MazeInfo_AbyssMaze_S2C as Info,
  type ScoutR_AbyssMaze_S2C as Scouted,
  type Stone_AbyssMaze_S2C as Stone,
} from '#client/proxy/proto/AbyssMazeProto';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { Hero_Canyon_S2C } from '#client/proxy/proto/CanyonProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { MazeEvent } from '#client/rules/abyssMaze/board';
import type { Known } from '#client/rules/abyssMaze/ways';
import type { BattleVo } from '#client/rules/battle/BattleVo';

type Events = { [Event.InfoUpdate]: []; [Event.Scouted]: [prospect: Scouted] };
const BATTLE = EBattleType_Battle_Enum.EBattleTypeAbyssMaze;

/** Below the town: stones that want to be turned, and who sits under them. */
@MVCRegister
export class MineClearanceModule extends BaseModule<Events> {
  static get Ins() {
    return single(this);
  }

  #info: Info | null = null;
  /** How things stand after a fight that the player still sees. */
  #after: Info | null = null;
  readonly #state = new AskWhenOpen(Module.AbyssMaze, () => AbyssMazeProxy.Ins.GetAbyssMazeInfoRequest());

  getModuleData(): Info | null {
    return this.#info;
  }

  override onEnterGame(): void {
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.AbyssMaze, enterMaze));
    this.needs.add(BattleModule.Ins.setConfig(BATTLE, { jumpFun: enterMaze, name: i18n('深渊迷宫'), bgPath: 'shuzhi/bg_abyss' }));
    this.needs.listen(BattleModule.Ins, BattleModuleEventType.BattleViewClose, this.#battleSeen);
    const isDue = (): boolean => this.#info?.status === Status.Zero && periodOfToday(openingPeriods(Module.AbyssMaze)) !== undefined;
    NoticeMgr.Ins.registerCB(NoticeType.AbyssMaze, isDue, this, Module.AbyssMaze);
    this.#state.begin(this.needs);
  }

  override onExitGame(): void {
    this.#info = this.#after = null;
  }

  override onUpdateData(): void {
    this.#state.renew();
  }

  update(info: Info): void {
    this.#info = info;
    this.#after = null;
    this.dispatchEvent(Event.InfoUpdate);
    NoticeMgr.Ins.updateNotice(NoticeType.AbyssMaze);
  }

  /** The board changes when the player has seen the fight. */
  updateAfterBattle(info: Info): void {
    if (BattleMgr.Ins.isBusy(BATTLE)) this.#after = info;
    else this.update(info);
  }

  stoneAt(at: number): Stone | undefined {
    return [...this.#info?.stones ?? []].find((stone) => stone.at === at);
  }

  /** What the player may know of a stone; `MazeEvent.Nothing` where it's covered. */
  readonly known: Known = (at) => {
    const stone = this.stoneAt(at);
    return stone && { event: AbyssMazeEventLO.get(stone.event)?.type ?? MazeEvent.Nothing, isTurned: stone.isTurned, isDone: stone.isDone };
  };

  toolsLeft(tool: MazeEvent): number {
    return [...this.#info?.tools ?? []].find(({ key }) => key === tool)?.value ?? 0;
  }

  getHeroByUuid(uuid: string): Hero_Canyon_S2C | null {
    return [...this.#info?.heros ?? []].find((hero) => hero.uuid === uuid) ?? null;
  }

  get travellers(): CanyonFormationHeroItemItemVo[] {
    return travellerRows(this.#info?.heros ?? [], []);
  }

  #battleSeen(_event: unknown, [{ battleType }]: [BattleVo]): void {
    if (battleType === BATTLE && this.#after) this.update(this.#after);
  }
}
