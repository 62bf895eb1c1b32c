import { UIMgr } from '#client/extension/ui/UIMgr';

/** In the hall the dragon wears another cloth. */
export const snakePicture = (name: string): string => `${UIMgr.Ins.isOpen('MiniSnakeGameView') ? 'MiniSnakeGame/ui/auto' : 'activity/new_ui/354/auto'}/${name}`;
