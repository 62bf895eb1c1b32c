/** What the game announces. Raise `editTime` with each change: players who have read the last one see it again. */
export interface Notice {
  editTime: number;
  entries: { title: string; image?: string; content: string }[];
}

export const maintenanceNotice = '服务器正在维护，请稍后再来。';

export const channelNotice: Notice = {
  editTime: 3,
  entries: [
    {
      title: '欢迎来到冒险世界',
      image: 'ext_ui/announcement/welcome',
      content: '点击开始游戏，带上你的伙伴出发吧！离开之后，伙伴们也会继续战斗，记得回来领取奖励。',
    },
  ],
};

export const gameNotice: Notice = {
  editTime: 2,
  entries: [
    { title: '冒险指南', content: '推进关卡可以解锁更多玩法；升级宠物、更换装备，让队伍越来越强。' },
    { title: '个人信息', content: '点击左上角的头像，可以修改名字、查看个人信息。进度会自动保存，下次打开游戏即可继续冒险。' },
  ],
};
