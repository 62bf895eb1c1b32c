import { GuidePlotLO } from '#client/config/lo/GuidePlotLO';
import { rowsOf } from '#content/tables/rows';

type Caption = [animation: string, bone: string, text: string, size: [width: number, height: number]];

/** What is read while the animations of the first scene play; how they look stands in `content/art/effects/opening`. */
const CAPTIONS: Caption[] = [
  ['kaichang01', 'a', '暖灯镇有两千零一盏灯。', [640, 120]],
  ['kaichang01', 'b', '每一盏，都照着谁回家的路。', [640, 120]],
  ['kaichang02', 'a', '那一夜，全城的灯\n都飞走了……', [430, 130]],
  ['kaichang02', 'b', '这盏不行！', [300, 110]],
  ['kaichang03', 'a', '最后，只剩下一盏。', [640, 120]],
  ['kaichang03', 'b', '够了。够照着我们出发了。', [640, 120]],
];

export const opening = rowsOf(GuidePlotLO, CAPTIONS.map(([name, node, desc, size], index) => ({ id: index + 1, scene: 1, name, node, desc, size })));
