/*
 * Lays out the levels of one mini game as a column of tickets that scrolls between a machine at
 * the top and a foot at the bottom. The list is stretched between the two, while they are pinned
 * to their edges of the screen. It is declared before them, so its rows slide behind the lip and
 * the foot. Every row is a copy of `ticket`, run by `GameHallRewardItemComp`; start button, done
 * mark and lock are all present in it, and that component has to pick which are seen.
 */
import { pinned } from '#content/parts/pinned';
import { Taken } from '#parts/Activity';
import { SmallButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

const LEVELS = 'gameHall/ui/levels';
/** Of the list, below the upper rim of the screen. */
const SLOT = 546;

/** `GameHallRewardItemComp` knows where things lie on each kind of ticket. */
const ticket = (
  <node width={700} height={100}>
    <Picture name="img_ticket" />
    <Picture name="img_mouse" source={`${LEVELS}/mouse`} x={-266} y={38} />
    <Caption name="lb_level" size={88} outline={8} outlineColor="#6A2E08" x={-254} width={112} height={110} />
    <Text name="title" size={30} align="left" x={-176} width={330} height={44} />
    <Items name="rewardList" width={180} height={84} gap={8} item={<Item size={82} />} />
    <Taken name="done" scale={0.86} />
    <SmallButton name="startBtn" text="开始关卡" width={190} height={80} size={30} />
    <node name="locked" x={164}>
      <Picture source="resources/ui/kit/icon_locked" width={52} height={52} />
    </node>
    <node name="rankBtn" width={80} height={80} x={264} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Surface piece="btn_blue" width={62} height={60} />
      <Picture source="shuzhi/item_trophy" width={38} height={38} y={3} />
    </node>
  </node>
);

/**
 * The list's height of 608 is what a screen of 1280 leaves: 1280 - 546 - 126. Change `SLOT` or the
 * bottom margin and this number should follow. The foot is 130 high against a margin of 126, so it
 * overlaps the list by 4 and leaves no gap. The gap of -4 lets tickets of 100 follow each other
 * every 96.
 */
export default (
  <Screen name="gameHallRewardView">
    <Picture source="gameHall/ui/street" />
    {pinned({ top: SLOT, bottom: 126, centerX: 0 }, (
      <Items name="list_levels" type="column" width={720} height={608} gap={-4} padding={6} scrolls itemComponent="GameHallRewardItemComp" item={ticket} />
    ))}
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture source={`${LEVELS}/machine`} anchorY={1} y={-56} />
      <Picture name="banner" width={546} height={330} y={-278} />
      <Picture source={`${LEVELS}/pane`} y={-278} />
      <Picture name="pass" source="gameHall/ui/star" width={96} height={96} x={230} y={-150} />
      <Caption name="label_name" size={38} outline={6} color="#FFF6C8" align="left" x={-268} y={-492} width={270} height={54} />
      <Caption name="label_info" size={27} outline={4} color="#CFFFF0" align="right" x={268} y={-493} width={256} height={42} />
      <Picture source={`${LEVELS}/lip`} y={-540} />
      <Title text="关卡列表" width={300} y={-52} />
      <CloseButton name="backBtn" x={304} y={-54} />
    </node>
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <node width={760} height={130} anchorY={0} GameSprite={{ source: `${LEVELS}/foot`, type: 'sliced' }} />
      <Caption text="完成当前关卡可解锁下一关卡" size={25} outline={4} align="left" x={-332} y={58} width={400} height={84} />
      <SmallButton name="btnRank" text="排行榜" color="blue" width={236} height={84} size={34} x={220} y={60} />
    </node>
  </Screen>
);
