/*
 * Lays out the panel for changing the avatar. The upper part shows the picked portrait with its
 * name, condition and action button, and the grid below offers the photos to pick from.
 */
import { BigButton } from '#parts/Button';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Caption } from '#parts/Text';

const booth = 'player/new_ui/booth';

/**
 * One photo of the grid, with its states stacked in one cell. Just img_gou starts hidden, so
 * whoever fills the cell has to set the lock, the in-use badge and the upload bar too. The badge
 * and the bar share y -52 and would overlap if both were on.
 */
const photo = (
  <node width={118} height={138}>
    <Picture source={`${booth}/photo`} />
    <node name="img_gou" active={false}>
      <Picture source={`${booth}/chosen`} />
      <Picture source={`${booth}/clip`} y={60} />
    </node>
    <Picture name="img_avatar" width={110} height={110} y={6} />
    <Picture name="img_lock" source="resources/ui/kit/icon_locked" width={40} height={40} x={36} y={-42} />
    <Surface name="img_use" piece="btn_small_green" width={92} height={32} y={-52}>
      <Caption text="使用中" size={20} y={2} width={84} height={28} />
    </Surface>
    <Bar name="upload_bar" color="green" width={100} y={-52} part={0} />
  </node>
);

/**
 * A row of the grid takes four photos: 616 less the padding of 14 on both sides leaves 588, four
 * need 4 × 118 + 3 × 6 = 490 and five would need 614.
 */
export default (
  <Panel name="ModifyAvatarSkin" title="个性设置" width={680} height={1010}>
    <node width={620} height={268} y={306}>
      <Picture source={`${booth}/wall`} />
      <Picture source={`${booth}/portrait`} x={-180} y={-14} angle={3} />
      <Picture name="img_avatar" width={150} height={150} x={-182} y={6} angle={3} />
      <Caption name="lb_heroName" size={32} x={118} y={50} width={330} height={44} />
      <Caption name="lb_condition" size={22} x={118} y={2} width={330} height={58} />
      <BigButton name="btn_ope" text="更 换" x={118} y={-76} width={230} />
    </node>
    <Surface piece="inset" width={636} height={622} y={-152} />
    <List name="list_heads" type="grid" width={616} height={602} y={-152} gapX={6} gapY={8} padding={14} item={photo} emptyText="暂无数据" />
  </Panel>
);
