import { GuildLevelUpgradeLO } from '#client/config/lo/GuildLevelUpgradeLO';
import { rankMapToImg } from '#client/core/constant/reward';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameRichText } from '#client/extension/display/GameRichText';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child, optionalChild } from '#client/extension/prefab/child';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import type { RankTab } from '#client/module/ranking/RankConfig';
import { RankItemShowType } from '#client/module/ranking/RankEnumType';
import type { Rank_Ranking_S2C } from '#client/proxy/proto/RankingProto';
import { Node, type Point } from '#engine/Node';

/** One row of a ranking. */
export type RankRow = Pick<RankTab, 'showServerNum' | 'showCheckFunc' | 'decorateValueFunc' | 'decorateRichTextFunc' | 'decorateRiseFunc'> & {
  rankData: Partial<Rank_Ranking_S2C>;
  /** Stands beside the value: what the ranking goes by. */
  keyString?: string;
  valueSuffix?: string;
  isSelf?: boolean;
  decorateItemBgFunc?(rank: Rank_Ranking_S2C): string;
  /** Its `y` moves the guild's emblem. */
  decorateGuildOffset?(rank: Rank_Ranking_S2C): Partial<Point> | undefined;
};

/** The last place that is counted. */
const LAST_PLACE = 200;
const MEDALS = 3;
/** A button beside it moves the value to the left. */
const BUTTON_ROOM = 84;
/** Where a head stands: under the frame of a medal, or alone. */
const HEAD_Y = { medal: 7, plain: 2 };

/** Draws a row: a player or a guild, its place, and its value. */
@RefClass
export class RnakSubViewItem extends BaseComponent<RankRow> {
  @optionalChild(GameSprite) accessor itemBg: GameSprite | null = null;
  @optionalChild(GameLabel) accessor rankTxt: GameLabel | null = null;
  @optionalChild(Node) accessor noRankTxt: Node | null = null;
  @optionalChild(PlayerHeadDataComponent) accessor playerHead: PlayerHeadDataComponent | null = null;
  @optionalChild(Node) accessor guildHead: Node | null = null;
  @optionalChild(GameSprite) accessor guild_bg: GameSprite | null = null;
  @optionalChild(GameSprite) accessor guild_avatar: GameSprite | null = null;
  @child(GameLabel) accessor playerName!: GameLabel;
  @optionalChild(GameLabel) accessor keyTxt: GameLabel | null = null;
  @optionalChild(GameLabel) accessor valueTxt: GameLabel | null = null;
  @optionalChild(GameLabel) accessor keyTxt01: GameLabel | null = null;
  @optionalChild(GameLabel) accessor valueTxt01: GameLabel | null = null;
  @optionalChild(GameSprite) accessor player_frame_plus: GameSprite | null = null;
  @optionalChild(GameSprite) accessor rank_img: GameSprite | null = null;
  @optionalChild(Node) accessor guild_member_gp: Node | null = null;
  @optionalChild(GameLabel) accessor guild_num: GameLabel | null = null;
  @optionalChild(GameLabel) accessor server_num: GameLabel | null = null;
  @optionalChild(GameButton) accessor checkBtn: GameButton | null = null;
  @optionalChild(GameRichText) accessor richText: GameRichText | null = null;
  @optionalChild(GameSprite) accessor rise_img: GameSprite | null = null;

  /** Of a value below its name. */
  #valueY: number | null = null;
  #valueX: number | null = null;

  override setData(row: RankRow | null): void {
    if (!row) return;
    super.setData(row);
    const rank = row.rankData as Rank_Ranking_S2C;
    if (this.server_num) this.server_num.node.active = row.showServerNum === true;
    if (this.checkBtn) this.#showButton(row.showCheckFunc !== undefined);
    if (rank.playerBaseInfo && !rank.guildBaseInfo) this.#drawPlayer(rank);
    else this.#drawGuild(rank, row);
    this.#drawPlace(rank, row);
    this.#drawValue(rank, row);
    if (!this.rise_img) return;
    const mark = row.decorateRiseFunc?.(rank) ?? '';
    if (mark) this.rise_img.source = mark;
    this.rise_img.node.active = mark !== '';
  }

  openCheckView(): void {
    this._data.showCheckFunc?.();
  }

  protected override onLoad(): void {
    if (this.playerHead) this.playerHead.clickHead = true;
    this.checkBtn?.onTap(this.openCheckView, this);
  }

