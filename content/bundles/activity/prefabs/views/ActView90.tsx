/*
 * Presents an offer as a bouquet: a hero above, rewards set on flowers in the middle, and the
 * price and remaining time on the paper below.
 */
import { List } from '#parts/List';
import { PriceButton, Stall, StayPill, Thing } from '#parts/Offers';
import { CloseButton } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { TabBar } from '#parts/TabBar';
import { Caption } from '#parts/Text';

/**
 * Folder of the light, leaves, flowers and paper.
 */
const FLOWERS = 'activity/new_ui/90';

/**
 * The hero is anchored at its feet at y 60 and drawn before the leaves, which reach up to 20 + 230
 * = 250 and so hide its lower part. The paper comes after the list and must stay before the button
 * and the time, or it would cover them.
 */
export default (
  <Stall name="ActView90" light={`${FLOWERS}/light`}>
    <Caption text="恭喜恭喜！" size={70} outline={9} color="#FFE27A" outlineColor="#8A0F44" y={540} width={520} height={100} />
    <node name="heroDynamicModel" width={340} height={420} anchorY={0} y={60} scale={1.9} HeroDynamicModel={{}} />
    <Caption name="lb_reason" size={38} outline={6} color="#FFF3D9" y={462} width={640} height={56} />
    <Picture source={`${FLOWERS}/leaves`} width={660} height={460} y={20} />
    <List
      name="list_reward"
      type="grid"
      width={612}
      height={250}
      gap={10}
      padding={6}
      y={-6}
      item={<Thing width={196} height={236} icon={84} iconY={24} grounds={`${FLOWERS}/flower`} label={{ y: -88 }} labelWidth={186} plain />}
    />
    <Picture source={`${FLOWERS}/paper`} width={660} height={560} y={-374} />
    <PriceButton name="btn_buy" y={-256} width={290} />
    <StayPill text="花期还剩" name="lb_time" y={-166} />
    <TabBar name="tabbar" width={560} y={396} />
    <CloseButton x={310} y={584} />
  </Stall>
);
