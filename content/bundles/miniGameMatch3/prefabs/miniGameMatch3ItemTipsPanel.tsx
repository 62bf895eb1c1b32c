/*
 * Lays out the panel that offers an item in the match game: its icon on a purple tile, a label
 * saying what it does, and an AdOffer with its own share text.
 */
import { INK } from '#content/parts/palette';
import { AdOffer } from '#parts/Games';
import { StackedPanel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Text } from '#parts/Text';

export default (
  <StackedPanel title="获得道具" closable={false} guest="hero_40" width={560}>
    <node width={150} height={130}>
      <Surface piece="btn_purple" width={130} height={130} />
      <Picture name="icon" width={84} height={84} y={4} />
    </node>
    <Text name="lb_what" size={26} color={INK} width={460} height={76} />
    <AdOffer share="分 享" />
  </StackedPanel>
);
