import { Surface } from '#parts/Picture';
import { KIT } from '#content/parts/palette';
import { Caption } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

type Color = 'blue' | 'purple' | 'green';

/** The house's panel: a cream ground with its title over the upper rim. The screen listens to its `btn_close`. */
export function Panel({
  title, titleColor, closable = true, children, width = 640, height = 900, ground = 'panel', ...place
}: NodeProperties & { title?: string; titleColor?: Color; closable?: boolean; ground?: string; children?: Children }) {
  return (
    <node width={width} height={height} {...place}>
      <Surface name="img_panel" piece={ground} width={width} height={height} />
      {title !== undefined && (
        <Surface
          name="img_ribbon"
          piece={titleColor ? `ribbon_${titleColor}` : 'ribbon'}
          y={height / 2 - 16}
          width={Math.min(360, width - 150) + 76}
          height={60}
        />
      )}
      {title !== undefined && (
        <Surface
          name="img_title"
          piece={titleColor ? `title_${titleColor}` : 'title'}
          y={height / 2 - 3}
          width={Math.min(360, width - 150)}
          height={82}
        >
          <Caption name="lb_title" text={title} size={36} y={3} width={Math.min(320, width - 180)} height={56} />
        </Surface>
      )}
      {children}
      {closable && <CloseButton x={width / 2 - 22} y={height / 2 - 16} />}
    </node>
  );
}

export function CloseButton({ name = 'btn_close', ...place }: NodeProperties) {
  const look = { source: `${KIT}/close` };
  return <node name={name} width={72} height={72} {...place} GameSprite={look} GameButton={{ ClickSound: 'UI_Click1' }} />;
}
