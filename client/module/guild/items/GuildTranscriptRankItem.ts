import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { openPlayerCard } from '#client/module/player/openPlayerCard';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import type { KillInfo_GuildTranscript_S2C as Pull } from '#client/proxy/proto/GuildTranscriptProto';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

export type GuildTranscriptRankItemVo = { rank: number; pull: Pull };

const MEDALS = 3;
/** Where the texts of a cloth begin. */
const TEXT_AT = { left: -304, right: 134 };

/** A member on the rope: whoever did most damage hangs highest, in turn at its left and right. */
@RefClass
export class GuildTranscriptRankItem extends BaseComponent<GuildTranscriptRankItemVo> {
  @child(Node) accessor gp_cloth!: Node;
  @child(GameSprite) accessor img_cloth!: GameSprite;
  @child(Node) accessor gp_text!: Node;
  @child(GameLabel) accessor lb_rank!: GameLabel;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_hurt!: GameLabel;
  @child(RoleSpine) accessor figure!: RoleSpine;

  override setData(data: GuildTranscriptRankItemVo): void {
    super.setData(data);
    const { rank, pull: { baseInfo, hurt } } = data;
    const isOwn = baseInfo.playerId === PlayerModule.Ins.playerInfo?.playerId;
    const isRight = rank % 2 === 0;
    const side = isRight ? 1 : -1;
    this.img_cloth.source = `guild/new_ui/boss/cloth${isOwn ? '_own' : Math.min(rank, MEDALS + 1)}`;
    this.gp_cloth.scaleX = side;
    this.gp_text.x = isRight ? TEXT_AT.right : TEXT_AT.left;
    this.lb_rank.string = String(rank);
    this.lb_name.string = baseInfo.name;
    this.lb_hurt.string = NumberFormatUtils.formatNumStyle1(hurt);
    this.figure.node.x = side * 20;
    this.figure.scale = Math.abs(this.figure.scale);
    this.figure.isFlipX = isRight;
    this.figure.node.angle = side * -12;
    this.figure.source = SummonerUtils.getSummonerSkinPath(baseInfo.dermaCode);
  }

  protected override onLoad(): void {
    onTap(this.node, () => openPlayerCard(this.data.pull.baseInfo.playerId));
  }
}
