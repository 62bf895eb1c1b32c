/*
 * Builds a collectable stamp and the row of stars printed on it. In `stamp`, `grayEffect` wraps
 * the picture with its stars but neither hint nor name, so these keep their colours when it turns
 * grey. The postmark is a sibling of `gameBtn` and comes after it, so it lies on top, is a button
 * of its own and has its own `GrayEffect`. `animStartPos` repeats the postmark's position, 66 and
 * 88: move both together.
 */
import { Picture } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

export const STAMPS = 'handBook/new_ui';
/**
 * Gives the names `star0` to `star4`. The 5 in the width of `starGp` has to match its length. It
 * must stand above `stamp`, which runs `BookStars` while the module loads.
 */
const PLACES = [0, 1, 2, 3, 4];

/** A row of stars with dark places for those that are missing. */
export function BookStars({ size = 26, ...place }: NodeProperties & { size?: number }) {
  // At size 26 the row is 130 wide and ends at 65; the senior level has its middle at 80.6, just
  // past it, in a font of 21.
  return (
    <node height={size} {...place} HandBookStarComp={{}}>
      <node name="normalStarLevelNode">
        <node name="starGp" width={5 * size} height={size} Layout={{ type: 'row', align: 'center' }}>
          {PLACES.map((number) => (
            <node name={`star${number}`} width={size} height={size} GameSprite={{}}>
              <Picture name="lit" width={size} height={size} />
            </node>
          ))}
        </node>
      </node>
      <node name="seniorStarLevelNode" x={size * 3.1}>
        <Caption name="seniorLevel" size={Math.round(size * 0.8)} color="#FFE27A" />
      </node>
    </node>
  );
}

/** A stamp in its strip. The postmark is the button that collects its points. */
export const stamp = (
  <node width={220} height={290}>
    <node name="gameBtn" width={208} height={270} y={4} GameButton={{ Scale: 0.97 }}>
      <node name="grayEffect" GrayEffect={{}}>
        <Picture name="hero_iconBg" source={`${STAMPS}/stamp`} width={208} height={270} />
        <node name="hero_color_effect" width={180} height={186} y={28} GameSprite={{ source: `${STAMPS}/ground` }} HeroQualityRectEffect={{}} />
        <Picture name="img_lit" source="activity/new_ui/hub/lamplight" width={200} height={196} y={28} />
        <Picture name="hero_icon" width={164} height={164} y={36} />
        <Picture name="hero_icon_line" source={`${STAMPS}/frame`} width={180} height={186} y={28} />
        <BookStars name="heroStarNew" y={-48} size={26} />
        <Picture name="professionalIcon" width={40} height={40} x={-70} y={102} />
      </node>
      <node name="hint" y={-22}>
        <Picture source={`${STAMPS}/tag`} width={176} height={38} />
        <Caption name="lb_hint" size={20} width={160} height={30} />
      </node>
      <Text name="lb_name" size={25} y={-88} width={190} height={46} />
    </node>
    <Picture source={`${STAMPS}/strip`} width={224} height={44} y={-124} />
    <node name="btnGet" width={84} height={84} x={66} y={88} GameButton={{ ClickSound: '' }} GrayEffect={{}}>
      <Picture source={`${STAMPS}/postmark`} width={84} height={84} />
      <Text name="lb_num" size={24} color="#B3202A" y={-13} width={66} height={30} />
    </node>
    <node name="animStartPos" x={66} y={88} />
    <node name="redPoint" x={100} y={120}>
      <RedDot />
    </node>
  </node>
);
