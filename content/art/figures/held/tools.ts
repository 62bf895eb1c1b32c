/*
 * Draws tools as SVG markup, upright around 0,0 and with the working end mostly above it. Jointed
 * tools are built from overlapping parts, painted in the order in which one should hide the end of
 * another. Details that must follow a body, such as paint on bristles or liquid in a bottle, reuse
 * its outline or part of it, so the two have to be edited together.
 */
import { INK, solid } from '#content/art/draw/finish';
import { across, box, disc, each, group, line, oval, path, ring, within } from '#content/art/draw/shapes';
import { BLUE, GOLD, LEAF, RED, STEEL, WOOD, YELLOW } from '#content/art/figures/colors';
import { stick } from '#content/art/figures/pieces';

/**
 * Used twice by brush, as the shape to fill and as the limit for the dark tip, so both follow one
 * edit.
 */
const BRISTLES = 'M-13 -58C-24 -76 -10 -94 10 -116C10 -96 24 -76 13 -58Q0 -52 -13 -58Z';

/**
 * Shared colours and literal shades are mixed: wrench fills with STEEL but draws its groove in
 * '#8C9FC0', so a new STEEL leaves the darker line as it was.
 */
export const TOOLS = {
  // The third hand.
  grabber: () =>
    solid(line('M-9 -4L9 -20L-9 -36L9 -52M9 -4L-9 -20L9 -36L-9 -52', '#B9C3D6', 5.5) + box(-13, -6, 26, 8, 4, RED)) +
    solid(
      path(
        'M-14 -52H14V-62Q30 -66 28 -74Q26 -80 14 -74V-92Q14 -98 8 -98Q3 -98 3 -92Q3 -102 -3 -102Q-8 -102 -8 -92Q-10 -96 -14 -94Q-18 -92 -17 -84Z',
        '#fff',
      ) + box(-16, -58, 32, 9, 4, RED),
      line('M3 -92V-80M-8 -92V-80', '#A9B3C8', 2.4),
    ),
  // The tubes narrow from 28 to 22 to 16 and overlap by 4: the first ends at y -58 and the second
  // starts at -62, the second ends at -24 and the third starts at -28. Changing one length means
  // shifting what follows.
  spyglass: () =>
    solid(
      box(-14, -92, 28, 34, 5, across('#FFE98A', '#D98A12')) +
        box(-11, -62, 22, 38, 4, across('#4F7AC8', '#2D4F8F')) +
        box(-8, -28, 16, 40, 4, across('#FFE98A', '#D98A12')) +
        box(-10, 8, 20, 9, 3, '#6B3B22') +
        path('M-11 -34L-24 -26L-20 -18L-9 -24Z', '#6B3B22'),
      oval(0, -90, 11, 4, '#8FE0FF') + line('M-11 -56H11M-8 -20H8', '#FFE98A', 3),
    ),
  // The hook is drawn first so that the folded cloth hides its upper end at y -8. The strap is 26
  // wide, as is the cloth at y -22.
  umbrella: () =>
    solid(
      line('M0 -8V18Q0 30 10 30Q18 30 17 20', WOOD, 6) +
        path('M-7 -2L-13 -22Q-10 -70 0 -96Q10 -70 13 -22L7 -2Q0 4 -7 -2Z', across('#8A5FC8', '#4F3388')) +
        path('M-2.5 -90L0 -114L2.5 -90Z', STEEL),
      line('M-5 -8Q-4 -60 0 -90M5 -8Q5 -50 0 -90', '#3A2270', 2.6) + box(-13, -26, 26, 6, 3, YELLOW),
    ),
  // The line hangs straight down while the rod leans 36 degrees, as it does at rest.
  rod: () =>
    solid(line('M0 30L0 -30Q0 -78 26 -96', '#B3763F', 6) + box(-5, -2, 10, 22, 4, '#3A7D6B') + disc(8, -10, 6.5, GOLD)) +
    line('M26 -96L62 -46', '#fff', 2.4) +
    group(
      solid(path('M-13 -2H13L9 18Q0 22 -9 18Z', '#fff') + ring(15, 7, 6, '#fff', 4), path('M-12 3H12L11 9H-11Z', BLUE), {
        border: 2,
      }),
      { x: 62, y: -46, turn: -36 },
    ),
  // The dark tip is a block wider and taller than the bristles, and within keeps it to their
  // outline. The drop repeats its colour and sits outside them, so it needs a solid of its own.
  brush: () =>
    solid(stick(-54, 44, 8, '#B3412E') + disc(0, 46, 5, GOLD) + box(-9, -60, 18, 14, 4, GOLD)) +
    solid(path(BRISTLES, '#FFF3DC'), within(BRISTLES, path('M-24 -76Q-8 -86 0 -76Q8 -86 24 -80V-124H-24Z', '#2B2344'))) +
    solid(path('M24 -84Q36 -68 26 -62Q16 -68 24 -84Z', '#2B2344'), '', { border: 1.6 }),
  // A row is x, y and colour; another dab of paint is just another row.
  palette: () =>
    solid(
      path('M-26 4C-34 -22 0 -36 22 -24C38 -12 28 0 16 0C10 2 14 12 4 16C-8 20 -22 16 -26 4Z', '#E0AE78'),
      each(
        [
          [-16, -4, RED],
          [-4, -16, YELLOW],
          [12, -16, BLUE],
          [-12, 8, LEAF],
        ],
        (x, y, color) => disc(x, y, 4.6, color),
      ),
    ),
  // The inner oval has the same centre and is 6 smaller in both radii, which leaves an even rim.
  spoon: () => solid(stick(-50, 26, 8, '#B3763F') + oval(0, -62, 15, 19, '#C98A52'), oval(0, -62, 9, 13, '#9A5F32')),
  // The dark band follows the cup's curve but hangs about 2 lower, at y -45 against -47 in the
  // middle.
  plunger: () =>
    solid(
      stick(-50, 34, 9, '#E0A86A') + path('M-26 -52Q-28 -82 0 -84Q28 -82 26 -52Q0 -42 -26 -52Z', '#E8413C'),
      path('M-26 -56Q0 -46 26 -56V-50Q0 -40 -26 -50Z', '#A8242A') + oval(-9, -70, 5, 9, '#fff', 'opacity=".5"'),
    ),
  // The jaw is a notch in the outline, 16 wide and 16 deep, not a painted patch, so the background
  // shows through it.
  wrench: () =>
    solid(
      path('M-5 30V-34Q-20 -42 -18 -60L-8 -68V-52H8V-68L18 -60Q20 -42 5 -34V30Q0 36 -5 30Z', STEEL),
      line('M0 20V-24', '#8C9FC0', 3),
    ),
  // The liquid repeats the bottle's lower outline but starts at y -16 instead of -34; that number
  // sets the level. The label follows, or the liquid would cover it.
  drops: () =>
    solid(
      path('M-12 -34H12V8Q0 14 -12 8Z', '#D8F0FF') +
        box(-8, -44, 16, 12, 3, '#3D9FF0') +
        path('M-5 -44L-2 -62H2L5 -44Z', '#3D9FF0'),
      path('M-12 -16H12V8Q0 14 -12 8Z', '#5FB7E8') + box(-7, -12, 14, 12, 2, '#fff') + oval(0, -6, 4, 3, '#3D9FF0'),
    ),
  // At y -46 the bristles are about 10.4 wide on either side, so the red binding at 11 just wraps
  // them.
  broom: () =>
    solid(
      stick(-40, 40, 6) + path('M-8 -38H8L22 -84Q0 -94 -22 -84Z', '#F2C14A'),
      line('M-8 -52L-14 -82M0 -52V-86M8 -52L14 -82', '#C98A2A', 3) + line('M-11 -46H11', '#E8413C', 5),
    ),
  // The sprout is a second solid, rising from the can's rim at y -30; both leaves start at 0,-46,
  // just below the stem's tip.
  can: () =>
    solid(
      path('M-20 -30H18L22 8H-24Z', '#5FB7E8') +
        path('M18 -12L46 -34L50 -28L22 2Z', '#5FB7E8') +
        path('M42 -40L58 -30L52 -22L38 -34Z', '#3D8FC8') +
        line('M-16 -30Q-40 -36 -34 -8L-24 0', '#3D8FC8', 5),
      path('M-10 -8Q-8 -22 6 -18Q8 -6 -10 -8Z', '#7ED957'),
    ) +
    solid(line('M0 -30V-48', '#3F8A34', 4) + path('M0 -46Q-22 -46 -18 -64Q0 -62 0 -46Q2 -66 20 -66Q22 -48 0 -46Z', '#6FCF4A')),
  // The floor is 7 smaller than the pan in both radii, which makes the rim; the yolk comes last to
  // lie on the white.
  pan: () =>
    solid(
      stick(-26, 24, 8, '#4A4258') + oval(0, -50, 32, 27, '#4A4258'),
      oval(0, -50, 25, 20, '#6A6078') +
        path('M-18 -52Q-14 -66 0 -62Q14 -68 17 -54Q22 -40 4 -40Q-20 -36 -18 -52Z', '#fff') +
        disc(1, -52, 7, '#FFB02E'),
    ),
  hook: () =>
    solid(box(-9, -14, 18, 24, 4, '#6B3B22') + line('M0 -14V-30Q0 -36 10 -38Q28 -44 26 -58Q22 -72 8 -66', '#C8D6EA', 7)),
  // The ring's hole is a disc of INK, not an opening, so nothing behind the anchor shows through.
  anchor: () =>
    solid(
      line('M0 16V-50M-15 -40H15', '#8C9FC0', 8) +
        line('M-32 -4Q-26 20 0 20Q26 20 32 -4', '#8C9FC0', 8) +
        disc(0, -58, 9, '#8C9FC0') +
        path('M-42 2L-30 -16L-22 2ZM42 2L30 -16L22 2Z', '#8C9FC0'),
      disc(0, -58, 4, INK) + line('M-2 14V-46', '#fff', 2, 'opacity=".7"'),
    ),
  // The chain's stroke has a gap from y -20 to -12, which the first link, centred at -14 with
  // radius 6, covers. The ball is drawn after the links and overlaps the upper one by 2.
  chain: () =>
    solid(
      line('M0 0V-12M0 -20V-32', '#8C9FC0', 6) +
        disc(0, -14, 6, '#C8D6EA') +
        disc(0, -34, 6, '#C8D6EA') +
        disc(0, -62, 24, '#4B4560'),
      oval(-8, -70, 8, 6, '#fff', 'opacity=".4"') + disc(0, -14, 2, INK) + disc(0, -34, 2, INK),
    ),
} satisfies Record<string, () => string>;
