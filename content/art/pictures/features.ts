/*
 * Draws the pictures for activity, friend, guild, hero, mail, rune and similar screens, and
 * gathers them in one record from resource path to Picture. Small helpers build SVG strings from
 * the shared drawing functions, and two tables call them with the colours, sizes and qualities of
 * each entry. Both tables are filled while the module loads, so a helper that throws stops the
 * import. Activity keys are written without their leading folder, which is joined on only in the
 * exported record. Several keys may share one Picture object, so the entries must be treated as
 * read-only.
 */
import { alone, badge, coin, onTile, outlined, stamp, starPicture, tick, under } from '#content/art/draw/compose';
import type { Picture } from '#content/art/draw/Picture';
import { emblem } from '#content/art/draw/icons';
import { box, disc, glow, outline, path, stops, type Fill } from '#content/art/draw/shapes';
import { chest } from '#content/art/pictures/common';
import { button, card, frame, panel, pill, tab, titlePlate } from '#content/art/ui/kit';
import { QUALITIES } from '#content/art/ui/palette';

/**
 * The same object is listed under several keys in both tables, so changing a property of it
 * through one key would change the others too. It has to stand above the tables, because they read
 * it as soon as they are evaluated.
 */
const golden = card(['#FFF6C9', '#FFE08A'], '#EFA02E');
const greyed = card('#E3D8C6', '#B8A78E');
const rose = card(['#FFE3DC', '#FFC0B4'], '#DC7A6A');
const mint = card(['#E9FBDc', '#C2ECA6'], '#7FB968');
const sky = card(['#E4F4FF', '#B7DDFA'], '#76A9D6');

/** A wide plate with a thing at its right, as shop and event entries use it. */
export function poster(fill: Fill, outline: string, name: string, width = 620, height = 150): Picture {
  // A stroke of 4 reaches 2 beyond its rectangle on each side. The inset of 2 therefore puts the
  // outer edge of the line exactly on the picture's bounds: at 620 wide the rectangle runs from 2
  // to 618 and the line ends at 620.
  const ground = box(2, 2, width - 4, height - 4, 26, fill, `stroke="${outline}" stroke-width="4"`);
  // The centre is measured from the right edge in units of the height, so a wider plate gains free
  // room at the left and the thing keeps its distance from the right. For 620 by 150 the centre is
  // x 515, y 75 and the radius is 93.
  const light = glow(width - height * 0.7, height / 2, height * 0.62, '#ffffff', 0.7);
  // The thing repeats the centre of the glow, so the two expressions must change together. Its
  // size follows the height alone: 111 on a plate 150 high. Ground, light and thing are joined in
  // paint order, and the thing must come last to stay on top.
  return { width, height, density: 1.5, body: ground + light + outlined(name, height * 0.74, { x: width - height * 0.7, y: height / 2 }) };
}

/**
 * The exclamation mark only quiets the type checker. A quality without an entry in QUALITIES
 * throws here, and as the tables call this during loading, the whole module would fail to import.
 */
const heroNameplate = (quality: number): Picture => pill(QUALITIES[quality]!.fill, QUALITIES[quality]!.line, 40);
const rarity = (quality: number, stars: number): Picture => {
  const { fill, line: outline } = QUALITIES[quality]!;
  // Zero stars would give an empty list and leave the bare ribbon.
  const marks = Array.from({ length: stars }, (_, i) => {
    // Only the body of this picture is used. Its own width and height are dropped, so the group
    // around it alone decides where the star lands.
    const shape = starPicture(['#FFF9D8', '#FFE27A'], outline, 34);
    // Centres the row on x 64, the middle of the ribbon; 17 is half the star's size of 34. Three
    // stars start at 19, 47 and 75, and four at 5, 33, 61 and 89, ending at 123. A fifth would
    // begin at -9 and leave the picture. The step of 28 is less than 34, so each star overlaps the
    // one before it by 6.
    return `<g transform="translate(${64 + (i - (stars - 1) / 2) * 28 - 17} 5)">${shape.body}</g>`;
  });
  // The size given to the ribbon repeats the picture's own, and the row of stars is centred for a
  // width of 128. A change of width must be made in all three places.
  return { width: 128, height: 46, body: pathRibbon(128, 46, fill, outline) + marks.join('') };
};

