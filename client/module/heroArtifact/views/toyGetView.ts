import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { familyLook, toyRows, type ToyRow } from '#client/module/heroArtifact/toyRows';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { SkillItemComponent } from '#client/pieces/item/SkillItemComponent';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { toySkill } from '#client/rules/heroArtifact';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { stopTweens, tween, type Tween } from '#engine/tween';

const BALL = 'resources/spine/new_ui/ui_hdxwj_zi/ui_hdxwj_zi';
const SKINS: Partial<Record<Color, string>> = {
  [Color.EColorTypeBlue]: 'ui_hdxwj_lan',
  [Color.EColorTypePurple]: 'ui_hdxwj_zi',
  [Color.EColorTypeOrange]: 'ui_hdxwj_cheng',
  [Color.EColorTypeRed]: 'ui_hdxwj_hong',
  [Color.EColorTypeLegend]: 'ui_hdxwj_huang',
};
/** In ms: so long the ball plays before its card unrolls. */
const BALL_TIME = 1900;
/** Of an attribute, with the gap to the next. */
const ROW = 33;
/** Rim and name of the card. */
const FRAME = 86;
/** Some languages need four lines to say what a toy does. */
const MORE_LINES = 34;
/** One sits in this toy, and looks over the others: its size, where he stands, and how large he is. */
const CARS = ['largetoy_racing-car'];
const DRIVES = { size: 620, sunk: -178, x: -36, y: 286 };
const LOOKS_OVER = { size: 350, sunk: 0, x: 0, y: 420 };
const UNROLLING = 0.001;

