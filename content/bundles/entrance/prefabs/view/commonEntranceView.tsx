import { KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { List } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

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

export default (
  <Screen name="commonEntranceView">
    <Picture source="shuzhi/bg_town" width={720} height={1600} y={40} />
    {pinned({ top: 26 }, (
      <Surface piece="title" width={340} height={82}>
        <Caption name="lb_title" text="副 本" size={38} y={3} width={300} height={56} />
      </Surface>
    ))}
    {pinned({ top: 130, bottom: 122 }, <List name="list" item={mode} gap={18} padding={6} width={WIDTH} />)}
  </Screen>
);
