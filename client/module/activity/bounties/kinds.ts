import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

/** What somebody can be paid for spending, in the order of the activity's kinds: how it looks, and where he spends it. */
export const BOUNTY_KINDS = [
  {
    caption: '招募悬赏',
    ground: 'activity/new_ui/352/auto/sjbz_img_zmxs',
    progress: '累计招募',
    tips: '招募次数进度',
    picture: 'activity/new_ui/352/sjbz_bg_zmxs',
    y: 65,
    module: Module.HeroGaCha,
  },
  {
    caption: '宝箱悬赏',
    ground: 'activity/new_ui/352/auto/sjbz_img_bxxs',
    progress: '累计积分',
    tips: '宝箱积分进度',
    picture: 'activity/new_ui/352/sjbz_bg_bxxs',
    y: 65,
    module: Module.CrystalTower,
  },
  {
    caption: '点券悬赏',
    ground: 'activity/new_ui/352/auto/sjbz_img_dqxs',
    progress: '点券消耗',
    tips: '点券消耗进度',
    picture: 'activity/new_ui/352/sjbz_bg_dqxs',
    y: -41,
    module: Module.Shop,
  },
];