  #showButton(isThere: boolean): void {
    this.checkBtn!.node.active = isThere;
    this.#valueX ??= this.valueTxt?.node.x ?? 0;
    for (const label of [this.keyTxt, this.valueTxt]) if (label) label.node.x = this.#valueX - (isThere ? BUTTON_ROOM : 0);
  }

  #showHead(isGuild: boolean): void {
    if (this.playerHead) this.playerHead.node.active = !isGuild;
    for (const node of [this.guildHead, this.guild_member_gp]) if (node) node.active = isGuild;
  }

  #drawPlayer({ playerBaseInfo }: Rank_Ranking_S2C): void {
    const { name, serverId, originalServerId } = playerBaseInfo!;
    this.#showHead(false);
    if (this.playerHead) this.playerHead.data = { baseInfo: playerBaseInfo! };
    this.playerName.string = name;
    if (this.server_num) this.server_num.string = originalServerId ? i18n`[${serverId}服]` : '';
  }

  #drawGuild(rank: Rank_Ranking_S2C, { decorateGuildOffset }: RankRow): void {
    this.#showHead(true);
    const guild = rank.guildBaseInfo;
    if (!guild) {
      if (this.server_num) this.server_num.node.active = false;
      return;
    }
    if (this.guild_bg) {
      this.guild_bg.source = ResPathUtils.getShuzhiPath(guild.icon);
      if (decorateGuildOffset) this.guild_bg.node.y = decorateGuildOffset(rank)?.y ?? 0;
    }
    if (this.guild_avatar) this.guild_avatar.source = ResPathUtils.getShuzhiPath(guild.avatar);
    this.playerName.string = guild.name;
    if (this.guild_num) this.guild_num.string = `${guild.num}/${GuildLevelUpgradeLO.get(guild.level)?.mLimit ?? guild.num}`;
    if (this.server_num) this.server_num.string = guild.originalServerId ? i18n`[${guild.originalServerId}服]` : '';
  }

  #drawPlace(data: Rank_Ranking_S2C, { decorateItemBgFunc }: RankRow): void {
    const rank = data.rank || 0;
    const hasMedal = rank > 0 && rank <= MEDALS;
    const { rankTxt, rank_img, player_frame_plus, itemBg, noRankTxt } = this;
    if (noRankTxt) noRankTxt.active = rank === 0;
    for (const sprite of [rank_img, player_frame_plus]) if (sprite) sprite.node.active = hasMedal;
    if (rankTxt) rankTxt.node.active = rank > MEDALS;
    if (!rank) return;
    if (rankTxt && !hasMedal) rankTxt.string = placeText(rank);
    if (rank_img && hasMedal) rank_img.source = rankMapToImg[rank]!;
    if (player_frame_plus && hasMedal) player_frame_plus.source = `rank/new_ui/rank/phb_img_txk${rank}`;
    const head = this.playerHead?.node.parent;
    if (head) head.y = hasMedal ? HEAD_Y.medal : HEAD_Y.plain;
    if (itemBg) itemBg.source = decorateItemBgFunc?.(data) ?? ResPathUtils.getCommonTexturePath(`common_frame/common_img_phdi${hasMedal ? rank : MEDALS + 1}`);
  }

  #drawValue(data: Rank_Ranking_S2C, row: RankRow): void {
    const { isSelf, keyString = '', valueSuffix = '', decorateValueFunc, decorateRichTextFunc } = row;
    const key = data.key || 0;
    const value = decorateValueFunc?.(key, isSelf ? RankItemShowType.Self : RankItemShowType.Oteher) ?? NumberFormatUtils.formatNumStyle1(key);
    // Some values say themselves what they count, as "288关" does for "关卡": they stand alone, in the middle.
    const unit = value.replace(/[\d.\s]+/g, '');
    const isAlone = value.includes(keyString) || (unit !== '' && keyString.startsWith(unit));
    const texts = [isAlone ? '' : keyString, value + valueSuffix];
    if (this.keyTxt && this.valueTxt) {
      this.#valueY ??= this.valueTxt.node.y;
      this.valueTxt.node.y = isAlone ? (this.keyTxt.node.y + this.#valueY) / 2 : this.#valueY;
    }
    const usual = [this.keyTxt, this.valueTxt];
    const beside = [this.keyTxt01, this.valueTxt01];
    const [written, empty] = decorateRichTextFunc ? [beside, usual] : [usual, beside];
    written.forEach((label, place) => label && (label.string = texts[place]!));
    for (const label of empty) if (label) label.string = '';
    if (this.richText) {
      this.richText.string = decorateRichTextFunc?.(data) ?? '';
      this.richText.node.active = decorateRichTextFunc !== undefined;
    }
    if (decorateRichTextFunc && this.guild_member_gp) this.guild_member_gp.active = false;
  }
}

export const placeText = (rank: number): string => (rank > LAST_PLACE ? `${LAST_PLACE}+` : String(rank));
