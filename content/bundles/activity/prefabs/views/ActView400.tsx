import { Page } from '#parts/Activity';
import { PriceButton } from '#parts/Events';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/** A ferry has landed: whose shapes stand behind its panes comes ashore for a ticket. */
export default (
  <Page name="ActView400">
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture source="activity/new_ui/400/ferry" anchorY={1} />
      <Text text="暖 灯 号" size={29} color="#2A3A7A" y={-17} width={200} height={36} />
      <node x={-252} y={-560} scale={0.9} GameSpine={{ source: 'model/hero_40/hero_40', defaultAnimation: 'cheer' }} />
      <node x={226} y={-572} scale={0.74} GameSpine={{ source: 'model/summoner_1/summoner_1', defaultAnimation: 'cheer' }} />
      <Text text="欢迎你！" size={31} color="#A82A3A" y={-356} x={252} width={140} height={42} />
      <Surface piece="pill_dark" width={300} height={44} y={-548}>
        <Caption name="lb_desc_1" text="本次航班载客" size={25} color="#FFE9B0" align="right" x={46} width={180} height={34} />
        <Caption name="lb_desc_0" size={27} color="#FFE27A" align="left" x={58} width={84} height={36} />
      </Surface>
    </node>
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <node width={800} height={176} y={88} GameSprite={{ source: 'resources/ui/kit/card', type: 'sliced', color: '#2A1848' }} />
      <PriceButton name="btn_1" text="招募1次" color="blue" x={-174} y={112} />
      <PriceButton name="btn_10" text="招募10次" x={174} y={112} />
      <Caption name="lb_title" text="一张船票，接来新朋友或他的礼物" size={25} color="#F4E6FF" y={28} width={460} height={36} />
      <node x={-316} y={28} width={80} height={56} name="btn_help" CommonButtonComponent={{}}>
        <Picture source="resources/ui/kit/help" width={48} height={48} />
      </node>
    </node>
  </Page>
);
