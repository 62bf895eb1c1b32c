/*
 * Offers the languages as a list of buttons in a panel, with a tick for the current one.
 */
import { List } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

/**
 * Caption and tick are siblings of the button and come after it, so they are drawn on top.
 */
const language = (
  <node width={440} height={84}>
    <node name="btn_lang" width={440} height={84} GameButton={{}}>
      <Surface piece="btn_blue" width={440} height={80} />
    </node>
    <Caption name="lb_lang" size={28} y={3} width={320} height={40} />
    <Picture name="img_current" source="resources/ui/kit/check_on" x={180} y={3} />
  </node>
);

export default (
  <StackedPanel name="gm_switch_language" title="切换语言" width={560} ground="gm/new_ui/box">
    <List name="lang_list" width={440} height={400} gap={14} item={language} />
  </StackedPanel>
);
