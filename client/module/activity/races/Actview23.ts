import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child, optionalChild } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { ActivityProxy } from '#client/module/activity/ActivityProxy';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { askHowMany } from '#client/module/activity/base/useDialog';
import { ActView23BgComp } from '#client/module/activity/races/ActView23BgComp';
import { energyOf, TEXTS } from '#client/module/activity/races/energy';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { members } from '#client/module/ranking/RankConfig';
import { CommonRankAndRewardPanelViewType as Kind, TAB_LOOKS } from '#client/module/ranking/RankEnumType';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { energyToPass, type RaceCode, type RaceData } from '#client/rules/races';
import { Node } from '#engine/Node';

/** Seconds between two cheers from the road. */
const CHEER = 4;

/** Carts race round the town; what they run on one earns by what one does anyway. */
@RefClass
export class Actview23 extends ActivityBaseView<RaceCode> {
  override skinName = 'activity/prefabs/views/Actview23';
  override code: RaceCode = Activity.ResourceRanking;
  @child(ActView23BgComp) accessor gp_road!: ActView23BgComp;
  @child(GameLabel) accessor lb_rank!: GameLabel;
  @child(GameLabel) accessor lb_score!: GameLabel;
  @child(GameLabel) accessor lb_guild!: GameLabel;
  @child(GameLabel) accessor _lb_time!: GameLabel;
  @child(GameLabel) accessor lb_need!: GameLabel;
  @child(GameLabel) accessor lb_rival!: GameLabel;
  @child(Node) accessor gp_rival!: Node;
  @child(GameLabel) accessor lb_rival_name!: GameLabel;
  @child(GameLabel) accessor lb_rival_score!: GameLabel;
  @child(GameSprite) accessor img_energy!: GameSprite;
  @child(GameButton) accessor btn_help!: GameButton;
  @child(GameButton) accessor btn_guild!: GameButton;
  @child(GameButton) accessor btn_rank!: GameButton;
  @child(GameButton) accessor btn_reward!: GameButton;
  @child(GameButton) accessor btn_use!: GameButton;
  /** Flashes when somebody is overtaken. */
  @optionalChild(GameSpine) accessor _uiSpine_1: GameSpine | null = null;
  private _isFirstEnter = true;
  #rank = 0;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_use, this.#use);
    this.needs.tap(this.btn_help, this.showHelp);
    this.needs.tap(this.btn_guild, members(this.code, '荣耀值'));
    this.needs.tap(this.btn_rank, () => openView('CommonRankAndRewardPanel', UILayerType.View, { configName: TEXTS[this.code]!.ranks }));
    this.needs.tap(this.btn_reward, this.#showRewards);
    redPoint(this.needs, NoticeType.makeActivityType(this.code), this.btn_use.node);
    this.needs.every(CHEER, this.#cheer);
    this.needs.keepFresh(this.#ask);
  }

  override removeEvents(): void {
    this.gp_road.stopTweens();
  }

  /** Only who comes in asks how things stand: what the answer brings is drawn without asking anew. */
  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    if (params?.activityCode) {
      if (this._uiSpine_1) this._uiSpine_1.node.active = false;
      this._isFirstEnter = true;
      this.#ask();
    }
    if (this.info && this.data?.own) this.#draw(this.data);
  }

  #ask(): void {
    ActivityProxy.Ins.GetCommonActivityInfoRequest({ code: this.code }, [{ code: this.code }]);
  }

  setFloatTime(seconds: number): void {
    this.gp_road.floatTime = seconds;
  }

  /** What `Actview88UseView` asks before energy is used; empty while nothing holds any. */
  getDataList() {
    const energy = energyOf(this.code);
    if (!energy) return null;
    return {
      activityCode: energy.holder,
      id: '',
      title: '',
      status: '',
      btnFunc: '',
      key: 0,
      max: 99_999,
      rewards: [energy.triple],
      ext: [energy.triple],
      btn_buyText: i18n('使 用'),
      tittleText: i18n('加能量'),
      showResourseBar: true,
      showAdd10: true,
    };
  }

  #draw(data: RaceData): void {
    const { own: { rank, score }, racers, honour, guildRank } = data;
    const { unit, start } = TEXTS[this.code]!;
    const rival = rank ? racers.find((racer) => racer.rank === rank - 1) : racers.at(-1);
    const need = rival ? energyToPass(this.info!.config, score, rival.score) : 0;
    this.lb_rank.string = rank ? i18n`第${rank}名` : i18n('未上榜');
    this.lb_score.string = `${score}${i18n(unit)}`;
    this.btn_guild.node.active = guildRank > 0;
    this.lb_guild.string = i18n`联盟第${guildRank}名 ${honour}荣耀`;
    this.lb_need.string = rank === 1 ? i18n('你在最前面') : need ? i18n`再加${need}个` : i18n(start);
    this.lb_rival.string = rival ? i18n`就超过${rival.info.name!}` : racers[0] ? i18n`领先${racers[0].info.name!}` : '';
    this.gp_rival.active = rival !== undefined;
    this.lb_rival_name.string = rival?.info.name ?? '';
    this.lb_rival_score.string = rival ? `${rival.score}${i18n(unit)}` : '';
    this.img_energy.source = this.#energyIcon;
    this.gp_road.showWay(need);
    if (this._isFirstEnter) this.gp_road.stopTweens();
    this.gp_road.data = data;
    if (!this._isFirstEnter && rank && (!this.#rank || rank < this.#rank)) this.#flash();
    this.#rank = rank;
    this._isFirstEnter = false;
    if (!this.timer.isSet) this.decorateTimer(this._lb_time);
  }

  get #energyIcon(): string {
    const [type, code] = energyOf(this.code)?.triple ?? [0, 0];
    return EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.icon ?? '';
  }

  #flash(): void {
    const spine = this._uiSpine_1;
    if (!spine) return;
    spine.node.active = true;
    spine.playThen(spine.defaultAnimation, () => (spine.node.active = false));
  }

  #cheer(): void {
    const { carts } = this.gp_road;
    carts[Math.floor(Math.random() * carts.length)]?.cheer();
  }

  #use(): void {
    const use = this.getDataList();
    if (use) askHowMany(use.tittleText, use.rewards, use.ext, use.max, (num) => this.operate({ num }), use.btn_buyText);
  }

  #showRewards(): void {
    const tab = (rankType: Ranking, text: string) => ({
      viewType: Kind.REWARD,
      rankType,
      rankSubType: this.code,
      titleStr: '名次奖励',
      tabbarData: { text, ...TAB_LOOKS.plates },
    });
    openView('CommonRankAndRewardPanel', UILayerType.View, {
      viewConfig: [tab(Ranking.RankingTypeActivity23Player, '个人奖励'), tab(Ranking.RankingTypeActivity23Guild, '联盟奖励')],
    });
  }
}
