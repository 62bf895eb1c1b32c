/*
 * Shows the five fighting places on a masked canyon scene, with a filter bar and a grid of
 * travellers below to fill them from. One table of coordinates serves both the place markers and
 * the figures, so moving an entry moves the two together.
 */
import { SOFT_INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Tab, TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';
import { Traveller } from '#parts/Travellers';

/** As they stand in the fight: two in front, on the right, and three behind them. */
const SPOTS = [[176, 6], [120, -112], [-36, 44], [-104, -40], [-172, -124]] as const;
/**
 * Drawing order, from the highest y to the lowest: 44, 6, -40, -112, -124. Whoever stands lower on
 * the screen overlaps those further back, so reorder this whenever a y in SPOTS changes.
 */
const BACK_FIRST = [3, 1, 4, 2, 5];

/**
 * Figures have their anchor at the feet, which puts the feet on the marker. Names count from 1 and
 * SPOTS from 0, so pos3 reads SPOTS[2] and stands at -36, 44. A number outside 1 to 5 would throw
 * while the module loads, since the ! only quiets the type check.
 */
export default (
  <Panel name="canyonFormationView" title="布 阵" width={680} height={890}>
    <node y={224} width={636} height={330}>
      <node width={636} height={330} Mask={{}}>
        <Picture source="shuzhi/bg_canyon" width={720} height={1600} y={-40} />
      </node>
      {SPOTS.map(([x, y]) => <Picture source="canyon/new_ui/place" x={x} y={y} />)}
      <node name="team" width={636} height={330} TeamPhotoComponent={{}}>
        {BACK_FIRST.map((number) => (
          <node
            name={`pos${number}`}
            width={110}
            height={130}
            anchorY={0}
            x={SPOTS[number - 1]![0]}
            y={SPOTS[number - 1]![1]}
            scale={0.86}
            RoleSpine={{ defaultAnimation: 'daiji' }}
          />
        ))}
        <Caption name="lb_empty" text="还没有队员" size={24} />
      </node>
      <Surface piece="pill_dark" width={92} height={38} x={262} y={136}>
        <Caption text="前排" size={22} />
      </Surface>
      <Surface piece="pill_dark" width={92} height={38} x={-262} y={136}>
        <Caption text="后排" size={22} />
      </Surface>
    </node>
    <Text name="lb_hint" size={23} color={SOFT_INK} align="left" x={-306} y={26} width={330} height={34} />
    <SmallButton name="btn_look" text="看看他" color="quiet" width={130} x={108} y={26} />
    <SmallButton name="btn_fill" text="补 位" color="green" width={130} x={246} y={26} />
    <TabBar name="filterTabBar" width={636} height={70} y={-52} gap={4} tab={<Tab width={84} height={66} />} />
    <List name="list" type="grid" item={<Traveller />} gap={8} padding={6} width={636} height={310} y={-252} emptyText="没有这一行的伙伴" />
  </Panel>
);
