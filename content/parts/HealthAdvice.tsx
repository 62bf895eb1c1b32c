/*
 * Shows a fixed health notice as a heading with two lines of text below it.
 */
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** The advice that every game shows before it begins. */
export function HealthAdvice({ title, text, ...place }: NodeProperties & { title: string; text: string }) {
  // `title` and `text` are the names of the two nodes, not the words displayed.
  return (
    <node {...place}>
      <Caption name={title} text="健康游戏忠告" size={24} y={38} />
      <Caption
        name={text}
        text={'抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。\n适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。'}
        size={22}
        y={-8}
      />
    </node>
  );
}
