/*
 * Shows how one battle went, looked up by its uuid, and sees to it that the battle ends when the
 * screen closes. updateView settles win or loss first, because the steps after it read that flag
 * while they fill their groups and switch them on or off. Two frames later #arrange measures what
 * has stayed visible and places title and buttons around it. A win is drawn by the feast, anything
 * else by the seesaw. The battle is kept in one shared field: as long as it is set, closing hands
 * the battle to BattleMgr, and a replay therefore empties it beforehand.
 */
import { PerformType } from '#client/core/constant/platform';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { List } from '#client/extension/basecore/List';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule } from '#client/module/battle/BattleModule';
import { BattleUtils } from '#client/module/battle/BattleUtils';
import { modelPath } from '#client/module/battle/scene/modelPath';
import { arenaScore, rankedLevels } from '#client/module/battle/views/arenaResults';
import { BattleFeast } from '#client/module/battle/views/BattleFeast';
import { BattleSeesaw } from '#client/module/battle/views/BattleSeesaw';
import { BattleStatisticsView } from '#client/module/battle/views/BattleStatisticsView';
import '#client/module/battle/items/BattleWeightItem';
import { getStrongWay, waysWait, type BattleStrongWayItemVo } from '#client/module/battle/views/strongWays';
import { isWalkover } from '#client/module/battle/walkover';
import { closeSoon } from '#client/module/common/closeSoon';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { EBattleResult_Battle_Enum, EBattleSide_Battle_Enum, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { lookOf } from '#client/rules/battle/look';
import { easing } from '#engine/easing';
import { Layout } from '#engine/Layout';
import { Node } from '#engine/Node';
import { TouchType } from '#engine/Touches';
import { stopTweens, tween } from '#engine/tween';

const { EBattleTypeSeasonArena, EBattleTypeServerArena, EBattleTypeQualifying, EBattleTypeGuildTranscript } = EBattleType_Battle_Enum;
const ARENAS: readonly EBattleType_Battle_Enum[] = [EBattleTypeSeasonArena, EBattleTypeServerArena, EBattleTypeQualifying];
/** Below whatever the table holds. */
const BUTTONS_HEIGHT = -222;
const BESIDE_TUB = 168;
/** Seconds for the result, when nothing asks for an answer, and when nobody had a doubt about it. */
const [READING, GLANCE] = [5, 2];
const RISEN = '#40E843';
const FALLEN = '#F94B4B';

/** How a battle has ended: for the player, that is for the side on the left. */
@RefClass
export class BattleResultView extends BaseView {
  override skinName = 'battle/prefabs/view/battle_result_view';
  override ignoreWidgetTopAdjust = true;
  override ignoreWidgetBottomAdjust = true;
  @child(Node) accessor content!: Node;
  @child(PlayerHeadDataComponent) accessor playerHead_l!: PlayerHeadDataComponent;
  @child(PlayerHeadDataComponent) accessor playerHead_r!: PlayerHeadDataComponent;
  @child(GameLabel) accessor name_lb_l!: GameLabel;
  @child(GameLabel) accessor name_lb_r!: GameLabel;
  @child(Node) accessor btn_list!: Node;
  @child(Node) accessor season_arena_grade_gp!: Node;
  @child(GameLabel) accessor grade_lb_l!: GameLabel;
  @child(GameLabel) accessor grade_lb_r!: GameLabel;
  @child(Node) accessor all_damage_gp!: Node;
  @child(GameLabel) accessor all_damage_lb!: GameLabel;
  @child(Node) accessor gp_strong!: Node;
  @child(ListView) accessor ScrollView_up!: ListView<BattleStrongWayItemVo>;
  @child(GameButton) accessor btn_statistics!: GameButton;
  @child(GameButton) accessor btn_replay!: GameButton;
  @child(Node) accessor btn_record!: Node;
  @child(Node) accessor gp_reward!: Node;
  @child(ListView) accessor ScrollView_reward!: ListView<BaseEntityDataLoader>;
  @child(Node) accessor mask!: Node;
  @child(Node) accessor node_bg_root!: Node;
  @child(GameSpine) accessor win_eff!: GameSpine;
  @child(GameSpine) accessor win_add_eff!: GameSpine;
  @child(GameSpine) accessor lose_eff!: GameSpine;
  @child(GameSpine) accessor lose_add_eff!: GameSpine;
  @child(Node) accessor gp_test!: Node;
  @child(Node) accessor player_head_gp!: Node;
  @child(Node) accessor qualifyingLevelGp!: Node;
  @child(GameLabel) accessor leftQualifyingLevel!: GameLabel;
  @child(GameLabel) accessor rightQualifyingLevel!: GameLabel;
  @child(GameSprite) accessor img_ground!: GameSprite;
  @child(GameSprite) accessor img_front!: GameSprite;
  @child(Node) accessor gp_buttons!: Node;
  @child(Node) accessor gp_hint!: Node;
  @child(Node) accessor gp_seesaw!: Node;
  @child(Node) accessor gp_foe!: Node;
  @child(Node) accessor gp_loser!: Node;
  @child(RoleSpine) accessor loser!: RoleSpine;
  @child(Node) accessor lb_win!: Node;
  @child(Node) accessor lb_lose!: Node;
  @child(Node) accessor lb_pull!: Node;
  @child(GameLabel) accessor lb_cd!: GameLabel;
  @child(GameLabel) accessor lb_place!: GameLabel;
  /**
   * For each battle #showTeams fills just one of the two: the feast after a win, the seesaw
   * otherwise.
   */
  readonly #feast = this.part(BattleFeast, 'node_bg_root');
  readonly #seesaw = this.part(BattleSeesaw);
  /**
   * Null once the battle has been handed on or is to be replayed; endBattle then has nothing to
   * end and merely closes the screen.
   */
  _battleVo: BattleVo | null = null;
  /**
   * Also true for a visit to the guild's boss, whatever its result says; false for a draw.
   */
  _isWin = false;

  override init(): void {
    const { Ins: sdk } = SDKMgr;
    // Both settings fall back to 0, so the group stays hidden unless OpenGM is exactly 1 and
    // LockGM is off.
    this.gp_test.active = !sdk.getPerformConfig<number>(PerformType.LockGM, 0) && sdk.getPerformConfig<number>(PerformType.OpenGM, 0) === 1;
    this.btn_record.active = false;
    this.root.on(TouchType.End, () => this.close());
  }

  override addEvents(): void {
    // The battle is read at the tap, not when the listener is added, so the statistics get the one
    // shown at that moment.
    this.needs.tap(this.btn_statistics, () => UIMgr.Ins.open(BattleStatisticsView, UILayerType.View, { battleVo: this._battleVo }));
    this.needs.tap(this.btn_replay, this.#replay);
    this.needs.tap(this.gp_test.getComponent(GameButton)!, () => console.log(JSON.stringify(this._battleVo!.rounds)));
  }

  override updateView({ uuid }: { uuid: string }): void {
    const battle = (this._battleVo = BattleModule.Ins.getBattleByUUID(uuid));
    this._isWin = false;
    // With no battle under this uuid the field is empty, and endBattle just closes the screen.
    if (!battle) return this.endBattle();
    const swapped = BattleUtils.isBattleCampPosChanged(battle);
    const { EBattleResultWin, EBattleResultLose } = EBattleResult_Battle_Enum;
    // Nobody brings the guild's boss down alone: each visit is one more pull at the rope.
    const isPull = battle.battleType === EBattleTypeGuildTranscript;
    // The result is told from the view of teams[0]. When the camps are swapped the player is
    // teams[1], so EBattleResultLose is his victory and EBattleResultWin his defeat. A draw sets
    // neither flag: it gets the scene of a loss, but no ways to become stronger.
    this._isWin = isPull || battle.result === (swapped ? EBattleResultLose : EBattleResultWin);
    const hasLost = !isPull && battle.result === (swapped ? EBattleResultWin : EBattleResultLose);
    this.#showOutcome(isPull);
    this.#showTeams(battle, swapped);
    this.#showPlayers(battle);
    this.#showRewards(battle);
    const ways = hasLost ? getStrongWay() : [];
    this.gp_strong.active = ways.length > 0;
    this.ScrollView_up.dataProvider = List.fromValues(ways);
    // Must follow the new dataProvider, since hang picks the pile by its length and then moves the
    // items one by one. An empty list is allowed and takes the first pile.
    this.#seesaw.hang(this.ScrollView_up);
    this.#showArena(battle);
    this.#showDamage(battle);
    this.lb_cd.string = '';
    // The screen stays open by itself only if there are ways to show and waysWait() holds.
    // Otherwise it closes after 2 seconds for a walkover and after 5 for any other battle.
    if (!ways.length || !waysWait()) closeSoon(this, this.lb_cd, isWalkover(battle) ? GLANCE : READING);
    // Groups have just been switched on and off, so the layout is recalculated a frame later, and
    // #arrange waits one more because it reads the height that comes out of it. Run at once, it
    // would measure the former content.
    this.needs.nextFrame(() => {
      this.content.getComponent(Layout)!.updateLayout();
      this.needs.nextFrame(this.#arrange);
    });
  }

  override onClose(): void {
    stopTweens(this.mask);
    this.endBattle();
  }

  /** The screen of the battle closes with its result. */
  endBattle(): void {
    const battle = this._battleVo;
    // Emptied before BattleMgr is told, so that a further call, such as the one from onClose,
    // cannot end the same battle twice.
    this._battleVo = null;
    if (battle) BattleMgr.Ins.endBattle(battle);
    else this.close();
  }

  #replay(): void {
    const { uuid } = this._battleVo!;
    // Closing runs onClose, which would end the battle if the field were still set. That is why
    // the uuid is taken out first and the replay starts after the close.
    this._battleVo = null;
    this.close();
    BattleMgr.Ins.replayBattle(uuid);
  }

  #showOutcome(isPull: boolean): void {
    const { _isWin: won } = this;
    for (const [spine, shown] of [[this.win_eff, won], [this.win_add_eff, won], [this.lose_eff, !won], [this.lose_add_eff, !won]] as const) {
      spine.node.active = shown;
      if (shown) spine.play(spine.defaultAnimation, spine === this.win_add_eff || spine === this.lose_add_eff, true);
    }
    this.lb_win.active = won && !isPull;
    this.lb_pull.active = isPull;
    this.lb_lose.active = !won;
    // After a loss makeRoom has shrunk and moved the content; a later battle in the same view has
    // to start from the plain position again.
    this.content.y = 0;
    this.content.scale = 1;
    const ground = won ? 'battle/new_ui/jingjichang_img_huangdi.png' : 'battle/new_ui/jingjichang_img_zidi.png';
    this.content.getComponent(GameSprite)!.source = this.img_front.source = ground;
    this.img_ground.source = `battle/new_ui/${won ? 'night' : 'playground'}`;
    this.node_bg_root.active = won;
    // For gp_foe this is only a first setting: the seesaw hides it again in a duel, without foes,
    // or when the content needs the room. #showTeams must therefore come after this method.
    this.gp_seesaw.active = this.gp_foe.active = !won;
    // On the left a loser does the dishes.
    this.gp_hint.x = won ? BESIDE_TUB : 0;
    // Keeps the buttons 168 to the left of the hint: after a win the hint is at 168 and the
    // buttons at 0, after a loss they are at 0 and -168.
    this.gp_buttons.x = this.gp_hint.x - BESIDE_TUB;
    AudioMgr.Ins.playSound(won ? AudioConfig.Battle_Win : AudioConfig.Battle_Fail);
  }

  /** The player's own team sits at the table; whom it has beaten does the dishes. */
  #showTeams({ teams, entityResults }: BattleVo, swapped: boolean): void {
    const [own, other] = swapped ? [teams[1], teams[0]] : [teams[0], teams[1]];
    this.gp_loser.active = false;
    if (!this._isWin) return this.#seesaw.show(own, other, entityResults);
    if (own) this.#feast.show(own, entityResults);
    // Sorted as a copy, since sort works in place and the order of the battle's own entities must
    // not change. Strongest means the largest lifeMax; without entities there is no look either,
    // and the loser stays hidden.
    const strongest = [...(other?.entities ?? [])].sort((a, b) => b.lifeMax - a.lifeMax)[0];
    const look = strongest && lookOf(strongest.code, strongest.dermaCode);
    this.gp_loser.active = look != null;
    if (look) this.loser.source = modelPath(look.model);
    this.loser.playAction(ROLE_ACTION.JS, true);
  }

  #showPlayers({ battleType, teams }: BattleVo): void {
    const [left, right] = teams.map(({ baseInfo }) => baseInfo);
    const shown = ARENAS.includes(battleType) && teams.length > 0;
    this.player_head_gp.active = shown;
    if (!shown) return;
    const isQualifying = battleType === EBattleTypeQualifying;
    // In ranked battles neither player can be arrested from here, nor the right one visited. The
    // flags are set anew for each arena battle, so they do not linger from a former one.
    this.playerHead_l.blockArrest = this.playerHead_r.blockArrest = this.playerHead_r.blockVisit = isQualifying;
    if (left) this.playerHead_l.data = { baseInfo: left };
    if (right) this.playerHead_r.data = { baseInfo: right };
    this.name_lb_l.string = left?.name ?? '';
    this.name_lb_r.string = right?.name ?? '';
  }

  #showRewards({ clientReward }: BattleVo): void {
    const entities = clientReward ? EntityDataParser.Ins.getRewardFromSClientReward(clientReward).rewardList.entites : [];
    this.ScrollView_reward.dataProvider = List.fromValues(entities);
    // #arrange reads this flag later to decide how far the ways to become stronger must give way
    // to the prizes.
    this.gp_reward.active = entities.length > 0;
  }

  #showArena({ battleType }: BattleVo): void {
    const score = arenaScore(battleType);
    this.season_arena_grade_gp.active = score !== null;
    if (score) {
      this.#showGrade(this.grade_lb_l, score.grade);
      this.#showGrade(this.grade_lb_r, score.tGrade);
    }
    // arenaScore answers for the season and server arenas alone, so grades and levels never show
    // together.
    const levels = battleType === EBattleTypeQualifying ? rankedLevels() : null;
    this.qualifyingLevelGp.active = levels !== null;
    if (levels) [this.leftQualifyingLevel.string, this.rightQualifyingLevel.string] = levels;
  }

  #showGrade(label: GameLabel, grade: number): void {
    // A negative number brings its own sign, so only the plus is added: 12 reads +12 in RISEN, -8
    // reads -8 in FALLEN. Zero reads +0 and takes FALLEN, as it is no rise.
    label.string = `${i18n('积分：')}${grade >= 0 ? '+' : ''}${grade}`;
    label.color = grade > 0 ? RISEN : FALLEN;
  }

  /** Against the boss of a guild it counts how much life he has lost. */
  #showDamage({ battleType, teams, entityResults }: BattleVo): void {
    this.all_damage_gp.active = battleType === EBattleTypeGuildTranscript;
    if (!this.all_damage_gp.active) return;
    const { EBattleSideDefence } = EBattleSide_Battle_Enum;
    const defenders = teams.find(({ camp }) => camp === EBattleSideDefence)?.entities ?? [];
    // The damage is the difference of two sums over the defending side: life in the teams, and
    // life in the results. Defenders with 5000 and 3000 that are left with 4200 and 0 have lost
    // 3800.
    const before = defenders.reduce((sum, { life }) => sum + life, 0);
    const left = entityResults
      .filter(({ entityId }) => BattleUtils.GetCampByID(entityId) === EBattleSideDefence)
      .reduce((sum, { life }) => sum + life, 0);
    this.all_damage_lb.string = i18n('本次累积输出伤害：') + NumberFormatUtils.formatNumStyle1(before - left);
    // 0 stands for no place, be it that the module is absent or knows none, and leaves the label
    // empty.
    const place = named('GuildModule')?.placeAtBoss ?? 0;
    this.lb_place.string = place ? i18n`你的总伤害在联盟里排第${place}` : '';
  }

  /** Title and buttons stand around what there is to show. */
  #arrange(): void {
    const isFilled = this.content.children.some(({ active }) => active);
    // Half the height of whatever is on show: the content first, else the ways to become stronger.
    // Null means neither is there, and the fixed places below apply.
    const half = isFilled ? this.content.height / 2 : this.gp_strong.active ? this.gp_strong.height / 2 : null;
    this.content.active = isFilled;
    // Content 400 high gives a half of 200: the mask goes to 190, the button list to 200 and the
    // background to 349. With nothing on show they go to -120, -120 and 120.
    this.mask.y = half === null ? -120 : half - 10;
    this.btn_list.y = half ?? -120;
    // Makes up for the shift of btn_list, so that both heights always add up to BUTTONS_HEIGHT:
    // -422 goes with 200, and -102 with -120.
    this.gp_buttons.y = BUTTONS_HEIGHT - this.btn_list.y;
    this.node_bg_root.y = half === null ? 120 : half + 149;
    // Comes last because it scales and moves the content, working from the height that the layout
    // has settled.
    if (!this._isWin) this.#seesaw.makeRoom(this.content, isFilled, this.gp_reward.active);
    this.playMask();
  }

  playMask(): void {
    // An update may arrive while the mask is still unfolding; two tweens would then pull at the
    // same scaleY.
    stopTweens(this.mask);
    this.mask.scaleY = 0;
    tween(this.mask).to(0.25, { scaleY: 1 }, easing.backOut).start();
  }
}
