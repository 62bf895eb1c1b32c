import { INK, KIT, OUTLINE, SOFT_INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { BigButton } from '#parts/Button';
import { List } from '#parts/List';
import { Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar, RedDot } from '#parts/Pieces';
import { ResourceBar } from '#parts/ResourceBar';
import { Screen } from '#parts/Screen';
import { Stars } from '#parts/Stars';
import { Caption, Text } from '#parts/Text';

const MENU = 112;

function Growth() {
  return (
    <node name="upLevelBtn" width={168} height={80} x={236} y={-16}
      ColorCostBtnComponent={{ notEnoughColor: '#FF9A8A', offsetX: 16 }} LongTouchButtonComponent={{}}>
      <Surface name="spriteBg" piece="btn_yellow" width={168} height={80} />
      <Caption name="label" size={28} y={4} width={150} height={60} />
      <node name="costNode" y={46}>
        <Surface name="costBg" piece="pill_brown" width={140} height={36} />
        <Picture name="costIcon" width={32} height={32} />
        <Caption name="costNum" size={22} />
      </node>
      <RedDot name="upLevelRed" x={76} y={32} />
    </node>
  );
}

/** He is a little taller than his photo. */
const photo = (
  <node width={688} height={172}>
    <Picture name="itemBg" width={688} height={172} />
    <Picture name="some_bg" source="shuzhi/item_paw-prints" width={116} height={116} x={78} y={4} opacity={26} />
    <node name="hero_icon" x={-244} y={-38} width={180} height={170} anchorY={0} scale={0.88} RoleSpine={{ defaultAnimation: 'daiji' }} />
    <Stars name="heroStart" x={-242} y={-54} size={26} />
    <Caption name="heroName" size={30} x={-100} y={46} align="left" width={240} height={42} />
    <Picture name="power" source={`${KIT}/icon_power`} width={32} height={32} x={-84} y={5} />
    <node name="fightNum" anchorX={0} x={-62} y={5} MathLabel={{ fontSize: 25, align: 'left', color: INK }} />
    <Bar name="levelBar" width={210} height={24} x={5} y={-38} />
    <node name="record" x={-92} y={-38} anchorX={0} height={30} Layout={{ type: 'row', fit: true, gapX: 14 }}>
      <node height={30} Layout={{ type: 'row', fit: true }}>
        <node name="levelNum" anchorX={0} MathLabel={{ prefix: 'Lv.', fontSize: 23, align: 'left', outlineWidth: 3, outlineColor: OUTLINE }} />
        <Caption name="levelNum2" size={19} align="left" />
      </node>
      <Text name="self_lb" size={23} color={SOFT_INK} align="left" />
    </node>
    <Growth />
    <RedDot name="upStarRed" x={-324} y={64} />
    <node name="upSectionEffect" x={-238} y={-20} GameSpine={{ source: 'resources/spine/new_ui/ui_sjcg/ui_sjcg' }} />
  </node>
);

export default (
  <Screen name="heroMainView">
    <Picture source="hero/new_ui/stage/lodge" width={720} height={1680} />
    <node width={720} height={100} Widget={{ top: 0, left: 0, right: 0 }}>
      <Title caption="title" text="宠 物" width={220} />
      <ResourceBar x={190} width={300} />
    </node>
    {pinned({ top: 88, bottom: MENU + 112, left: 0, right: 0 }, <List name="cards" gap={16} padding={30} item={photo} />)}
    <node width={720} height={100} Widget={{ bottom: MENU + 8, left: 0, right: 0 }} Layout={{ type: 'row', gapX: 18, align: 'center' }}>
      <BigButton name="heroBtn" text="宠物" color="orange" width={212} />
      <BigButton name="formationBtn" text="布阵" color="blue" width={212} />
      <BigButton name="handBookBtn" text="图鉴" color="purple" width={212} />
    </node>
  </Screen>
);
