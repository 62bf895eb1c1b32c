/*
 * Adds three things to the shared wardrobe: a button for total attributes, a note that activated
 * skins add up, and an arrow by the right edge.
 */
import { KIT } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';
import { Wardrobe } from '#parts/Wardrobe';

export default (
  <Wardrobe name="summonerSkinSubView">
    <SmallButton name="attrNumNode" text="总属性" color="blue" width={124} x={276} y={62} />
    <Text text="所有激活的皮肤属性将累加" size={20} color="#F6D9C8" x={-268} y={62} width={156} height={70} />
    <Picture name="tips_1" source={`${KIT}/arrow_right`} width={44} height={44} x={334} y={244} />
  </Wardrobe>
);
