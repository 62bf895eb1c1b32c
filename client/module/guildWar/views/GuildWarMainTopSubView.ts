/*
 * Draws the head of the war screen: both guilds with flag, name and strength, a pair of cups per
 * route, and the badge for the final result. Each result can appear in two ways. Opening the view
 * or a status change sets the still pictures from the war module's records, while the events for a
 * finished route or war play an animation that ends in the same picture. The own guild is on the
 * left throughout, and results are read from its side. initRunData must come first, since it
 * stores the phase that the other refreshes use.
 */
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { GuildModule } from '#client/module/guild/GuildModule';
import { showFlag } from '#client/module/guild/views/GuildBase';
import { GuildWarEventType as Event } from '#client/module/guildWar/GuildWarEventType';
import { GuildWarBattleStatus as Stage, zoneName } from '#client/module/guildWar/GuildWarType';
import { openMembers } from '#client/module/guildWar/views/GuildWarMemberView';
import { GuildWarSubView } from '#client/module/guildWar/views/GuildWarSubView';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { GuildWarStatus_Guild_Enum as Status } from '#client/proxy/proto/GuildProto';
import { ROUTES, type GuildWarPhaseInfo } from '#client/rules/guildWar';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

const CUPS = 'guild_war/new_ui/ui_atlas/gjls_img_xjb';
const [WON, LOST, EVEN] = [`${CUPS}1`, `${CUPS}2`, `${CUPS}3`];
const NO_FLAG = { avatar: '', icon: '' };

/** The two pillows at the head of the bed: who meets whom, and who has won which route. */
export class GuildWarMainTopSubView extends GuildWarSubView {
  @child(GameLabel) accessor war_type_lb!: GameLabel;
  @child(GameSprite) accessor avatar_bg_l!: GameSprite;
  @child(GameSprite) accessor avatar_l!: GameSprite;
  @child(GameSprite) accessor avatar_bg_r!: GameSprite;
  @child(GameSprite) accessor avatar_r!: GameSprite;
  @child(GameLabel) accessor guila_nam_l!: GameLabel;
  @child(GameLabel) accessor guila_nam_r!: GameLabel;
  @child(GameLabel) accessor fightcap_l!: GameLabel;
  @child(GameLabel) accessor fightcap_r!: GameLabel;
  @child(Node) accessor wenhao_img!: Node;
  @child(Node) accessor succ_img!: Node;
  @child(GameSpine) accessor succ_img_eff!: GameSpine;
  @child(Node) accessor peace_img!: Node;
  @child(GameSpine) accessor peace_img_eff!: GameSpine;
  @child(Node) accessor open_member_node_1!: Node;
  /**
   * Designed x of the victory effect, taken in init before anything moves it. The positive value
   * places the badge for a defeat, the negated one for a win.
   */
  #badgeX = 0;
  #phase!: GuildWarPhaseInfo;

  override init(root: Node): void {
    super.init(root);
    this.#badgeX = this.succ_img_eff.node.x;
  }

  override initRunData(): void {
    this.#phase = this.war.getCurPhaseInfo();
    // The effects have to be hidden here as well, because #showBadge sets only the still images;
    // otherwise an interrupted animation would stay visible beside them.
    for (const badge of [this.succ_img, this.succ_img_eff.node, this.peace_img, this.peace_img_eff.node]) badge.opacity = 0;
    this.#refresh();
    this.#showBadge();
  }

  override addEvents(): void {
    const { needs, war } = this;
    // A new status goes through initRunData and not just #refresh, so that the stored phase is
    // renewed before the guilds are drawn.
    needs.listen(war, Event.GuildWarStatusUpdate, this.initRunData);
    needs.listen(war, Event.SelfGuildInfoUpdate, this.#refresh);
    needs.listen(war, Event.GuildWarOver, this.#playBadge);
    // The event carries its route as the first element of an array, hence the destructuring.
    needs.listen(war, Event.GuildWarRouteOver, (_type, [route]) => this.#playCups(route));
    needs.add(onTap(this.open_member_node_1, () => openMembers(war.self)));
  }

  override removeEvents(): void {
    // The completion callbacks of the badge would otherwise still change the nodes after the
    // events have been removed.
    for (const effect of [this.succ_img_eff, this.peace_img_eff]) effect.setCompleteListener(null);
  }

  #refresh(): void {
    this.war_type_lb.string = i18n(zoneName(this.war.zoneInfo.warType));
    this.#showGuilds();
    for (const route of ROUTES) this.#showCups(route);
  }

  #showGuilds(): void {
    const own = GuildModule.Ins.playerGuildDetail?.guild;
    const { status } = this.#phase;
    const other = this.war.opponent?.guild;
    showFlag(this.avatar_l, this.avatar_bg_l, own ?? NO_FLAG);
    this.guila_nam_l.string = own?.name ?? '';
    this.fightcap_l.string = powerText(own?.fightCap);
    // Up to and including GuildMatch the strength is passed as 0, which powerText turns into
    // question marks, even if an opponent is already stored.
    this.fightcap_r.string = powerText(status > Status.GuildMatch ? other?.fightCap : 0);
    // Before matching starts, the right side keeps the flag, name and question mark it has; just
    // its strength has been set above.
    if (status < Status.GuildMatch) return;
    const isKnown = status > Status.GuildMatch && other !== undefined;
    showFlag(this.avatar_r, this.avatar_bg_r, isKnown ? other : NO_FLAG);
    // Without a known opponent, the status decides the wording: exactly GuildMatch means still
    // searching, anything later means that this guild has a bye.
    this.guila_nam_r.string = isKnown ? other.name : i18n(status === Status.GuildMatch ? '匹配中' : '轮空');
    this.wenhao_img.active = !isKnown;
  }

  // --- the cups of the routes

  #cups(route: number): { picture: GameSprite; effect: GameSpine }[] {
    // The order left, right matters to the callers, which take index 0 as the own guild and index
    // 1 as the other.
    return ['l', 'r'].map((side) => {
      const name = `score_icon_${side}_0${route}`;
      return { picture: this.root.find(name)!.getComponent(GameSprite)!, effect: this.root.find(`${name}_eff`)!.getComponent(GameSpine)! };
    });
  }

