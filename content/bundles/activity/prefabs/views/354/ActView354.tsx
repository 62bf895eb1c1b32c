/*
 * The festival's snake game: the board at the back, over it a plate with the score and the way to
 * the next gift, and last the lobby and the corner buttons, which must lie above both. The score
 * and its bar share x -58, the gift and its number x 126.
 */
import { themed } from '#content/parts/themed';
import { GameCorners, GameLobby, GamePlate } from '#parts/Games';
import { Picture } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { SnakeBoard } from '#parts/SnakeBoard';
import { Caption } from '#parts/Text';

export default themed('festival', (
  <Screen name="ActView354">
    <SnakeBoard />
    <node width={720} height={140} Widget={{ top: 12 }}>
      <GamePlate width={400}>
        <Caption name="lb_score" size={48} color="#FFF0A8" x={-58} y={18} width={250} height={60} />
        <Bar name="bar_next" width={244} height={18} x={-58} y={-32} dark />
        <Picture source="shuzhi/item_wrapped-gift" width={70} height={70} x={126} y={16} />
        <Caption name="lb_next" size={24} x={126} y={-30} width={120} height={34} />
      </GamePlate>
    </node>
    <GameLobby title="舞龙大会" hint="龙身越长，每个包子越值钱。别撞上东西，小心烟花！" />
    <GameCorners />
  </Screen>
));
