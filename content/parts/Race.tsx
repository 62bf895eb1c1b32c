/*
 * Builds the page of a race: a night backdrop, a road with carts, a header with rank and time, the
 * next rival, and a kerb with the buttons. The road carries `ActView23BgComp` and each cart
 * `ActView23ItemComp`. The carts come without a position of their own, so they all start at the
 * same point of `gp_carts`. `energy` is the picture source for the three things lying on the road.
 */
import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { Picture, Surface } from '#parts/Picture';
import { IconTile } from '#parts/Pieces';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/**
 * Folder of the scenery only; icons and the help sign are named by full path.
 */
const RACE = 'activity/new_ui/race';
/** Three leaders, the player, and one on either side of him. */
const CARTS = 6;
/** On the road between the player and the one ahead. */
const ON_THE_WAY = [[4, -162], [78, -154], [146, -136]] as const;

/**
 * Made once, when the module loads, and put six times into `gp_carts`. All six entries are the
 * same object, so a change to one while the tree is being built would show in all; a cart that
 * differs needs a node of its own. Within it the vessel follows the rider, so that he sits in it
 * and not before it.
 */
const cart = (
  <node width={170} height={170} anchorY={0} ActView23ItemComp={{}}>
    <Picture name="fire" source={`${RACE}/fire`} x={-132} y={38} />
    <node name="rider" width={120} height={150} anchorY={0} x={-4} y={34} scale={0.94} RoleSpine={{ defaultAnimation: 'daiji' }} />
    <Picture name="vessel" anchorY={0.04} width={220} height={96} />
    <node name="gp_number" x={58} y={52}>
      <Picture source={`${RACE}/number`} width={52} height={52} />
      <Caption name="lb_number" size={24} outline={0} color="#3B2236" width={40} height={34} />
    </node>
  </node>
);

/** A race round the town: who drives there, and what it takes to pass the next one. */
export function RacePage({ name, energy }: { name: string; energy: string }) {
  // The backdrop comes first, so everything else lies over it. The things on the road shrink with
  // distance: the index takes 4 off each time, giving 62, 58 and 54. In the header the time is
  // anchored at its right end, x 276, just short of the help button, which begins at 278. The kerb
  // is 174 high, so its upper edge is at 87; `btn_guild` at y 116 starts at 88 and therefore
  // stands on top of the kerb, not inside it. `_uiSpine_1` starts inactive and shows nothing until
  // something turns it on.
  return (
    <Page name={name}>
      {pinned({ top: -6, centerX: 0 }, <Picture source={`${RACE}/night`} width={720} height={1100} />)}
      <node name="gp_road" y={57} width={720} height={560} ActView23BgComp={{}}>
        <Picture source={`${RACE}/track`} y={20} />
        <node name="gp_peppers">
          {ON_THE_WAY.map(([x, y], index) => (
            <node x={x} y={y}>
              <Picture source={`${RACE}/shine`} />
              <Picture source={energy} width={62 - index * 4} height={62 - index * 4} angle={14} />
            </node>
          ))}
        </node>
        <node name="gp_carts">{Array.from({ length: CARTS }, () => cart)}</node>
        <node
          name="_uiSpine_1"
          x={-130}
          y={-120}
          active={false}
          GameSpine={{ source: 'resources/spine/new_ui/ui_shengxing/ui_shengxing', defaultAnimation: 'ui_shengxing_chuxian' }}
        />
      </node>
      {pinned({ top: 6, left: 0, right: 0 }, (
        <node width={720} height={100}>
          <node x={-336} y={20} width={420} height={50} anchorX={0} Layout={{ type: 'row', gapX: 10, align: 'start' }}>
            <Caption name="lb_rank" size={34} outline={5} color="#FFE27A" />
            <Caption name="lb_score" size={26} outline={4} />
          </node>
          <Caption name="_lb_time" size={26} outline={4} color="#FFE27A" align="right" anchorX={1} x={276} y={20} width={220} height={38} />
          <node name="btn_help" width={80} height={80} x={318} y={18} GameButton={{}}>
            <Picture source="resources/ui/kit/help" width={56} height={56} />
          </node>
        </node>
      ))}
      <Rival x={254} y={-112} />
      {pinned({ bottom: 0, left: 0, right: 0 }, (
        <node width={720} height={174} GameSprite={{ source: `${RACE}/kerb`, type: 'sliced' }}>
          <node name="btn_guild" x={-214} y={116} width={260} height={56} GameButton={{}}>
            <Surface piece="pill_dark" width={252} height={42} />
            <Caption name="lb_guild" size={22} outline={3} width={236} height={34} />
          </node>
          <IconTile name="btn_rank" icon="shuzhi/item_trophy" text="排行" x={-302} y={-6} />
          <IconTile name="btn_reward" icon="shuzhi/item_wrapped-gift" text="奖励" x={-206} y={-6} />
          <Caption name="lb_need" size={32} outline={5} color="#FFE27A" x={-38} y={22} width={230} height={44} />
          <Caption name="lb_rival" size={24} outline={4} x={-38} y={-22} width={230} height={36} />
          <node name="btn_use" width={258} height={104} x={214} y={-2} GameButton={{}}>
            <Surface piece="btn_yellow" width={258} height={104} />
            <Caption text="加能量" size={38} outline={5} outlineColor="#7A3E0A" x={-34} y={5} width={160} height={56} />
            <Picture name="img_energy" width={68} height={68} x={82} y={5} />
          </node>
        </node>
      ))}
    </Page>
  );
}

/** Whom one passes next. */
const Rival = (place: NodeProperties) => (
  <node name="gp_rival" width={170} height={60} {...place}>
    <Surface piece="pill_dark" width={170} height={60} />
    <Caption name="lb_rival_name" size={22} outline={3} y={13} width={156} height={28} />
    <Caption name="lb_rival_score" size={21} outline={3} color="#FFE27A" y={-13} width={156} height={28} />
  </node>
);
