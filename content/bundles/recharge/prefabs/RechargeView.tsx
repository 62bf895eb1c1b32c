/*
 * Builds the shop screen as a bath house with two pages in the same place: packs on shelves with a
 * pool as the largest one, and vouchers hanging from lines. Both kinds of offer carry the same
 * item component and use the same node names for amount, bonus and price, so one component can
 * serve them all despite their different looks. Level progress and currency hang from the top
 * edge, while the tab bar and legal notices rise from the bottom edge. The voucher page starts
 * inactive.
 */
import { BUTTON_OUTLINE, KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { TabBar, WideTab } from '#parts/TabBar';
import { Caption } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

/**
 * Folder shared by this screen's own pictures.
 */
const BATH = 'recharge/new_ui';

/** What a pack brings: on the edge of its shelf. */
const Amount = (place: NodeProperties) => (
  <node width={10} height={40} {...place} Layout={{ type: 'row', gapX: 8, align: 'center' }}>
    <Picture name="img_canGet" width={34} height={34} />
    <Caption name="blb_obtain" size={29} outline={4} />
    <Caption name="blb_expnum" size={22} color="#FFE27A" outline={3} />
  </node>
);

/** Only what was never bought brings a duck: the first purchase counts twice. */
const Bonus = (place: NodeProperties) => (
  <node name="gp_double" {...place}>
    <Picture source={`${BATH}/duck`} x={20} y={36} />
    <Surface piece="btn_small_red" width={112} height={42} />
    <Caption name="blb_extnum" size={24} outline={3} outlineColor="#7A0E22" y={2} width={100} height={34} />
  </node>
);

/**
 * The width is taken out of the passed properties because button, plate and caption all depend on
 * it: the default 196 leaves 166 for the text, and 280 leaves 250. The remaining properties are
 * spread before GameButton, so a caller can place the button but not replace its click handling.
 */
const Price = ({ width = 196, ...place }: NodeProperties) => (
  <node name="gp_price" width={width} height={84} {...place} GameButton={{ ClickSound: 'UI_Click1' }}>
    <Surface piece="btn_yellow" width={width} height={84} />
    <Caption name="blb_price" size={36} outline={5} outlineColor={BUTTON_OUTLINE} y={4} width={width - 30} height={54} />
  </node>
);

/** Stands on the board of a shelf. */
const Pack = ({ width = 196, scale = 0.92, ...place }: NodeProperties) => (
  <node width={230} height={260} {...place} RechargeItem={{}}>
    <Picture name="img_bg" y={70} scale={scale * 1.2} />
    <Picture name="img_icon" anchorY={0} y={-14} scale={scale} />
    <Amount y={-26} />
    <Price width={width} y={-96} />
    <Bonus x={width / 2 - 30} y={32} />
  </node>
);

/** The largest one is the pool itself. */
const BATHERS: [head: string, x: number, y: number, size: number][] = [['hero_25', -248, 50, 150], ['hero_21', -74, 60, 168], ['hero_47', 104, 50, 150]];
/**
 * Layers run from back to front: the back of the pool, the bathers, then the front, which hides
 * their lower parts. Each towel sits at 0.42 of its head's size, so about 70 up for a size of 168.
 * Its tilt comes from the head's x, which varies it without another table column: the remainder
 * keeps the sign, so -248 gives -3 - 2 = -5 degrees, and 104 gives 6 - 2 = 4.
 */
const Pool = (place: NodeProperties) => (
  <node width={720} height={260} {...place} RechargeItem={{}}>
    <Picture name="img_bg" x={-100} y={110} scale={2} />
    <Picture name="img_icon" />
    <Picture source={`${BATH}/pool_back`} y={28} />
    {BATHERS.map(([head, x, y, size]) => (
      <node x={x} y={y}>
        <Picture source={`shuzhi/head_${head}`} width={size} height={size} />
        <Picture source={`${BATH}/towel`} y={size * 0.42} angle={(x % 7) - 2} />
      </node>
    ))}
    <Picture source={`${BATH}/pool_front`} y={-58} />
    <Amount x={-186} y={-74} />
    <Price width={280} x={176} y={-76} />
    <Bonus x={262} y={2} />
  </node>
);

/** Where each voucher hangs: its middle, its line, how wide and high it is, how crooked it hangs; then its price below. */
const VOUCHERS: [x: number, line: number, width: number, height: number, turn: number, priceWidth: number, priceY: number][] = [
  [-236, 396, 134, 110, -3, 180, 206],
  [-4, 388, 158, 121, 2, 190, 206],
  [228, 394, 182, 132, -2, 200, 206],
  [-170, 130, 236, 144, 2, 236, -80],
  [160, 130, 288, 158, -1.5, 264, -80],
  [106, -158, 412, 176, 1, 300, -380],
];
/**
 * Handed straight to map, so the position in the table also picks the picture, voucher_1 to
 * voucher_6; reordering the table swaps the artwork. Text sizes follow the height: at 110 the
 * amount is 44 and the small line would be about 16, so it is held at 22. The price stands outside
 * the tilted node to stay level. Its y in the table is measured on the page, so the voucher's own
 * y is subtracted: 206 - 396 = -190 for the first, -380 + 158 = -222 for the last.
 */
const Voucher = ([x, top, width, height, turn, priceWidth, priceY]: (typeof VOUCHERS)[number], index: number) => (
  <node width={width} height={height} x={x} y={top} RechargeItem={{}}>
    <node angle={turn}>
      <Picture source={`${BATH}/voucher_${index + 1}`} anchorY={1} y={24} />
      <Caption name="blb_obtain" size={height * 0.4} outline={height / 19} outlineColor="#7E4508" y={height * -0.43} width={width - 20} height={height * 0.5} />
      <Caption name="blb_expnum" size={Math.max(22, height * 0.145)} color="#6A2E08" outline={0} y={height * -0.78} width={width - 20} height={34} />
      <node name="gp_double" x={width / 2 + 2} y={height * -0.44} angle={-10}>
        <Picture source={`${BATH}/extra`} />
        <Caption name="blb_extnum" size={21} outline={3} outlineColor="#7A1018" width={62} height={30} />
      </node>
    </node>
    <Price width={priceWidth} y={priceY - top} />
  </node>
);

/**
 * The label is the name of the number's node, not its text. Both label and on are taken out before
 * the rest is spread, so neither reaches the node as a property.
 */
const Medal = ({ label, on = false, ...place }: NodeProperties & { label: string; on?: boolean }) => (
  <node {...place}>
    <Picture source={`${BATH}/level_${on ? 'on' : 'off'}`} />
    <Caption text="VIP" size={21} y={16} />
    <Caption name={label} size={34} y={-13} width={70} height={42} />
  </node>
);

/**
 * Has no height and sits on the bottom edge, so its children's y values are distances up from
 * there.
 */
const Foot = ({ children }: { children?: Children }) => <node width={720} height={0} Widget={{ bottom: 0 }}>{children}</node>;

/**
 * In the top bar the curtain comes after the pipe, medals and gift hatch and so covers their upper
 * parts, while title, currency and close button follow it and stay visible. Packs stand 26 above
 * the middle of their shelf, 314 over 288 and 22 over -4, so a shelf and its packs must move
 * together. The voucher lines repeat the heights 396, 130 and -158 from the voucher table, raised
 * by 12; change both or the vouchers leave their lines. Two tabs of 350 with a gap of 6 take 706
 * of the 720.
 */
export default (
  <Screen name="RechargeView">
    <Picture source={`${BATH}/room`} width={720} height={1600} />
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture source={`${BATH}/pipe`} x={-80} y={-172} />
      <Bar name="pb_vipExp" color="blue" dark width={300} height={26} x={-80} y={-172} />
      <Caption name="lb_vipExp" size={23} outline={4} x={-80} y={-172} width={280} height={32} />
      <Medal label="lb_vipLevel" on x={-296} y={-172} />
      <Medal label="lb_nextLevel" x={136} y={-172} />
      <node name="lb_vipTip" x={-80} y={-228} GameRichText={{ fontSize: 23, maxWidth: 480 }} />
      <node name="btn_oppr" width={130} height={150} x={276} y={-188} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Picture source={`${BATH}/hatch`} x={-8} y={6} />
        <Picture source="shuzhi/item_wrapped-gift" width={84} height={84} x={4} y={2} />
        <Caption text="VIP特权" size={25} outline={4} y={-54} width={150} height={36} />
      </node>
      <Picture source={`${BATH}/curtain`} anchorY={1} />
      <Caption name="lb_title" size={52} outline={6} outlineColor="#141C50" y={-52} width={260} height={74} />
      <node name="btn_jb_detail" width={190} height={80} x={-250} y={-48} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Surface piece="pill_dark" width={186} height={44} />
        <Picture name="img_currency" width={38} height={38} x={-70} />
        <Caption name="lb_diamonds" size={24} width={90} height={34} outline={0} />
        <Picture source={`${KIT}/help`} width={36} height={36} x={70} />
      </node>
      <CloseButton x={308} y={-52} />
    </node>
    {pinned({ top: 284, centerX: 0 }, (
      <node name="gp_1" width={720} height={860}>
        <Picture source={`${BATH}/shelf`} y={288} />
        <Picture source={`${BATH}/shelf`} y={-4} />
        <node name="scl_recharge">
          <Pack name="pack1" x={-234} y={314} />
          <Pack name="pack2" y={314} />
          <Pack name="pack3" x={234} y={314} />
          <Pack x={-176} y={22} width={260} scale={1} />
          <Pack x={176} y={22} width={260} scale={1} />
          <Pool y={-256} />
        </node>
        <Surface piece="btn_red" width={180} height={48} y={424} />
        <Caption text="超值特惠" size={27} outlineColor="#7A0E22" y={426} width={160} height={38} />
        <Caption text="PS:金券可用于游戏内的其他充值礼包抵扣" size={22} color="#DFF6FF" y={-414} width={640} height={32} />
      </node>
    ))}
    {pinned({ top: 284, centerX: 0 }, (
      <node name="gp_2" width={720} height={860} active={false}>
        {[396, 130, -158].map((y, i) => <Picture source={`${BATH}/line_${i + 1}`} anchorY={1} y={y + 12} />)}
        {[-350, 350].map((x) => <Picture source={`${BATH}/post`} x={x} y={-40} />)}
        <node name="list_vouchers">{VOUCHERS.map(Voucher)}</node>
        <Picture source={`${BATH}/bather`} x={-218} y={-288} />
        <Caption text="PS:金券可用于游戏内的其他充值礼包抵扣" size={21} color="#DFF6FF" x={112} y={-431} width={450} height={46} />
        <Surface piece="pill_dark" width={190} height={52} y={434} />
        <Picture source="shuzhi/item_label" width={46} height={46} x={-62} y={434} />
        <Caption name="lb_vouchers" size={30} color="#FFE27A" x={20} y={434} width={110} height={42} />
      </node>
    ))}
    <Foot>
      <Caption name="tax_rate_lb" text="※부가세 10%포함" size={20} y={108} width={400} height={28} />
      <node name="gp_jp" y={108}>
        <node name="btn_jp_shuoming1" width={330} height={60} x={-172} GameButton={{}}>
          <Caption text="特定商取引法に基づく表示" size={20} />
        </node>
        <node name="btn_jp_shuoming2" width={330} height={60} x={172} GameButton={{}}>
          <Caption text="資金決済法に基づく表示" size={20} />
        </node>
      </node>
      <TabBar name="tabBar" width={720} height={96} y={50} gap={6} tab={<WideTab width={350} height={96} />} />
    </Foot>
  </Screen>
);
