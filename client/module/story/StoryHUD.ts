import { HangUpChapterLO } from '#client/config/lo/HangUpChapterLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import type { StorySubLO } from '#client/config/lo/StorySubLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { prefabs } from '#client/extension/ui/prefabs';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { speakerModel } from '#client/module/story/speakerModel';
import { StoryTalkComponent } from '#client/module/story/StoryTalkComponent';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';
import { instantiate } from '#prefab/instantiate';

const BUBBLE = 'guide/prefabs/story/story_talk_node';
const BUBBLE_SECONDS = 2.4;
/** Onlookers rise behind the wall, side by side. */
const PLACES = { x: -304, gap: 104, y: 96, below: 170 };
const BUBBLE_ABOVE = 196;
/** So much is left of the colours of the day. */
const DARKNESS = 0.45;

/** The stage of a story: the chapter's land by night, and the wall behind which the others listen. */
@RefClass
export class StoryHUD extends BaseComponent {
  @child(GameSprite) accessor ground!: GameSprite;
  @child(GameSprite) accessor ropes!: GameSprite;
  @child(Node) accessor camera!: Node;
  @child(Node) accessor onlookers!: Node;
  @child(Node) accessor wall!: Node;
  /** Bubbles hang over the speakers, too. */
  msgLayer!: Node;
  #stopLoad = (): void => {};

  /** With `isRobbed` all hooks are empty; else a boss has hung the town's lanterns around himself. */
  setStage(isRobbed: boolean): void {
    this.ropes.source = `guide/story/ropes${isRobbed ? '' : '_lit'}`;
    const section = HangUpModule.Ins.challengeInfo?.sectionId ?? 1;
    this.ground.source = ResPathUtils.getShuzhiPath(HangUpChapterLO.get(HangUpLO.get(section)!.chapterID)!.background);
    UIUtils.setBlack(this.ground.node, true, DARKNESS);
    this.wall.active = false;
    this.camera.scale = 1.08;
    tween(this.camera).to(1.2, { scale: 1 }, easing.sineOut).start();
  }

  remark({ npcUrl, content, scale }: StorySubLO): void {
    this.wall.active = true;
    const onlooker = this.onlookers.getChildByName(npcUrl) ?? this.#come(npcUrl, scale);
    this.#stopLoad = prefabs.load(BUBBLE, (_error, prefab) => {
      if (!prefab) return;
      const bubble = instantiate(prefab);
      bubble.setPosition(onlooker.x, PLACES.y + BUBBLE_ABOVE);
      this.msgLayer.addChild(bubble);
      bubble.getComponent(StoryTalkComponent)!.data = content;
      bubble.scale = 0;
      tween(bubble).to(0.2, { scale: 1 }, easing.backOut).delay(BUBBLE_SECONDS).to(0.2, { opacity: 0 }).call(() => bubble.destroy()).start();
    });
  }

  protected override onDestroy(): void {
    this.#stopLoad();
  }

  #come(npcUrl: string, scale: number): Node {
    const node = new Node(npcUrl);
    const { x, gap, y, below } = PLACES;
    node.setPosition(x + this.onlookers.children.length * gap, y - below);
    this.onlookers.addChild(node);
    node.addComponent(RoleSpine, { source: speakerModel(npcUrl), defaultAnimation: ROLE_ACTION.DJ }).scale = scale;
    tween(node).to(0.3, { y }, easing.backOut).start();
    return node;
  }
}
