/*
 * Lays out five equal places, each an item and a paw print on an inset, centred on the row's own
 * node.
 */
import { Item } from '#parts/Item';
import { Surface } from '#parts/Picture';
import type { NodeProperties } from '#prefab/vocabulary';

/**
 * The 2 subtracted below is the middle index, so both change together; a gap of 100 gives x from
 * -200 to 200.
 */
const PLACES = [0, 1, 2, 3, 4];

/** Five places of a team in a row, for `showTeam`. */
export const PetTeam = ({ gap = 100, ...place }: NodeProperties & { gap?: number }) => (
  <node name="heroList" {...place}>
    {PLACES.map((index) => (
      <node x={(index - 2) * gap}>
        <Item size={90} showNum={false} />
        <Surface piece="inset" width={86} height={86}>
          <node width={40} height={40} GameSprite={{ source: 'shuzhi/item_paw-prints' }} opacity={90} />
        </Surface>
      </node>
    ))}
  </node>
);
