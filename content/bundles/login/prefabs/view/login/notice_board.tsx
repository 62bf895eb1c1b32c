import { KIT } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { CloseButton, Title } from '#parts/Panel';
import { IconTile } from '#parts/Pieces';
import { Text } from '#parts/Text';

/** Its kinds have different heights: everything hangs on an edge. */
export default (
  <node name="notice_board" width={640} height={800}>
    <node name="img_panel" width={640} height={800} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }} GameSprite={{ source: `${KIT}/panel`, type: 'sliced' }} />
    <node width={420} height={82} Widget={{ top: -38, centerX: 0 }}>
      <Title width={420} />
    </node>
    <node name="ScrollListView" width={540} height={550} Widget={{ top: 76, centerX: 0 }} Mask={{}} ScrollView={{}}>
      <node name="list" width={540} height={550} ListView={{ itemComponentName: 'SelectFilterItemDataComponent' }}>
        <node name="content" width={540} y={275} anchorY={1} Layout={{ type: 'column', fit: true }}>
          <node name="item" width={540} Layout={{ type: 'column', fit: true }}>
            <Text name="text" size={24} align="left" x={-270} width={540} bold={false} />
          </node>
        </node>
      </node>
    </node>
    <node name="gp_buttons" width={580} height={80} Widget={{ bottom: 40, centerX: 0 }} Layout={{ type: 'row', gapX: 30, align: 'center' }}>
      <BigButton name="btn_reject" text="拒绝" color="blue" width={230} />
      <BigButton name="btn_sure" text="同意" width={230} />
    </node>
    <node name="gp_close" width={72} height={72} Widget={{ top: -20, right: -14 }}>
      <CloseButton />
    </node>
    <node name="gp_zone" width={90} height={90} Widget={{ top: -44, right: -16 }}>
      <IconTile name="btn_zone" icon="shuzhi/item_globe-showing-asia-australia" text="切换地区" />
    </node>
  </node>
);
