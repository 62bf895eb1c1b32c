import { BigButton } from '#parts/Button';
import { AttrLine, FishFigure } from '#parts/Fishing';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

/** The catch in its own light, larger than life. */
export default (
  <node name="fishDetailView" width={720} height={1080}>
    <Picture name="img_gleam" width={760} height={760} y={170} />
    <node name="_boxImg" y={170} scale={2} GameSpine={{ source: 'fishing/spine/ui_diaodaola_02/ui_diaodaola_02' }} />
    <node name="_boxImg_effect" y={170} scale={2} GameSpine={{ source: 'fishing/spine/ui_diaodaola/ui_diaodaola' }} />
    <Caption text="钓到啦！" size={56} outline={7} color="#FFF3A0" y={478} />
    <FishFigure name="fish" y={180} scale={3} />
    <Surface name="img_new" piece="btn_small_red" width={170} height={62} x={220} y={350}>
      <Caption name="lb_new" size={28} y={3} width={150} height={40} />
    </Surface>
    <Caption name="lb_name" size={46} outline={6} y={-64} width={560} height={64} />
    <Caption name="lb_desc" size={24} y={-122} width={560} height={68} />
    <Surface piece="card_dark" width={520} height={170} y={-250}>
      <Caption name="lb_type" size={26} x={-150} y={48} width={200} height={36} />
      <Caption name="lb_size" size={34} color="#FFE27A" x={130} y={48} width={220} height={46} />
      <Items name="list_attr" type="column" gap={0} width={440} height={110} y={-28} item={<AttrLine width={400} color="#BFF5E8" />} />
    </Surface>
    <BigButton name="btn_sell" text="卖掉" color="blue" width={270} height={92} x={-160} y={-412} />
    <BigButton name="btn_keep" text="放进鱼箱" width={300} height={92} x={150} y={-412} />
  </node>
);
