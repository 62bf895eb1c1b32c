import { SOFT_INK } from '#content/parts/palette';
import { CostButton } from '#parts/Button';
import { AttrRow } from '#parts/Growth';
import { Items, List } from '#parts/List';
import { CloseButton, Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

const card = (
  <node width={156} height={224}>
    <node name="scale_node">
      <node name="itemBg" width={150} height={216} GameSprite={{ type: 'sliced' }} />
      <Picture name="dermaImg" width={132} height={132} y={24} />
      <node name="qualityBg" width={84} height={38} x={-34} y={90} GameSprite={{ type: 'sliced' }}>
        <Caption name="dermaQuality" size={20} width={74} height={28} />
      </node>
      <Caption name="dermaName" size={19} y={-74} width={136} height={54} />
      <Surface name="dressedImg" piece="btn_small_green" width={88} height={34} x={28} y={-38}>
        <Caption text="已装扮" size={18} y={2} />
      </Surface>
      <Picture name="selectImg" source="heroDerma/new_ui/frame" width={166} height={232} />
      <RedDot name="redImg" x={66} y={98} />
    </node>
  </node>
);

/** With the button below the skins. */
const FULL = 1120;

/** Somebody before his mirror, what the chosen skin adds, and all his skins below. */
export function Wardrobe({ children, height = FULL, ...place }: NodeProperties & { children?: Children }) {
  return (
    <Panel title="衣 柜" closable={false} width={660} height={height} {...place}>
      <node y={(height - FULL) / 2}>
        <Picture source="heroDerma/new_ui/room" width={612} height={420} y={290} />
        <node name="heroDynamicModel" width={260} height={330} anchorY={0} y={120} scale={1.9} HeroDynamicModel={{}} />
        <node name="qualityBg" width={116} height={48} x={-232} y={464} GameSprite={{ type: 'sliced' }}>
          <Caption name="qualityName" size={25} width={104} height={36} />
        </node>
        <Text name="skinName_lb" size={30} y={60} width={560} height={42} />
        <Text name="skinDesc_lb" size={21} color={SOFT_INK} y={14} width={590} height={50} />
        <Items name="attrList" gap={8} align="center" width={620} height={66} y={-46} item={<AttrRow width={198} height={64} />} />
        <Surface piece="inset" width={612} height={256} y={-224} />
        <List name="skins" type="row" gap={8} padding={8} width={596} height={240} y={-224} item={card} />
        {height === FULL && <Text text="点一件，看看穿上的样子" size={22} color={SOFT_INK} y={-436} width={270} height={32} />}
        <CostButton name="operateBtn" text="装 扮" size={36} width={300} height={92} y={-436} />
        <CloseButton name="closeBtn" x={308} y={544} />
        {children}
      </node>
    </Panel>
  );
}
