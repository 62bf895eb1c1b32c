/*
 * Holds the rows, icons, button and sheets with which screens show how a hero or skill grows. The
 * parts fix layout and node names, while components such as `HeroAttrItemComponent` sit on the
 * root of each row or icon, above the named nodes. Rows that share a component also share the
 * names of their main nodes, so a renamed node must be checked against every part using that
 * component. The sheets build on each other: `AwakeningSheet` fills `SkillSheet`, which contains a
 * `SkillIcon`. Positions count from a node's centre, hence the many terms with half the width.
 */
import { BUTTON_OUTLINE, INK, KIT, SOFT_INK } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Stars } from '#parts/Stars';
import { Caption, Text } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

/** An attribute with its value, and what the next step adds to it. */
export function AttrRow({ width = 300, height = 74, gain = false, dark = false, ...place }: NodeProperties & {
  /**
   * Adds the arrow with the gain and a burst caption, and narrows the value from `width - 84` to
   * 110 to make room. The burst starts at opacity 0, so it stays unseen until something raises it.
   */
  gain?: boolean;
  /**
   * Swaps the ground together with the colours of name and value, since the brown inks are meant
   * for the light card. The green of the gain stays the same.
   */
  dark?: boolean;
}) {
  // Texts begin 70 from the left edge, 9 past the icon, which ends at 38 + 23 = 61. At width 300
  // that is x = -80, and a name 216 wide ends at 136, 14 short of the right edge.
  const left = 70 - width / 2;
  return (
    <node width={width} height={height} {...place} HeroAttrItemComponent={{}}>
      <Surface name="backgroung" piece={dark ? 'pill_dark' : 'card'} width={width} height={height} />
      <Picture name="iconSprite" width={46} height={46} x={38 - width / 2} />
      <Text name="attrName" size={22} color={dark ? '#FFD9B0' : SOFT_INK} align="left" x={left} y={15} width={width - 84} height={28} />
      <Text name="attrValue" size={26} color={dark ? '#FFFFFF' : INK} align="left" x={left} y={-14} width={gain ? 110 : width - 84} height={32} />
      {gain && (
        <node name="gainGroup" x={width / 2 - 92}>
          <Picture source="hero/new_ui/stage/rise" x={-14} />
          <Text name="attrGain" size={24} color="#2F8F22" align="left" width={84} height={30} />
        </node>
      )}
      {gain && <Caption name="attrBurst" size={34} color="#A8F56A" outline={6} outlineColor="#1F5A26" x={width / 2 - 64} y={20} angle={4} opacity={0} />}
    </node>
  );
}

/** An attribute in one line. `colored`: the screen writes its name in a light colour. */
export function AttrLine({ width = 420, height = 50, colored = false, icon = true, ...place }: NodeProperties & { colored?: boolean; icon?: boolean }) {
  // Distance of the name from the left edge. Beside a plain icon, which ends at 30 + 17 = 47, it
  // is 56; with the dark pill, which begins at 50, it is 66, so that the name starts 16 inside the
  // pill. Without an icon the name moves up to 20.
  const start = icon ? (colored ? 66 : 56) : 20;
  return (
    <node width={width} height={height} {...place} HeroAttrItemComponent={{}}>
      <Surface name="backgroung" piece="card" width={width} height={height} />
      {icon && <Picture name="iconSprite" width={34} height={34} x={30 - width / 2} />}
      {colored && <Surface piece="pill_dark" anchorX={0} x={50 - width / 2} width={width * 0.36} height={height - 12} />}
      <Text name="attrName" size={24} color={SOFT_INK} align="left" x={start - width / 2} width={width * 0.5} height={32} />
      <Text name="attrValue" size={24} align="right" x={width / 2 - 20} width={width * 0.35} height={32} />
    </node>
  );
}

/** What a step changes: name, value before, arrow, value after. */
export function ChangeRow({ width = 520, height = 52, gainColor = '#2F8F22', ...place }: NodeProperties & { gainColor?: string }) {
  // The old value ends at x = 30, the arrow is centred on 66 and the new value begins at 100,
  // whatever the width. A wider row therefore gives its extra room on the right to the new value:
  // at 520 it gets 260 - 112 = 148 and ends 12 before the edge.
  return (
    <node width={width} height={height} {...place} HeroUpgradeAttrItem={{}}>
      <Surface name="background" piece="card" width={width} height={height - 4} />
      <Text name="valueName" size={24} color={SOFT_INK} align="left" x={18 - width / 2} width={170} height={32} />
      <Text name="leftAttr" size={26} align="right" x={30} width={130} height={34} />
      <Picture name="upArrow" source={`${KIT}/arrow_right`} width={28} height={28} x={66} />
      <Text name="rightAttr" size={26} color={gainColor} align="left" x={100} width={width / 2 - 112} height={34} />
    </node>
  );
}

