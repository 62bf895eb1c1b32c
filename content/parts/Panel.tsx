import { KIT } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { Children, NodeProperties, PrefabNode } from '#prefab/vocabulary';

/** The house's panel: a cream ground with its title over the upper rim. `guest`: who looks over it. */
export function Panel({
  title,
  closable = true,
  guest,
  children,
  width = 640,
  height = 900,
  ...place
}: NodeProperties & { title?: string; closable?: boolean; guest?: string; children?: Children }) {
  return (
    <node width={width} height={height} {...place}>
      {guest !== undefined && <Onlooker who={guest} x={96 - width / 2} y={height / 2} />}
      <Surface name="img_panel" piece="panel" width={width} height={height} />
      {title !== undefined && <Title text={title} y={height / 2 - 3} width={Math.min(360, width - 150)} />}
      {children}
      {closable && <CloseButton x={corner(width)} y={height / 2 - 16} />}
    </node>
  );
}

/** Of the close button: on the panel's corner, but away from the edge of the screen. */
export const corner = (width: number): number => Math.min(width / 2 - 22, 308);

/** Somebody of the cast who looks over a rim at `y`, both paws on it. */
export function Onlooker({ who, ...place }: NodeProperties & { who: string }) {
  return <Picture source={`resources/ui/onlookers/${who}`} width={190} height={170} anchorY={0.07} {...place} />;
}

/** Friends who look over a board along the lower rim. Screens show them while their list is short. */
export function Ledge({ who, width, ...place }: NodeProperties & { who: string[]; width: number }) {
  return (
    <node name="gp_crowd" {...place}>
      {who.map((each, index) => <Onlooker who={each} x={(index - (who.length - 1) / 2) * 200} />)}
      <Surface piece="panel_wood" width={width} height={40} y={-12} />
    </node>
  );
}

/** The name of a screen, on a plate before a folded ribbon. `caption`: what the screen calls the text. */
export function Title({ text = '', caption = 'lb_title', width = 360, ...place }: NodeProperties & { text?: string; caption?: string }) {
  return (
    <node name="img_title" width={width} height={82} {...place}>
      <Surface piece="ribbon" y={-13} width={width + 76} height={60} />
      <Surface piece="title" width={width} height={82} />
      <Caption name={caption} text={text} size={36} outline={5} y={3} width={width - 40} height={56} />
    </node>
  );
}

const RIM = 60;

/** A panel as high as what it holds: its children stand below each other, and `above` on its upper rim. */
export function StackedPanel({
  title,
  caption,
  closable = true,
  closeName,
  guest,
  children,
  width = 600,
  gap = 16,
  ground = `${KIT}/panel`,
  above,
  ...place
}: NodeProperties & {
  title: string;
  caption?: string;
  closable?: boolean;
  closeName?: string;
  guest?: string;
  gap?: number;
  ground?: string;
  above?: PrefabNode;
  children?: Children;
}) {
  const layout = { type: 'column', fit: true, gapY: gap, paddingTop: RIM, paddingBottom: 48 } as const;
  return (
    <node width={width} {...place} GameSprite={{ source: ground, type: 'sliced' }} Layout={layout}>
      <node name="gp_rim" width={width}>
        {guest !== undefined && <Onlooker who={guest} x={96 - width / 2} y={RIM} />}
        {above && { ...above, y: RIM + (above.height ?? 0) / 2 }}
        <Title text={title} caption={caption} y={RIM - 3} width={Math.min(360, width - 150)} />
        {closable && <CloseButton name={closeName} x={corner(width)} y={RIM - 16} />}
      </node>
      {children}
    </node>
  );
}

/** Closes its screen. */
export function CloseButton({ name = 'btn_close', ...place }: NodeProperties) {
  const look = { source: `${KIT}/close` };
  return <node name={name} width={72} height={72} {...place} GameSprite={look} CloseButton={{}} />;
}
