import {
  alarm,
  burst,
  confetti,
  framed,
  reveal,
  rise,
  rush,
  shine,
  sorrow,
  sparkle,
  title,
  titleWaits,
  triumph,
} from '#content/art/effects/styles';
import type { Action } from '#content/art/models/Action';

const GOLD = '#FFD452';
const COLORS: Record<string, string> = {
  lv: '#7BE05A',
  qing: '#7BE05A',
  lan: '#5FB8FF',
  l: '#5FB8FF',
  zi: '#C47BFF',
  z: '#C47BFF',
  cheng: '#FF9D3B',
  c: '#FF9D3B',
  hong: '#FF5F55',
  h: '#FF5F55',
  huang: '#FFD452',
  jin: '#FFD452',
};

/** How an effect looks, by its name; the first that fits decides. */
const STYLES: [pattern: RegExp, make: (color: string) => Action][] = [
  // Small, on their way from here to there.
  [/liuixing|^ui_zhcq_tw/, (color) => sparkle(color, 0.5, 40, 40, 6)],
  [/^ui_mrrw|^ui_xlsc_xz|^ui_dianji|^ui_pinzhi/, (color) => framed(color)],
  // It lies on the small stars of item icons.
  [/^ui_xiaoxing/, (color) => sparkle(color, 1.8, 24, 24)],
  [/^ui_sx_xz/, (color) => sparkle(color, 1.6, 130, 130, 5)],
  [/^ui_xingxing|^ui_xiangouyouhui/, (color) => sparkle(color)],
  [/^ui_gongxihuode_chuxian|^ui_diban|^ui_tsjl_diban|^ui_chuxian_01|^ui_gjls$|^ui_xingongnengkaiqi/, () => title('#F2663A')],
  [/^ui_gongxihuode_xingxing|^ui_jiangliyulan|^ui_gjls\+/, () => titleWaits('#F2663A')],
  [/^ui_shengli_(?:xh|0[23])|^ui_guangxiao|^ui_zhangjie|^ui_jingjichang_xh/, () => confetti()],
  [/^ui_shengli|^ui_jingjichang_sl|^ui_sheng_|^jiangbei/, () => triumph('#F2663A')],
  [/^ui_xunhuanshuye|^ui_jingjichang_xunhuan/, () => confetti(3, true, ['#9FB4CC', '#7F95AE', '#B7C6D8'])],
  [/^ui_shibai|^ui_jingjichang_sb|^liebei|^he_/, () => sorrow('#7F8FA6')],
  [
    /^ui_Bosslaixi_\d$/,
    () => ({
      ...alarm('#E2402E', 2.2),
      events: [
        [0.4, 'chengxu_zi'],
        [1.8, 'xiaoshi'],
      ],
    }),
  ],
  [/^ui_yujing_xunhuan|^ui_Bosslaixi_xunhuan/, () => alarm('#E2402E', 1.6, true)],
  // The bands come with the words on them, when this is over.
  [/^ui_yujing|^ui_Bosslaixi/, () => rush('#FFD0B8', 0.85)],
  [/^ui_lianji/, (color) => burst(color, 0.35, 70)],
  [/heixian|^ui_lixianchuangguan/, () => rush('#FFFFFF')],
  [
    /^ui_(?:sjcg|sxcg|kycg|jhcg|shengjila|yufu|zhanlitisheng$|xilian|tianming|sx_0|wanjugaizao|chongwugaizao|fwjh)/,
    (color) => rise(color),
  ],
  [/^ui_zhanlitisheng_szgd/, (color) => burst(color, 0.4, 36)],
  // Something waits behind it.
  [/^ui_hdxsb2/, (color) => sparkle(color, 0.6, 90, 90, 5)],
  [/saoguang|^ui_bql|hanqi|^ui_jiayuan/, (color) => sparkle(color, 1.8, 90, 90, 5)],
  [/xunhuan|_xh(?:_|$)|_02$|^daiji|^default|^ui_xsth|^ui_baoxiang_(?:gx|sg)/, (color) => shine(color)],
  [/chuxian|_cx(?:_|$)/, (color) => reveal(color)],
  [/./, (color) => burst(color)],
];

