/*
 * Screen of the small snake game: the board comes first and fills the back, then a plate 12 from
 * the top with level, goal and stopwatch, then the back button. Siblings are drawn in order, so
 * the board has to stay first.
 */
import { BackButton, GamePlate } from '#parts/Games';
import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { SnakeBoard } from '#parts/SnakeBoard';
import { Caption } from '#parts/Text';

export default (
  <Screen name="miniSnakeGameView">
    <SnakeBoard />
    <node width={720} height={140} Widget={{ top: 12 }}>
      <GamePlate kind="night" width={400}>
        <Caption name="lb_level" size={36} color="#FFD76A" x={-60} y={20} width={240} height={48} />
        <Caption name="lb_goal" size={24} x={-60} y={-24} width={250} height={36} />
        <Picture source="shuzhi/item_stopwatch" width={52} height={52} x={126} y={18} />
        <Caption name="lb_time" size={28} x={126} y={-26} width={120} height={38} />
      </GamePlate>
    </node>
    <BackButton />
  </Screen>
);
