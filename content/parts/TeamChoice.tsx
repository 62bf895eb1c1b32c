import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** Which team fights in a game mode, and the button that changes it; the screen gives it the mode's id as `data`. */
export function TeamChoice({ name = 'battleFormationComponent', ...place }: NodeProperties) {
  return (
    <node name={name} width={100} height={110} {...place} BattleFormationComponent={{}}>
      <node name="formationBtn" width={80} height={86} y={12} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Surface piece="tile" width={80} height={86} />
        <Picture source="shuzhi/item_crossed-swords" width={52} height={52} y={8} />
        <Caption text="布阵" size={22} y={-30} />
      </node>
      <Caption name="teamName" text="主队" size={20} y={-44} width={110} height={28} />
    </node>
  );
}
