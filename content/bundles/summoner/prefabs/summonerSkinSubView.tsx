import { KIT, SOFT_INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';
import { Wardrobe } from '#parts/Wardrobe';

export default (
  <Wardrobe name="summonerSkinSubView">
    <SmallButton name="attrNumNode" text="总属性" color="blue" width={124} x={228} y={464} />
    <Text text="所有激活的皮肤属性将累加" size={21} color={SOFT_INK} y={-506} width={560} height={30} />
    <Picture name="tips_1" source={`${KIT}/arrow_right`} width={44} height={44} x={302} y={-224} />
  </Wardrobe>
);
