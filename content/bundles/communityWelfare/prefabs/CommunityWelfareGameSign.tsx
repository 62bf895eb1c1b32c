/*
 * Shows sign-in rewards as a grid of cups between a header and a button to the forum. In a cup,
 * the icon is drawn after the rim and before the cup's front, so it seems to stand inside. The
 * glow and the received mark start switched off.
 */
import { pinned } from '#content/parts/pinned';
import { BigButton } from '#parts/Button';
import { List } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { PinnedNote, TEA } from '#parts/TeaHouse';
import { Caption, Text } from '#parts/Text';

/** What a cup holds looks out of it. */
const cup = (
  <node width={240} height={192} CommunityWelfareGameSignItem={{}}>
    <node name="effect" y={20} scale={0.7} active={false} GameSpine={{ source: 'resources/spine/new_ui/ui_shengxing/ui_shengxing' }} />
    <Picture source={`${TEA}/rim`} x={-4} y={20} />
    <node>
      <Picture name="itemIcon" width={72} height={72} x={-2} y={44} angle={-8} />
    </node>
    <Picture name="itemBg" x={4} y={-8} />
    <Caption name="itemNum" size={27} x={-4} y={-12} width={96} height={36} />
    <Picture name="getImg" source={`${TEA}/received`} x={-2} y={-8} active={false} />
    <node width={240} height={26} y={-58} GameSprite={{ source: `${TEA}/board`, type: 'sliced' }} />
    <node width={116} height={40} y={-75} GameSprite={{ source: `${TEA}/tag`, type: 'sliced' }} />
    <Text name="dayTips" size={23} color="#5A2A34" y={-74} width={100} height={32} />
  </node>
);

/**
 * On a screen 1280 high, the list gets 1280 - 440 - 262 = 578 units. Three rows of 192 take 576,
 * and three cups of 240 fill the width of 720, so nine show at once. The list begins 130 above the
 * header's lower end and is drawn over it.
 */
export default (
  <Screen name="CommunityWelfareGameSign">
    <Picture source={`${TEA}/wall`} width={720} height={1700} />
    {pinned({ top: 0 }, (
      <node width={720} height={570}>
        <Picture source={`${TEA}/pourer`} x={-170} y={-120} />
        <PinnedNote
          heading="官方游戏论坛签到活动"
          text="每天到街角茶馆坐一坐，就添一杯茶。杯子满了，里面的东西归你。"
          width={420}
          height={228}
          x={130}
          y={58}
        />
        <Surface piece="pill_dark" width={312} height={48} x={184} y={-90} />
        <Caption name="lb_signCount" size={27} color="#FFE9A0" x={184} y={-90} width={292} height={38} />
      </node>
    ))}
    {pinned({ top: 440, bottom: 262 }, <List name="signList" type="grid" gap={0} width={720} height={578} item={cup} />)}
    {pinned({ bottom: 146 }, <BigButton name="btn_go" text="前往论坛" width={460} height={98} size={42} />)}
  </Screen>
);
