/*
 * Lays out the detail panel of an artifact: a showcase with stars and name board, a description,
 * two attribute lists and a row of buttons. The sections are stacked with a gap of 14, and both
 * lists are set to fit their content, so the panel need not know the number of attributes.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { AttrLine } from '#parts/Growth';
import { Items } from '#parts/List';
import { EntryRow, LAMP_ART, NameBoard } from '#parts/Magical';
import { StackedPanel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Stars } from '#parts/Stars';
import { Text } from '#parts/Text';

/**
 * Two of these and the gap take 230 + 24 + 230 = 484 of the 540 wide row. Three would need 738, so
 * no more than two can show at once without spilling over.
 */
const button = { width: 230, height: 80 };

/**
 * The dome comes after the exhibit so that the glass is painted over it. Two attribute lines fill
 * a grid row exactly: 276 + 8 + 276 = 560.
 */
export default (
  <StackedPanel name="magicalDetailPanel" title="神 器" width={620} gap={14}>
    <node width={560} height={276}>
      <Picture source={`${LAMP_ART}/showcase`} width={560} height={276} />
      <Picture name="exhibit" width={156} height={156} y={22} />
      <Picture source={`${LAMP_ART}/dome`} y={26} />
      <Stars y={116} x={190} size={30} />
      <NameBoard y={-106} />
    </node>
    <Text name="descTxt" size={24} color={SOFT_INK} width={540} />
    <Items name="basicAttrList" type="grid" fit gapX={8} gapY={6} width={560} item={<AttrLine width={276} height={46} />} />
    <node
      width={560}
      GameSprite={{ source: `${LAMP_ART}/leaflet`, type: 'sliced' }}
      Layout={{ type: 'column', fit: true, gapY: 10, paddingTop: 20, paddingBottom: 22, align: 'center' }}
    >
      <Items name="randomAttrList" type="column" gap={10} width={510} fit item={<EntryRow width={510} />} />
      <Text name="hiddenTips" size={22} color="#D6C4F0" width={510} height={32} />
    </node>
    <node name="btnGroup" width={540} height={84} Layout={{ type: 'row', gapX: 24, align: 'center' }}>
      <BigButton name="upBtn" text="培 养" color="blue" {...button} />
      <BigButton name="wearBtn" text="穿 戴" {...button} />
      <BigButton name="goWearBtn" text="前往穿戴" {...button} />
    </node>
  </StackedPanel>
);
