/*
 * Fills the shared Finish layout for a completed toy transformation, adding a picture of the toy
 * and its stars as children.
 */
import { Picture } from '#parts/Picture';
import { Stars } from '#parts/Stars';
import { Finish } from '#parts/Transform';

export default (
  <Finish name="toyTransformFinishView" caption="改 造 完 成" button="完美出厂" ground="toyTransform/new_ui/cushion">
    <Picture name="toyIcon" width={130} height={130} y={20} />
    <Stars name="toyStars" y={-290} size={44} />
  </Finish>
);
