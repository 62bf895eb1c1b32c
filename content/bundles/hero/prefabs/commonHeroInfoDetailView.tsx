import { HeroStage } from '#parts/HeroStage';

export default <HeroStage name="commonHeroInfoDetailView" />;
