import { KIT, SOFT_INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { AttrRow, AwakeSkillIcon } from '#parts/Growth';
import { Items } from '#parts/List';
import { CloseButton, Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { STAMPS } from '#parts/StampBook';
import { Stars } from '#parts/Stars';
import { Caption, Text } from '#parts/Text';

/** A letter with a picture postcard in it: he steps out of it. */
export default (
  <Panel name="handBookHeroDetailView" title="英雄详情" closable={false} width={660} height={1130}>
    <Picture source={`${STAMPS}/postcard`} width={616} height={430} y={272} />
    <node name="heroDynamicModel" width={300} height={330} anchorY={0} x={-40} y={104} scale={1.95} HeroDynamicModel={{}} />
    <node name="heroQualityItem" width={116} height={48} x={-232} y={442} GameSprite={{ type: 'sliced' }}>
      <Caption name="qualityName" size={25} width={104} height={36} />
    </node>
    <Surface piece="pill_red" width={190} height={50} x={196} y={104}>
      <Picture source={`${KIT}/icon_power`} width={44} height={44} x={-68} />
      <Caption name="heroFight" size={27} x={16} width={126} height={36} />
    </Surface>
    <Picture name="hero_name_bg" width={384} height={68} y={44} />
    <Caption name="heroName" size={34} y={45} width={290} height={46} />
    <Stars name="heroStarBig" y={92} size={48} />
    <node y={-14} width={560} height={44} Layout={{ type: 'row', gapX: 10, align: 'center' }}>
      <Picture name="professionIcon" width={42} height={42} />
      <Text name="heroProfessionTxt" size={24} color={SOFT_INK} />
      <Text name="heroLevel" size={28} color="#C8501E" />
    </node>
    <Text name="lb_story" size={22} color={SOFT_INK} y={-62} width={580} height={56} />
    <Items name="heroAttrs" type="grid" gapX={10} gapY={8} width={600} height={156} y={-176} item={<AttrRow width={290} height={72} />} />
    <Items name="heroSkills" gap={18} align="center" width={600} height={100} y={-324} item={<AwakeSkillIcon size={92} />} />
    <Surface piece="inset" width={600} height={88} y={-456}>
      <Text name="lb_where" size={24} align="left" x={-278} width={386} height={60} />
      <SmallButton name="btn_way" text="去看看" width={150} height={66} x={212} />
    </Surface>
    <CloseButton name="closeBtn" x={308} y={549} />
  </Panel>
);
