/*
 * Presents the toy machine with its two grab buttons, preview and help tiles, a star jar,
 * resources and the shop counter. The machine has a fixed place, while the jar and resources hang
 * from the top edge and the toggle and counter stand on the bottom edge, so they keep to the rims
 * on taller screens. Layers that cover the scene come last: gp_drift is empty, gp_pop and
 * block_node start inactive, and all of them need code to fill or show them.
 */
import { KIT } from '#content/parts/palette';
import { ClawMachine, Flap, WINDOW_END } from '#parts/ClawMachine';
import { DrawButton } from '#parts/DrawButton';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { ResourceBar } from '#parts/ResourceBar';
import { Screen } from '#parts/Screen';
import { ShopCounter } from '#parts/ShopCounter';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/**
 * Artwork shared by the flap's animals and the three layers of the jar. The jar is drawn back,
 * stars, front. Its stars sit in a mask of height 0 anchored at the bottom, so raising that height
 * fills the jar from below while the picture stays put.
 */
const MACHINE = 'toyMaker/new_ui/machine';

/**
 * Small button with a picture over a caption. icon is a full picture path, not relative to
 * MACHINE, as the two uses take theirs from different folders.
 */
function Tile({ text, icon, ...place }: NodeProperties & { text: string; icon: string }) {
  // The touch area is 100 by 104, larger than the 80 plate, so the caption below can be tapped
  // too. Since the spread precedes GameButton, callers can place and name a tile but not change
  // its click sound.
  return (
    <node width={100} height={104} {...place} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Surface piece="tile" width={80} height={80} y={10} />
      <Picture source={icon} width={56} height={56} y={14} />
      <Caption text={text} size={22} y={-34} width={120} height={32} />
    </node>
  );
}

/**
 * Places below the window count from WINDOW_END. The grab buttons, 288 wide at -152 and 152, leave
 * 16 between them and span 592, within the 600 of the pill above. The toggle's two pictures share
 * one place with "on" drawn over "off", so hiding "on" is enough to reveal the other. block_node
 * is the last child and as large as the backdrop, so it lies over everything else once active.
 */
export default (
  <Screen name="toyMakerView">
    <Picture source="toyMaker/bg/street" width={720} height={1680} />
    <ClawMachine
      y={366}
      height={816}
      title="玩具机"
      caption="lb_title"
      above={<Picture source="toyMaker/new_ui/wanjun_img_gaoji03" y={158} scale={0.72} />}
      inside={[
        <Picture name="img_back" anchorY={0} source="toyMaker/bg/wanjun_img_putong02" />,
        <node name="sp_machine" GameSpine={{ source: 'toyMaker/new_spine/ui_zhuawawa/ui_zhuawawa' }} />,
      ]}
    >
      <Surface piece="pill_dark" y={-WINDOW_END - 34} width={600} height={46}>
        <node name="rt_sure" width={590} GameRichText={{ fontSize: 25, maxWidth: 590, horizontalAlign: 'center' }} />
      </Surface>
      <DrawButton name="btn_common" text="普通抓取" color="blue" size={36} cost="ciw_cost_1" width={288} height={112} x={-152} y={-WINDOW_END - 122} />
      <DrawButton name="btn_special" text="高级抓取" color="yellow" size={36} cost="ciw_cost_2" width={288} height={112} x={152} y={-WINDOW_END - 122} />
      <Flap y={-WINDOW_END - 246}>
        <Picture source={`${MACHINE}/duck`} x={-62} y={-24} scale={0.7} angle={8} />
        <Picture source={`${MACHINE}/octopus`} x={58} y={-26} scale={0.72} angle={-8} />
      </Flap>
      <Tile name="btn_preview" text="奖励预览" icon="gacha/new_ui/shop/preview" x={-232} y={-WINDOW_END - 250} />
      <Tile name="btn_help" text="玩法说明" icon={`${KIT}/help`} x={232} y={-WINDOW_END - 250} />
    </ClawMachine>
    <node width={720} height={0} Widget={{ top: 0 }}>
      <node name="btn_jar" width={112} height={130} x={-280} y={-88} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Picture source={`${MACHINE}/jar_back`} />
        <node name="gp_stars" width={100} height={0} anchorY={0} y={-56} Mask={{ radius: 20 }}>
          <Picture source={`${MACHINE}/jar_stars`} anchorY={0} />
        </node>
        <Picture source={`${MACHINE}/jar_front`} />
        <Caption name="lb_jar" size={24} y={-6} width={100} height={34} />
      </node>
      <ResourceBar x={20} y={-52} width={430} />
      <CloseButton x={308} y={-52} />
    </node>
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <node name="toggle_skip" width={190} height={50} x={-238} y={156} Toggle={{}}>
        <Picture name="off" source={`${KIT}/toggle_off`} x={-56} />
        <Picture name="on" source={`${KIT}/toggle_on`} x={-56} />
        <Caption text="跳过动画" size={24} align="left" x={-8} />
      </node>
      <ShopCounter here="toys" />
    </node>
    <node name="gp_drift" />
    <node name="gp_pop" active={false}>
      <Picture name="img_burst" source="gacha/new_ui/shop/burst" />
      <node name="sp_pop" y={-50} GameSpine={{ source: 'resources/spine/new_ui/ui_hdxwj_zi/ui_hdxwj_zi' }} />
    </node>
    <node name="block_node" width={720} height={1680} active={false} />
  </Screen>
);
