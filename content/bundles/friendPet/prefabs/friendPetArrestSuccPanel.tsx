/*
 * Shows the moment of a successful catch: a shining figure with an apron, a title, and a name to
 * be filled in.
 */
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';

const KENNEL = 'friendPet/new_ui/kennel';

/**
 * The order matters: the shine lies behind the figure, and the apron comes after it to appear on
 * top.
 */
export default (
  <node name="friendPetArrestSuccPanel" width={640} height={640}>
    <Picture source="friend/new_ui/home/shine" scale={2.6} />
    <node name="figure" width={110} height={130} anchorY={0} y={-130} scale={1.75} RoleSpine={{ defaultAnimation: 'daiji' }} />
    <Picture source={`${KENNEL}/apron`} x={150} y={-76} angle={-12} scale={0.8} />
    <Caption name="lb_title" text="抓到啦！" size={64} color="#FFE27A" y={292} width={520} height={90} />
    <Caption name="lb_name" size={30} y={-196} width={620} height={44} />
    <Caption text="点击空白区域关闭" size={22} y={-256} width={400} height={32} />
  </node>
);
