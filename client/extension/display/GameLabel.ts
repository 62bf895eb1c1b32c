import { RefClass } from '#client/extension/basecore/RefDecorator';
import { WrittenText } from '#client/extension/display/text/WrittenText';
import { Label } from '#engine/Label';

/** Every plain text of a screen. What the prefab says appears in the player's language. */
@RefClass
export class GameLabel extends WrittenText(Label) {}