function pathRibbon(width: number, height: number, fill: Fill, outline: string): string {
  // This is the y of the lower edge, not a height: 43 for a ribbon 46 high, which leaves the same
  // margin of 3 as above.
  const h = height - 3;
  // Both ends are notched 10 deep at half height. For 128 by 46 the right side runs from 125,3 in
  // to 115,23 and out to 125,43, and the left side mirrors it. Round joins keep the stroke within
  // 1.5 of the sharp tips, well inside the margin of 3.
  return path(
    `M3 3H${width - 3}L${width - 13} ${height / 2}L${width - 3} ${h}H3L13 ${height / 2}Z`,
    fill,
    `stroke="${outline}" stroke-width="3" stroke-linejoin="round"`,
  );
}

const cardBack = (quality: number, large: boolean): Picture => {
  const { fill, line: outline } = QUALITIES[quality]!;
  // The large form passes the quality's line colour for both outline arguments of the panel, where
  // the activity panels pass two different tones.
  return large ? panel(fill, outline, outline) : card(fill, outline);
};

/**
 * The tickets lie in rows of three, and the table asks for one to six of them, so at most two rows
 * are filled.
 */
const coupons = (count: number): Picture => {
  const pieces = Array.from({ length: count }, (_, i) => {
    const row = Math.floor(i / 3);
    // Columns are 34 apart around x 70, and every odd ticket sits 6 higher. The upper row is moved
    // 6 to the right and 26 up. Ticket 0 lands at 36,84, ticket 1 at 70,78, ticket 3 at 42,52 and
    // ticket 4 at 76,58. Later tickets are painted over earlier ones, so the upper row covers the
    // lower.
    return outlined('admission-tickets', 62, { x: 70 + ((i % 3) - 1) * 34 + row * 6, y: 84 - row * 26 - (i % 2) * 6 }, 2);
  });
  // The glow comes first in the string, otherwise it would veil the tickets.
  return { width: 140, height: 120, body: glow(70, 64, 58, '#FFE27A', 0.7) + pieces.join('') };
};

/**
 * The mail table uses the closed form for the key ending in 01 and the open form for 02.
 */
const envelope = (open: boolean): Picture => alone(open ? 'e-mail' : 'incoming-envelope', 72);
/**
 * The radius of 22 and half the stroke of 3 reach 23.5 from the centre, just within the 24 that
 * the picture offers.
 */
const snake = (body: string, belly: string): Picture => ({
  width: 48,
  height: 48,
  body: disc(24, 24, 22, body, 'stroke="#2C5A1E" stroke-width="3"') + disc(24, 24, 12, belly),
});

/**
 * A function rather than a constant, because the same five names are needed in two folders. Each
 * call draws its pictures anew, so the two sets share no objects.
 */
const segments = (folder: string) =>
  under(folder, {
    tcs_img_sheshen1: snake('#7BD356', '#B9F09A'),
    tcs_img_sheshen2: snake('#5DBB3F', '#9ADF78'),
    tcs_img_zhangaiwu1: alone('rock', 64),
    tcs_img_zhangaiwu2: alone('cactus', 64),
    tcs_img_zhangaiwu3: alone('wood', 64),
  });

/**
 * Keys here lack the 'activity/' folder. The spread at the end would replace an earlier entry of
 * the same key without a word from the type checker, so keep its names apart from those written
 * out above.
 */
