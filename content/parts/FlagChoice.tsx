/*
 * Lays out a large preview of the flag with three lines of text beside it, a tab bar, and under
 * that two groups: the caller's children and a scrolling grid of flags. Both groups are built
 * together and start visible, so switching between them is left to whoever drives the tabs.
 */
import { SOFT_INK } from '#content/parts/palette';
import { GuildFlag } from '#parts/GuildFlag';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { TabBar } from '#parts/TabBar';
import { Text } from '#parts/Text';
import type { Children } from '#prefab/vocabulary';

/**
 * The cell that the grid repeats. `touchArea` comes last and spans the whole cell, so it lies over
 * the pictures and the name.
 */
const part = (
  <node width={136} height={164} GuildAvatarSelectItem={{}}>
    <Surface piece="card" width={136} height={160} />
    <Surface name="select_img" piece="card_active" width={136} height={160} />
    <Picture name="bg_img" width={84} height={106} y={18} />
    <Picture name="icon_img" width={92} height={92} y={18} />
    <Text name="name_lb" size={21} y={-58} width={124} height={30} />
    <node name="touchArea" width={136} height={164} GameButton={{}} />
  </node>
);

/** How a guild looks, and below the first tab what it is like. */
export function FlagChoice({ children }: { children: Children }) {
  // Four cells fit across the grid: 4 * 136 + 3 * 14 = 586 of 600.
  return (
    <node>
      <GuildFlag x={-186} y={326} scale={1.6} ground="previewBg" sign="previewIcon" />
      <Text name="lb_flagName" size={30} align="left" x={-74} y={366} width={330} height={42} />
      <Text name="lb_valid" size={24} color={SOFT_INK} align="left" x={-74} y={320} width={330} height={34} />
      <Text name="lb_tip" size={23} color={SOFT_INK} align="left" x={-74} y={280} width={330} height={34} />
      <TabBar name="tabBar" y={158} width={600} />
      <node name="gp_condition">{children}</node>
      <node name="gp_flags">
        <Items name="list_flags" type="grid" width={600} height={470} y={-114} gap={14} scrolls item={part} />
      </node>
    </node>
  );
}
