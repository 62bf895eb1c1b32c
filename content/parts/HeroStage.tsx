/*
 * Composes the screen for developing a hero from a garden backdrop, an upper strip, a lower block
 * and a title bar. The strips and the block are pinned to their screen edges by widgets, so the
 * space between them takes up differences in screen height. Within the lower block the hero stands
 * above the sheet, and the tabs' views are centred on the same point as that sheet.
 */
import { KIT } from '#content/parts/palette';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Stars } from '#parts/Stars';
import { SignTab } from '#parts/TabBar';
import { Caption } from '#parts/Text';
import type { Children, NodeProperties, PrefabNode } from '#prefab/vocabulary';

/** A hero on his pedestal in the garden, above a sheet with tabs. `children` stand around him, `over` lies on the sheet. */
export function HeroStage({ name, over, children }: NodeProperties & { over?: PrefabNode; children?: Children }) {
  // Later children cover earlier ones. `children` come after the hero but before the power plate,
  // and `over` covers the tab's view but lies under the menu bar. The title bar is a second strip
  // at the top, placed last so that nothing in the lower block hides the close button. `fightGain`
  // starts at opacity 0.
  return (
    <Screen name={name}>
      <Picture source="hero/new_ui/stage/garden" width={720} height={1680} y={40} />
      <node name="top" width={720} height={120} Widget={{ top: 0, left: 0, right: 0 }}>
        <Surface name="onFormationGroup" piece="btn_small_green" width={132} height={50} x={-280} y={4}>
          <Caption text="已上阵" size={24} y={2} />
        </Surface>
      </node>
      <node name="bottom" width={720} height={1100} Widget={{ bottom: 0, left: 0, right: 0 }}>
        <node name="stage" y={240}>
          <Picture name="pedestal" source="hero/new_ui/stage/pedestal_5" width={360} height={140} y={-42} />
          <node name="heroDynamicModel" width={300} height={420} anchorY={0} y={-28} scale={2.1} HeroDynamicModel={{}} />
          {children}
          <Surface piece="pill_red" width={176} height={50} x={262} y={-8}>
            <Picture source={`${KIT}/icon_power`} width={44} height={44} x={-62} />
            <Caption name="heroFight" size={27} x={16} width={118} height={36} />
          </Surface>
          <Caption name="fightGain" size={40} color="#A8F56A" outline={7} outlineColor="#1F5A26" x={262} y={44} angle={4} opacity={0} />
        </node>
        <node name="sheet" width={692} height={560} y={-150}>
          <Surface piece="panel" width={692} height={560} />
          <Picture name="hero_name_bg" width={384} height={68} y={280} />
          <Caption name="heroName" size={36} y={281} width={300} height={48} />
          <Stars name="heroStarBig" y={326} size={56} />
        </node>
        <node name="subViewContent" y={-150} ViewStackComponent={{}} />
        {over}
        <Surface piece="menu_bar" width={720} height={212} y={-544} />
        <node name="tabbar" width={712} height={112} y={-492} Layout={{ type: 'row', gapX: 6, align: 'center' }} TabBarComponent={{}}>
          <SignTab name="item" width={172} />
        </node>
      </node>
      <node width={720} height={120} Widget={{ top: 0, left: 0, right: 0 }}>
        <Title caption="title" text="培 养" width={230} y={2} />
        <CloseButton name="closeBtn" x={302} y={2} />
      </node>
    </Screen>
  );
}