const ACTIVITIES: Record<string, Picture> = {
  'new_ui/12/ui/qrqd_img_wpk1': card(),
  'new_ui/12/ui/qrqd_img_wpk2': golden,
  'new_ui/12/ui/qrqd_img_wpk3': card(['#FFF3D9', '#F8DFB4'], '#C99A5E'),
  'new_ui/12/ui/qrqd_img_wpk4': card(['#FFF0A6', '#FFC94A'], '#D9851A'),
  'new_ui/123/auto/zhanling_img_hongsexuanxiang': rose,
  'new_ui/26/auto/zhanling_img_zldiban06': greyed,
  'new_ui/33/auto/zhanling_img_hongsexuanxiang': rose,
  'new_ui/33/auto/zhanling_img_lvsexuanxiang': mint,
  'new_ui/33/auto/zhanling_img_zldiban02': greyed,
  'new_ui/33/auto/zhanling_img_zldiban04': greyed,
  'new_ui/345/auto/sc_img_ditiao1': card(['#EADCF8', '#D3BDEE'], '#9C7CC6'),
  'new_ui/345/auto/sc_img_ditiao2': golden,
  'new_ui/346/auto/bfly_icon_lb1': alone('wrapped-gift', 110),
  'new_ui/346/auto/bfly_icon_lb2': {
    width: 110,
    height: 110,
    body: `<g transform="translate(7 7)">${chest(true, ['#FFD452', '#F7A531'], '#EE4C3C', '#8A3F0C')}</g>`,
  },
  'new_ui/352/auto/sjbz_img_bxxs': badge('locked-chest', 'orange', 84),
  'new_ui/352/auto/sjbz_img_dqxs': badge('ticket', 'yellow', 84),
  'new_ui/352/auto/sjbz_img_zmxs': badge('paw-print', 'green', 84),
  'new_ui/352/sjbz_bg_bxxs': poster(['#FFD9A0', '#F59B45'], '#9A4312', 'package', 660, 300),
  'new_ui/352/sjbz_bg_dqxs': poster(['#FFF0A0', '#FFC62E'], '#9C5A12', 'admission-tickets', 660, 300),
  'new_ui/352/sjbz_bg_zmxs': poster(['#CDF3B4', '#7CCB5A'], '#2F7D24', 'paw-prints', 660, 300),
  'new_ui/401/ui/qckh_img_tbkuang': frame(1, 110),
  'new_ui/401/ui/qckh_img_tbkuang1': frame(7, 110),
  'new_ui/407/auto/qtkh_img_yeqian1': tab(true),
  'new_ui/407/auto/qtkh_img_yeqian2': tab(false),
  'new_ui/407/auto/qtkh_img_yeqian3': tab(false),
  'new_ui/407/auto/renwu_img_list1': card(),
  'new_ui/407/auto/renwu_img_list2': golden,
  'new_ui/5/zhanling_img_hongsexuanxiang2': golden,
  'new_ui/5/zhanling_img_lansexuanxiang': sky,
  'new_ui/8/auto/mrqd_img_hdk1': golden,
  'new_ui/8/auto/mrqd_img_hdk2': card(),
  'new_ui/92/auto/huodong_icon_yk': badge('moon', 'purple', 120),
  'new_ui/92/auto/huodong_icon_zk': badge('sun', 'blue', 120),
  'new_ui/92/auto/huodong_icon_zsk': badge('crown', 'yellow', 120),
  'new_ui/92/auto/huodong_img_diyk': panel(['#EFDDFF', '#CFAEF4'], '#6B3F9E', '#523080'),
  'new_ui/92/auto/huodong_img_dizk': panel(['#D8F0FF', '#A9D8F8'], '#3D6E9E', '#2C557E'),
  'new_ui/92/auto/huodong_img_dizsk': panel(['#FFF3B8', '#FFD055'], '#A5690F', '#83500A'),
  'new_ui/Lantern/entrance/6017/qlxr_img_xigua1': alone('watermelon', 80),
  'new_ui/Lantern/entrance/6017/qlxr_img_xigua2': alone('kiwi-fruit', 80),
  'new_ui/entrance/lhhd_img_hdlb1': golden,
  'new_ui/entrance/lhhd_img_hdlb2': greyed,
  'new_ui/entrance/qlxr_img_ditiao': greyed,
  'new_ui/entrance/common_btn_anniu1': tab(true),
  'new_ui/entrance/common_btn_anniu2': tab(false),
  'ui/303/xsml_icon_jiangli': onTile('wrapped-gift'),
  'ui/303/xsml_icon_tiaozhan': onTile('crossed-swords'),
  'ui/356/auto/nsj_im_goutou': alone('dog-face', 140),
  'ui/356/auto/stpd_img_zz': alone('pig-face', 140),
  'ui/entrance/common_btn_anniu1': tab(true),
  'ui/entrance/common_btn_anniu2': tab(false),
  ...segments('new_ui/354/auto/'),
};

