/*
 * Lays out the card shown after a chapter, with empty fields for the place, the boss, a title and
 * a text. The spine is written first and so plays behind the card. The sheet named flash is larger
 * than the view and starts at opacity 0, unseen until it is faded in; it covers the card, but the
 * two captions come after it and stay readable.
 */
import { SOFT_INK } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * The whole value of a GameSprite, not just a path.
 */
const STAMP = { source: 'hangup/new_ui/stamp' };

/**
 * Sits on the card's upper edge: 248 against 500 / 2 = 250. The cord is drawn first, so the peg
 * hides its lower end.
 */
const Peg = ({ x }: { x: number }) => (
  <node x={x} y={248}>
    <Surface piece="btn_small_brown" width={8} height={160} y={86} />
    <Surface piece="btn_small_orange" width={20} height={50} />
  </node>
);

/** A postcard that hangs on the town's rope: the place and its boss above, what he writes below. What the chapter has paid stays in sight. */
export default (
  <node name="hangup_section_pass_view" width={720} height={1280}>
    <node name="card" y={-34}>
      <node name="model" y={150} scale={2} GameSpine={{ source: 'hangup/new_spine/ui_zhangjietongguan/ui_zhangjietongguan' }} />
      <Surface piece="card" width={648} height={504} angle={-1.6} />
      <Surface piece="card" width={640} height={500}>
        <node width={600} height={290} y={88} Mask={{ radius: 14 }}>
          <Picture name="img_place" width={640} height={1422} y={-50} />
          <Picture name="img_sp" width={240} height={280} x={110} y={-20} />
          <Picture source="shuzhi/bust_hero_40" width={150} height={170} x={-210} y={-70} />
          <Picture source="shuzhi/bust_hero_53" width={150} height={170} x={-70} y={-74} />
        </node>
        <Text name="lb_title" size={34} x={-290} y={-92} align="left" width={420} height={46} />
        <Text name="lb_tip" size={25} x={-290} y={-168} align="left" width={430} height={110} />
        <node x={220} y={-150} angle={-4} GameSprite={STAMP} />
        <Text text="暖灯镇" size={22} color={SOFT_INK} x={290} y={-228} align="right" />
      </Surface>
      <Peg x={-248} />
      <Peg x={269} />
    </node>
    <Surface name="flash" piece="card" width={760} height={1700} opacity={0} />
    <Caption text="点击空白进入下一章" size={29} y={-546} />
    <Caption name="lb_cd" size={24} y={-588} color="#FFE9C0" />
  </node>
);
