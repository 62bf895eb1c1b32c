/*
 * Builds three small pieces of interface that don't use each other. An input field keeps its left
 * edge at -290 whether it is 580 wide alone or 460 wide beside its button. The slider starts at
 * 0.5, and its yellow bar is drawn to match: 130 of 260.
 */
import { SmallButton } from '#parts/Button';
import { CheckBox } from '#parts/CheckBox';
import { Input } from '#parts/Input';
import { CloseButton } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

/** A field with what belongs into it; with `action` there is a button beside it. */
export const Field = ({ name, text, y, action }: { name: string; text: string; y: number; action?: string }) => (
  <node y={y}>
    <Input name={name} placeholder={text} x={action ? -60 : 0} width={action ? 460 : 580} height={60} size={24} />
    {action !== undefined && <SmallButton name={action} text="开始" x={240} width={110} />}
  </node>
);

/** What developers set below a battle. */
export const Speed = ({ y }: { y: number }) => (
  <node y={y}>
    <node name="rateSlider" x={-150} width={260} height={60} Slider={{ value: 0.5 }}>
      <Surface piece="bar_back" width={260} height={16} />
      <Surface name="bar" piece="bar_yellow" anchorX={0} x={-130} width={130} height={16} />
      <Surface name="knob" piece="slider_knob" width={40} height={40} />
    </node>
    <Caption name="rateText" x={40} width={80} height={34} />
    <CheckBox name="replace" text="循环" x={200} color="#FFFFFF" />
  </node>
);

/**
 * Lines run downwards from y 520 in steps of 40, so index 3 lies at 400. An empty list leaves just
 * the close button.
 */
export const Notes = ({ names }: { names: string[] }) => (
  <node>
    {names.map((name, index) => <Caption name={name} y={520 - index * 40} width={660} height={34} />)}
    <CloseButton x={310} y={580} />
  </node>
);
