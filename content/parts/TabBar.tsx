import { KIT } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { Caption } from '#parts/Text';
import type { NodeProperties, PrefabNode } from '#prefab/vocabulary';

/** A row or column of tabs; the screen gives them with `setData`. */
export function TabBar({
  tab = <Tab />,
  type = 'row',
  gap = 8,
  align = 'center',
  width = 586,
  height = 60,
  ...place
}: NodeProperties & {
  tab?: PrefabNode;
  type?: 'row' | 'column';
  gap?: number;
  align?: 'start' | 'center' | 'end';
}) {
  return (
    <node width={width} height={height} {...place} Layout={{ type, gapX: gap, gapY: gap, align }} TabBarComponent={{}}>
      {{ ...tab, name: 'item' }}
    </node>
  );
}

/** The template of a tab, or one that always stays as it is. Screens find the red point as its fourth child. */
export function Tab({ text, on = false, width = 150, height = 60, size = 24, ...place }: NodeProperties & {
  text?: string;
  on?: boolean;
  size?: number;
}) {
  const grounds = { groundNormal: `${KIT}/tab_off`, groundSelected: `${KIT}/tab_on` };
  return (
    <node width={width} height={height} {...place} GameButton={{ ClickSound: 'UI_Click1' }} TabBarItemComponent={grounds}>
      <Surface name="background" piece={on ? 'tab_on' : 'tab_off'} width={width} height={height} />
      <Picture name="icon" width={44} height={44} />
      <Caption name="text" text={text} size={size} y={2} width={width - 20} height={height - 20} />
      <node name="noticeParent" x={width / 2 - 8} y={height / 2 - 8} active={false}>
        <RedDot name="notice_img_obj" />
      </node>
      <Picture name="foreground" y={-height / 2} />
    </node>
  );
}

/** A tall tab, whose sign stands above the caption. */
export function SignTab({ size = 26, height = 112, ...place }: NodeProperties & { size?: number }) {
  const tab = <Tab size={size} height={height} {...place} />;
  const children = tab.children!.filter(({ name }) => name !== 'icon').map((child) => (child.name === 'text' ? { ...child, y: -32 } : child));
  return { ...tab, children: [...children, <Picture name="sign" width={54} height={54} y={16} />] };
}
