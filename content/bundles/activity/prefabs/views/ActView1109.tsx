import { DayCardPanel } from '#parts/DayCard';
import { Caption } from '#parts/Text';

export default (
  <DayCardPanel name="ActView1109" title="钓鱼卡" guest="hero_41" thing="fishing-pole" picture="activity/new_ui/92/auto/huodong_img_diyk">
    <Caption text="鱼饵和力气，天天有人送到池塘边" size={28} outline={4} y={80} width={560} height={50} />
  </DayCardPanel>
);
