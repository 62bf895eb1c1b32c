import { SOFT_INK } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

const STAMP = { source: 'hangup/new_ui/stamp' };

/** A postcard: the place on the left, what its people write on the right. */
export default (
  <node name="hangup_section_pass_view" width={680} height={620} y={-150}>
    <node name="model" y={150} scale={2} GameSpine={{ source: 'hangup/new_spine/ui_zhangjietongguan/ui_zhangjietongguan' }} />
    <Surface piece="card" width={664} height={430} y={-6} angle={-2} />
    <Surface piece="card" width={660} height={426}>
      <node width={300} height={386} x={-162} Mask={{ radius: 16 }}>
        <Picture name="img_place" width={380} height={844} y={-60} />
        <Picture name="img_sp" width={300} height={350} y={-40} />
      </node>
      <node x={246} y={140} width={110} height={110} angle={8} GameSprite={STAMP} />
      <Text name="lb_title" size={32} x={10} y={150} align="left" width={180} height={92} />
      <Text name="lb_tip" size={25} x={10} y={-46} align="left" width={306} height={220} />
      <Text text="暖灯镇" size={22} color={SOFT_INK} x={304} y={-178} align="right" />
    </Surface>
    <Caption text="点击空白进入下一章" size={24} y={-258} />
    <Caption name="lb_cd" size={22} y={-296} />
  </node>
);
