/*
 * Frames the season arena: a full-screen view stack lies over the backdrop, and the tab bar, order
 * button and close button are declared after it so they draw above whatever the stack shows.
 */
import { pinned } from '#content/parts/pinned';
import { Backdrop } from '#parts/Backdrop';
import { CloseButton } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { TabBar } from '#parts/TabBar';
import { Caption } from '#parts/Text';

/**
 * Size of one gate tab; the countdown offsets and the header row's height are derived from it too.
 */
const [WIDTH, HEIGHT] = [332, 100];

const gate = (
  <node width={WIDTH} height={HEIGHT} GameButton={{ ClickSound: 'UI_Click1' }} TabBarItemComponent={{}}>
    <Picture name="background" width={WIDTH} height={HEIGHT} />
    <Caption name="text" size={32} x={28} y={17} width={220} height={44} outline={4} />
  </node>
);

/**
 * Steps by a tab's width plus the bar's gap of 10, so both must change together. For index 0 the
 * two captions meet at -196 and -190, for index 1 at 146 and 152.
 */
const countdown = (index: number) => [
  <Caption name={`_countDownTimeTips${index}`} size={21} align="right" x={index * (WIDTH + 10) - 196} y={-22} width={80} height={30} />,
  <Caption name={`_countDownTime${index}`} size={22} align="left" x={index * (WIDTH + 10) - 190} y={-22} width={170} height={30} color="#FFF6C8" />,
];

export default (
  <Screen name="seasonArenaMainView">
    <Backdrop place="arena" />
    {pinned({ top: 0 }, <Picture name="bgImg_machine" width={720} height={1280} />)}
    <node name="_subViewContent" Widget={{ top: 0, bottom: 0, left: 0, right: 0 }} ViewStackComponent={{}} />
    {pinned({ top: 74 }, (
      <node width={720} height={HEIGHT}>
        <TabBar name="tabBar" tab={gate} width={700} height={HEIGHT} gap={10} />
        <node name="_tabBarTipsGroup" width={700} height={HEIGHT}>{countdown(0)}{countdown(1)}</node>
        <node name="gp_order" width={90} height={HEIGHT} x={-320}>
          <node name="order_btn" width={84} height={84} GameButton={{}}>
            <Picture source="shuzhi/item_military-medal" width={70} height={70} />
          </node>
          <Caption name="lb_order_level" size={24} y={-34} />
        </node>
      </node>
    ))}
    {pinned({ top: 2, right: 14 }, <CloseButton />)}
  </Screen>
);
