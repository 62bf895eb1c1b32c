/*
 * Ends the transformation with a large model that stands on y -170 before foam.
 */
import { Finish } from '#parts/Transform';

export default (
  <Finish name="heroTransformFinishView" caption="焕 然 一 新" button="神清气爽" ground="heroTransform/new_ui/foam">
    <node name="_spineHero" width={300} height={420} anchorY={0} y={-170} scale={2.1} HeroDynamicModel={{}} />
  </Finish>
);
