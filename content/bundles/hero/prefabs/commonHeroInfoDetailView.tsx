/*
 * Sets a skill button on the hero stage, left of its centre.
 */
import { HeroStage } from '#parts/HeroStage';
import { IconTile } from '#parts/Pieces';

export default (
  <HeroStage name="commonHeroInfoDetailView">
    <IconTile name="skillBtn" icon="shuzhi/item_open-book" text="技能" x={-290} y={-10} />
  </HeroStage>
);