/** Likewise on a ticket: the name above, the new value large. */
export function ChangeTicket({ width = 266, height = 80, ...place }: NodeProperties) {
  // Half the width less a margin of 16, so 117 by default. The name spans 234 between both
  // margins; below it the old value starts at -117 and the new one ends at 117. The named ground
  // lies over a plain card, which still shows when the named one is hidden.
  const edge = width / 2 - 16;
  return (
    <node width={width} height={height} {...place} HeroUpgradeAttrItem={{}}>
      <Surface piece="card" width={width} height={height} />
      <Surface name="background" piece="card_active" width={width} height={height} />
      <Text name="valueName" size={22} color={SOFT_INK} align="left" x={-edge} y={19} width={2 * edge} height={30} />
      <Text name="leftAttr" size={24} align="left" x={-edge} y={-14} width={88} height={32} />
      <Picture name="upArrow" source={`${KIT}/arrow_right`} width={28} height={28} x={-10} y={-13} />
      <Text name="rightAttr" size={32} color="#2A7D1E" align="right" x={edge} y={-13} width={104} height={42} />
    </node>
  );
}

/** Likewise where it is celebrated: the old value turns over into the new one. */
export function TurnRow({ width = 540, height = 58, ...place }: NodeProperties) {
  // Shared by the position, the face and the caption, so that they change together. At width 540
  // the board's centre is 270 - 83 - 6 = 181, which leaves 6 to the right edge. Face and new value
  // lie in one node so that they can be turned as one piece.
  const board = { width: 166, height: 52 };
  return (
    <node width={width} height={height} {...place} TurningAttrItem={{}}>
      <Surface name="background" piece="btn_small_red" width={width} height={height} />
      <Caption name="valueName" size={26} align="left" x={22 - width / 2} y={2} width={170} height={36} />
      <Surface piece="btn_small_dark" width={134} height={52} x={-6} />
      <Caption name="leftAttr" size={28} color="#C9BEDC" x={-6} y={3} width={118} height={38} />
      <Picture name="upArrow" source={`${KIT}/arrow_right`} width={30} height={30} x={84} />
      <node name="board" x={width / 2 - board.width / 2 - 6}>
        <Surface name="board_face" piece="btn_small_dark" {...board} />
        <Caption name="rightAttr" size={30} outlineColor={BUTTON_OUTLINE} y={3} width={board.width - 14} height={40} />
      </node>
    </node>
  );
}

/**
 * `size` is the side of the square. `badge` decides whether the nodes for the kind of skill exist
 * at all, and `tappable` reaches the component inverted, as `blockTouch`.
 */
type SkillProperties = NodeProperties & { size?: number; badge?: boolean; tappable?: boolean };

/** A skill with the badge of its kind. */
export function SkillIcon({ name = 'skillItem', size = 92, badge = true, tappable = true, ...place }: SkillProperties) {
  // Resize it through `size`: a `width` or `height` in `place` changes only this outer node,
  // because the picture inside takes its measure from `size`.
  return (
    <node name={name} width={size} height={size} {...place} SkillItemComponent={{ blockTouch: !tappable }}>
      <SkillPicture size={size} badge={badge} />
    </node>
  );
}

/** Likewise for a hero's skill: once it has awakened, light turns behind it. */
export function AwakeSkillIcon({ name = 'heroSkillAwakeItem', size = 92, badge = true, tappable = true, ...place }: SkillProperties) {
  // The order of the children is the order of drawing: light behind the icon, label in front of
  // it. Both start inactive, so a skill looks ordinary until they are switched on. The label
  // straddles the lower edge: at size 92 it is centred on -50, with the edge at -46.
  return (
    <node name={name} width={size} height={size} {...place} HeroSkillAwakeComp={{ blockTouch: !tappable }}>
      <Picture name="spineShow" source="hero/new_ui/stage/awake_light" width={size * 1.6} height={size * 1.6} active={false} />
      <SkillPicture size={size} badge={badge} />
      <Surface name="awakeShow" piece="btn_small_orange" width={72} height={30} y={-size / 2 - 4} active={false}>
        <Caption text="觉醒" size={18} y={2} />
      </Surface>
    </node>
  );
}

/**
 * The drawing common to both icons, so that they offer the same node names. The active and the
 * passive badge lie on the same spot and both start visible, so one pair must be hidden to show a
 * kind. The lock starts inactive.
 */
