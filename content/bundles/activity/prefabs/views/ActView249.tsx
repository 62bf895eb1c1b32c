/*
 * Lays out the static scene for a beach page where five snowman spots sit between a header and a
 * pair of purchase buttons. The spot table runs through one function that stamps out identical
 * nodes, so the spots differ just in position, scale and towel picture. Named nodes without a
 * picture or text are left for components to fill in. The header and the button block are pinned
 * to the page edges, while the beach itself is placed from the centre.
 */
import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { CostButton } from '#parts/Button';
import { Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar, IconTile } from '#parts/Pieces';
import { Caption } from '#parts/Text';

const BEACH = 'activity/new_ui/249';
/**
 * Position and scale of the spots, as x, y, scale. The order matters twice: the index picks the
 * towel picture, towel_0 to towel_4, and later entries are drawn over earlier ones.
 */
const PLACES = [[-20, -206, 1.34], [-240, 184, 0.8], [240, 190, 0.76], [-246, -100, 0.84], [250, -96, 0.84]] as const;

/**
 * The ball counter and the ice button share y -58, and the locked caption sits 12 away at -46, so
 * they cover one another if shown together. The scale applies to the whole spot, text included:
 * the first one is 230 * 1.34, about 308 wide, the third 230 * 0.76, about 175.
 */
const place = ([x, y, scale]: (typeof PLACES)[number], index: number) => (
  <node x={x} y={y} scale={scale} width={230} height={310} anchorY={0.31} SnowManComp={{}}>
    <Picture source={`${BEACH}/towel_${index}`} width={260} height={84} />
    <Picture name="img_man" width={250} height={310} anchorY={0.065} />
    <node name="gp_balls" y={-58}>
      <Surface piece="pill_dark" width={160} height={36} />
      <Bar name="bar_balls" color="blue" width={150} height={26} part={0} />
      <Caption name="lb_balls" size={25} outline={4} y={1} width={150} height={34} />
    </node>
    <node name="gp_ice" y={-58}>
      <Surface piece="btn_green" width={164} height={72} />
      <Caption text="收冰钱" size={30} outline={4} y={3} />
    </node>
    <Caption name="lb_locked" size={27} outline={4} y={-46} width={220} height={38} />
  </node>
);

/**
 * The masked hero starts 46 below the mask's bottom edge, because the mask has anchorY 0, so the
 * lower part is cut off and the foam is drawn over the cut. The negative scaleX on the helper
 * mirrors it; keep both scale values equal in size or it will look stretched.
 */
export default (
  <Page name="ActView249">
    <Picture source={`${BEACH}/shore`} />
    <node x={-92} y={262}>
      <node width={130} height={110} anchorY={0} Mask={{}}>
        <node y={-46} scale={0.62} RoleSpine={{ source: 'model/hero_46/hero_46', defaultAnimation: 'daiji' }} />
      </node>
      <Picture source={`${BEACH}/foam`} y={2} />
    </node>
    <node name="gp_places">{PLACES.map(place)}</node>
    <node
      name="helper"
      width={120}
      height={150}
      anchorY={0}
      x={200}
      y={-366}
      scaleX={-1.14}
      scaleY={1.14}
      RoleSpine={{ source: 'model/hero_26/hero_26', defaultAnimation: 'daiji' }}
    />
    <node x={-268} y={-352} scale={0.9} GameSpine={{ source: 'model/creep_42000013/creep_42000013', defaultAnimation: 'daiji' }} />
    {pinned({ top: 10, centerX: 0 }, (
      <node width={720} height={260}>
        <Title text="沙滩雪人" width={270} y={78} />
        <Surface piece="pill_dark" width={260} height={46} y={14} />
        <Caption name="lb_points" size={28} outline={3} color="#FFE27A" y={14} width={240} height={38} />
        <Caption name="_lb_time" size={24} outline={4} y={-28} width={260} height={36} />
        <IconTile name="btn_standard" icon="shuzhi/item_bullseye" text="达标" x={-306} y={-62} />
        <IconTile name="btn_rank" icon="shuzhi/item_trophy" text="排行" x={306} y={-22} />
        <node name="btn_help" width={80} height={80} x={-306} y={22} GameButton={{}}>
          <Picture source="resources/ui/kit/help" width={62} height={62} />
        </node>
      </node>
    ))}
    {pinned({ bottom: 0, centerX: 0 }, (
      <node width={720} height={200}>
        <Picture source={`${BEACH}/freezer`} width={720} height={250} y={-20} />
        <CostButton name="btn_once" text="堆1次" color="blue" width={292} height={100} size={34} x={-190} y={-28} />
        <CostButton name="btn_ten" text="堆10次" width={362} height={108} size={40} x={156} y={-26} />
      </node>
    ))}
  </Page>
);
