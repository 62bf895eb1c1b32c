/** Who answers for which kind of entity. */
import '#client/core/entity/loaders/CanDataLoader';
import '#client/core/entity/loaders/CurrencyDataLoader';
import '#client/core/entity/loaders/DermaDataLoader';
import '#client/core/entity/loaders/EquipDataLoader';
import '#client/core/entity/loaders/FishDataLoader';
import '#client/core/entity/loaders/HeroArtifactDataLoader';
import '#client/core/entity/loaders/HeroDataLoader';
import '#client/core/entity/loaders/ItemDataLoader';
import '#client/core/entity/loaders/MagicalDataLoader';
import '#client/core/entity/loaders/RuneDataLoader';
