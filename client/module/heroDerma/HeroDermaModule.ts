import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import type { HandBookEntry } from '#client/module/handBook/HandBookEntry';
import { HandBookModule } from '#client/module/handBook/HandBookModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroDermaProxy } from '#client/module/heroDerma/HeroDermaProxy';
import { HeroDermaUtil } from '#client/module/heroDerma/HeroDermaUtil';
import { isSkinOffer } from '#client/module/heroDerma/skinOffers';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { EColorType_Common_Enum as Color, EEntityType_Common_Enum as Kind, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { DermaInfo_HeroDerma_S2C } from '#client/proxy/proto/HeroDermaProto';

export enum HeroDermaModuleEventType {
  DermaInfoUpdate,
}

type Grounds = { itemBgPath: string; itemQualityBgPath: string; qualityBgPath: string };

const grounds = (color: string, plate: number): Grounds => ({
  itemBgPath: `heroDerma/new_ui/pifu_img_kp${color}2`,
  itemQualityBgPath: `heroDerma/new_ui/auto/pifu_img_kp${color}1`,
  qualityBgPath: `heroDerma/new_ui/auto/pifu_img_chdi${plate}`,
});
const PURPLE = grounds('zi', 4);
const GOLD = grounds('jin', 2);
const GROUNDS: Record<number, Grounds> = {
  [Color.EColorTypeWhite]: PURPLE,
  [Color.EColorTypeGreen]: PURPLE,
  [Color.EColorTypeBlue]: PURPLE,
  [Color.EColorTypePurple]: PURPLE,
  [Color.EColorTypeOrange]: grounds('cheng', 3),
  [Color.EColorTypeRed]: grounds('hong', 1),
  [Color.EColorTypeLegend]: GOLD,
  [Color.EColorTypeDarkGold]: GOLD,
};
const OTHERS = grounds('zi', 1);
/** Skins came whose portraits the player hasn't looked at. */
const NEW_PORTRAITS = 'heroDerma/newPortraits';

/** The skins that the player owns for his heroes. */
@MVCRegister
export class HeroDermaModule extends BaseModule<{ [HeroDermaModuleEventType.DermaInfoUpdate]: [] }> {
  static get Ins() {
    return single(this);
  }

  private readonly _uuid2DermaInfoMap = new Dictionary<string, DermaInfo_HeroDerma_S2C>();
  private readonly _code2DermaUuidMap = new Dictionary<number, string>();

  override onLoad(): void {
    HandBookModule.Ins.addChapter(Kind.EEntityTypeDerma, {
      claim: (claim) => HeroDermaProxy.Ins.ActivateDermaHandbookRequest(claim),
    });
  }

  override onEnterGame(): void {
    HeroDermaProxy.Ins.GetDermaInfosRequest();
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.HeroDerma, openWardrobe));
    NoticeMgr.Ins.registerCB(
      NoticeType.PLAYER_AVATAR_HEROSKIN,
      () => UserCacheMgr.Ins.getData<boolean>(NEW_PORTRAITS) === true,
      this,
      Module.HeroDerma,
    );
  }

  override onExitGame(): void {
    this._uuid2DermaInfoMap.clear();
    this._code2DermaUuidMap.clear();
  }

  addDermas(dermas: Iterable<DermaInfo_HeroDerma_S2C>, areNew = false): void {
    for (const derma of dermas) {
      this._uuid2DermaInfoMap.setValue(derma.uuid, derma);
      this._code2DermaUuidMap.setValue(derma.code, derma.uuid);
    }
    if (areNew) this.#rememberPortraits(true);
    this.dispatchEvent(HeroDermaModuleEventType.DermaInfoUpdate);
  }

  getDermaInfoByUuid(uuid: string): DermaInfo_HeroDerma_S2C | null {
    return this._uuid2DermaInfoMap.getValue(uuid) ?? null;
  }

  getDermaInfoByCode(code: number): DermaInfo_HeroDerma_S2C | null {
    return this.getDermaInfoByUuid(this.checkHasGetSkin(code) ?? '');
  }

  /** The uuid of the skin, if the player owns it. */
  checkHasGetSkin(code: number): string | null {
    return this._code2DermaUuidMap.getValue(code) ?? null;
  }

  get getHandBookAllConfig(): HandBookEntry[] {
    return HandBookModule.Ins.entriesOf(Kind.EEntityTypeDerma);
  }

  /** The skins whose points in the hand book the player has collected. */
  get getHandBookList(): List<number> {
    return List.fromValues(this.getHandBookAllConfig.filter(({ claimed }) => claimed > 0).map(({ code }) => code));
  }

  checkSkinHasReceive(code: number): boolean {
    return HandBookModule.Ins.pageOf(Kind.EEntityTypeDerma, code).claimed > 0;
  }

  isHeroCanActiveSkin(heroCode: number): boolean {
    return HeroDermaUtil.getHeroSkinCfgsByCode(heroCode).some((skin) => !this.checkHasGetSkin(skin.code) && isSkinOffer(Module.HeroDerma, skin));
  }

  cancelDermaHeadRed(): void {
    this.#rememberPortraits(false);
  }

  getBgColorConfig(color: number): Grounds {
    return GROUNDS[color] ?? OTHERS;
  }

  #rememberPortraits(areNew: boolean): void {
    UserCacheMgr.Ins.saveData(NEW_PORTRAITS, areNew);
    NoticeMgr.Ins.updateNotice(NoticeType.PLAYER_AVATAR_HEROSKIN);
  }
}

/** That of the first hero in the team. */
function openWardrobe(): void {
  const uuid = HeroModule.Ins.uuidListOnPos.find((each) => each !== '');
  if (uuid) openView('HeroSkinPanel', UILayerType.View, { uuid });
}
