/*
 * Lays out the panel that offers a hint for the current level: a light bulb, one line of text and
 * an AdOffer.
 */
import { INK } from '#content/parts/palette';
import { AdOffer } from '#parts/Games';
import { StackedPanel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';

export default (
  <StackedPanel title="通关提示" closable={false} guest="hero_16" width={560}>
    <Picture source="shuzhi/item_light-bulb" width={130} height={130} />
    <Text text="获取本关的提示" size={28} color={INK} width={460} height={44} />
    <AdOffer share="获得（0/1）" />
  </StackedPanel>
);
