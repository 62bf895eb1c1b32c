/*
 * Lays out the dialog in which a guild notice is written: a tall input, set in smaller type, over
 * one wide button that confirms it.
 */
import { themed } from '#content/parts/themed';
import { BigButton } from '#parts/Button';
import { Input } from '#parts/Input';
import { Panel } from '#parts/Panel';
import { Screen } from '#parts/Screen';

export default themed('guild', (
  <Screen name="guildUpdateNoticeView">
    <Panel title="联盟公告" guest="hero_32" width={600} height={470}>
      <Input name="input" placeholder="想对大家说什么？" size={24} width={520} height={220} y={36} />
      <BigButton name="btn_confirm" text="贴出去" width={280} y={-150} />
    </Panel>
  </Screen>
));
