/*
 * Shows one toy as a box head above a panel of sections: properties, transformation bonus, special
 * traits, candidates to wear it, and buttons. Heights come from the content: the lists fit their
 * rows, the panel fits its sections and the root fits both. The sections are named groups, so each
 * can be addressed as a whole. Rows and hero cells are templates given to the lists.
 */
import { KIT, SOFT_INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Stars } from '#parts/Stars';
import { Caption, Text } from '#parts/Text';
import { ToyRow, ToySkill } from '#parts/Toy';

/**
 * The inner width leaves 40 on each side of the panel. The dark card uses INNER + 32 = 572, so its
 * edge runs 16 beyond the text on either side while the rows inside keep the common line.
 */
const [WIDTH, INNER] = [620, 540];
/**
 * Shared base for the stacked layouts. Later keys win over the spread, so a node can replace gapY
 * and keep the rest. The root does so with -40 and reverse: the head is declared second, hence
 * drawn over the panel, yet placed above it with 40 of overlap. The panel's paddingTop of 68
 * leaves 28 clear below that overlap.
 */
const column = { type: 'column', fit: true, gapY: 6 } as const;

/**
 * Cell for one hero; the heart follows the item and is drawn over its corner. The button row
 * further down has the same kind of limit as any fixed row: three buttons of 150 with gaps take
 * 478 of 540, but all four would need 672, so a state should show only some of them.
 */
const player = (
  <node width={92} height={92}>
    <Item name="hero" size={84} tappable={false} showNum={false} />
    <Picture name="img_heart" source="toyMain/new_ui/heart" width={42} height={39} x={28} y={26} />
  </node>
);

/** A toy in its box: through the window one sees it, on the back stands what it can do. */
export default (
  <node name="toyDetailView" width={WIDTH} Layout={{ ...column, gapY: -40, reverse: true }}>
    <node width={WIDTH} GameSprite={{ source: `${KIT}/panel`, type: 'sliced' }} Layout={{ ...column, gapY: 14, paddingTop: 68, paddingBottom: 44 }}>
      <Items name="list_common" type="column" width={INNER} gap={8} fit item={<ToyRow width={INNER} height={34} size={26} />} />
      <node name="gp_transform" width={INNER} Layout={column}>
        <Text text="改造加成" size={24} color={SOFT_INK} align="left" anchorX={0.5} width={INNER} height={32} />
        <Items name="list_transform" type="column" width={INNER} gap={8} fit item={<ToyRow width={INNER} height={34} size={26} color="#2F7D24" />} />
      </node>
      <node
        name="gp_special"
        width={INNER + 32}
        GameSprite={{ source: `${KIT}/card_dark`, type: 'sliced' }}
        Layout={{ ...column, paddingTop: 14, paddingBottom: 16 }}
      >
        <node name="gp_family" width={INNER} height={34} Layout={{ type: 'row', gapX: 6 }}>
          {['lb_special1', 'lb_special2', 'lb_special3'].map((name) => <Text name={name} size={24} color="#FFFFFF" />)}
        </node>
        <Items name="list_special" type="column" width={INNER} fit item={<ToyRow width={INNER} height={40} size={24} />} />
        <ToySkill width={INNER} />
      </node>
      <node name="gp_players" width={INNER} height={132}>
        <Text text="给谁玩？" size={24} align="left" x={-INNER / 2} y={50} />
        <Items name="list_players" scrolls width={INNER} height={92} y={-14} gap={10} item={player} />
      </node>
      <node name="gp_buttons" width={INNER} height={70} Layout={{ type: 'row', gapX: 14, align: 'center' }}>
        <SmallButton name="btn_down" text="卸 下" color="blue" width={150} height={68} />
        <SmallButton name="btn_change" text="更 换" color="blue" width={150} height={68} />
        <SmallButton name="btn_star" text="升 星" color="green" width={150} height={68} />
        <SmallButton name="btn_self" text="选 择" width={180} height={68} />
      </node>
    </node>
    <node width={WIDTH} height={312}>
      <Picture name="img_box" />
      <Picture name="img_toy" width={168} height={168} x={-161} y={-28} />
      <Caption name="lb_level" size={30} color="#B8FF8A" outline={4} x={-96} y={66} />
      <Caption name="lb_toy" size={34} outline={4} align="left" x={-28} y={70} width={300} height={84} />
      <Stars name="stars" size={40} x={-8} y={8} />
      <node name="gp_wearer" x={-28} y={-72}>
        <Item name="wearer" size={76} x={38} tappable={false} showNum={false} />
        <Caption name="lb_wearer" size={24} align="left" x={90} width={196} height={60} />
      </node>
      <CloseButton x={WIDTH / 2 - 22} y={114} />
    </node>
  </node>
);
