import { DailyFortressChapterLO } from '#client/config/lo/DailyFortressChapterLO';
import { DailyFortressStageLO } from '#client/config/lo/DailyFortressStageLO';
import type { Entity } from '#client/config/RewardList';
import { HERO_RACE_CONFIG } from '#client/core/constant/hero';
import { serverTime } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BattleFormationComponent } from '#client/module/battleFormation/items/BattleFormationComponent';
import { helpButton } from '#client/module/common/help/helpButton';
import { DailyFortressEventType } from '#client/module/dailyFortress/DailyFortressEventType';
import { DailyFortressModule } from '#client/module/dailyFortress/DailyFortressModule';
import { DailyFortressProxy } from '#client/module/dailyFortress/DailyFortressProxy';
import type { DailyFortressStageCompVo } from '#client/module/dailyFortress/items/DailyFortressStageComp';
import { daysText, type DailyFortressTabCompVo } from '#client/module/dailyFortress/items/DailyFortressTabComp';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { HeroRaceType_Hero_Enum } from '#client/proxy/proto/HeroProto';
import { listed, tenantsOf } from '#client/rules/champion';
import { isOpenOn, racesAtHome } from '#client/rules/dailyFortress';
import { addedUp } from '#client/rules/entries';
import { serverWeekday } from '#client/rules/serverDate';

const entities = (triples: readonly (readonly [number, number, number])[]): Entity[] => triples.map(([type, code, num]) => ({ type, code, num }));

/** Three gates, and behind the chosen one the ground, layer below layer. */
@RefClass
export class DailyFortressMainView extends BaseView {
  override skinName = 'daily_fortress/prefabs/dailyFortressMainView';
  override isOpaque = true;
  @child(ListView) accessor tab_list!: ListView<DailyFortressTabCompVo>;
  @child(ScrollerListComponent) accessor stage_list!: ScrollerListComponent<DailyFortressStageCompVo>;
  @child(BattleFormationComponent) accessor battleFormationComponent!: BattleFormationComponent;
  @child(GameLabel) accessor lb_times!: GameLabel;
  @child(GameLabel) accessor lb_home!: GameLabel;
  @child(GameButton) accessor btn_add!: GameButton;
  @child(GameButton) accessor btn_help!: GameButton;
  #chosen = 0;

  override initRunData(): void {
    this.#chosen = Math.max(0, this.#chapters.findIndex((chapter) => isOpenOn(chapter, this.#weekday)));
  }

  override addEvents(): void {
    const { needs } = this;
    helpButton(needs, this.btn_help, Module.DailyFortress);
    needs.tap(this.btn_add, () => DailyFortressModule.Ins.openBuyTimeView());
    needs.listen(DailyFortressModule.Ins, DailyFortressEventType.InfoRenewed, this.#renew);
    needs.listen(DailyFortressModule.Ins, DailyFortressEventType.TimesChanged, this._updateBattleTime);
    needs.tapItem(this.tab_list, this.#choose);
  }

  override updateView(): void {
    this.battleFormationComponent.data = Module.DailyFortress;
    this._updateBattleTime();
    this.stage_list.scrollToIndex(Math.max(0, this.#best - 1));
  }

  _updateBattleTime(): void {
    this.lb_times.string = String(DailyFortressModule.Ins.cTimes);
    this.#draw();
  }

  get #chapters(): readonly DailyFortressChapterLO[] {
    return DailyFortressChapterLO.store.getValues();
  }

  get #stages(): DailyFortressStageLO[] {
    return [...this.#chapters[this.#chosen]!.stages!].map((code) => DailyFortressStageLO.get(code)!);
  }

  get #weekday(): number {
    return serverWeekday(serverTime());
  }

  /** The deepest layer where the player is a match for those who live there, above the one where he has lost. */
  get #best(): number {
    const { fightCap } = PlayerModule.Ins.playerInfo!;
    const stages = this.#stages;
    const lost = stages.findIndex(({ code }) => DailyFortressModule.Ins.isTooStrong(code));
    return Math.max(0, stages.slice(0, lost < 0 ? stages.length : lost).findLastIndex((stage) => stage.fightCapacity <= fightCap && isReached(stage)));
  }

  #renew(): void {
    this.initRunData();
    this.updateView();
  }

  #choose(_item: unknown, index: number): void {
    this.#chosen = index;
    this.updateView();
  }

  #draw(): void {
    const chapter = this.#chapters[this.#chosen]!;
    const weekday = this.#weekday;
    this.tab_list.dataProvider = this.#chapters.map((each, index) => ({ chapter: each, isOpen: isOpenOn(each, weekday), isChosen: index === this.#chosen }));
    const races = racesAtHome(chapter, weekday).map((race) => i18n(HERO_RACE_CONFIG[race as HeroRaceType_Hero_Enum].name));
    this.lb_home.string = i18n`${races.join('/')}系宠物在这里强三分之一`;
    const isOpen = isOpenOn(chapter, weekday);
    const best = this.#best;
    this.stage_list.dataProvider = this.#stages.map((stage, depth) => {
      const isPassed = DailyFortressModule.Ins.passed.has(stage.code);
      const rewards = entities(addedUp([...stage.commonReward.triples, ...(isPassed ? [] : listed(stage.firstReward))]));
      const challenge = (): void => {
        if (DailyFortressModule.Ins.cTimes) DailyFortressProxy.Ins.ChallengeFortressRequest({ code: stage.code }, [stage.code]);
        else DailyFortressModule.Ins.openBuyTimeView();
      };
      const condition = !isOpen ? i18n`${daysText(chapter)}\n开放` : isReached(stage) ? '' : i18n`通关主线\n第${stage.hangUpSystemId}关`;
      const look = (): void =>
        void openView('CommonStageInfoView', UILayerType.View, {
          moduleId: Module.DailyFortress,
          creeps: tenantsOf(stage),
          fightCapacity: stage.fightCapacity,
          rewards,
          ...(condition ? {} : { challenge }),
        });
      return { stage, depth, rewards, isPassed, isRecommended: isOpen && depth === best, condition, challenge, look };
    });
  }
}

const isReached = ({ hangUpSystemId }: DailyFortressStageLO): boolean => (HangUpModule.Ins.challengeInfo?.sectionId ?? 1) > hangUpSystemId;
