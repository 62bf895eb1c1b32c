/*
 * Shows summoner skin details with the shared wardrobe and hands it one extra arrow, tips_1.
 */
import { KIT } from '#content/parts/palette';
import { Picture } from '#parts/Picture';
import { Wardrobe } from '#parts/Wardrobe';

export default (
  <Wardrobe name="handBookSummonerSkinDetailView">
    <Picture name="tips_1" source={`${KIT}/arrow_right`} width={44} height={44} x={334} y={244} />
  </Wardrobe>
);
