/*
 * Composes a finish-line offer in which tabs and side arrows surround a large hero model, with
 * rewards and the buy button on a table below. The tab and arrow pieces are built first and then
 * placed in the stall, where later nodes cover earlier ones.
 */
import { Items } from '#parts/List';
import { PriceButton, Stall, StayPill, Thing } from '#parts/Offers';
import { CloseButton } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

const LINE = 'activity/new_ui/334';
/**
 * The background picture has no source of its own, since the tab component is given one ground for
 * the normal state and one for the selected state. Both text colours are the same, so the ground
 * alone marks the selected tab. Four tabs take 4 * 120 + 3 * 6 = 498 of the bar's 540.
 */
const bib = (
  <node
    width={120}
    height={68}
    GameButton={{}}
    TabBarItemComponent={{ groundNormal: `${LINE}/tab_off`, groundSelected: `${LINE}/tab_on`, textColorNormal: '0x3B2236', textColorSelected: '0x3B2236' }}
  >
    <Picture name="background" width={120} height={68} />
    <Text name="text" size={34} color="#3B2236" y={1} width={88} height={46} />
  </node>
);
/**
 * The side sets both the position and the arrow: -1 gives x -308 with arrow_left, 1 gives x 308
 * with arrow_right.
 */
const turn = (name: string, side: -1 | 1) => (
  <node name={name} width={84} height={84} x={side * 308} y={-12} GameButton={{}}>
    <Picture source={`resources/ui/kit/arrow_${side < 0 ? 'left' : 'right'}`} width={54} height={54} />
  </node>
);

/**
 * The hero stands on its anchor at y -30 and is drawn before the tab bar at -58, so the tabs stay
 * in front of its feet. The table likewise comes before the rewards, whose lower edge at -300
 * reaches past the table's top at -265.
 */
export default (
  <Stall name="ActView334" light={`${LINE}/light`}>
    <node name="bg_spine" y={150} scale={1.6} GameSpine={{ source: 'activity/spine/ui_xsth/ui_xsth' }} />
    <Picture source={`${LINE}/arch`} width={720} height={760} y={170} />
    <node name="topTipsBg" y={462}>
      <Text name="topTipsTxt" size={46} color="#B32420" width={600} height={62} />
    </node>
    <Caption text="恭喜冲线！加个油再跑？" size={30} outline={4} y={352} width={540} height={46} />
    <node name="heroDynamicModel" width={320} height={380} anchorY={0} y={-30} scale={1.75} HeroDynamicModel={{}} />
    <TabBar name="tabbar" tab={bib} width={540} height={68} gap={6} y={-58} />
    {turn('leftBtn', -1)}
    {turn('rightBtn', 1)}
    <Picture source={`${LINE}/table`} width={720} height={330} y={-430} />
    <Items
      name="rewardList"
      width={680}
      height={220}
      gap={24}
      align="center"
      y={-190}
      item={<Thing width={180} height={220} icon={78} iconY={-42} grounds={`${LINE}/cup`} label={{ y: -132 }} labelWidth={176} plain />}
    />
    <PriceButton name="buyBtn" y={-430} />
    <StayPill text="补给站还开" name="timeTxt" y={-514} />
    <CloseButton name="closeBtn" x={310} y={584} />
  </Stall>
);
