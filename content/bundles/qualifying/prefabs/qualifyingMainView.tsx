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
import { TeamChoice } from '#parts/TeamChoice';
import { Caption } from '#parts/Text';

const MENU = 118;

export default themed('night', (
  <Screen name="qualifyingMainView">
    <Picture source="qualifying/new_ui/street" width={720} height={1600} y={510} scale={1.45} />
    {pinned({ top: 16 }, <Title text="排位赛" width={280} />)}
    {pinned({ top: 14, right: 14 }, <CloseButton />)}
    {pinned({ top: 120 }, (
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
    {pinned({ bottom: MENU + 350 }, <node width={720} height={100}><SeasonClock x={-172} width={340} prizes={false} /><Attempts x={176} most={5} width={344} thing="bellhop-bell" /></node>)}
    {pinned({ bottom: MENU + 164 }, <MilestoneTrack width={680} rider="hero_53" />)}
    {pinned({ bottom: MENU + 30 }, <node width={720} height={110}><BigButton name="btn_match" text="敲对面的窗" width={400} height={100} size={36} /><TeamChoice x={272} /></node>)}
  </Screen>
));
