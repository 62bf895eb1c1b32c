/*
 * Lays out the panel for choosing a server: a column of area tabs on the left and the list of
 * servers on the right. The tabs and the rows get their content at run time.
 */
import { SOFT_INK } from '#content/parts/palette';
import { List } from '#parts/List';
import { Ledge, Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Tab, TabBar } from '#parts/TabBar';
import { Text } from '#parts/Text';

/**
 * One row of the list. The server's own details and the player's role on it are separate groups,
 * so the role can be hidden where there is none. Places inside a group count from the group: the
 * avatar frame stands at 120 + 52 = 172 and ends at 214, just inside the card's edge at 218.
 */
const server = (
  <node width={436} height={112}>
    <Surface name="img_bg" piece="card" width={436} height={112} />
    <node name="serverInfoNode">
      <Picture name="img_status" width={22} height={22} x={-190} y={26} />
      <Text name="lb_serverName" size={26} x={-168} y={26} align="left" width={290} height={36} />
      <Surface piece="pill_dark" x={-154} y={-22} width={84} height={36}>
        <Text name="lb_status" size={22} width={74} height={28} color="#FFFFFF" />
      </Surface>
      <Picture name="img_flag" source="login/new_ui/login/ui/denglu_img_xin" x={196} y={44} width={44} height={30} />
    </node>
    <node name="playerHeadNode" x={120}>
      <Surface piece="frame_1" x={52} width={84} height={84} />
      <Picture name="playerAvatar" x={52} width={70} height={70} />
      <Text name="lb_roleName" size={22} x={0} y={-8} align="right" width={224} height={28} />
      <Text name="playerFightCap" size={22} color={SOFT_INK} x={0} y={-35} align="right" width={224} height={28} />
    </node>
  </node>
);

/**
 * The tabs end at -224 + 75 = -149 and the list begins at 88 - 220 = -132, which leaves 17 between
 * them. The ledge at y -222 follows the list's lower edge at -220, so move the two together.
 */
export default (
  <Panel name="ServersSkin" title="选择服务器" guest="hero_16" width={660} height={560}>
    <TabBar name="list_area" type="column" align="start" tab={<Tab width={150} height={64} size={22} />} width={150} height={400} x={-224} y={-20} />
    <Ledge who={['hero_13', 'hero_28']} width={440} x={88} y={-222} />
    <List name="scr_serverList" item={server} width={440} height={400} x={88} y={-20} emptyText="暂无数据" />
  </Panel>
);
