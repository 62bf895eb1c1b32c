/** Props and materials of the kit, put together as in a screen. */
import { MATERIALS, type MaterialName } from '#content/art/props/materials';
import { Backdrop } from '#parts/Backdrop';
import { Screen } from '#parts/Screen';
import { Awning, Counter, Curtain, inkOn, Rope, Sheet, Sign, Steps, Table, Window } from '#parts/Street';
import { Text } from '#parts/Text';

/**
 * Five windows stand 130 apart, from x = -260 to 260, so the row stays centred; a sixth would need
 * another offset. Five of eight lanterns are lit, to show both kinds.
 */
export const street = (
  <Screen>
    <Backdrop place="arena" />
    <Rope lanterns={8} lit={5} y={560} />
    <Curtain width={300} height={230} x={-180} y={420} />
    <Steps width={290} count={3} x={-180} y={150} />
    <Counter width={290} x={180} y={150} />
    <Awning color="blue" stripes={9} x={180} y={370} />
    {['hero_5', 'ajar-hero_14', 'lit', 'dark', 'shut'].map((state, i) => <Window state={state} x={i * 130 - 260} y={20} />)}
    <Sign text="夜市" x={-220} y={-80} />
    <Sign text="出口" stands x={-220} y={-330} />
    <Table width={320} x={120} y={-330} />
  </Screen>
);

/**
 * Two columns at x = -170 and 170, rows 300 apart from y = 380 down: the fourth material (i = 3)
 * hangs at 170, 80. A new entry in `MATERIALS` gets its sheet by itself, with the ink that `inkOn`
 * picks for it.
 */
export const materials = (
  <Screen>
    <Backdrop place="room" />
    {(Object.keys(MATERIALS) as MaterialName[]).map((material, i) => (
      <Sheet material={material} width={i % 2 ? 300 : 330} height={i % 2 ? 180 : 260} x={(i % 2) * 340 - 170} y={380 - Math.floor(i / 2) * 300}>
        <Text text="深夜食堂" size={30} color={inkOn(material)} />
      </Sheet>
    ))}
  </Screen>
);
