/*
 * Builds the panel for resetting a toy: a slot to choose the toy, a preview of what comes back,
 * and a button that shows the cost. The slot layers light, icon, tap area and animation on one
 * centre, so an empty slot, a chosen toy and the reset effect share the same place.
 */
import { KIT } from '#content/parts/palette';
import { CostButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { ResourceBar } from '#parts/ResourceBar';
import { Caption, Text } from '#parts/Text';

/**
 * Used twice in the spine path, since the folder and the file in it have the same name.
 */
const RESET = 'ui_chongwugaizao_ruchong_1_01';

/**
 * addHint sits inside btnMiddle and thus moves and hides with it, while toyIcon is a sibling
 * beneath. resetSpine starts inactive and has to be switched on to be seen.
 */
export default (
  <StackedPanel name="toyTransformResetView" title="重 置 玩 具" width={640}>
    <node width={560} height={300}>
      <Picture source="toyTransform/new_ui/bed" />
      <ResourceBar x={116} y={116} />
      <node y={26}>
        <Picture name="selectFrame" source="toyTransform/new_ui/shine" />
        <Picture name="toyIcon" width={170} height={170} />
        <node name="btnMiddle" width={300} height={260} GameButton={{ ClickSound: 'UI_Click1' }}>
          <Picture name="addHint" source={`${KIT}/more`} width={96} height={96} />
        </node>
        <node name="resetSpine" scale={1.4} active={false} GameSpine={{ source: `toyTransform/spine/${RESET}/${RESET}` }} />
      </node>
    </node>
    <Text text="变回原来的样子，用掉的零件和玩具都还给你" size={24} width={560} height={40} />
    <node name="gpReturns" width={560} height={200}>
      <Surface piece="inset" width={560} height={150} y={0} />
      <Caption text="返还" size={24} x={-226} y={78} />
      <Items name="listReturns" width={540} height={124} gap={12} align="center" scrolls y={-3} item={<Item size={110} />} />
    </node>
    <CostButton name="btnReset" color="blue" />
  </StackedPanel>
);
