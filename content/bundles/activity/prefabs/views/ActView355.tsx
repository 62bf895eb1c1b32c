/*
 * Lays out a gift-giving page: a row of characters at the top, the current one on a bench with an
 * intimacy heart and reward steps, and the gifts with the give button at the bottom. Three
 * templates supply the rows, each with its own component. Pictures and models that vary have no
 * source here, so they stay blank until one is assigned.
 */
import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

const BENCH = 'activity/new_ui/355';

/**
 * Background and portrait share a centre, with the background 3 wider on every side so that it
 * forms a frame. Five guests fit the row: 5 * 92 + 4 * 46 = 644 of 700.
 */
const guest = (
  <node width={92} height={110} ActView355HeroItem={{}}>
    <Picture name="img_bg" width={84} height={84} y={10} />
    <Picture name="img_head" width={78} height={78} y={10} />
    <Surface piece="pill_dark" width={88} height={32} y={-38} />
    <Picture source={`${BENCH}/heart`} width={24} height={22} x={-24} y={-38} />
    <Caption name="lb_num" size={22} outline={2} x={14} y={-38} width={54} height={28} />
  </node>
);
/**
 * The icon and the lb_have text are on the upper line, and the heart with lb_gain on the lower.
 * Four gifts take 4 * 158 + 3 * 12 = 668 of the list's 700, so a fifth would not fit without
 * narrower items.
 */
const gift = (
  <node width={158} height={126} ActView355GiftItem={{}}>
    <Surface name="img_bg" piece="card" width={156} height={124} />
    <Picture name="img_icon" width={74} height={74} x={-30} y={14} />
    <Text name="lb_have" size={24} color="#4A2C3A" x={42} y={14} width={70} height={34} />
    <Picture source={`${BENCH}/heart`} width={24} height={22} x={-24} y={-40} />
    <Text name="lb_gain" size={25} color="#A81C44" x={16} y={-40} width={70} height={34} />
  </node>
);
/**
 * The tick is drawn after the icon at the same centre, so showing img_taken marks the step without
 * hiding the whole icon. With the wide gap of 70, four steps take 4 * 84 + 3 * 70 = 546 of 620.
 */
const step = (
  <node width={84} height={104} ActView355StepItem={{}}>
    <Picture name="img_bg" width={64} height={64} y={16} />
    <Picture name="img_icon" width={50} height={50} y={16} />
    <Picture name="img_taken" source="resources/new_ui/common/common_frame/cjrw_img_gou" width={40} height={40} y={16} />
    <Caption name="lb_need" size={23} outline={3} color="#FFE98A" y={-34} width={80} height={32} />
  </node>
);

/**
 * Positions inside the bench group are relative to its y of 66, so the whole scene can be moved
 * with one number. _role_spine starts inactive with an empty GameSpine and needs both a source and
 * activation. _showTipsNode is also inactive and stays last on the page, so that once shown it is
 * drawn over everything else, the pinned bottom block included.
 */
export default (
  <Page name="ActView355">
    {pinned({ top: -6, centerX: 0 }, <Picture name="_BG" width={720} height={1100} />)}
    <Items name="list_heroes" width={700} height={116} y={306} gap={46} align="center" item={guest} />
    <node y={66}>
      <Picture source={`${BENCH}/bench`} width={700} height={210} y={-28} />
      <node name="captain" width={120} height={150} anchorY={0} x={230} y={-54} scaleX={-1.12} scaleY={1.12} RoleSpine={{ defaultAnimation: 'daiji' }} />
      <node name="_role_model" width={120} height={150} anchorY={0} scale={1.14} RoleSpine={{ defaultAnimation: 'daiji' }} />
      <Picture source={`${BENCH}/heart`} width={116} height={106} x={118} y={128} />
      <Caption name="lb_intimacy" size={24} outline={3} outlineColor="#8A1030" x={118} y={132} width={100} height={36} />
      <node x={-72} y={150}>
        <Surface piece="bubble" width={230} height={64} />
        <Text name="_lb_desc" size={23} color="#4A2C3A" width={210} height={44} />
      </node>
      <node name="_role_spine" y={40} active={false} GameSpine={{}} />
      <Items name="list_steps" width={620} height={104} x={-30} y={-104} gap={70} align="center" item={step} />
    </node>
    {pinned({ bottom: 0, centerX: 0 }, (
      <node width={720} height={250}>
        <Items name="list_gifts" width={700} height={126} y={48} gap={12} align="center" item={gift} />
        <node name="btn_help" width={80} height={80} x={-314} y={-70} GameButton={{}}>
          <Picture source="resources/ui/kit/help" width={60} height={60} />
        </node>
        <node name="_btn_give" width={590} height={84} x={38} y={-70} GameButton={{}}>
          <Surface piece="btn_yellow" width={590} height={84} />
          <Caption name="lb_give" text="赠 送" size={38} outline={5} outlineColor="#7A3E0A" y={4} />
        </node>
      </node>
    ))}
    <Caption name="_showTipsNode" size={46} outline={7} color="#FFE36A" outlineColor="#8A1C40" active={false} />
  </Page>
);
