/*
 * Lays out a flying game: the player holds the screen to make a balloon rise, lets go to sink,
 * gathers lanterns and throws melons at what is in the way. `FlightScene` sits on the node that
 * holds the clouds, the tail, the things and the balloon, drawn in this order. The touch area lies
 * over the scene but under the throw button, which so keeps its own taps. Lobby and corners come
 * last and cover the game.
 */
import { themed } from '#content/parts/themed';
import { GameCorners, GameLobby } from '#parts/Games';
import { Title } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

/**
 * Folder of the flight's own art; clouds and the button's ground come from elsewhere.
 */
const ART = 'activity/new_ui/flight';
/**
 * A faint cloud. The four in the scene are two pairs: -200 and 140 return at 520 and 860, 720
 * further on, with the same heights and sizes. Sliding `clouds` by 720 thus shows the same sky
 * again, and can start over without a jump; moving one cloud alone would break this.
 */
const cloud = (x: number, y: number, scale: number) => <Picture source="shuzhi/item_cloud" width={180} height={180} x={x} y={y} scale={scale} opacity={60} />;

/**
 * Inside `balloon` the rider comes between balloon and basket, so the basket hides his feet.
 * `templates` is inactive, which keeps the patterns for things, bursts and tips out of sight.
 */
export default themed('festival', (
  <Screen name="ActView6017">
    <Picture source={`${ART}/river`} width={720} height={1600} />
    <node name="scene" FlightScene={{}}>
      <node name="clouds">{cloud(-200, 300, 1)}{cloud(140, 60, 1.4)}{cloud(520, 300, 1)}{cloud(860, 60, 1.4)}</node>
      <node name="tail" />
      <node name="things" />
      <node name="balloon">
        <Picture source={`${ART}/balloon`} width={260} height={300} anchorY={0.033} y={-20} />
        <node y={-36} scale={0.9} GameSpine={{ source: 'model/ZZ_skin_02/ZZ_skin_02', defaultAnimation: 'daiji' }} />
        <Picture source={`${ART}/basket`} width={150} height={90} y={-44} />
      </node>
      <node name="templates" active={false}>
        <Picture name="thing" width={80} height={80} />
        <Picture name="burst" source={`${ART}/burst`} width={170} height={170} />
        <Caption name="flyTip" size={40} color="#FFF08A" />
      </node>
    </node>
    <node name="touchNode" width={720} height={1280} Widget={{ top: 0, bottom: 0 }} />
    <node width={720} height={250} Widget={{ bottom: 0 }}>
      <Picture source={`${ART}/drum`} width={250} height={90} x={-232} y={-54} />
      <node name="heroDynamicModel" x={-232} y={-26} GameSpine={{}} />
      <node name="lb_hint" x={10} y={-30}>
        <Caption text="按住上升" size={32} y={22} width={220} height={44} />
        <Caption text="松手下降" size={26} color="#BFE6FF" y={-22} width={220} height={36} />
      </node>
      <node name="btn_throw" width={164} height={164} x={258} y={-8} GameSprite={{ source: 'gameHall/ui/round' }} GameButton={{}}>
        <Picture name="img_melon" width={90} height={90} y={22} />
        <Caption name="lb_melons" size={27} y={-44} width={140} height={38} />
      </node>
    </node>
    <node width={720} height={200} Widget={{ top: 100 }}>
      <Picture source={`${ART}/lantern_0`} width={100} height={108} x={-290} y={40} />
      <Caption name="lb_score" size={56} color="#FFF08A" align="left" x={-236} y={42} outline={8} />
    </node>
    <node width={720} height={90} Widget={{ top: 12 }}>
      <Title text="飞天花灯" width={256} />
    </node>
    <GameLobby title="飞天花灯" hint="按住屏幕上升，松手下降。一路收花灯，挡路的就用西瓜砸！" />
    <GameCorners />
  </Screen>
));
