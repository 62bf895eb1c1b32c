import { KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { BigButton } from '#parts/Button';
import { List } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

const WIDTH = 640;

const mode = (
  <node width={WIDTH} height={200}>
    <Picture name="img_bg" width={WIDTH} height={200} />
    <Caption name="name_lb" size={40} x={-284} y={48} align="left" width={360} height={56} />
    <Caption name="tip1_lb" size={24} x={-284} y={-6} align="left" width={400} height={34} />
    <Caption name="tip2_lb" size={24} x={-284} y={-44} align="left" width={400} height={34} />
    <Picture name="img_lock" source={`${KIT}/icon_locked`} x={276} y={-58} />
  </node>
);

const nobody = (
  <Surface name="emptyTip" piece="panel" width={520} height={300} y={120}>
    <Picture source="shuzhi/item_red-paper-lantern" width={120} height={120} y={56} />
    <Text text="远处的灯还没有点亮。沿着眼前的路走下去，总会走到的。" size={26} y={-66} width={420} />
  </Surface>
);

export default (
  <Screen name="commonEntranceView">
    <Picture source="shuzhi/bg_town" width={720} height={1600} y={40} />
    {pinned({ top: 26 }, (
      <Surface piece="title" width={340} height={82}>
        <Caption name="lb_title" text="副 本" size={38} y={3} width={300} height={56} />
      </Surface>
    ))}
    {pinned({ top: 130, bottom: 212 }, <List name="list" item={mode} gap={18} padding={6} width={WIDTH} empty={nobody} />)}
    {pinned({ bottom: 112 }, (
      <node name="gp_shelf" width={720} height={104}>
        <Surface piece="panel_wood" width={744} height={140} y={-14} />
        <BigButton name="btn_qualifying" text="排位赛" width={360} height={84} y={4} />
      </node>
    ))}
  </Screen>
);
