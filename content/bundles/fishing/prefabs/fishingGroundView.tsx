/*
 * Shows the fishing grounds as cards on a tall strip that scrolls inside a masked window. The card
 * template carries the parts for its different states together, such as the lock, the "new" badge
 * and the selection float, and FishingGroundDataComponent sits on its root beside them. One card
 * is placed in the content next to _node_content, whose origin is shifted to the left edge.
 */
import { KIT } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * LENGTH exceeds the window height of 986 by 414, which is the distance the strip can scroll at
 * this size. The content hangs from its top edge (anchorY 1) at y 493, half of 986, so it starts
 * flush with the top of the window; those two literals must change together. The stream picture is
 * centred at -LENGTH / 2, here -700, and so follows LENGTH by itself.
 */
const [WIDTH, LENGTH] = [590, 1400];

/** A postcard with its stamp; the marker of the current one bobs over it. */
const card = (
  <node name="_node_ground" width={260} height={216} GameButton={{ Scale: 0.97 }} FishingGroundDataComponent={{}}>
    <Surface piece="card" width={260} height={212} />
    <Picture name="img_icon" width={236} height={150} y={20} />
    <Text name="lb_title" size={25} color="#6B4423" y={-74} width={236} height={34} />
    <Caption name="lb_progress" size={22} y={-42} width={230} height={30} />
    <Picture name="img_lock" source={`${KIT}/icon_locked`} width={64} height={64} y={36} />
    <Caption name="lb_unlock" size={23} y={-26} width={230} height={32} />
    <Surface name="img_new" piece="btn_small_red" width={74} height={44} x={-98} y={88}>
      <Caption text="新" size={24} y={2} />
    </Surface>
    <node name="node_select" y={32}>
      <Picture source="fishing/new_ui/gear_float" width={84} height={84} x={88} y={56} />
    </node>
  </node>
);

/** A wall of postcards from the places where the line has been. */
export default themed('water', (
  <Panel name="fishingGroundView" title="渔场" width={660} height={1110}>
    <node name="newScrollView" width={WIDTH} height={986} y={-34} Mask={{}} ScrollView={{}}>
      <node name="content" width={WIDTH} height={LENGTH} anchorY={1} y={493}>
        <Picture source="fishing/new_ui/stream" width={WIDTH} height={LENGTH} y={-LENGTH / 2} />
        <node name="_node_content" x={-WIDTH / 2} />
        {card}
      </node>
    </node>
  </Panel>
));