/**
 * Arrow helpers must be defined above this table, since it calls them at once; function
 * declarations such as hollow and fadingBand are hoisted and may follow. In the generated groups
 * the data sets the name: zi: 4 yields a large back ending in kpzi2 and a small one ending in
 * kpzi1, both of quality 4. In the list 6, 7, 5, 4, 2, 3 the position gives the number, so chdi1
 * has quality 6 and chdi6 has quality 3. Reordering that list recolours the pictures.
 */
const OTHERS: Record<string, Picture> = {
  ...segments('MiniSnakeGame/ui/auto/'),
  'battle/new_ui/common_img_diaoluo': alone('package', 64),
  'battle/new_ui/jingjichang_img_huangdi': card(['#FFF3B8', '#FFD55E'], '#E09A1C'),
  'battle/new_ui/jingjichang_img_zidi': card(['#D9CBEA', '#B7A2D3'], '#80679F'),
  'friend/new_ui/haoyou_img_liebiao2': golden,
  'friend/new_ui/jy_btn_fanpan': button('red'),
  'friend/new_ui/jy_btn_zhuabu': button('yellow'),
  'friend/new_ui/jy_img_jianying': {
    width: 160,
    height: 160,
    body: disc(80, 58, 34, '#8E7B66') + path('M20 150Q20 100 80 100Q140 100 140 150Z', '#8E7B66'),
  },
  'friend/ui2/jy_img_huikuang': frame(1),
  'friend/ui2/jy_img_kuanglv': frame(2),
  'friend/ui2/jy_img_lankuang': frame(3),
  'friend/ui2/jy_img_zikuang': frame(4),
  'friend/ui2/jy_img_kuangcheng': frame(5),
  'friend/ui2/jy_img_kuanghong': frame(6),
  'friendPet/new_ui/auto/jy_img_shu': alone('deciduous-tree', 150),
  'guild/new_ui/guild/julebu_img_jb1': coin('crown', 'yellow', 44),
  'guild/new_ui/guild/julebu_img_jb2': coin('laurels', 'purple', 44),
  'guild/new_ui/guild/julebu_img_jb3': coin('scroll-unfurled', 'blue', 44),
  'guild/new_ui/guildSkill/kejizhongxin_btn_anniu01': tab(true),
  'guild/new_ui/guildSkill/kejizhongxin_btn_anniu02': tab(false),
  'guild/new_ui/kejizhongxin_img_beijing01': poster(['#CDEBFF', '#7CC0F2'], '#24609E', 'mechanical-arm', 680, 260),
  'guild/new_ui/kejizhongxin_img_beijing02': poster(['#EBD6FF', '#B48AF0'], '#5F3399', 'telescope', 680, 260),
  'guild_war/new_ui/gjls_img_pm1': card(['#FFF3B8', '#FFD55E'], '#E09A1C'),
  'guild_war/new_ui/gjls_img_pm2': card(['#F4F7FB', '#CBD6E4'], '#8FA0B5'),
  'guild_war/new_ui/gjls_img_pm3': card(['#FFE0C2', '#EDAF7C'], '#B5713A'),
  'handBook/new_ui/score/tj_icon_chongwu': alone('paw-prints', 60),
  'handBook/new_ui/score/tj_icon_wanju': alone('teddy-bear', 60),
  'hero/new_ui/formation/bz_btn_yeqian1': tab(true),
  'hero/new_ui/formation/bz_btn_yeqian2': tab(false),
  'hero/new_ui/formation/bz_img_xingxingdi': pill(['#4A3B31', '#33271F'], '#6E5947', 30),
  'hero/new_ui/subView/juese_img_xing1': starPicture(['#9FE1FF', '#3C97F2'], '#1D4F91', 80),
  'hero/new_ui/subView/juese_img_xing2': starPicture(['#E9B8FF', '#A65CF0'], '#55278F', 80),
  'hero/new_ui/subView/juese_img_xing3': starPicture(['#FFF6B0', '#FFC62E'], '#7A3C08', 80),
  ...Object.fromEntries(
    Object.entries({ hong: 6, jin: 7, cheng: 5, zi: 4 }).flatMap(([name, index]) => [
      [`heroDerma/new_ui/pifu_img_kp${name}2`, cardBack(index, true)],
      [`heroDerma/new_ui/auto/pifu_img_kp${name}1`, cardBack(index, false)],
    ]),
  ),
  ...Object.fromEntries(
    [6, 7, 5, 4, 2, 3].map((index, i) => [`heroDerma/new_ui/auto/pifu_img_chdi${i + 1}`, heroNameplate(index)]),
  ),
  'magical/ui/auto/shenqi_img_jineng': badge('magic-swirl', 'purple', 44),
  'mail/new_ui/renwu_img_list1': card('#F1E4CC', '#CDB48C'),
  'mail/new_ui/renwu_img_list2': card(),
  'mail/new_ui/youjian_icon_xingfeng01': envelope(false),
  'mail/new_ui/youjian_icon_xingfeng02': envelope(true),
  'player/new_ui/common_btn_kai': {
    width: 52,
    height: 40,
    body: box(1.5, 1.5, 49, 37, 18, ['#9CEC6B', '#4FBF35'], 'stroke="#2F7D24" stroke-width="3"'),
  },
  'player/new_ui/common_btn_guan': {
    width: 52,
    height: 40,
    body: box(1.5, 1.5, 49, 37, 18, ['#E4E0DA', '#B4ADA4'], 'stroke="#736B61" stroke-width="3"'),
  },
  'player/new_ui/common_btn_kjanniu01': button('yellow'),
  'player/new_ui/common_btn_kjanniu02': button('brown'),
  'player/new_ui/gerenxinxi_img_xj': alone('camera', 92),
  'player/new_ui/zlts_img_ditu': { width: 600, height: 110, density: 1.5, body: fadingBand(600, 110, '#3B2440') },
  'recharge/new_ui/dqsc_img_tbkuang': frame(5, 150),
  ...Object.fromEntries([1, 2, 3, 4, 5, 6].map((i) => [`recharge/new_ui/dqsc_icon_dq${i}`, coupons(i)])),
  'rune/new_ui/fuwen_btn_lingxingan': {
    width: 56,
    height: 56,
    body: path('M28 3L53 28L28 53L3 28Z', ['#D9A876', '#BC8450'], 'stroke="#7B4A24" stroke-width="4" stroke-linejoin="round"'),
  },
  'rune/new_ui/fuwen_btn_lingxingliang': {
    width: 56,
    height: 56,
    body: path('M28 3L53 28L28 53L3 28Z', ['#FFE27A', '#FFB321'], 'stroke="#9C5A12" stroke-width="4" stroke-linejoin="round"'),
  },
  'rune/new_ui/fuwen_img_fuwentuxing': { width: 40, height: 40, body: emblem('rune-stone', 20, 20, 38) },
  'rune/new_ui/fuwen_img_hong': badge('rune-stone', 'red', 56),
  'rune/new_ui/fuwen_img_lv': badge('rune-stone', 'green', 56),
  'rune/new_ui/fuwen_img_lan': badge('rune-stone', 'blue', 56),
  'rune/new_ui/fuwen_img_sy': badge('rune-stone', 'grey', 56),
  'rune/new_ui/fuwen_img_sx1': button('brown', 50),
  'rune/new_ui/fuwen_img_sx2': button('yellow', 50),
  'rune/new_ui/fuwen_img_xuanzhong': hollow('#FFF3A8'),
  'rune/new_ui/fuwen_img_xuanzhong2': tick(),
  'season_arena/new_ui/ui/jingjichang_img_zhenyingdi04': pill(['#FFE27A', '#FFB321'], '#9C5A12', 44),
  'season_arena/new_ui/ui/jingjichang_img_zhenyingdi05': pill(['#A9D5F2', '#6FA6CF'], '#3A6C94', 44),
  'summoner/ui/auto/tm_img_xzk1': hollow('#FFC93C', 110),
  'summoner/ui/auto/tm_img_xzk2': hollow('#8FDCFF', 90),
  'task/new_ui/ui/cjrw_icon_gou': tick(),
  'task/new_ui/ui/cjrw_icon_lihe': alone('wrapped-gift', 56),
  'task/new_ui/ui/cjrw_img_huangdi': card(['#FFF6C9', '#FFD868'], '#E09A1C'),
  'task/new_ui/ui/cjrw_img_landi': sky,
  'trial_boss/new_ui/ui/yewaiboss_btn_lan': titlePlate(['#7CCBFF', '#3B8FE6'], '#1D4F88'),
  'trial_boss/new_ui/ui/yewaiboss_btn_hong': titlePlate(['#FF9E8C', '#E24A3A'], '#7A1F16'),
  ...under('ui/', {
    'gacha/yxzh_txt_yihuode': stamp('check-mark', '#D8402F'),
    'recharge/ui/chongzhi_btn_yeqian0': tab(false),
    'recharge/ui/chongzhi_btn_yeqian1': tab(true),
  }),
  ...under('resources/', {
    'new_ui/skill/juese_img_cwjineng_01': pill(['#FFC078', '#FA7A2C'], '#9A4312', 30),
    'new_ui/skill/juese_img_cwjineng_02': pill(['#A9D5F2', '#5E9FD4'], '#2C5F8E', 30),
    'ui/skill/jspy_img_jinengk1': frame(5, 110),
    'ui/common/hero_ar/common_img_chuanshuo': rarity(7, 3),
    'ui/common/hero_ar/common_img_jingying': rarity(5, 2),
    'ui/common/hero_ar/common_img_xiyou': rarity(4, 1),
    'ui/new_reward/hdxwj_img_yiban': rarity(2, 1),
    'ui/new_reward/wj_icon_putong': rarity(3, 1),
    'ui/new_reward/hdxwj_img_xiyou': rarity(4, 2),
    'ui/new_reward/hdxwj_img_jingying': rarity(5, 3),
    'ui/new_reward/hdxwj_img_chuanshuo': rarity(6, 4),
    'ui/new_reward/wj_icon_chuanqi': rarity(7, 4),
    'new_ui/common_unpack/bg/gxhd_img_diban': { width: 720, height: 420, density: 1, body: fadingBand(720, 420, '#3B2440') },
  }),
  ...under('ext_ui/activity/', {
    'entranceIcon/common_gnkq_baoxiang': onTile('package'),
    'entranceIcon/common_icon_qlxr': onTile('red-paper-lantern'),
  }),
};

