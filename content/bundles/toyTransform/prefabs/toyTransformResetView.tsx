import { INK, KIT } from '#content/parts/palette';
import { CostButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { ResourceBar } from '#parts/ResourceBar';
import { Caption, Text } from '#parts/Text';

const RESET = 'ui_chongwugaizao_ruchong_1_01';

export default (
  <Panel name="toyTransformResetView" title="重 置 玩 具" width={640} height={860}>
    <ResourceBar x={120} y={346} />
    <node y={168}>
      <Picture source="toyTransform/new_ui/cushion" y={-104} />
      <Picture name="selectFrame" source="toyTransform/new_ui/shine" />
      <Picture name="toyIcon" width={190} height={190} />
      <node name="btnMiddle" width={300} height={300} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Picture name="addHint" source={`${KIT}/more`} width={96} height={96} />
      </node>
      <node name="resetSpine" scale={1.6} active={false} GameSpine={{ source: `toyTransform/spine/${RESET}/${RESET}` }} />
    </node>
    <Text text="变回原来的样子，用掉的零件和玩具都还给你" size={24} color={INK} y={-26} width={560} height={40} />
    <node name="gpReturns" y={-150}>
      <Surface piece="inset" width={580} height={170} />
      <Caption text="返还" size={24} x={-236} y={88} />
      <Items name="listReturns" width={560} height={124} gap={12} align="center" scrolls y={-4} item={<Item size={110} />} />
    </node>
    <CostButton name="btnReset" color="blue" y={-336} />
  </Panel>
);