/** Every effect that some screen plays by name. */
const KNOWN = `
ui_Bosslaixi_1 ui_Bosslaixi_2_02 ui_Bosslaixi_chuxian ui_Bosslaixi_xunhuan ui_aiyizhouka_bianbian_dj ui_aiyizhouka_huahua_dj
ui_aiyizhouka_liuixing_01 ui_bql ui_chongwugaizao_ruchong_1_01 ui_chuxian_01 ui_chuxian_02 ui_dachengjinjiang_1_01
ui_dachengjinjiang_1_02 ui_dianji ui_diaodaola ui_diaodaola_02 ui_diaoyu_heixian ui_diban ui_dl ui_fangyuta_h ui_fangyuta_hong
ui_fangyuta_l ui_fwjh_hc ui_gc ui_gjls ui_gjls+xh ui_gjls+xh+xs ui_gongxihuode_chuxian ui_gongxihuode_xingxing ui_guangmang ui_guangxiao
ui_hdxsb2_xh_c ui_hdxsb2_xh_h ui_hdxsb2_xh_l ui_hdxsb2_xh_z ui_hdxsb3_xs_c ui_hdxsb3_xs_h ui_hdxsb3_xs_l ui_hdxsb3_xs_z
ui_hdxsb_cx_c ui_hdxsb_cx_h ui_hdxsb_cx_l ui_hdxsb_cx_z ui_hdxwj_jingying_chuxian_1 ui_hdxwj_jingying_chuxian_2
ui_hdxwj_jingying_xunhuan ui_htpd ui_jhcg ui_jiangliyulan_1_02 ui_jiayuan_xq ui_jingjichang_sb ui_jingjichang_sl
ui_jingjichang_xh ui_jingjichang_xunhuan ui_kaixiang ui_kycg ui_lianji ui_lixianchuangguan ui_lixianchuangguan_2 ui_mrrw
ui_piaozi ui_pinzhi_cheng ui_pinzhi_hong ui_pinzhi_huang ui_pinzhi_lan ui_pinzhi_lv ui_pinzhi_zi ui_qieping ui_saoguang
ui_sheng_yw ui_shengjila ui_shengli_01 ui_shengli_02 ui_shengli_03 ui_shengli_cx ui_shengli_xh ui_shengxing_chuxian
ui_shengxing_xunhuan ui_shibai ui_shouchong ui_shousi_hanqi ui_shousi_xingxing ui_shuizhu ui_sjcg ui_sx_01 ui_sx_02 ui_sx_xz
ui_sxcg ui_tianming_jihuo ui_tsjl ui_tsjl_diban ui_tsjl_xunhuan ui_tujian_01 ui_wanjugaizao ui_wupin_cheng_chuxian
ui_wupin_cheng_saoguang ui_wupin_hong_chuxian ui_wupin_hong_saoguang ui_wupin_jin_chuxian ui_wupin_jin_saoguang
ui_wupin_lan_chuxian ui_wupin_lan_saoguang ui_wupin_lv_chuxian ui_wupin_lv_saoguang ui_wupin_zi_chuxian ui_wupin_zi_saoguang
ui_xiangouyouhui ui_xiangzi ui_xiaoxing ui_xilianchenggong ui_xilianchenggong_hong ui_xilianchenggong_huang ui_xilianchenggong_lan
ui_xilianchenggong_qing ui_xilianchenggong_zi ui_xingongnengkaiqi_01 ui_xingxing ui_xlsc_xz ui_xlsc_xz2 ui_xsth
ui_xunhuanshuye ui_yufushengjila ui_yujing_chuxian ui_yujing_xunhuan ui_zhangjietongguan_02 ui_zhanlitisheng
ui_zadan_lan ui_zadan_cheng ui_zadan_jin ui_zhanlitisheng_szgd ui_zhcq ui_zhcq_jz ui_zhcq_sp ui_zhcq_tw ui_zhdx ui_zhdx2 jiangbei liebei he_Draw`
  .trim()
  .split(/\s+/);

/** Effects that play what their own name doesn't tell. */
const GUESTS: Record<string, string[]> = {
  ui_xingxing: ['ui_xiaoxing'],
  ui_kaixiang: ['ui_zadan'],
  ui_gongxihuode: ['ui_jiangliyulan_1_02'],
  ui_zhanlitisheng: ['ui_guangmang'],
  ui_shibai: ['ui_xunhuanshuye'],
  ui_wupinchuxian: ['ui_wupin'],
  ui_xlsc: ['ui_tianming_jihuo'],
  ui_qwpt: ['ui_xingxing'],
  ui_htpt: ['ui_htpd', 'ui_shuizhu', 'ui_dl'],
  ui_jiangbei: ['jiangbei', 'liebei', 'he_Draw', 'ui_sheng'],
};

const colorOf = (name: string) =>
  name
    .split('_')
    .reverse()
    .map((word) => COLORS[word])
    .find(Boolean);

function effectAction(name: string, color = GOLD): Action {
  return STYLES.find(([pattern]) => pattern.test(name))![1](colorOf(name) ?? color);
}

/** What an effect can play: its whole family, so that it may appear, stay and leave; one in a colour knows that colour only. */
export function effectActions(name: string): Record<string, Action> {
  const stem = name.split('_').slice(0, 2).join('_');
  const color = colorOf(name);
  const wanted = [stem, ...(GUESTS[stem] ?? [])];
  const family = KNOWN.filter((action) =>
    wanted.some((word) => action === word || action.startsWith(`${word}_`) || action.startsWith(`${word}+`)),
  );
  const fitting = family.filter((action) => !color || (colorOf(action) ?? color) === color);
  return Object.fromEntries((fitting.length ? fitting : [name]).map((action) => [action, effectAction(action, color)]));
}
