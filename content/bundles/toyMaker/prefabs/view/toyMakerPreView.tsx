/*
 * Previews what the machines can give, in one scroll: groups of toys first, then a table of parts
 * with a normal and a high column. Sizes pass upwards: toys fill a group's grid, groups and parts
 * fill their lists, and the content node grows to hold them all. The content hangs from its upper
 * edge at y 490, half of the 980-high window, so it starts flush with the top and grows down.
 */
import { SOFT_INK } from '#content/parts/palette';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/** A toy on its board of the shelf. */
const toy = (
  <node width={140} height={176} ToyMakerPreItemComp={{}}>
    <Picture source="gacha/new_ui/shop/shelf" width={150} height={44} y={-30} />
    <node name="itemNode" y={28}>
      <Item name="frame" size={180} showNum={false} />
    </node>
    <Text name="itemName" size={20} color="#FFEFD8" y={-60} width={132} height={50} />
  </node>
);

/**
 * Four toys of 140 with gaps of 6 take 578 of the grid's 584, so a fifth starts a new line. Grid
 * and group both fit, so a further line pushes the next group down.
 */
const group = (
  <node width={592} ToyMakerPreGroupComp={{}} Layout={{ type: 'column', fit: true, gapY: 6, paddingTop: 8, paddingBottom: 12 }}>
    <node name="title" GameRichText={{ fontSize: 24, maxWidth: 560, horizontalAlign: 'center' }} />
    <Items name="list" type="grid" width={584} gapX={6} gapY={4} align="center" fit item={toy} />
  </node>
);

/**
 * The two numbers are right-aligned at 90 and 260, under the heading captions at 86 and 256.
 * Heading and row are laid out separately, so a column has to be moved in both.
 */
const part = (
  <Surface piece="card" width={560} height={56}>
    <Text name="lb_name" size={24} align="left" x={-260} width={210} height={34} />
    <Text name="lb_num" size={24} color={SOFT_INK} align="right" x={90} width={120} height={34} />
    <Text name="lb_high" size={24} color="#8A3AD0" align="right" x={260} width={130} height={34} />
  </Surface>
);

/** What lies in the machines, as on the shelves of a shop window. */
export default (
  <Panel name="toyMakerPreView" title="奖励预览" width={660} height={1100}>
    <node width={616} height={1000} y={-14} GameSprite={{ source: 'toyMaker/new_ui/machine/desk', type: 'sliced' }} />
    <node name="ScrollView" width={592} height={980} y={-16} Mask={{ radius: 20 }} ScrollView={{}}>
      <node name="content" width={604} height={980} anchorY={1} y={490} Layout={{ type: 'column', fit: true, gapY: 14, paddingTop: 24, paddingBottom: 24 }}>
        <Items name="listItem" type="column" width={592} gap={14} fit item={group} />
        <node width={584} height={40}>
          <Caption text="抓到的零件" size={26} align="left" x={-276} />
          <Caption text="普通" size={22} color="#9FE1FF" align="right" x={86} />
          <Caption text="高级" size={22} color="#F0C4FF" align="right" x={256} />
        </node>
        <Items name="attrList" type="column" width={592} gap={8} align="center" fit item={part} />
      </node>
    </node>
  </Panel>
);
