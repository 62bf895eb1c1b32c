/*
 * Lays out the settings panel as a radio: sound switches by the speaker, the language on the dial,
 * the power-saving times as a group of keys and a grid of doors to agreements and account actions.
 * Switch, Key and Door build the repeated pieces, and names tie each piece to its setting. The
 * current language and the version label start blank.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton, SmallButton } from '#parts/Button';
import { StackedPanel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

const radio = 'player/new_ui/radio';

/** The screen moves the knob and lights one of the words. */
function Switch({ text, ...place }: NodeProperties & { text: string }) {
  // Shared by On and Off, so the two words keep the same size and outline.
  const word = { size: 22, outline: 0 };
  // The tappable node takes its name from the row: row_music gives gp_music. A Switch therefore
  // needs a name, and without one replace would throw, which the ! hides from the type checker.
  // The four children get no names here, so keep their order: track, knob, On, Off.
  return (
    <node {...place}>
      <Text text={text} size={26} align="left" x={-160} />
      <node name={place.name!.replace('row', 'gp')} width={150} height={80} x={84} GameButton={{}}>
        <Picture source={`${radio}/switch`} />
        <Picture />
        <Caption text="On" {...word} />
        <Caption text="Off" {...word} />
      </node>
    </node>
  );
}

/**
 * One choice of the power-saving group, with a raised and a pressed look as two child nodes. The
 * text stands at y 5 on the raised key and at -3 on the pressed one, so it sinks by 8 along with
 * the key. The name given by the caller, such as 10 or never, lands on the outer node and tells
 * the choices apart.
 */
function Key({ text, ...place }: NodeProperties & { text: string }) {
  return (
    <node width={128} height={84} {...place} Toggle={{}} ComponentEventHandler={{}}>
      <node name="off">
        <Picture source={`${radio}/key_off`} />
        <Text text={text} size={24} y={5} width={112} height={40} />
      </node>
      <node name="on">
        <Picture source={`${radio}/key_on`} />
        <Text text={text} size={24} y={-3} width={112} height={40} />
      </node>
    </node>
  );
}

/** The screen hides the row of a button that the platform doesn't want. */
function Door({ name, text, color = 'brown' }: { name: string; text: string; color?: 'brown' | 'red' }) {
  // The name is on the button, while the grid lays out this wrapper. Hide the wrapper to close the
  // gap; hiding just the button would leave an empty cell of 176 by 68.
  return (
    <node width={176} height={68}>
      <SmallButton name={name} text={text} color={color} width={176} height={68} size={24} />
    </node>
  );
}

/**
 * row_effect and row_shake share x 90 and y -54, and the second starts inactive, so showing it
 * means hiding or moving the first. The four keys need 4 × 128 + 3 × 12 = 548 of their 560. Three
 * doors fill a row with 3 × 176 + 2 × 14 = 556 of 560, so five make two rows, and hiding two
 * leaves one, which the fitted grid follows with its height.
 */
export default (
  <StackedPanel
    name="settingPanel"
    title="设 置"
    width={640}
    gap={14}
    ground={`${radio}/case`}
    above={<Picture source={`${radio}/aerial`} width={640} height={118} />}
  >
    <node name="gp_sound" width={560} height={200}>
      <Picture source={`${radio}/speaker`} />
      <Text text="声音设置" size={24} color={SOFT_INK} x={94} y={74} />
      <Switch name="row_music" text="音乐" x={90} y={22} />
      <Switch name="row_effect" text="音效" x={90} y={-54} />
      <Switch name="row_shake" text="震动" x={90} y={-54} active={false} />
    </node>
    <node name="gp_language" width={560} height={144}>
      <Caption text="语言设置" size={24} y={58} />
      <Picture source={`${radio}/dial`} y={-14} />
      <Text text="语言" size={26} align="left" x={-250} y={2} width={104} height={36} />
      <Text name="lb_curlan" size={30} x={14} y={2} width={200} height={42} />
      <BigButton name="btn_lan" text="更 改" size={26} width={130} height={76} x={188} y={-10} />
    </node>
    <node name="gp_power" width={560} height={128}>
      <Caption text="省电设置" size={24} y={50} />
      <node name="toggleContainer" width={560} height={84} y={-20} Layout={{ type: 'row', gapX: 12, align: 'center' }} ToggleGroup={{}}>
        <Key name="10" text="10分钟" />
        <Key name="20" text="20分钟" />
        <Key name="30" text="30分钟" />
        <Key name="never" text="永不" />
      </node>
    </node>
    <node name="gp_doors" width={560} Layout={{ type: 'grid', gapX: 14, gapY: 12, align: 'center', fit: true }}>
      <Door name="btn_userAgreement" text="用户协议" />
      <Door name="btn_privacyAgreement" text="隐私协议" />
      <Door name="btn_announcement" text="公告" />
      <Door name="btn_switchAccount" text="切换账号" />
      <Door name="btn_cancellation" text="注销账号" color="red" />
    </node>
    <Caption name="lb_ver1" size={22} width={560} height={28} />
  </StackedPanel>
);
