/*
 * Lays out a matching game: a mirrored boss above, a bubble showing the animal it fears, and a
 * diamond board below on which pieces are lined up. `pieces`, `marks` and the board's picture
 * share the origin y = 178 near the diamond's top, so a cell has the same coordinates in each;
 * shifting one alone would part the pieces from the board. Marks come after the pieces and are
 * half transparent, so the piece below stays visible. Pieces are made after `piecePrefab`, kept in
 * an inactive node. Blow and damage stay hidden until a hit, and lobby and corners come last, over
 * everything.
 */
import { themed } from '#content/parts/themed';
import { GameCorners, GameLobby } from '#parts/Games';
import { Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

/**
 * Folder of the game's art. `feared` starts with `piece_0` from here until another animal is set.
 */
const ART = 'activity/new_ui/chess';

/** Time and score stand in the corners that the diamond leaves free. */
export default themed('festival', (
  <Screen name="ChessView">
    <Picture source={`${ART}/square`} width={720} height={1600} />
    <node name="boss" x={60} y={-20} scale={1.9}>
      <node name="heroModel" scaleX={-1} GameSpine={{ source: 'model/creep_42000115/creep_42000115', defaultAnimation: 'daiji' }} />
    </node>
    <node x={-210} y={300}>
      <Surface piece="bubble" width={140} height={168} />
      <Picture name="feared" source={`${ART}/piece_0`} width={92} height={100} y={24} />
      <Caption text="弱点" size={24} y={-46} />
    </node>
    <node name="board" width={720} height={520} y={-330} ChessBoard={{}}>
      <Picture source={`${ART}/board`} width={740} height={500} anchorY={0.952} y={178} />
      <node name="pieces" y={178} />
      <node name="marks" y={178}>
        <Picture name="chosen" source={`${ART}/chosen`} width={150} height={96} opacity={150} active={false} />
      </node>
      <node name="templates" active={false}>
        <node name="piecePrefab" width={120} height={130} anchorY={0.2} GameSprite={{}} ChessItem={{}} />
      </node>
    </node>
    <Picture name="blow" source={`${ART}/blow`} width={220} height={220} x={30} y={130} active={false} />
    <node
      name="damage"
      x={190}
      y={330}
      active={false}
      ActView337DamageComp={{}}
      GameLabel={{ string: '', fontSize: 88, color: '#FFC21F', bold: true, outlineWidth: 9, outlineColor: '#7A1028' }}
    />
    <node width={720} height={200} Widget={{ top: 100 }}>
      <Caption text="伤害" size={27} color="#FFE9C8" align="left" x={-336} y={60} />
      <Caption name="lb_score" size={52} color="#FFE27A" align="left" x={-336} y={10} outline={7} />
    </node>
    <node width={720} height={100} Widget={{ bottom: 26 }}>
      <Picture source="shuzhi/item_stopwatch" width={84} height={84} x={-300} />
      <Caption name="lb_time" size={40} align="left" x={-246} />
    </node>
    <node width={720} height={90} Widget={{ top: 12 }}>
      <Title text="动物消除" width={256} />
    </node>
    <GameLobby title="动物消除" hint="三只一样的排成一排，就飞出去撞恐龙。它最怕谁，看看它头上的气泡！" />
    <GameCorners />
  </Screen>
));
