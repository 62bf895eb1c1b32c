import type { Children, NodeProperties } from '#prefab/vocabulary';

/** The root of a view that fills the screen. */
export function Screen({ children, ...place }: NodeProperties & { children?: Children }) {
  return (
    <node width={720} height={1280} {...place} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }}>
      {children}
    </node>
  );
}
