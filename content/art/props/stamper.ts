import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, group, line, path } from '#content/art/draw/shapes';

/** A stamp in the paw of whoever stamps; what it prints lies under its middle. */
export const stamper: Picture = {
  width: 260, height: 360,
  body: group(
    solid(
      box(-38, -12, 76, 18, 7, ['#FF8A7A', '#C8304A']) + box(-31, -30, 62, 22, 9, ['#E8B072', '#A8683C']) + path('M-12 -28Q-18 -60 -13 -76H13Q18 -60 12 -28Z', ['#F2C488', '#B8743C']),
      '', { border: 3.4, light: 'litHead' },
    ) +
      solid(line('M56 -128L12 -82', '#F0BE82', 40) + disc(0, -74, 27, '#F0BE82'), line('M-15 -68v11M-2 -63v12M12 -66v11', '#A86A3C', 4.4), { border: 3.6 }) +
      solid(line('M82 -154L54 -126', '#3D7FD9', 50), line('M38 -120L62 -98', '#FFD76A', 7), { border: 3.6 }),
    { x: 130, y: 182 },
  ),
};
