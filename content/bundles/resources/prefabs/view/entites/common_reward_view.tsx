import { Item } from '#parts/Item';
import { List } from '#parts/List';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';

export default (
  <node name="common_reward_view" width={720} height={760}>
    <Picture name="background" source="resources/new_ui/common_unpack/bg/gxhd_img_diban" width={720} height={420} />
    <node name="gp_title">
      <node name="titleEffect" GameSpine={{ source: 'resources/spine/new_ui/ui_gongxihuode/ui_gongxihuode' }} />
      <Caption name="lb_title" text="恭喜获得" size={52} color="#FFE27A" />
    </node>
    <List name="list" type="grid" gapX={20} gapY={34} padding={12} item={<Item size={130} showName />} itemComponent="BaseItem" />
    <Caption text="点击任意空白地方关闭" size={22} y={-330} />
  </node>
);