/** A new toy comes out of its ball, and tells about itself. */
@RefClass
export class toyGetView extends BasePanel {
  override skinName = 'toyMain/prefabs/view/toyGetView';
  override isClickMaskerToClose = false;
  @child(GameSpine) accessor sp_ball!: GameSpine;
  @child(GameSpine) accessor sp_shine!: GameSpine;
  @child(GameSprite) accessor img_toy!: GameSprite;
  /** Whom the toy suits, or the player's own figure. */
  @child(GameSprite) accessor img_driver!: GameSprite;
  @child(Node) accessor gp_driver!: Node;
  @child(GameSprite) accessor img_owner!: GameSprite;
  @child(Node) accessor gp_special!: Node;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameLabel) accessor lb_toy!: GameLabel;
  @child(GameLabel) accessor lb_family!: GameLabel;
  @child(GameLabel) accessor lb_skill!: GameLabel;
  @child(GameLabel) accessor lb_skill_desc!: GameLabel;
  @child(SkillItemComponent) accessor skillItem!: SkillItemComponent;
  @child(ListView) accessor list_common!: ListView<ToyRow>;
  @child(ListView) accessor list_special!: ListView<ToyRow>;
  @child(Node) accessor gp_skill!: Node;
  @child(Node) accessor gp_mask!: Node;
  @child(Node) accessor gp_card!: Node;
  @child(Node) accessor lb_close!: Node;
  private _isPass = false;
  private _isShown = false;
  private readonly _timeOut = this.needs.timer();
  private _tween: Tween<Node> | null = null;

  override addEvents(): void {
    this.needs.add(onTap(this.root, () => void (this.isSeen && this.passSpineCallBack())));
  }

  override updateView({ code }: { code: number }): void {
    const toy = HeroArtifactLO.get(code);
    this._isPass = this._isShown = false;
    UIUtils.setNodeRenderAble(this.img_toy.node, false);
    UIUtils.setNodeRenderAble(this.lb_title.node, false);
    this.sp_shine.node.active = this.lb_close.active = this.gp_driver.active = false;
    this.sp_ball.node.active = true;
    this.gp_mask.height = 0;
    if (!toy) return void this.needs.nextFrame(() => this.closeView());
    HeroArtifactModule.Ins.meet(code);
    this.#write(toy);
    const skin = this.getSpineSkillNameByColor(toy.color);
    this.sp_ball.setLoadCompletedHandle(() => {
      this.sp_ball.setSkin(skin);
      this.spineLoaded();
    });
    this.sp_ball.source = BALL;
    this.sp_ball.play('ui_hdxwj_zi', false, true);
    this.sp_shine.setLoadCompletedHandle(() => this.sp_shine.setSkin(skin));
    this.sp_shine.source = BALL;
    this.sp_shine.play('ui_hdxw_xunhuan', true, true);
    AudioMgr.Ins.playSound(AudioConfig.UI_OpenBox);
  }

  override onClose(): void {
    this.stopAnimation_toyGet();
    this.stopTimeOut();
    stopTweens(this.img_toy.node);
    stopTweens(this.img_driver.node);
    for (const spine of [this.sp_ball, this.sp_shine]) {
      spine.removeLoadCompletedHandle();
      spine.source = '';
    }
  }

  spineLoaded(): void {
    this.playEffect(() => this.showView());
  }

  playEffect(callback: () => void): void {
    this._timeOut.later(BALL_TIME / 1000, callback);
  }

  /** The card unrolls. */
  showView(): void {
    this.stopTimeOut();
    this._isShown = true;
    this.sp_ball.removeLoadCompletedHandle();
    this.sp_ball.node.active = false;
    this.sp_shine.node.active = this.lb_close.active = this.gp_driver.active = true;
    UIUtils.setNodeRenderAble(this.lb_title.node, true);
    UIUtils.setNodeRenderAble(this.img_toy.node, true);
    AudioMgr.Ins.playSound(AudioConfig.UI_Reward_Get);
    this.img_toy.node.scale = 0.3;
    tween(this.img_toy.node).to(0.3, { scale: 1 }, easing.backOut).start();
    tween(this.img_driver.node).by(0.22, { y: 12 }, easing.sineOut).by(0.22, { y: -12 }, easing.quadIn).repeat(Infinity).start();
    this.stopAnimation_toyGet();
    const height = this.gp_card.height;
    if (this._isPass) this.gp_mask.height = height;
    else this._tween = tween(this.gp_mask).to(height * UNROLLING, { height }).start();
  }

  closeView(): void {
    this.close();
  }

  stopAnimation_toyGet(): void {
    this._tween?.stop();
    this._tween = null;
  }

  stopTimeOut(): void {
    this._timeOut.stop();
  }

  getSpineSkillNameByColor(color: number): string {
    return SKINS[color as Color] ?? 'ui_hdxwj_lan';
  }

  /** Whoever taps has seen enough of the ball, or of the card. */
  passSpineCallBack(): void {
    if (this._isShown) return this.closeView();
    this._isPass = true;
    this.showView();
  }

  #write(toy: HeroArtifactLO): void {
    const { common, special } = toyRows(toy);
    const skill = toy.exSkillDesc && toy.exSkillDesc !== '[]' ? null : SkillBaseLO.get(toySkill({ code: toy.code, sectionLevel: 0 }));
    const plus = (rows: ToyRow[]): ToyRow[] => rows.map((row) => ({ ...row, value: `+${row.value}` }));
    this.lb_toy.string = toy.name;
    this.img_toy.source = ResPathUtils.getShuzhiPath(toy.iconBig);
    this.list_common.dataProvider = plus(common);
    const owner = toy.exType > 0 ? familyLook(toy.exType) : null;
    const place = CARS.includes(toy.iconBig) ? DRIVES : LOOKS_OVER;
    this.img_toy.node.setSize(place.size, place.size);
    this.img_toy.node.y = this.gp_driver.y + place.sunk;
    this.img_driver.node.setPosition(place.x, place.y);
    this.img_driver.source = `resources/ui/passengers/${owner?.model ?? SummonerUtils.getSummonerModel()}`;
    this.gp_special.active = owner !== null;
    if (owner) this.img_owner.source = ResPathUtils.getShuzhiPath(owner.avatar);
    this.lb_family.string = `[${owner?.name ?? ''}]`;
    this.list_special.node.active = special.length > 0;
    this.list_special.dataProvider = plus(special);
    this.gp_skill.active = skill !== null;
    if (skill) {
      this.skillItem.data = { code: skill.id, showSkillType: false };
      this.lb_skill.string = skill.name;
      this.lb_skill_desc.string = skill.desc;
    }
    this.gp_card.height = FRAME + cardHeight(common.length, special.length, toy.exType > 0, skill !== null) + (skill ? MORE_LINES : 0);
  }
}

/** What is written on a card takes so much room. */
function cardHeight(common: number, special: number, hasFamily: boolean, hasSkill: boolean): number {
  const ofSpecial = special ? ROW * (special - 1) : -ROW;
  return 316 + ROW * (common - 3) + ofSpecial - (hasFamily ? 0 : 45) - (hasSkill ? 0 : 120);
}
