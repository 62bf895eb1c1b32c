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
      <Caption name="text" text={text} size={size} y={2} width={width - 20} height={height - 6} />
      <node name="noticeParent" x={width / 2 - 8} y={height / 2 - 8} active={false}>
        <RedDot name="notice_img_obj" />
      </node>
      <Picture name="foreground" y={-height / 2} />
    </node>
  );
}

/** A tall tab at the lower rim, whose sign stands above the caption. */
export function SignTab({ size = 26, height = 112, ...place }: NodeProperties & { size?: number }) {
  const tab = <Tab size={size} height={height} {...place} />;
  const children = tab.children!.filter(({ name }) => name !== 'icon' && name !== 'foreground').map((
    child,
  ) => (child.name === 'text' ? { ...child, y: -32 } : child));
  return { ...tab, children: [...children, <Picture name="sign" width={54} height={54} y={16} />] };
}

/** A wide tab, with its icon before the caption. */
export function WideTab({ width = 340, height = 100, size = 34, ...place }: NodeProperties & { size?: number }) {
  const tab = <Tab width={width} height={height} size={size} {...place} />;
  const sign = Math.round(height * 0.56);
  const moved: Record<string, Partial<PrefabNode>> = {
    icon: { width: sign, height: sign, x: 20 + sign / 2 - width / 2 },
    text: { x: sign / 2 + 6, width: width - sign - 44 },
  };
  return { ...tab, children: tab.children!.filter(({ name }) => name !== 'foreground').map((child) => ({ ...child, ...moved[child.name!] })) };
}
