import { INK, KIT, SOFT_INK } from '#content/parts/palette';
import { StackedPanel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { IconTile } from '#parts/Pieces';
import { PlayerHead } from '#parts/PlayerHead';
import { Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

function Line({ name, text, y }: { name: string; text: string; y: number }) {
  return (
    <node y={y}>
      <Text text={text} size={24} color={SOFT_INK} x={-250} align="left" />
      <Text name={name} size={24} color={INK} x={250} align="right" />
    </node>
  );
}

function Edit({ icon, ...place }: NodeProperties & { icon: string }) {
  return (
    <node width={52} height={54} {...place} GameButton={{}}>
      <Surface piece="btn_small_yellow" width={52} height={54} />
      <Picture source={`shuzhi/item_${icon}`} width={34} height={34} y={2} />
    </node>
  );
}

/** As high as the rows of buttons that the player has. */
export default (
  <StackedPanel name="playerInfoPanel" title="个人信息" width={640} gap={18}>
    <node width={560} height={136}>
      <PlayerHead size={124} x={-216} y={-2} />
      <Edit name="btn_changeAvatar" icon="camera" x={-158} y={-44} />
      <Text name="lb_name" size={34} color={INK} x={-136} y={22} align="left" width={330} height={46} />
      <Edit name="btn_changeName" icon="pencil" x={252} y={22} />
      <Text name="lb_server" size={24} color={SOFT_INK} x={-136} y={-26} align="left" />
    </node>
    <Surface piece="card" width={560} height={230}>
      <Line name="lb_fightCap" text="战力：" y={78} />
      <Line name="lb_guildName" text="联盟：" y={26} />
      <Line name="lb_riskPass" text="最高通关：" y={-26} />
      <Line name="lb_id" text="ID：" y={-78} />
    </Surface>
    <node
      name="gp_buttons"
      width={560}
      GameSprite={{ source: `${KIT}/inset`, type: 'sliced' }}
      Layout={{ type: 'grid', fit: true, gapX: 34, gapY: 14, paddingLeft: 32, paddingTop: 22, paddingBottom: 16 }}
    >
      <IconTile name="btn_announce" icon="shuzhi/item_loudspeaker" text="公告" />
      <IconTile name="btn_setting" icon="shuzhi/item_gear" text="设置" />
      <IconTile name="btn_switchServer" icon="shuzhi/item_globe-with-meridians" text="选服" />
      <IconTile name="btn_kefu" icon="shuzhi/item_headphone" text="客服" />
      <IconTile name="btn_giftCode" icon="shuzhi/item_ticket" text="礼包码" />
      <IconTile name="btn_liveSteam" icon="shuzhi/item_television" text="直播福利" />
      <IconTile name="btn_bindPhone" icon="shuzhi/item_mobile-phone" text="手机绑定" />
      <IconTile name="btn_collect" icon="shuzhi/item_star" text="收藏" />
      <IconTile name="btn_go_bind" icon="shuzhi/item_link" text="계정 연동" />
    </node>
  </StackedPanel>
);
