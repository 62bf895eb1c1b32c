/*
 * Lays out the panel for choosing artifacts to put into the stove: the stove with its grate and a
 * progress line above, the list of candidates below. The list repeats row, the grate repeats unit.
 */
import { KIT } from '#content/parts/palette';
import { Empty } from '#parts/Empty';
import { Items, List } from '#parts/List';
import { LAMP_ART, MagicalRow } from '#parts/Magical';
import { Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';

/**
 * The lock is handed to the shared row as a child, so other users of that row don't carry it.
 */
const row = (
  <MagicalRow>
    <Picture name="lockImg" source={`${KIT}/icon_locked`} width={48} height={48} x={214} />
  </MagicalRow>
);

/** A place on the grate. */
const unit = (
  <node width={104} height={96}>
    <node width={104} height={96} GameSprite={{ source: `${LAMP_ART}/patch`, type: 'sliced' }} />
    <Picture name="img_unit" width={76} height={76} />
  </node>
);

/**
 * Three places and 2 gaps take 332 of the grate's 340 width. The leaflet ends at 211 and the list
 * begins at 198, so either can grow by little before they meet.
 */
export default (
  <Panel name="magicalUpStarItemSelectPanel" title="放入火炉" width={660} height={960}>
    <node y={316} width={590} height={210} GameSprite={{ source: `${LAMP_ART}/leaflet`, type: 'sliced' }}>
      <Picture source={`${LAMP_ART}/stove`} x={-180} />
      <Picture source={`${LAMP_ART}/flames`} x={-180} y={-24} />
      <Items name="grate" type="row" align="center" gap={10} width={340} height={96} x={104} y={18} item={unit} />
      <Text name="progress" size={24} color="#FFE9B0" x={104} y={-66} width={330} height={34} />
    </node>
    <List
      name="list"
      gap={8}
      padding={6}
      width={600}
      height={620}
      y={-112}
      item={row}
      empty={<Empty text="没有同名的神器，集齐神器残片可以拼出新的" picture="shuzhi/item_diya-lamp" button="去找残片" />}
    />
  </Panel>
);
