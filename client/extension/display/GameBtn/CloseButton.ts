import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';

/** The way out of the screen whose prefab has it: see `onCloseTap` of `BaseView`. */
@RefClass
export class CloseButton extends GameButton {}
