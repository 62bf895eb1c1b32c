/*
 * Shows a small toast at the top edge, with an icon on the left and title, description and
 * progress bar stacked beside it.
 */
import { SOFT_INK } from '#content/parts/palette';
import { Picture } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Text } from '#parts/Text';

/**
 * The holder has no height and lies on the top edge, so the toast is centred there, 56 of its 112
 * above the edge.
 */
export default (
  <Screen name="taskPopView">
    <node width={720} height={0} Widget={{ top: 0 }}>
      <node name="toast" width={540} height={112} GameSprite={{ type: 'sliced' }}>
        <Picture name="icon_img" width={68} height={68} x={-212} />
        <node width={400} x={36} Layout={{ type: 'column', align: 'center', fit: true }}>
          <Text name="title_lb" size={28} width={400} height={38} />
          <Text name="desc_lb" size={23} color={SOFT_INK} width={400} height={32} />
          <Bar name="progress_bar" width={300} height={16} />
        </node>
      </node>
    </node>
  </Screen>
);
