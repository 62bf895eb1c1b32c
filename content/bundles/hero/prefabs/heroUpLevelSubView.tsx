import { SOFT_INK } from '#content/parts/palette';
import { AttrRow, AwakeSkillIcon, GrowthButton } from '#parts/Growth';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';

/** The middle of the panel below the hero lies at the origin. */
export default (
  <node name="heroUpLevelSubView" width={692} height={560}>
    <node name="upLevelEffect" y={352} scaleX={0.9} scaleY={0.26} GameSpine={{ source: 'resources/spine/new_ui/ui_sjcg/ui_sjcg' }} />
    <Picture name="professionIcon" width={56} height={56} x={-292} y={210} />
    <Text text="等级" size={24} color={SOFT_INK} x={-252} y={210} align="left" width={76} height={34} />
    <Text name="heroLevel" size={42} color="#E8601E" x={-176} y={212} align="left" width={90} height={52} />
    <Bar name="levelBar" width={316} height={22} x={70} y={210} />
    <Caption name="levelNum" size={22} x={70} y={210} />
    <node name="heroAllAttrBtn" width={80} height={80} x={288} y={210} GameButton={{}}>
      <Surface piece="btn_small_blue" width={72} height={58} />
      <Picture source="shuzhi/item_clipboard" width={40} height={40} y={3} />
    </node>
    <node name="skinBtn" width={96} height={104} x={-290} y={372} GameButton={{}}>
      <Surface piece="tile" width={84} height={84} y={8} />
      <Picture source="shuzhi/item_kimono" width={62} height={62} y={12} />
      <Caption text="衣柜" size={22} y={-34} />
    </node>
    <Items name="heroAttrs" type="grid" gapX={12} gapY={10} width={640} height={160} y={82} item={<AttrRow width={314} gain />} />
    <Items name="heroSkills" gap={38} align="center" width={640} height={96} y={-66} item={<AwakeSkillIcon size={92} />} />
    <GrowthButton name="upLevelBtn" x={138} y={-190} />
    <Text name="owned" size={22} color={SOFT_INK} x={-185} y={-216} width={230} height={30} />
    <Text name="maxLevelTips" text="狗将已满级" size={32} y={-190} active={false} />
  </node>
);
