/*
 * Builds the main screen of the ranked mode as a house front seen from the street. The wall and
 * its neighbouring windows hang from the top edge, as do the title, the house and the menu tiles
 * around it. Season clock, attempts, milestone track and match button are stacked up from the
 * bottom edge. On a longer screen the two groups move apart and more of the wall shows between
 * them.
 */
import { KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { themed } from '#content/parts/themed';
import { BigButton } from '#parts/Button';
import { CloseButton, Title } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { IconTile } from '#parts/Pieces';
import { Attempts, MilestoneTrack, SeasonClock } from '#parts/Progress';
import { House } from '#parts/Qualifying';
import { Screen } from '#parts/Screen';
import { Window } from '#parts/Street';
import { TeamChoice } from '#parts/TeamChoice';
import { Caption } from '#parts/Text';

/**
 * Height kept free at the bottom edge. The three lower rows add their own offset to it, so
 * changing it moves them together: match button at 140, milestone track at 264, clock and attempts
 * at 446.
 */
const MENU = 118;
/** Who else lives here, from the upper edge: what hangs on the wall covers some, and on long screens others. */
const NEIGHBOURS: readonly (readonly [state: string, x: number, y: number])[] = [
  ['ajar-hero_14', -286, 686],
  ['shut', -146, 686],
  ['lit', 0, 686],
  ['ajar-hero_43', 146, 686],
  ['hero_24', 286, 686],
  ['shut', -220, 906],
  ['ajar-hero_10', -74, 906],
  ['dark', 74, 906],
  ['shut', 220, 906],
  ['ajar-hero_5', -286, 1080],
];

/**
 * The wall is 1600 high with its origin in the middle, while the window table counts down from the
 * upper edge, hence 800 - y: 686 becomes 114 and 1080 becomes -280. The wall comes first because
 * everything after it is drawn over it. The match row is 110 high and so reaches from 140 to 250,
 * leaving 14 below the track.
 */
export default themed('night', (
  <Screen name="qualifyingMainView">
    {pinned({ top: 0 }, (
      <node width={720} height={1600}>
        <Picture source="qualifying/new_ui/frontage" width={720} height={1600} />
        {NEIGHBOURS.map(([state, x, y]) => <Window state={state} scale={0.88} x={x} y={800 - y} />)}
        <Picture source="shuzhi/item_cat" width={68} height={68} x={4} y={98} />
      </node>
    ))}
    {pinned({ bottom: 0 }, <Picture source="qualifying/new_ui/pavement" width={720} height={146} />)}
    {pinned({ top: 16 }, <Title text="排位赛" width={280} />)}
    {pinned({ top: 14, right: 14 }, <CloseButton />)}
    {pinned({ top: 104 }, (
      <node width={720} height={560}>
        <House y={0} />
        <IconTile name="btn_rank" text="排行" icon="shuzhi/item_trophy" x={-314} y={214} />
        <IconTile name="btn_honour" text="荣耀殿堂" icon="shuzhi/item_classical-building" x={-306} y={110} />
        <IconTile name="btn_record" text="战报" icon="shuzhi/item_scroll" x={314} y={214} />
        <IconTile name="btn_levels" text="段位奖励" icon="shuzhi/item_wrapped-gift" x={306} y={110} />
        <IconTile name="btn_help" text="规则" icon={`${KIT}/help`} x={314} y={6} />
        <node name="btn_basket" width={150} height={120} x={-282} y={-4} scale={0.7} GameButton={{}}>
          <Picture source="qualifying/new_ui/basket" />
          <Caption text="篮子" size={32} y={-66} width={150} height={44} />
        </node>
      </node>
    ))}
    {pinned({ bottom: MENU + 328 }, <node width={720} height={100}>
      <SeasonClock x={-172} width={340} prizes={false} />
      <Attempts x={176} most={5} width={344} thing="bellhop-bell" />
    </node>)}
    {pinned({ bottom: MENU + 146 }, <MilestoneTrack width={680} rider="hero_53" />)}
    {pinned({ bottom: MENU + 22 }, <node width={720} height={110}>
      <BigButton name="btn_match" text="敲对面的窗" width={400} height={100} size={36} />
      <TeamChoice x={272} />
    </node>)}
  </Screen>
));