/** A band that fades out at both ends, to lay text or rewards on. */
function fadingBand(width: number, height: number, color: string): string {
  // Each stop is an offset, a colour and an opacity. The band holds 0.82 over its middle half,
  // from x 150 to 450 at a width of 600, and fades to nothing on either side.
  const shades = stops([0, color, 0], [0.25, color, 0.82], [0.75, color, 0.82], [1, color, 0]);
  // The id is fixed, and the body refers to it by name. Two bands inside one SVG document would
  // both take the first gradient, so a picture should hold only one.
  const ground = `<linearGradient id="band">${shades}</linearGradient>`;
  const rim = `<linearGradient id="rim">${stops([0, '#FFD868', 0], [0.5, '#FFD868'], [1, '#FFD868', 0])}</linearGradient>`;
  // A box 4 high is used instead of a stroked horizontal line: a gradient measured by the shape's
  // bounding box is not painted on a shape without height. That same measure lets one gradient
  // serve both edges.
  const edge = (y: number) => box(0, y, width, 4, 0, 'url(#rim)');
  // The edges follow the band so that the gold lies over it. For a height of 110 they start at y 0
  // and y 106.
  return ground + rim + box(0, 0, width, height, 0, 'url(#band)') + edge(0) + edge(height - 4);
}

/** A glowing outline around what is chosen. */
function hollow(color: string, size = 64): Picture {
  // The margin of 5 makes room for the wide stroke below, which reaches 4.5 outwards. At size 64
  // the rectangle runs from 5 to 59 and the glow ends 0.5 short of the picture's edge.
  const side = size - 10;
  // The glow is a stroke of 9 at low opacity under a full one of 5, so 2 of soft colour show on
  // each side without any filter.
  const body = outline(5, 5, side, side, size / 4, color, 9, 'opacity="0.35"') + outline(5, 5, side, side, size / 4, color, 5);
  // At the default size the rounded corners end at 5 + 16 = 21, within the insets of 24, and 64 -
  // 48 = 16 remain in the middle. The insets do not grow with the size.
  return { width: size, height: size, insets: [24, 24, 24, 24], body };
}

/**
 * The spread order matters on a clash: an entry of OTHERS would replace an activity entry with the
 * same full key.
 */
export const FEATURE_PICTURES: Record<string, Picture> = { ...under('activity/', ACTIVITIES), ...OTHERS };