  #showCups(route: number): void {
    const cups = this.#cups(route);
    // A visible effect means the cup animation is still running. Its callback will set the
    // picture, so a refresh in between must not put the still cup under it.
    if (cups.some(({ effect }) => effect.node.opacity > 0)) return;
    const result = this.war.getRouteStatueByRouteIndex(route) >= Stage.FightEnd ? this.war.getRouteBattleRecordByRouteIndex(route)?.result : undefined;
    // won[0] stands for the own guild and won[1] for the opponent. After a defeat it is [false,
    // true], so the left cup becomes LOST and the right one WON. A draw or an unfinished route
    // leaves both false, and both cups become EVEN.
    const won = [result === Result.EBattleResultWin, result === Result.EBattleResultLose];
    cups.forEach(({ picture }, side) => (picture.source = won[side] ? WON : won[1 - side] ? LOST : EVEN));
  }

  #playCups(route: number): void {
    const result = this.war.getRouteBattleRecordByRouteIndex(route)?.result;
    const isDecided = result === Result.EBattleResultWin || result === Result.EBattleResultLose;
    this.#cups(route).forEach(({ picture, effect }, side) => {
      effect.node.opacity = isDecided ? 255 : 0;
      if (!isDecided) return;
      // True for the left side after a win and for the right side after a defeat: with a defeat,
      // side 0 compares false with true and loses, side 1 compares false with false and wins.
      const hasWon = (result === Result.EBattleResultWin) === (side === 0);
      picture.source = '';
      effect.playThen(hasWon ? 'jiangbei' : 'liebei', () => {
        effect.node.opacity = 0;
        picture.source = hasWon ? WON : LOST;
      });
    });
  }

  // --- who has won

  #playBadge(): void {
    const result = this.war.getMyGuildBattleInfo()?.result;
    const isDraw = result === Result.EBattleResultDraw;
    const [badge, effect] = isDraw ? [this.peace_img, this.peace_img_eff] : [this.succ_img, this.succ_img_eff];
    // All four nodes are cleared first, so a badge from an earlier call can't remain next to the
    // new effect.
    this.succ_img.opacity =
      this.peace_img.opacity =
      this.succ_img_eff.node.opacity =
      this.peace_img_eff.node.opacity =
        0;
    // The victory badge and its effect share one x, so the still image appears just where the
    // animation ended. The peace badge isn't moved.
    if (!isDraw) badge.x = effect.node.x = result === Result.EBattleResultWin ? -this.#badgeX : this.#badgeX;
    effect.node.opacity = 255;
    effect.playThen(isDraw ? 'he_Draw' : 'ui_sheng_yw', () => {
      badge.opacity = 255;
      effect.node.opacity = 0;
    });
  }

  #showBadge(): void {
    // The overall result counts only once every route has reached FightEnd; until then both badges
    // stay hidden.
    const isOver = ROUTES.every((route) => this.war.getRouteStatueByRouteIndex(route) >= Stage.FightEnd);
    const result = isOver ? this.war.getMyGuildBattleInfo()?.result : undefined;
    this.peace_img.opacity = result === Result.EBattleResultDraw ? 255 : 0;
    this.succ_img.opacity = result === Result.EBattleResultWin || result === Result.EBattleResultLose ? 255 : 0;
    this.succ_img.x = result === Result.EBattleResultWin ? -this.#badgeX : this.#badgeX;
  }
}

/**
 * A missing strength falls back to 0 through the default, and 0 is shown as question marks.
 */
const powerText = (power = 0): string => i18n`战力：${power ? NumberFormatUtils.formatNumStyle1(power) : '？？？？'}`;