function SkillPicture({ size, badge }: { size: number; badge: boolean }) {
  // Lets the badge stick out over the upper left corner: at size 92 its centre is (-36, 38), so it
  // reaches 7 past the left edge and 6 past the top.
  const tag = { width: 34, height: 28, x: 10 - size / 2, y: size / 2 - 8 };
  return (
    <node>
      <Picture name="skillIcon" width={size} height={size} />
      {badge && (
        <node>
          <Picture name="activeSkill" {...tag} />
          <Caption name="activeSkillLb" text="主" size={18} x={tag.x} y={tag.y} />
          <Picture name="passiveSkill" {...tag} />
          <Caption name="passiveSkillLb" text="被" size={18} x={tag.x} y={tag.y} />
        </node>
      )}
      <Picture name="lock" source="shuzhi/item_locked" width={38} height={38} x={size / 2 - 12} y={12 - size / 2} active={false} />
    </node>
  );
}

/** The button that makes somebody stronger, with its price on a tag to the left. */
export function GrowthButton({ text = '', width = 364, height = 104, size = 44, ...place }: NodeProperties & { text?: string; size?: number }) {
  // The price tag lies wholly outside the button's own width, which matters when placing it near a
  // screen edge. By default its centre is -182 - 26 - 115 = -323, leaving a space of 26 between
  // tag and button.
  const tag = { width: 230, height: 46 };
  return (
    <node
      width={width}
      height={height}
      {...place}
      ColorCostBtnComponent={{ notEnoughColor: '#FF9A8A', fixStyle: true, offsetX: 18 }}
      LongTouchButtonComponent={{}}
    >
      <Surface name="spriteBg" piece="btn_yellow" width={width} height={height} />
      <Caption name="label" text={text} size={size} outline={6} outlineColor={BUTTON_OUTLINE} y={4} width={width - 40} height={height - 20} />
      <node name="costNode" x={-width / 2 - 26 - tag.width / 2} y={16}>
        <Surface name="costBg" piece="pill_brown" {...tag} />
        <Picture name="costIcon" width={40} height={40} />
        <Caption name="costNum" size={26} />
      </node>
    </node>
  );
}

/** What a skill does; as high as its text. */
export function SkillSheet({ title, children, ...place }: NodeProperties & { title?: string; children?: Children }) {
  // Texts without a height let the column grow with what is written into them. An omitted `title`
  // leaves out its row, while an empty one still makes a row. The description is aligned left but
  // anchored at its middle, so that its box stays centred in the column. `children` come last,
  // below the unlock text.
  return (
    <node
      width={560}
      {...place}
      GameSprite={{ source: `${KIT}/panel`, type: 'sliced' }}
      Layout={{ type: 'column', fit: true, gapY: 16, paddingTop: 36, paddingBottom: 44, align: 'center' }}
    >
      {title !== undefined && <Text text={title} size={26} color="#C8601E" width={480} />}
      <node width={480} height={100}>
        <SkillIcon size={96} x={-190} badge={false} tappable={false} />
        <Text name="skillName" size={30} align="left" x={-124} y={18} width={340} height={40} />
        <Text name="skillType" size={24} color={SOFT_INK} align="left" x={-124} y={-22} />
      </node>
      <Text name="skillDesc" size={24} align="left" anchorX={0.5} width={480} />
      <Text name="unlockTxt" size={24} color="#C8321E" width={480} />
      {children}
    </node>
  );
}

/** Likewise, and below it what the skill awakens to, and at which star. */
export function AwakeningSheet(place: NodeProperties & { title?: string }) {
  // The awakened part goes in as `children`, so it follows the unlock text. It is a fitting column
  // itself, and the sheet around it has to grow with its description. `title` passes through
  // `place` unchanged.
  return (
    <SkillSheet {...place}>
      <node
        name="awakened"
        width={500}
        GameSprite={{ source: `${KIT}/card_active`, type: 'sliced' }}
        Layout={{ type: 'column', fit: true, gapY: 10, paddingTop: 18, paddingBottom: 20, align: 'center' }}
      >
        <Text text="觉醒技能" size={26} color="#C8601E" width={460} />
        <node width={460} height={40}>
          <Stars name="starsAfter" size={34} x={-62} />
          <Text text="可觉醒技能" size={22} color={SOFT_INK} align="left" x={32} width={190} height={30} />
        </node>
        <Text name="skillDesc_show" size={24} align="left" anchorX={0.5} width={450} />
      </node>
    </SkillSheet>
  );
}
