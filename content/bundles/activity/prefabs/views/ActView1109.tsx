/*
 * Fills the shared day card panel with a title, guest, picture and one line of text.
 */
import { DayCardPanel } from '#parts/DayCard';
import { Caption } from '#parts/Text';

export default (
  <DayCardPanel name="ActView1109" title="钓鱼卡" guest="hero_41" thing="bento-box" picture="activity/new_ui/92/pond" height={720}>
    <Caption text="鱼饵和便当，天天有人送到池塘边" size={28} outline={4} y={44} width={560} height={50} />
  </DayCardPanel>
);
