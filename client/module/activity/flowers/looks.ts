/*
 * Keeps one look for each activity code: images, spine paths with their animation names, button
 * texts and the way the dog travels. `lookOf` is the way in. It returns a whole entry and never
 * fills gaps from another, so an entry has to be complete except for the optional scale and
 * quality.
 */
import { MODEL_QUALITY } from '#client/extension/display/GameSpine';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

export const Act356DefaultCode = Activity.IWD_DogSendFlowers;

/** How the gardener gets from bud to bud. */
export enum DogAnimType {
  Jump,
  Line,
}

/**
 * A field that ends in `Anim` or `Action` belongs to the path in the field just before it, so the
 * two have to be changed together.
 */
export type Act356Look = {
  bgImg: string;
  dogEffectFixY: number;
  topDogEff: string;
  topDogEffAction: string;
  flyEffect: string;
  flyEffectAnim: string;
  itemEffectDark: string;
  itemEffectDarkAnim: string;
  itemEffectLight: string;
  itemEffectLightAnim: string;
  dogEffect: string;
  dogEffectAnim: string;
  dogAnimType: DogAnimType;
  onceBtnTips: string;
  tenBtnTips: string;
  /**
   * Of the entries below only 2356 sets this, to 0.2, and the quality with it. Whoever reads a
   * look needs a default for both.
   */
  spineScale?: number;
  qualityLevel?: MODEL_QUALITY;
};

/**
 * Folders that many paths share. The second already ends in `ui_zhcq`, so `${NEW}/ui_zhcq` gives a
 * path ending in `ui_zhcq/ui_zhcq`.
 */
const [OLD, NEW] = ['activity/ui/356/spine', 'activity/new_ui/356/spine/ui_zhcq'];

/**
 * The entry under `Act356DefaultCode` has to stay, since `lookOf` falls back to it for a code
 * without an entry.
 */
const LOOKS: Record<number, Act356Look> = {
  [Act356DefaultCode]: {
    bgImg: 'activity/ui/356/nsj_img_andi2',
    dogEffectFixY: -38,
    topDogEff: 'activity/ui/356/auto/nsj_im_goutou',
    topDogEffAction: '',
    flyEffect: `${OLD}/ui_aiyizhouka_liuixing_01/ui_aiyizhouka_liuixing_01`,
    flyEffectAnim: 'ui_aiyizhouka_liuixing_01',
    itemEffectDark: `${OLD}/ui_aiyizhouka_bianbian_dj/ui_aiyizhouka_bianbian_dj`,
    itemEffectDarkAnim: 'ui_aiyizhouka_bianbian_dj',
    itemEffectLight: `${OLD}/ui_aiyizhouka_huahua_dj/ui_aiyizhouka_huahua_dj`,
    itemEffectLightAnim: 'ui_aiyizhouka_huahua_dj',
    dogEffect: `${OLD}/common_tou/common_tou`,
    dogEffectAnim: 'daiji',
    dogAnimType: DogAnimType.Jump,
    onceBtnTips: '栽培一次',
    tenBtnTips: '栽培十次',
  },
  1356: {
    bgImg: 'activity/new_ui/356/lmqy_bg_zhcq.jpg',
    dogEffectFixY: 0,
    topDogEff: `${NEW}/ui_zhdx`,
    topDogEffAction: 'ui_zhdx',
    flyEffect: `${NEW}/ui_zhcq_jz`,
    flyEffectAnim: 'ui_zhcq_tw',
    itemEffectDark: `${NEW}/ui_zhcq_sp`,
    itemEffectDarkAnim: 'ui_zhcq_sp',
    itemEffectLight: `${NEW}/ui_zhcq`,
    itemEffectLightAnim: 'ui_zhcq',
    dogEffect: `${NEW}/ui_zhdx`,
    dogEffectAnim: 'ui_zhdx2',
    dogAnimType: DogAnimType.Line,
    onceBtnTips: '吹风一次',
    tenBtnTips: '吹风十次',
  },
  2356: {
    bgImg: 'activity/ui/355/stpd_bg_ghmy',
    dogEffectFixY: -38,
    topDogEff: 'activity/ui/356/auto/stpd_img_zz',
    topDogEffAction: '',
    flyEffect: 'model/ZZ_skin_02/ZZ_skin_02',
    flyEffectAnim: 'daiji',
    itemEffectDark: `${OLD}/ui_htpt/ui_htpd`,
    itemEffectDarkAnim: 'ui_dl',
    itemEffectLight: `${OLD}/ui_htpt/ui_htpd`,
    itemEffectLightAnim: 'ui_shuizhu',
    dogEffect: `${OLD}/ui_htpt/ui_htpd`,
    dogEffectAnim: 'ui_htpd',
    dogAnimType: DogAnimType.Line,
    onceBtnTips: '赶海一次',
    tenBtnTips: '赶海十次',
    spineScale: 0.2,
    qualityLevel: MODEL_QUALITY.LOW,
  },
};

/** An activity without a look of its own takes that of the first. */
export const lookOf = (code: number): Act356Look => LOOKS[code] ?? LOOKS[Act356DefaultCode]!;
