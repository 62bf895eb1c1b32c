/** Every component of the engine that a prefab can name. */
import '#engine/Drawing';
import '#engine/Label';
import '#engine/Layout';
import '#engine/Mask';
import '#engine/ScrollView';
import '#engine/Slider';
import '#engine/Sprite';
import '#engine/TextInput';
import '#engine/Toggle';
import '#engine/Widget';
