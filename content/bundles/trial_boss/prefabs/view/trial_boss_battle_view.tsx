import { BattleFrontage } from '#parts/battle/BattleFrontage';
import { BattleStage, HitCount } from '#parts/battle/BattleStage';
import { Picture } from '#parts/Picture';

/** A boss has the right side for himself; what the team has done stands on the strength tester beside him. */
export default (
  <BattleStage name="trial_boss_battle_view">
    <Picture source="trial_boss/new_ui/trestle" anchorY={1} x={304} width={120} height={820} />
    <HitCount x={-200} y={380} />
    <node name="hurt" BossHurtWidget={{}} />
    <BattleFrontage teams={false} />
  </BattleStage>
);
