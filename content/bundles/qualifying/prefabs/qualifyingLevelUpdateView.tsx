/*
 * Announces a stage change: the old badge on the left, an arrow, the new badge on the right and a
 * line of text below. The panel is marked as not closable, so it offers no close button of its
 * own.
 */
import { themed } from '#content/parts/themed';
import { Onlooker, Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { StageBadge } from '#parts/Qualifying';
import { Text } from '#parts/Text';

export default themed('night', (
  <Panel name="qualifyingLevelUpdateView" title="段位变化" closable={false} width={600} height={460}>
    {/* Before the title, not behind it. */}
    <Onlooker who="hero_53" x={-218} y={230} />
    <StageBadge name="stage_old" x={-150} y={40} />
    <Picture source="resources/ui/kit/arrow_right" width={56} height={56} y={30} />
    <StageBadge name="stage_new" x={150} y={40} />
    <Text name="lb_what" size={32} y={-160} width={480} height={46} />
  </Panel>
));
