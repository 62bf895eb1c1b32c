/**
 * What is asked already of features that are still to come. The class itself takes the place of such an entry: it adds
 * itself to `ByName`, and as long as the entry here remains, the compiler says that the two differ.
 */
import type { Dictionary } from '#client/extension/basecore/Dictionary';
import type { Listener } from '#client/extension/eventListener/Listener';
import type { BaseView } from '#client/extension/ui/BaseView';
import type {
  Equip_GameDef_S2C, HeroArtifact_GameDef_S2C, Magical_GameDef_S2C, Rune_GameDef_S2C,
} from '#client/proxy/proto/GameDefProto';

type Owned<T> = Partial<T> | null;

declare module '#client/extension/basecore/ByName' {
  interface ByName {
    ActivityModule: { doCommonOperation(request: { code: number; jsonArgs: string }): void };
    ChampionModule: { championInfo?: { id: number } | null };
    FishingModule: {
      getFish(uuid: string): { code: number; size: number; level?: number } | null;
      fishList: readonly { code: number; size: number; level?: number }[];
    };
    GMModule: { checkOpen(): boolean };
    GuideModule: {
      isSkip: boolean;
      updateGuideInfo(info: unknown): void;
      hasPlayOpenScene(scene: number): boolean;
      getOpenSceneResPath(scene: number): string[];
      playOpenScene(scene: number, delay: number, callback: () => void): void;
    };
    GuildModule: { playerGuildDetail?: { guild: { name: string; level: number } } | null };
    HangUpModule: Listener & { challengeInfo?: { sectionId: number } | null; clickAttackAdd?: number; torochEnableCode?: number; hangupInfo?: { emoji: number } | null };
    HeroArtifactModule: {
      getArtifact(uuid: string): Owned<HeroArtifact_GameDef_S2C>;
      artifactList: readonly Partial<HeroArtifact_GameDef_S2C>[];
    };
    HeroEquipModule: { getEquipByUuid(uuid: string): Owned<Equip_GameDef_S2C> };
    MagicalModule: {
      getMagical(uuid: string): Owned<Magical_GameDef_S2C>;
      uuid2MagicalMap: Dictionary<string, Partial<Magical_GameDef_S2C>>;
    };
    QualifyingModule: { info: { battleRecordL: readonly { attackKeyStr: string; defenceKeyStr: string }[] } | null };
    RechargeMgr: { getGoodList(): void; openVipView(): void };
    RechargeModule: Listener;
    RuneModule: {
      getRuneByUuid(uuid: string): (Partial<Rune_GameDef_S2C> & { level?: number }) | null;
      runeList: readonly Partial<Rune_GameDef_S2C>[];
    };
    SeasonArenaModule: { extInfo: { grade: number; tGrade: number } | null };
    ServerArenaModule: { extInfo: { grade: number; tGrade: number } | null };
    ShopModule: {
      getShopInfo(type: number, done: () => void): void;
      curShopInfo: { buyRecords: Iterable<{ id: number; grid: number }> } | null;
    };

    ActView14: BaseView;
    BagView: BaseView;
    CommonEntranceView: BaseView;
    CommonRulerHelperView: BaseView;
    CrystalTurntableMainView: BaseView;
    EntityGetWayView: BaseView;
    FishingSimpleDetailView: BaseView;
    GMButton: BaseView;
    GameLiveSteamEntrance: BaseView;
    HandBookHeroDetailView: BaseView;
    HandBookMagicalDetailView: BaseView;
    HandBookMainView: BaseView;
    HeroEquipMainView: BaseView;
    HeroEquipSubView: BaseView;
    HeroFormationView: BaseView;
    HeroRuneSubView: BaseView;
    ItemSimpleDetailView: BaseView;
    ItemSimpleDetailView_Box: BaseView;
    MagicalDetailPanel: BaseView;
    MinGameFull: BaseView;
    ModifyAvatarPanel: BaseView;
    OtherPlayerInfoPanel: BaseView;
    SettingPanel: BaseView;
    ShopBuyNumView: BaseView;
    SummonerMainPanel: BaseView;
    ToyDetailView: BaseView;
    ToyMakerView: BaseView;
  }
}
