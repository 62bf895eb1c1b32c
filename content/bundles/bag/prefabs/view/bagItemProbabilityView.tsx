/*
 * Lays out a popup about chances: a jar of marbles on top, a line of text, and a scrolling list
 * below. The list repeats group, a card with a heading, and the grid inside it repeats likely, an
 * item with its name and probability.
 */
import { SOFT_INK } from '#content/parts/palette';
import { Handout } from '#parts/Handout';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/** How the marbles lie in the jar, from the bottom up. */
const ROWS = [6, 7, 6, 7, 6];
/**
 * Centres a row on x 0 whatever its count: six marbles run from -75 to 75, seven from -90 to 90,
 * so neighbouring rows are shifted by half a step and nest. Rows rise by 26, less than a marble's
 * 34, and overlap.
 */
const MARBLES = ROWS.flatMap((count, row) => Array.from({ length: count }, (_, i) => ({ x: (i - (count - 1) / 2) * 30, y: row * 26 })));

const likely = (
  <node width={176} height={196}>
    <Item name="base_item" size={104} y={36} />
    <Surface piece="pill_dark" width={172} height={34} y={-34} />
    <Caption name="lb_name" size={21} outline={0} y={-34} width={156} height={30} />
    <Text name="lb_probability" size={26} y={-68} />
  </node>
);

/**
 * Card and grid both have fit, so the card grows with its grid. Three cells of 176 and two gaps
 * take 544 of the 560.
 */
const group = (
  <node
    width={580}
    GameSprite={{ source: 'resources/ui/kit/card', type: 'sliced' }}
    Layout={{ type: 'column', fit: true, gapY: 8, paddingTop: 14, paddingBottom: 10 }}
  >
    <Surface piece="pill_dark" width={190} height={44}>
      <Caption name="lb_color" size={27} outline={0} />
    </Surface>
    <Items name="items" type="grid" width={560} gapX={8} gapY={6} align="center" fit item={likely} />
  </node>
);

export default (
  <Handout name="bagItemProbabilityView" title="概率情报" width={660} height={1000}>
    <node y={324}>
      <Picture source="bag/new_ui/jar" />
      <node name="marbles" y={-78}>
        {MARBLES.map(({ x, y }) => <Picture x={x} y={y} width={34} height={34} />)}
      </node>
      <Picture source="bag/new_ui/gleam" />
    </node>
    <Text text="每一颗糖，都是一份机会。" size={23} color={SOFT_INK} y={196} width={560} />
    <Surface piece="inset" width={604} height={640} y={-150} />
    <Items name="ScrollView" type="column" scrolls width={590} height={620} gap={14} padding={8} y={-150} item={group} />
  </Handout>
);
