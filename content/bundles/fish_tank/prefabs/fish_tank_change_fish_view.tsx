/*
 * Builds the panel for choosing which fish lives in a place of the tank. The fish now living there
 * is shown on top and the candidates in a grid below, both drawn with the same Resident card, so a
 * change to the card shows in both places.
 */
import { themed } from '#content/parts/themed';
import { SmallButton } from '#parts/Button';
import { Empty } from '#parts/Empty';
import { AttrLine } from '#parts/Fishing';
import { Items, List } from '#parts/List';
import { CloseButton, Ledge, Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Card } from '#parts/Pieces';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** Somebody in his bag from the fair. */
function Resident({ ...place }: NodeProperties) {
  // The caller's properties come after the size and before the component: a caller may override
  // width and height, but can't replace FishTankChooseFishItem.
  return (
    <node width={194} height={322} {...place} FishTankChooseFishItem={{}}>
      <Card width={190} height={226} y={-44} />
      <node name="fishIconItem" width={170} height={196} y={62} FishIconItemComponent={{}}>
        <Picture name="img_bag" />
        <Picture name="image_icon" width={104} height={104} y={-24} />
        <Picture source="fish_tank/new_ui/shine" y={-12} />
        <Caption name="label_name" size={24} y={-98} width={180} height={34} />
        <Surface piece="pill_dark" width={96} height={30} x={44} y={76} />
        <Caption name="label_size" size={20} x={44} y={76} width={88} height={28} />
      </node>
      <Items name="list_attr" type="column" gap={-4} width={170} height={60} y={-76} item={<AttrLine width={170} size={22} />} />
      <SmallButton name="btn_change" width={150} height={60} y={-128} />
    </node>
  );
}

/**
 * The panel's own close button is turned off in favour of one named backBtn. The current card is
 * 322 × 0.86 ≈ 277 high around y 312, so it ends near 173.5, just where the grid begins; a larger
 * scale would push it into the list. Three cards make a row: 3 × 194 + 2 × 6 = 594 of 600.
 */
export default themed('water', (
  <Panel name="fish_tank_change_fish_view" title="谁来住？" closable={false} width={660} height={1090}>
    <CloseButton name="backBtn" x={308} y={529} />
    <node name="cur_fishing_gp" y={326}>
      <Caption name="cur_fishing_lb" size={26} y={156} width={500} height={36} />
      <Resident name="cur_fishing_item" scale={0.86} y={-14} />
    </node>
    <Caption name="my_fish_num_lb" size={26} y={-448} width={560} height={36} />
    <Caption name="my_fish_desc_lb" size={22} y={-486} width={560} height={32} />
    <Ledge who={['hero_54', 'hero_28', 'hero_43']} width={600} y={-404} />
    <List
      name="fish_list"
      type="grid"
      item={<Resident />}
      gap={6}
      width={600}
      height={595}
      y={-124}
      empty={<Empty text="没有空闲的这种鱼" picture="fishing/new_ui/bucket" button="去钓鱼" color="#EFFFFC" />}
    />
  </Panel>
));
