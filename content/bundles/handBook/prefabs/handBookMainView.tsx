/*
 * Lays out the collection book: page buttons at the bottom, a grid of stamps, and above it the
 * collected counts, the score bar and the filter tabs. Most parts are pinned to the screen edges
 * by widgets, so the book and the grid stretch with the screen height. Templates are built once as
 * elements and then copied with a few properties changed, which works because an element here is a
 * plain object with name and children.
 */
import { KIT, SOFT_INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { SmallButton } from '#parts/Button';
import { Items, List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { stamp, STAMPS } from '#parts/StampBook';
import { Tab, TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

/** "12/57" behind its name. */
function Count({ text, have, all, ...place }: { text: string; have: string; all: string; x?: number; y?: number }) {
  // The empty node widens the space between name and numbers to 3 + 6 + 3 = 12, while the two
  // numbers stay 3 apart. Each number is a separate text with its own name because both are filled
  // separately.
  return (
    <node width={210} height={32} {...place} Layout={{ type: 'row', gapX: 3 }}>
      <Text text={text} size={22} color={SOFT_INK} />
      <node width={6} />
      <Text name={have} size={26} />
      <Text name={all} size={20} color={SOFT_INK} />
    </node>
  );
}

/**
 * Defined without a place; the main tree spreads it and adds y 78. The progress texts lie on the
 * same spot as the bar and come after it, so they read on top of it.
 */
const label = (
  <node name="upPart" width={668} height={112} GameSprite={{ source: `${STAMPS}/label`, type: 'sliced' }} HandBookUpPartComponent={{}}>
    <Count text="狗将已收集" have="haveWillNum" all="allWillNum" x={-206} y={22} />
    <Count text="狗灵已收集" have="haveSpiritNum" all="allSpiritNum" x={18} y={22} />
    <node x={-206} y={-22} width={210} height={32} Layout={{ type: 'row', gapX: 2 }}>
      <Picture source="resources/new_ui/common/star/common_img_xingxing" width={30} height={30} />
      <Text name="haveStarNum" size={26} />
      <Text name="allStarNum" size={20} color={SOFT_INK} />
    </node>
    <Bar name="progress" color="green" width={206} height={30} x={16} y={-22} dark />
    <node x={16} y={-22} width={206} height={26} Layout={{ type: 'row', align: 'center' }}>
      <Caption text="微星:" size={19} />
      <Caption name="haveProgressNum" size={19} />
      <Caption name="allProgressNum" size={19} />
    </node>
    <SmallButton name="btnGet" text="全部盖章" color="green" width={166} height={70} x={228} />
  </node>
);

/**
 * Serves as the base for the filter tabs below and is not placed itself. The filter keeps the size
 * of the tab and replaces only its children.
 */
const tab = <Tab width={104} height={62} size={22} />;
/** Its sign stands before the name. */
const filter = {
  ...tab,
  children: tab.children!.map((part) => {
    // Copies the part instead of changing it, so the base tab stays as it was. The sign then
    // covers -50 to -18.
    if (part.name === 'icon') return { ...part, x: -34, width: 32, height: 32 };
    // The text is narrowed to 70 around x 17, so it covers -18 to 52: it starts where the sign
    // ends and stops at the edge of the tab, 104 wide. Parts with other names pass through
    // unchanged.
    return part.name === 'text' ? { ...part, x: 17, width: 70, height: 56 } : part;
  }),
};

/**
 * Has no name here; the list of page buttons adds item_mainBtn when it copies it. Four bookmarks
 * fill that list: 4 * 164 + 3 * 8 = 680.
 */
const bookmark = (
  <node width={164} height={108} GameButton={{ ClickSound: 'UI_Switch' }}>
    <Picture name="iconBg" width={160} height={104} />
    <Picture name="icon" width={44} height={44} x={-48} y={8} />
    <Caption name="text" size={27} x={22} y={8} width={108} height={56} />
    <node name="noticeParent" />
  </node>
);

/**
 * Order decides what covers what: the leaf comes after the stamp list and so lies over it, and the
 * drifting star and its effect come last, over everything. The leaf is anchored at its left edge,
 * so scaling or turning it keeps that edge still, like a page in a binding. The head starts at 116
 * and is 270 high, ending at 386, so the list below has to start no higher than its 392. The grid
 * shows its own text when a page has no stamps.
 */
export default (
  <Screen name="handBookMainView">
    <Picture source={`${STAMPS}/desk`} width={720} height={1680} />
    {pinned({ bottom: 4, centerX: 0 },
      <Items name="ScrollViewNew_MainBtn" width={680} height={112} gap={8} align="center" item={{ ...bookmark, name: 'item_mainBtn' }} />)}
    <node Widget={{ top: 96, bottom: 92, left: 2, right: 2 }} GameSprite={{ source: `${STAMPS}/book`, type: 'sliced' }} />
    {pinned({ top: 392, bottom: 130, centerX: 0 }, (
      <List name="ScrollViewNew" type="grid" width={680} height={700} gapX={4} gapY={6} padding={8} item={stamp} emptyText="这一页还空着" />
    ))}
    <node
      name="leaf"
      anchorX={0}
      width={676}
      height={760}
      Widget={{ top: 316, bottom: 124, left: 22 }}
      GameSprite={{ source: `${STAMPS}/leaf`, type: 'sliced' }}
    />
    <node width={680} height={270} Widget={{ top: 116, centerX: 0 }}>
      {{ ...label, y: 78 }}
      <node y={-18} width={668} height={64}>
        <Caption text="积分" size={28} x={-296} />
        <Caption name="lb_score" size={40} color="#FFE27A" x={-208} width={110} height={52} />
        <Bar name="bonus_points_pro_bar" width={352} height={36} x={26} y={2} dark />
        <Caption name="lb_tip" size={24} x={26} y={3} width={330} height={34} />
        <node name="btn_reward" width={80} height={80} x={264} GameButton={{}}>
          <Picture source="shuzhi/item_wrapped-gift" width={76} height={76} />
        </node>
      </node>
      <TabBar name="list_filter" width={668} height={60} y={-92} gap={8} tab={filter} />
    </node>
    <node width={720} height={100} Widget={{ top: 0, left: 0, right: 0 }}>
      <node name="btn_help" width={72} height={72} x={-304} GameSprite={{ source: `${KIT}/help` }} GameButton={{}} />
      <Title text="图 鉴" width={250} />
      <CloseButton x={304} />
    </node>
    <node name="driftAnimContent">
      <node name="driftNode">
        <Picture source="resources/new_ui/common/star/common_img_xingxing" width={56} height={56} />
      </node>
      <node name="collectEffect" GameSpine={{ source: 'handBook/ui/spine/ui_tujian_01/ui_tujian_01' }} />
    </node>
  </Screen>
);
