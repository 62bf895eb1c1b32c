/*
 * Lays out a ranking page in three bands: a header with the podium of the first three, a scrolling
 * list of ranks, and a barrier at the bottom with the player's own standing. The header is 352
 * high and the barrier 250, and the list is pinned 356 from the top and 250 from the bottom, so it
 * takes whatever height is left between them. A change to either band's height has to be repeated
 * in the list's pins.
 */
import { INK, SOFT_INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { List } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { IconTile } from '#parts/Pieces';
import { PlayerHead } from '#parts/PlayerHead';
import { Tab, TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

const SPRINT = 'activity/new_ui/404';
/**
 * First place comes last so that it is drawn over its neighbours. The steps stand 168 apart around
 * x 104, which leaves 8 between nodes 160 wide. The lanterns lift the figure: three put its feet
 * at 3 * 40 + 44 = 164, one at 84. The number also picks the pile picture.
 */
const STEPS = [{ place: 2, x: -64, lanterns: 2 }, { place: 3, x: 272, lanterns: 1 }, { place: 1, x: 104, lanterns: 3 }];
/**
 * Looked up by place - 1, so first place gets yellow, second grey and third orange. A fourth step
 * would need a fourth plate here.
 */
const PLATES = ['btn_yellow', 'btn_grey', 'btn_orange'];

/**
 * The value is anchored at its right edge, so the figures line up at x 320 in row after row.
 */
const row = (
  <node width={680} height={64} RnakSubViewItem={{}}>
    <Surface name="itemBg" piece="card" width={680} height={64} />
    <Text name="rankTxt" size={30} color={SOFT_INK} x={-296} width={84} height={44} />
    <node x={-214} scale={0.62}>
      <PlayerHead />
    </node>
    <Text name="playerName" size={26} color={INK} align="left" x={-170} width={300} height={40} />
    <Text name="valueTxt" size={27} color="#B0361E" align="right" anchorX={1} x={320} width={170} height={40} />
  </node>
);

/**
 * The barrier's bar hangs in gp_bar, whose origin is at the hinge, so turning gp_bar swings the
 * bar about the pole. The mask cuts off what rises above the band. The inner bar is anchored at
 * its left end, at -300 in a bar 600 wide, so it fills from the hinge outwards and starts at 0.
 */
export default (
  <Page name="ActLimitTimeRank">
    {pinned({ top: -6, centerX: 0 }, <Picture source={`${SPRINT}/ground`} width={720} height={1100} />)}
    {pinned({ top: 0, centerX: 0 }, (
      <node width={720} height={352}>
        <TabBar name="_tabbar" x={-122} y={142} width={420} align="start" gap={10} tab={<Tab width={202} height={60} size={27} />} />
        <Caption name="_lb_time" size={26} outline={4} color="#FFE27A" align="right" anchorX={1} x={336} y={142} width={220} height={38} />
        <Picture name="_bannerImg" width={230} height={180} x={-250} y={26} />
        <Caption name="_lb_title" size={56} outline={8} color="#FFE27A" outlineColor="#7A1F14" x={-252} y={30} angle={5} width={184} height={140} />
        <node name="_helpBtn" width={80} height={80} x={-306} y={-98} GameButton={{}}>
          <Picture source="resources/ui/kit/help" width={68} height={68} />
        </node>
        <IconTile name="_rewardBtn" icon="shuzhi/item_wrapped-gift" text="奖励" x={-212} y={-98} />
        <node name="podium" PodiumComponent={{}}>
          {STEPS.map(({ place, x, lanterns }) => (
            <node name={`place${place}`} width={160} height={lanterns * 40 + 180} anchorY={0} x={x} y={-170}>
              <Picture source={`${SPRINT}/pile_${lanterns}`} anchorY={0} y={42} />
              <node name="figure" width={120} height={150} anchorY={0} y={lanterns * 40 + 44} scale={0.92} RoleSpine={{ defaultAnimation: 'daiji' }} />
              <Surface name="plate" piece={PLATES[place - 1]!} width={162} height={66} y={32} />
              <Picture source={`rank/new_ui/rank/jingjichang_icon_paiming0${place}`} width={60} height={60} x={-70} y={40} />
              <Caption name="lb_name" size={22} x={14} y={46} width={112} height={30} />
              <Caption name="lb_value" size={22} x={14} y={20} width={112} height={28} color="#FFF6C8" />
            </node>
          ))}
        </node>
      </node>
    ))}
    {pinned({ top: 356, bottom: 250, centerX: 0 },
      <List name="list_ranks" width={700} height={144} gap={6} padding={4} item={row} emptyText="栏杆后面还没有人" emptyColor="#FFF1C9" />)}
    {pinned({ bottom: 0, centerX: 0 }, (
      <node name="gp_barrier" width={720} height={250} SprintBarrier={{}}>
        <Picture source={`${SPRINT}/floor`} />
        <Picture source="shuzhi/bust_hero_19" width={140} height={170} x={268} y={-20} scaleX={-1} />
        <node name="figure" width={120} height={150} anchorY={0} x={-186} y={-106} scale={1.05} RoleSpine={{ defaultAnimation: 'daiji' }} />
        <Picture source={`${SPRINT}/pole`} x={-295} y={0} />
        <node width={720} height={244} y={-3} Mask={{}}>
          <node name="gp_bar" x={-294} y={77}>
            <node name="bar" width={600} height={64} x={292} GameSprite={{ source: `${SPRINT}/bar`, type: 'sliced' }} commonProgressBar={{ curValue: 0 }}>
              <node name="bar" width={600} height={64} anchorX={0} x={-300} GameSprite={{ source: `${SPRINT}/bar_full`, type: 'sliced' }} />
            </node>
            <Picture source={`${SPRINT}/hinge`} />
          </node>
        </node>
        <Caption name="_lb_desc" size={28} outline={5} x={10} y={74} width={520} height={44} />
        <Caption name="lb_own" size={27} outline={4} x={44} y={0} width={300} height={40} />
        <Caption name="lb_next" size={34} outline={6} color="#FFE27A" x={44} y={-46} width={310} height={50} />
      </node>
    ))}
  </Page>
);
