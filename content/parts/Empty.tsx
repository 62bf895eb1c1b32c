import type { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { SOFT_INK } from '#content/parts/palette';
import { BigButton, SmallButton } from '#parts/Button';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** Who waits where nobody was chosen, and with what. */
const WAITERS = [['hero_43', 'teacup-without-handle'], ['hero_54', 'telescope'], ['hero_12', 'kite'], ['hero_31', 'yarn'], ['hero_55', 'bowl']] as const;
/** They need so much room in a list. */
const TALL = 420;

/** An empty list of this height: the same text always finds the same one waiting. */
export function EmptyList({ text, height, color, leads }: { text: string; height: number; color?: string; leads?: Module }) {
  const [who, beside] = WAITERS[[...text].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % WAITERS.length]!;
  return height < TALL ? <Empty text={text} color={color} leads={leads} /> : <Empty text={text} who={who} beside={beside} color={color} leads={leads} />;
}

/** A button that leads to a feature by itself; the screen may change where. */
export const LeadingButton = ({ leads, ...place }: NodeProperties & { leads?: Module }) => {
  const button = <SmallButton text="前往" width={170} height={72} size={30} {...place} />;
  return { ...button, components: { ...button.components, WayOn: { module: leads ?? 0 } } };
};

/**
 * Where there is nothing yet: what is missing, why, and the way to it: a feature to which it `leads`, or a `button`
 * called `btn_empty` to which the screen listens.
 * `who` waits there, with a thing that is his reason: `who="hero_43" beside="bowl"`; in a `mailbox` he sleeps.
 */
export function Empty(
  { name = 'emptyTip', text, picture = 'shuzhi/item_paw-prints', who, beside = 'bowl', button, leads, color = SOFT_INK, ...place }: NodeProperties & {
    text: string;
    picture?: string;
    who?: string;
    beside?: string;
    button?: string;
    leads?: Module;
    color?: string;
  },
) {
  // Such texts stand over pictures, with roofs and windows behind them.
  const isBright = color !== SOFT_INK;
  const hasButton = button !== undefined || leads !== undefined;
  return (
    <node name={name} {...place}>
      {who === undefined
        ? <Picture source={picture} width={110} height={110} y={hasButton ? 100 : 60} opacity={200} />
        : <Picture source={`resources/ui/props/idler-${who}-${beside}`} anchorY={0} y={hasButton ? 34 : -10} />}
      <Text text={text} color={color} outline={isBright ? 2 : 0} size={24} y={hasButton ? 4 : -36} width={400} height={70} />
      {button !== undefined && <SmallButton name="btn_empty" text={button} width={180} y={-76} />}
      {leads !== undefined && <LeadingButton leads={leads} y={-76} />}
    </node>
  );
}

/** A small scene that tells why a list is empty, and the way on: the screen listens to `btn_empty`. */
export const EmptyScene = ({ name = 'emptyTip', scene, text, button, color = SOFT_INK, ...place }: NodeProperties & {
  scene: 'ring' | 'bed' | 'alley' | 'mill' | 'doormat' | 'seesaw';
  text: string;
  button: string;
  color?: string;
}) => (
  <node name={name} {...place}>
    <Picture source={`resources/ui/empty/${scene}`} y={104} />
    <Text text={text} color={color} outline={color === SOFT_INK ? 0 : 3} size={27} y={-134} width={470} height={60} />
    <BigButton name="btn_empty" text={button} width={240} height={82} size={34} y={-212} />
  </node>
);
