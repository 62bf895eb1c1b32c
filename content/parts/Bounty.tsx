import { Crowd } from '#parts/Activity';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { MilestoneTrack } from '#parts/Progress';
import { Caption, Text } from '#parts/Text';
import type { Children } from '#prefab/vocabulary';

/** How far a bounty has come: its targets along a railway, the next reward, and what `children` add, such as the button. */
export const BountyProgress = ({ children }: { children?: Children }) => (
  <node y={-232}>
    <Surface piece="card" width={692} height={276} />
    <Text name="lb_tips" size={24} color="#6B4423" align="left" x={-320} y={112} width={300} height={34} />
    <node x={196} y={112}>
      <Text name="lb_name" size={22} color="#7B532D" align="right" x={-22} width={150} height={32} />
      <Text name="lb_progress" size={28} color="#B32420" align="left" x={-10} width={150} height={38} />
    </node>
    <MilestoneTrack stops={4} rider="hero_48" width={640} y={26} ground={false} />
    <Items name="list_reward" width={300} height={76} gap={10} x={-170} y={-94} item={<Item size={76} />} />
    {children}
  </node>
);

/** Below the board: the taller the phone, the more of them can be seen. */
export const BountyCrowd = () => (
  <node width={720} height={0} Widget={{ top: 990 }}>
    <Crowd floor={360} />
  </node>
);

/** How long it is still up, and what it is about. */
export const BountyHead = () => (
  <node y={334}>
    <node name="btn_help" width={80} height={80} x={312} GameButton={{}}>
      <Picture source="resources/ui/kit/help" width={56} height={56} />
    </node>
    <Caption text="剩余时间" size={22} color="#FFE9C8" x={-292} width={110} height={32} />
    <Caption name="_lb_time" size={26} color="#FFE27A" x={-146} width={190} height={36} />
  </node>
);
