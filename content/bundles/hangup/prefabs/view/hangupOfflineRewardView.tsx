/*
 * Lays out the idle reward screen: a sleeping team around a bowl, the accumulated time, the
 * rewards, and the buttons to claim them or get more. The beds come from a table, and a bed right
 * of the centre is mirrored by a negative scaleX: x 308 with scale 0.92 gets scaleX -0.92. Neither
 * the sleepers nor the bowl name a model here, only an animation, so the model has to be set from
 * outside.
 */
import { BigButton } from '#parts/Button';
import { CheckBox } from '#parts/CheckBox';
import { Item } from '#parts/Item';
import { List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/**
 * Folder of the meadow and moon pictures; the hour picture has no source and starts inactive.
 */
const NIGHT = 'hangup/new_ui/night';
/**
 * Used for two snores, one on each side of the bowl at x -196 and 196; they do not belong to
 * gp_team and so do not follow a single sleeper.
 */
const SNORE = 'hangup/new_spine/snore/snore';

/** Where the team sleeps, each turned towards the bowl. Places in front are taken first. */
const BEDS: [x: number, y: number, scale: number][] = [[-166, 84, 0.84], [308, 64, 0.92], [-306, 62, 0.92], [236, -52, 1.24], [-226, -54, 1.24]];

/**
 * A small button with a picture and a caption below it, used for friend help and for buying time.
 */
function Offer({ icon, text, ...place }: NodeProperties & { icon: string; text: string }) {
  // The caller's name, place and active flag go on the button node itself, so hiding an offer
  // hides its picture and caption too. GameButton follows the spread and cannot be replaced by a
  // caller.
  return (
    <node width={88} height={104} {...place} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Surface piece="tile" width={84} height={88} y={8} />
      <Picture source={icon} width={58} height={58} y={14} />
      <Caption text={text} size={22} outline={4} y={-38} width={110} height={32} />
    </node>
  );
}

/**
 * The advert box, the subscription box and both offers start inactive, so none of them shows until
 * something switches it on. The advert box is a surface holding its texts and button, so one
 * switch covers them all. The list brings its own emptyTip for the time before there are rewards.
 * Title and close button hang from a node of height 0 pinned to the top, so they keep their
 * distance from the screen edge.
 */
export default (
  <Screen name="hangupOfflineRewardView">
    <Picture source={`${NIGHT}/meadow`} width={720} height={1600} />
    <node name="gp_sky" y={246}>
      <Picture name="hour" active={false} />
      <Picture name="moon" source={`${NIGHT}/moon`} scale={0.72} />
    </node>
    <Caption text="已累积产出：" size={27} y={426} outline={4} />
    <Caption name="countdownLb" text="00:00:00" size={66} color="#FFF0A8" outline={8} y={370} />
    <Caption name="lb_curTime" text="00:00:00" size={26} color="#C9D2FF" outline={4} y={320} />
    <node name="gp_team">
      {BEDS.map(([x, y, scale]) => <node x={x} y={y} scale={scale} scaleX={x > 0 ? -scale : scale} RoleSpine={{ defaultAnimation: 'shuijiao' }} />)}
    </node>
    <node x={-196} y={116} GameSpine={{ source: SNORE, defaultAnimation: 'daiji' }} />
    <node x={196} y={112} GameSpine={{ source: SNORE, defaultAnimation: 'daiji' }} />
    <node name="sp_bowl" y={16} scale={1.5} GameSpine={{ defaultAnimation: 'daiji' }} />

    <node name="gp_reward" y={-84}>
      <Surface piece="btn_small_orange" width={250} height={46} />
      <Caption text="累积产出资源" size={26} y={2} width={230} height={36} />
      <List
        name="ScrollView_reward"
        type="grid"
        width={640}
        height={262}
        gap={14}
        padding={8}
        y={-160}
        item={<Item size={112} />}
        empty={<Caption name="emptyTip" text="大家刚刚睡下，过一会儿再来看看" size={26} outline={4} y={30} width={560} />}
      />
    </node>

    <Surface name="btn_ad_box" piece="panel" width={680} height={96} y={-424} active={false}>
      <Picture source="shuzhi/item_clapper-board" width={60} height={60} x={-290} y={4} />
      <Text name="lb_ad1" size={27} align="left" x={-244} y={4} width={380} height={40} />
      <node name="btn_ad" width={168} height={76} x={236} y={6} GameButton={{}}>
        <Surface piece="btn_green" width={168} height={76} />
        <Caption name="btn_adv_label" text="(3/3)" size={30} y={3} />
      </node>
      <Caption name="lb_ad2" size={22} y={64} />
    </Surface>
    <BigButton name="blueButton" text="一键领取" size={46} width={420} height={100} y={-526} />
    <CheckBox name="toggle_subscript" text="订阅离线收益" size={24} color="#FFFFFF" y={-606} active={false} />
    <Offer name="btn_firendAdd" icon="shuzhi/item_handshake" text="好友助力" x={-304} y={228} active={false} />
    <Offer name="btn_buyTime" icon="shuzhi/item_alarm-clock" text="永久加钟" x={304} y={228} active={false} />
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Title text="挂机奖励" width={260} y={-56} />
      <CloseButton x={308} y={-54} />
    </node>
  </Screen>
);
