/*
 * Builds the scene of the guild's fight against a boss as a tug of war: the boss at the upper
 * right, the next one half behind the wall, and the ranked members along the rope below, with a
 * waiting crowd behind them. `member` is the template for the rank list, and `WAITING` gives the
 * fixed places of the crowd. The fight buttons are pinned to the bottom edge; the title, the side
 * buttons and the boss's blood bar are pinned to the top.
 */
import { CostButton } from '#parts/Button';
import { List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar, IconTile } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { TeamChoice } from '#parts/TeamChoice';
import { Caption, Text } from '#parts/Text';

/**
 * Folder of the scene's own pictures. The small icons come from `shuzhi` instead.
 */
const UI = 'guild/new_ui/boss';

/** A member on the rope, with the cloth that tells his place. */
const member = (
  <node width={700} height={54} GuildTranscriptRankItem={{}}>
    <node name="gp_cloth">
      <Picture name="img_cloth" anchorX={0} x={46} />
    </node>
    <node name="gp_text">
      <Text name="lb_rank" size={38} color="#6B4423" width={56} height={50} />
      <Text name="lb_name" size={22} color="#6B4423" align="left" x={34} y={17} width={168} height={46} />
      <Picture source="shuzhi/item_crossed-swords" width={28} height={28} x={46} y={-18} />
      <Text name="lb_hurt" size={25} color="#6B4423" align="left" x={66} y={-18} width={124} height={34} />
    </node>
    <node name="figure" width={10} height={10} anchorY={0} y={-46} scale={0.62} RoleSpine={{ defaultAnimation: 'gongji' }} />
  </node>
);

/** Those behind first. */
const WAITING: [x: number, y: number, scale: number][] = [[-210, 46, 0.72], [204, 50, 0.72], [-96, 30, 0.8], [100, 26, 0.8], [-286, 0, 0.9], [286, 2, 0.9], [
  -164,
  -12,
  0.96,
], [170, -14, 0.96]];

/**
 * Completes the icon's path, so 'scroll' becomes 'shuzhi/item_scroll'. The two tools share x -304
 * and stand 104 apart, at y 6 and -98.
 */
const tool = (name: string, icon: string, text: string, y: number) => <IconTile name={name} x={-304} y={y} icon={`shuzhi/item_${icon}`} text={text} />;

/**
 * Depth follows the order of the children: the wall is drawn after gp_next and hides its lower
 * part, while the boss comes after the wall and the rope. Waiting figures right of the middle get
 * a negative `scaleX`, so both sides mirror each other: the one at x 204 has 0.72 and -0.72, the
 * one at -210 keeps 0.72 for both. The rank list follows and covers them. Its rows are 54 high,
 * but a figure's feet are at -46, 19 below the row's edge, so figures reach into neighbouring
 * rows. gp_empty is drawn over the list and starts switched on.
 */
export default (
  <Screen name="guildTranscriptMainView">
    <Picture source={`${UI}/sky`} anchorY={1} y={720} />
    <node name="gp_next" x={-164} y={160}>
      <node name="next_model" scale={0.95} RoleSpine={{ defaultAnimation: 'daiji' }} />
      <Caption text="? ? ?" size={34} outlineColor="#0F3450" y={150} />
      <Surface piece="btn_small_yellow" x={94} y={26} width={70} height={54} angle={6} />
      <Caption name="next_lb" size={32} x={94} y={28} angle={6} width={60} height={44} />
    </node>
    <Picture source={`${UI}/wall`} anchorY={1} y={164} />
    <Picture source={`${UI}/rope`} anchorY={1} y={174} />
    <node name="boss_model" x={210} y={146} scale={1.9} scaleX={-1.9} RoleSpine={{ defaultAnimation: 'daiji' }} />
    <node name="gp_waiting" y={-410}>
      {WAITING.map(([x, y, scale]) => (
        <node width={80} height={110} anchorY={0} x={x} y={y} scale={scale} scaleX={x > 0 ? -scale : scale} RoleSpine={{ defaultAnimation: 'daiji' }} />
      ))}
    </node>
    <List name="rank_list" y={-188} width={716} height={560} gap={0} padding={40} item={member} />
    <node name="gp_empty" y={-32}>
      <Surface piece="pill_dark" width={560} height={64} y={-40} />
      <Text text="绳子还没有人拉，你来第一个！" size={28} color="#FFE9C8" width={520} height={60} y={-40} />
    </node>
    <node width={720} height={214} Widget={{ bottom: 0, left: 0, right: 0 }}>
      <Picture source={`${UI}/ground`} y={20} />
      <node name="_bottomBtnsLayoutNode" width={700} height={200}>
        <Caption name="times_lb" size={22} x={130} y={84} width={300} height={30} color="#FFE9C8" />
        <CostButton name="challenge_btn" text="挑 战" size={44} width={330} height={106} x={130} y={4} />
        <TeamChoice x={-84} y={4} />
      </node>
      <node name="_btn_ad_box" x={-244} y={4}>
        <node name="_btn_ad" width={210} height={92} GameButton={{}}>
          <Surface piece="btn_blue" width={210} height={92} />
          <Picture source="shuzhi/item_television" width={52} height={52} x={-70} y={2} />
          <Caption text="额外挑战" size={26} outlineColor="#1D4A86" x={26} y={18} width={130} height={36} />
          <Caption name="_btn_adv_label" size={24} outlineColor="#1D4A86" x={26} y={-16} width={130} height={34} />
        </node>
        <Text name="_lb_ad1" size={20} color="#E3D4F7" y={-64} width={226} height={30} />
        <node y={62}>
          <Text name="_lb_ad2" size={20} color="#E3D4F7" width={226} height={30} />
        </node>
      </node>
    </node>
    <node width={720} height={320} Widget={{ top: 0, left: 0, right: 0 }}>
      <Title text="联盟首领" width={256} y={110} />
      <node name="help_btn" width={72} height={72} x={-308} y={108} GameButton={{}}>
        <Picture source="resources/ui/kit/help" />
      </node>
      <CloseButton name="back_btn" x={308} y={108} />
      {tool('reward_btn', 'wrapped-gift', '奖励', 6)}
      {tool('boss_list_btn', 'scroll', '首领', -98)}
      <node x={-74} y={8}>
        <Surface piece="pill_red" width={346} height={98} />
        <Caption name="boss_name_lb" size={30} outlineColor="#540C18" align="left" x={-154} y={22} width={200} height={42} />
        <Caption name="boss_level_lb" size={25} color="#FFF0A8" outlineColor="#540C18" align="right" x={154} y={21} width={100} height={36} />
        <Bar name="blood_pro" width={302} height={24} y={-16} dark />
        <Caption name="boss_blood_lb" size={25} y={-15} width={120} height={32} />
      </node>
    </node>
  </Screen>
);
