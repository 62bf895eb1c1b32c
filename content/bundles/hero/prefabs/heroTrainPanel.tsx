/*
 * Puts the training controls on the hero stage: a wide touch area, an arrow at either side and a
 * rebirth button.
 */
import { SmallButton } from '#parts/Button';
import { HeroStage } from '#parts/HeroStage';
import { Picture } from '#parts/Picture';
import type { NodeProperties } from '#prefab/vocabulary';

/**
 * Picture is taken out so that it doesn't end up among the node's properties.
 */
function Turn({ name, picture, ...place }: NodeProperties & { picture: string }) {
  // Size comes before the spread, so a caller may override it; the button comes after and stays.
  return (
    <node name={name} width={90} height={120} {...place} GameButton={{ ClickSound: 'UI_Switch' }}>
      <Picture source={`hero/new_ui/stage/${picture}`} />
    </node>
  );
}

export default (
  <HeroStage name="heroTrainPanel">
    <node name="touchChangeNode" width={720} height={500} y={180} />
    <Turn name="lastOneBtn" picture="previous" x={-310} y={140} />
    <Turn name="nextOneBtn" picture="next" x={310} y={140} />
    <SmallButton name="rebornBtn" text="重生" color="quiet" width={108} height={56} x={-290} y={345} />
  </HeroStage>
);
