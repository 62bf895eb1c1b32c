import { MagicalLO } from '#client/config/lo/MagicalLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import type { Magical } from '#client/module/magical/types/Magical';
import { HeroStarComponent } from '#client/pieces/item/HeroStarComponent';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { MagicalType_Magical_Enum as Type } from '#client/proxy/proto/MagicalProto';
import { MAGICAL_STARS, STAR_COLOR } from '#client/rules/magical';
import { Node } from '#engine/Node';

const ART = 'magical/new_ui';
const EMPTY_STAR = ResPathUtils.getCommonTexturePath('star/common_img_xingxing3');
/** Radians a second, design units, degrees. */
const [BEAT, LIFT, FLAP] = [2.2, 5, 9];

/** Magicals are awake, material is only a thing. */
export function pictureOf({ icon, type }: MagicalLO): string {
  return type === Type.Normal ? `${ART}/awake_${icon.replace(/^item_/, '')}` : ResPathUtils.getShuzhiPath(icon);
}

/** A magical, large and alive. */
@RefClass
export class MagicalBigItem extends BaseComponent<{ magicalInfo: Magical }> {
  @child(Node) accessor flying!: Node;
  @child(Node) accessor wingLeft!: Node;
  @child(Node) accessor wingRight!: Node;
  @child(GameSprite, 'body') accessor body!: GameSprite;
  @child(HeroStarComponent) accessor heroStart!: HeroStarComponent;
  @child(GameSprite) accessor board!: GameSprite;
  @child(GameLabel) accessor magicalLevel!: GameLabel;
  @child(GameLabel) accessor magicalName!: GameLabel;
  #time = 0;
  #height: number | null = null;

  override setData(data: { magicalInfo: Magical }): void {
    super.setData(data);
    const { code, uuid, level, starLevel } = data.magicalInfo;
    const loader = EntityDataLoader.Ins.getDataLoader({ type: EEntityType_Common_Enum.EEntityTypeMagical, code, uuid })!;
    this.body.source = pictureOf(MagicalLO.get(code)!);
    this.board.source = `${ART}/board_${loader.color}`;
    this.magicalName.string = loader.name;
    this.magicalLevel.string = `Lv.${level}`;
    const hasStars = loader.color >= STAR_COLOR;
    this.heroStart.data = {
      starLevel: hasStars ? MAGICAL_STARS : 0,
      gap: 4,
      customStarImg: Array.from({ length: MAGICAL_STARS },
        (_, index) => (index < starLevel ? ResPathUtils.getCommonTexturePath('star/common_img_xingxing') : EMPTY_STAR)),
    };
  }

  protected override update(seconds: number): void {
    this.#height ??= this.flying.y;
    this.#time += seconds;
    const beat = Math.sin(this.#time * BEAT);
    this.flying.y = this.#height + beat * LIFT;
    this.wingRight.angle = beat * FLAP;
    this.wingLeft.angle = -beat * FLAP;
  }
}
