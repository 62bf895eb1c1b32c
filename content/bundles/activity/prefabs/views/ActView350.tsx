/*
 * Shows a grid of windows with red packets above a street scene where two characters greet the
 * player. The grid stretches between the top and the street, and the street block holds the packet
 * contents, the help button and the button for taking everything. Templates give the layout, while
 * nodes without a source wait for their pictures.
 */
import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

const PACKETS = 'activity/new_ui/350';

/**
 * The head is masked to 100 by 96, so a 98 square portrait loses a thin strip at its top and
 * bottom. The sill is drawn after the head and covers its lower edge, and the taken caption comes
 * last so that it reads across the packet.
 */
const giver = (
  <node width={172} height={186} ActView350Item={{}}>
    <Picture name="img_window" width={172} height={130} y={28} />
    <node name="gp_head" width={100} height={96} y={28} Mask={{}}>
      <Picture name="img_head" width={98} height={98} />
    </node>
    <Picture source={`${PACKETS}/sill`} width={160} height={28} y={-26} />
    <Picture name="img_packet" source={`${PACKETS}/packet`} width={80} height={92} y={-62} />
    <Caption name="lb_taken" text="已领取" size={22} outline={3} color="#E2D8F6" y={-58} />
  </node>
);

/**
 * The list stops 352 above the bottom while the street is 360 high, so the two overlap by 8 and
 * the street, drawn later, hides the seam. The greeter has a fixed model, but the captain's
 * RoleSpine has no source and needs one set before anything appears. The captain is mirrored by
 * its negative scaleX.
 */
export default (
  <Page name="ActView350">
    {pinned({ top: -6, centerX: 0 }, <Picture source={`${PACKETS}/wall`} width={720} height={1100} />)}
    {pinned({ top: 6, bottom: 352, centerX: 0 }, <List name="list_givers" type="grid" width={712} height={392} gap={4} padding={8} item={giver} />)}
    {pinned({ bottom: 0, centerX: 0 }, (
      <node width={720} height={360}>
        <Picture source={`${PACKETS}/street`} width={720} height={360} />
        <node
          name="greeter"
          width={120}
          height={150}
          anchorY={0}
          x={-160}
          y={-10}
          scale={1}
          RoleSpine={{ source: 'model/hero_4/hero_4', defaultAnimation: 'daiji' }}
        />
        <node name="captain" width={120} height={150} anchorY={0} x={240} y={-10} scaleX={-0.96} scaleY={0.96} RoleSpine={{ defaultAnimation: 'daiji' }} />
        <node x={52} y={112}>
          <Surface piece="bubble" width={214} height={60} />
          <Text text="压岁钱，拿好！" size={23} color="#4A2C3A" width={200} height={40} />
        </node>
        <Caption text="每个红包里" size={24} outline={3} x={-250} y={-48} />
        <Items name="list_inside" width={360} height={66} x={20} y={-48} gap={16} item={<Item size={64} />} />
        <node name="btn_help" width={80} height={80} x={-314} y={-128} GameButton={{}}>
          <Picture source="resources/ui/kit/help" width={60} height={60} />
        </node>
        <BigButton name="btn_all" text="全部收下" width={590} height={84} size={36} x={38} y={-128} />
      </node>
    ))}
  </Page>
);
