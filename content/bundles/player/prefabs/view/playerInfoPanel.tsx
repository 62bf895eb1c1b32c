import { INK, SOFT_INK } from '#content/parts/palette';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { IconTile } from '#parts/Pieces';
import { PlayerHead } from '#parts/PlayerHead';
import { Text } from '#parts/Text';

function Line({ name, text, y }: { name: string; text: string; y: number }) {
  return (
    <node y={y}>
      <Text text={text} size={24} color={SOFT_INK} x={-250} align="left" />
      <Text name={name} size={24} color={INK} x={250} align="right" />
    </node>
  );
}

export default (
  <Panel name="playerInfoPanel" title="个人信息" width={640} height={760}>
    <PlayerHead size={130} x={-220} y={240} />
    <node name="btn_changeAvatar" x={-170} y={190} width={56} height={56} GameButton={{}}>
      <Picture source="shuzhi/item_camera" width={48} height={48} />
    </node>
    <Text name="lb_name" size={34} color={INK} x={-130} y={265} align="left" />
    <node name="btn_changeName" x={240} y={265} width={60} height={60} GameButton={{}}>
      <Picture source="shuzhi/item_pencil" width={48} height={48} />
    </node>
    <Text name="lb_server" size={24} color={SOFT_INK} x={-130} y={215} align="left" />
    <Surface piece="card" width={560} height={230} y={35}>
      <Line name="lb_fightCap" text="战力：" y={78} />
      <Line name="lb_guildName" text="联盟：" y={26} />
      <Line name="lb_riskPass" text="最高通关：" y={-26} />
      <Line name="lb_id" text="ID：" y={-78} />
    </Surface>
    <Surface piece="inset" width={560} height={230} y={-215} />
    <node name="gp_buttons" width={510} height={200} y={-215} Layout={{ type: 'grid', gapX: 37, gapY: 14 }}>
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
  </Panel>
);
