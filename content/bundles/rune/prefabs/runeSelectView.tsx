import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { SOFT_INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { List } from '#parts/List';
import { Ledge, Panel } from '#parts/Panel';
import { LevelChooser, RuneAttributes, RuneName, RunePicture } from '#parts/Runes';
import { Text } from '#parts/Text';

const rune = (
  <node width={586} height={132}>
    <node name="bigBg" width={586} height={128} GameSprite={{ type: 'sliced' }} />
    <node x={-228}>
      <RunePicture />
    </node>
    <RuneName x={-160} y={34} width={200} height={36} />
    <node name="numNode" x={90} y={34}>
      <Text text="拥有" size={22} color={SOFT_INK} x={-20} />
      <Text name="lb_haveNum" size={24} color={SOFT_INK} align="left" x={10} width={60} height={32} />
    </node>
    <RuneAttributes width={290} x={-16} y={-24} />
    <SmallButton name="btn_Node" width={132} height={66} x={210} />
  </node>
);

export default (
  <Panel name="runeSelectView" title="选择符文" width={640} height={960}>
    <Ledge who={['hero_43', 'hero_54', 'hero_16']} width={580} y={-424} />
    <List
      name="runes"
      gap={8}
      padding={6}
      width={600}
      height={780}
      y={-44}
      item={rune}
      emptyText="没有合适的符文，通关50关以后的关卡可以获得"
      leads={Module.HangUpSystem}
    />
    <LevelChooser x={240} y={392} />
  </Panel>
);
