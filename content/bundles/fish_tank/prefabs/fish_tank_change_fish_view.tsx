import { themed } from '#content/parts/themed';
import { SmallButton } from '#parts/Button';
import { Empty } from '#parts/Empty';
import { AttrLine, FishCard } from '#parts/Fishing';
import { Items, List } from '#parts/List';
import { CloseButton, Ledge, Panel } from '#parts/Panel';
import { Card } from '#parts/Pieces';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

function Resident({ ...place }: NodeProperties) {
  return (
    <node width={590} height={176} {...place} FishTankChooseFishItem={{}}>
      <Card width={590} height={172} />
      <FishCard x={-220} />
      <Items name="list_attr" type="column" gap={0} width={240} height={104} x={-20} item={<AttrLine width={240} />} />
      <SmallButton name="btn_change" width={136} height={76} x={208} />
    </node>
  );
}

export default themed('water', (
  <Panel name="fish_tank_change_fish_view" title="谁来住？" closable={false} width={660} height={1090}>
    <CloseButton name="backBtn" x={308} y={529} />
    <node name="cur_fishing_gp" y={336}>
      <Caption name="cur_fishing_lb" size={26} y={110} width={500} height={36} />
      <Resident name="cur_fishing_item" />
    </node>
    <Caption name="my_fish_num_lb" size={26} y={-448} width={560} height={36} />
    <Caption name="my_fish_desc_lb" size={22} y={-486} width={560} height={32} />
    <Ledge who={['hero_54', 'hero_28', 'hero_43']} width={600} y={-404} />
    <List
      name="fish_list"
      item={<Resident />}
      gap={8}
      width={600}
      height={595}
      y={-124}
      empty={<Empty text="没有空闲的这种鱼" picture="fishing/new_ui/bucket" button="去钓鱼" color="#EFFFFC" />}
    />
  </Panel>
));
