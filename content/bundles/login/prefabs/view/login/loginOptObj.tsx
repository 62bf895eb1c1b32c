/*
 * Lays out the choices before the game starts: a column of side tiles at the top right, a
 * beginner's guide switch at the left, and the server row above the start button. The three groups
 * are pinned to different edges and keep their distance from them when the window changes. The
 * texts for the server are placeholders, the name reading as still being fetched.
 */
import { Picture, Surface } from '#parts/Picture';
import { IconTile } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

/**
 * Step from one side tile to the next. Less the 90 of the tile it gives a gapY of 24.
 */
const GAP = 114;

/**
 * Both guide pictures share one spot and neither starts inactive, so check_on covers check_off
 * until one is hidden. In the server row the name runs from -205 to 45 and the tip from 48 to 172,
 * so neither can grow without touching the other. Node_server carries the button inside
 * node_serve, and the names differ by more than case.
 */
export default (
  <Screen name="loginOptObj">
    <node name="gp_side" width={90} height={700} Widget={{ right: 14, top: 20 }} Layout={{ type: 'column', gapY: GAP - 90 }}>
      <IconTile name="user_btn" icon="shuzhi/item_busts-in-silhouette" text="切换账号" />
      <IconTile name="notice_btn" icon="shuzhi/item_megaphone" text="公告" />
      <IconTile name="fix_btn" icon="shuzhi/item_headphone" text="客服" />
      <IconTile name="fb_share_btn" icon="shuzhi/item_speech-balloon" text="Facebook" />
      <IconTile name="naver_share_btn" icon="shuzhi/item_speech-balloon" text="라운지" />
      <IconTile name="twitter_share_btn" icon="shuzhi/item_speech-balloon" text="Twitter" />
      <IconTile name="btn_test_zone" icon="shuzhi/item_globe-showing-asia-australia" text="切换地区" />
    </node>
    <node name="guide_btn" width={170} height={48} Widget={{ left: 18, top: 128 }} GameButton={{}}>
      <Picture name="guideUnSelected" source="resources/ui/kit/check_off" x={-60} />
      <Picture name="guideSelected" source="resources/ui/kit/check_on" x={-60} />
      <Caption name="guideInfoText" text="开启新手" size={22} x={-32} align="left" />
    </node>
    <node name="gp_bottom" width={560} height={300} Widget={{ bottom: 116, centerX: 0 }}>
      <node name="node_serve" width={460} height={76} y={80}>
        <node name="Node_server" width={460} height={76} GameButton={{}}>
          <Surface piece="pill_dark" width={460} height={64} />
          <Surface name="recommand_gp" piece="btn_small_red" x={-190} y={30} width={70} height={36}>
            <Caption text="推荐" size={22} y={1} width={66} height={30} />
          </Surface>
          <Caption name="lb_serverName" text="正在拉取" size={28} x={-205} width={250} height={60} align="left" />
          <Caption name="lb_tips" text="选择服务器" size={22} x={172} width={124} height={56} align="right" />
          <Picture source="resources/ui/kit/arrow_right" x={190} scale={0.7} />
        </node>
      </node>
      <node name="gp_start" width={380} height={104} y={-30} GameButton={{}}>
        <Surface piece="btn_yellow" width={380} height={104} />
        <Caption name="lb_desc" text="点击开始游戏" size={40} y={4} width={340} height={80} />
      </node>
    </node>
  </Screen>
);
