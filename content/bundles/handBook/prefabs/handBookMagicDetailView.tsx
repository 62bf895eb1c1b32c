/*
 * Lays out the detail panel of one magical item: picture, name, quality and description, then its
 * attribute groups, then where to get it. The blocks are stacked in the order they are written,
 * and each group is a column that fits its own rows.
 */
import { SOFT_INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { AttrLine } from '#parts/Growth';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Text } from '#parts/Text';
import type { NodeProperties, Children } from '#prefab/vocabulary';

/**
 * Common width of every block; the panel of 620 keeps 30 free on each side.
 */
const WIDTH = 560;

function Group({ title, children, ...place }: NodeProperties & { title: string; children?: Children }) {
  // Layout comes after the spread, so a caller can name or place a group but not replace its
  // column. The heading sets anchorX 0.5 to keep its box centred although its text is aligned
  // left.
  return (
    <node width={WIDTH} {...place} Layout={{ type: 'column', fit: true, gapY: 8 }}>
      <Text text={title} size={24} color={SOFT_INK} align="left" anchorX={0.5} width={WIDTH} height={32} />
      {children}
    </node>
  );
}

/**
 * Two columns fill the width exactly: 276 + 8 + 276 = 560. Change WIDTH and the line width has to
 * change with it.
 */
const rows = (name: string) => <Items name={name} type="grid" fit gapX={8} gapY={6} width={WIDTH} item={<AttrLine width={276} height={46} />} />;

/**
 * The random and star groups have names, so they can be reached as a whole, heading included; the
 * basic group has none.
 */
export default (
  <StackedPanel name="handBookMagicDetailView" title="神 器" width={620} gap={16}>
    <node width={WIDTH} height={128}>
      <Item name="magicalItem" size={124} x={-216} tappable={false} showNum={false} />
      <Text name="magicalName" size={32} align="left" x={-136} y={40} width={300} height={44} />
      <Surface piece="pill_dark" width={96} height={38} x={228} y={40}>
        <Text name="magicalQuality" size={22} width={84} height={30} color="#FFFFFF" />
      </Surface>
      <Text name="magicalDesc" size={22} color={SOFT_INK} align="left" x={-136} y={-24} width={412} height={80} />
    </node>
    <Group title="基础属性">{rows('basicAttrList')}</Group>
    <Group title="随机属性" name="gp_random">
      <Surface piece="card" width={WIDTH} height={92}>
        <Text name="attrName_random" size={22} align="left" x={-262} width={326} height={70} />
        <SmallButton name="freeBtn" text="随机属性预览" color="blue" width={180} height={66} x={174} />
      </Surface>
    </Group>
    <Group title="升星属性" name="gp_star">{rows('upStarAttrList')}</Group>
    <Surface piece="inset" width={WIDTH} height={88}>
      <Text name="lb_where" size={24} align="left" x={-258} width={346} height={60} />
      <SmallButton name="btn_way" text="去看看" width={150} height={66} x={192} />
    </Surface>
  </StackedPanel>
);
