/*
 * Asks whether heroes should go into battle together, with a row of photos, a text filled in by
 * name and two buttons. The panel stacks its children 22 apart, so none of them sets a y.
 */
import { INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { HeroPhoto } from '#parts/HeroPhoto';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';

/**
 * The arrow lies in the middle of the row, where two photos leave a gap of 130; at a width of 64
 * it keeps 33 free on each side.
 */
export default (
  <StackedPanel name="battleFormationMapChangePanel" title="借出的等级" width={600} gap={22}>
    <node width={520} height={150}>
      <Items name="heroes" width={400} height={144} gap={130} align="center" item={<HeroPhoto mark="" />} />
      <Picture source="resources/ui/kit/arrow_right" width={64} height={64} />
    </node>
    <Text name="lb_tips" size={26} color={INK} width={500} height={110} />
    <node width={540} height={84} Layout={{ type: 'row', gapX: 30, align: 'center' }}>
      <BigButton name="btn_cancel" text="取 消" color="blue" width={220} />
      <BigButton name="btn_change" text="一起上阵" width={220} />
    </node>
  </StackedPanel>
);
